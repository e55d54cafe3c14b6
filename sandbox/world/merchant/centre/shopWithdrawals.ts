import { withdrawableOf } from '@/merchant/centre/wallet/fund';
import { Refusal } from '../../../endpoints';
import { newId, timeText } from '../../../state';
import { withdrawSetting } from '../../wallet/withdrawalRecord';
import { typedAmount } from '../../wallet/withdrawals';
import { booksOf, fundOf, moveShopMoney } from './shopMoney';
import { ShopTrade, ShopWithdrawStatus } from './shopMovement';

/** The amount stays in the balance until it is paid out. */
export function requestShopWithdrawal(shopId: number, text: string) {
  const amount = typedAmount(text);
  if (amount < withdrawSetting.min) throw new Refusal(`提现金额最低为${withdrawSetting.min}元`);
  if (amount > withdrawableOf(fundOf(shopId))) throw new Refusal('可提现余额不足');
  const request = { id: newId(), amount, status: ShopWithdrawStatus.WAITING, createdAt: timeText() };
  booksOf(shopId).withdrawals.unshift(request);
}

function waiting(shopId: number) {
  const withdrawal = booksOf(shopId).withdrawals.find(({ status }) => status === ShopWithdrawStatus.WAITING);
  if (!withdrawal) throw new Refusal('没有待审核的提现');
  return withdrawal;
}

/** What the office does with a shop's newest withdrawal that waits. */
export const shopWithdrawalHandles = {
  payShopWithdrawal({ shopId }: { shopId: number }) {
    const withdrawal = waiting(shopId);
    if (withdrawal.amount > fundOf(shopId).point) throw new Refusal('店铺余额不足');
    moveShopMoney(shopId, { tradeType: ShopTrade.WITHDRAW, amount: -withdrawal.amount, relateId: withdrawal.id });
    Object.assign(withdrawal, { status: ShopWithdrawStatus.PAID, remainingAmount: fundOf(shopId).point });
  },
  refuseShopWithdrawal({ shopId }: { shopId: number }) {
    waiting(shopId).status = ShopWithdrawStatus.REFUSED;
  },
};
