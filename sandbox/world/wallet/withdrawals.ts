import type { WithdrawRequest } from '@/shell/api/app/fund';
import { DetailType } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import type { User } from '../account/accountRecord';
import { findUser } from '../account/accounts';
import { commission, movePoint } from './commission';
import { bankAccounts, nothingPaid, withdrawalOf, withdrawSetting, WithdrawStatus } from './withdrawalRecord';

export const withdrawalsOf = (userId: number) => commission().withdrawals.filter((one) => one.userId === userId);

/** A sum that a user has typed: whole cents, and more than none. */
export function typedAmount(text: string): number {
  if (!/^\d+(\.\d{1,2})?$/.test(text) || !Number(text)) throw new Refusal('金额必须大于0');
  return Number(text);
}

export function withdraw(user: User, request: WithdrawRequest['withdraw']) {
  if (!bankAccounts().has(user.id)) throw new Refusal('请先绑定银行卡');
  if (!user.secrets.payPassword) throw new Refusal('请先设置安全密码');
  if (user.secrets.payPassword !== request.payPassword) throw new Refusal('安全密码错误');
  const amount = typedAmount(request.amount);
  if (amount < withdrawSetting.min) throw new Refusal(`提现金额最低为${withdrawSetting.min}元`);
  const flow = movePoint(user, DetailType.WITHDRAW, -amount);
  commission().withdrawals.unshift(withdrawalOf(flow, WithdrawStatus.UNDER_WAY));
}

function close(userId: number, status: number) {
  const withdrawal = withdrawalsOf(userId).find((one) => one.status === WithdrawStatus.UNDER_WAY);
  if (!withdrawal) throw new Refusal('没有提现中的记录');
  withdrawal.status = status;
  return withdrawal;
}

/** What the office does with a user's newest withdrawal that is under way. */
export const withdrawalHandles = {
  payWithdrawal: ({ userId }: { userId: number }) => void close(userId, WithdrawStatus.PAID),
  refuseWithdrawal({ userId }: { userId: number }) {
    const { amount } = Object.assign(close(userId, WithdrawStatus.REFUSED), nothingPaid);
    const user = findUser(userId)!;
    movePoint(user, DetailType.WITHDRAW, amount);
  },
};
