/*
 * Sums up a user's points, withdrawals and held commission, and exchanges points for card points.
 * The sums are worked out from the records on each call, while the point balance is read from the
 * user.
 */
import { wallet } from '@/shell/api/app/user/wallet';
import { CardTradeTypeEnum, DetailType } from '@/widgets/enums';
import { answer } from '../../../endpoints';
import { moveCardPoint } from '../../../world/wallet/balance';
import { incomesOf, movePoint } from '../../../world/wallet/commission';
import { heldCommission } from '../../../world/wallet/demoCommission';
import { WithdrawStatus } from '../../../world/wallet/withdrawalRecord';
import { typedAmount, withdrawalsOf } from '../../../world/wallet/withdrawals';
import { sumOf } from '../../../world/sums';

export const userWallet = answer(wallet, {
  getUserMoneyInfo(_, { user }) {
    // Each sum takes one status only, so withdrawals in other states appear in neither figure.
    const withdrawn = (wanted: number) => sumOf(withdrawalsOf(user.id).filter(({ status }) => status === wanted));
    return {
      point: user.point,
      totalWithdraw: withdrawn(WithdrawStatus.PAID),
      processingWithdraw: withdrawn(WithdrawStatus.UNDER_WAY),
      totalFreeze: sumOf(heldCommission(user.id).filter(({ status }) => status === 0)),
    };
  },
  getMyCommission(_, { user }) {
    // The types come from the user's own incomes, so a type without any has no row instead of a
    // zero.
    const types = new Set(incomesOf(user.id).map(({ tradeType }) => tradeType));
    return [...types].map((type) => ({ type, commission: sumOf(incomesOf(user.id, [type])) }));
  },
  changePointToCardPoint({ amount: text }, { user }) {
    const amount = typedAmount(text);
    // The commission ledger has no code of its own for this.
    movePoint(user, DetailType.MANAGE_SUB, -amount);
    // The same parsed amount leaves one balance and enters the other: 50 is -50 points and +50
    // card points. Points go first, so an error there stops the call before the card is credited.
    moveCardPoint(user, CardTradeTypeEnum.POINT_TO_CARD_POINT, amount, '佣金转兑换余额');
    return null;
  },
});
