import type { WithdrawRecord } from '@/shell/api/app/fund';
import { DecimalMath } from '@/shell/money';
import { BillEnum, DetailType } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { clock, newId, lazyState, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { accounts } from '../account/accounts';
import type { Origin, PastCommission, PointFlow } from './commissionRecord';
import { demoCommission } from './demoCommission';
import { history } from './history';
import { withdrawalOf, WithdrawStatus } from './withdrawalRecord';

const pasts: (() => PastCommission[])[] = [demoCommission];

/**
 * Lets a theme add its incomes to the seed of the ledgers; to be called once, at the top of its module. Whatever they
 * come to, a user's ledger ends on the `point` that the account has in the seed.
 */
export const seedCommission = (past: () => PastCommission[]) => void pasts.push(past);

const flowOf = ({ amount, time, withdrawStatus: _, ...rest }: PastCommission, point: number): PointFlow => ({
  ...rest,
  id: newId(),
  type: amount < 0 ? BillEnum.SPENDING : BillEnum.INCOME,
  amount: Math.abs(amount),
  point,
  createdAt: timeText(time),
});

/** The movements of the commission balances and the withdrawals among them; each user's newest first. */
export const commission = lazyState(() => {
  const past = pasts.flatMap((make) => make());
  const flows: PointFlow[] = [];
  const withdrawals: (WithdrawRecord & { userId: number })[] = [];
  for (const { id: userId, point = 0 } of accounts().users) {
    const own = past.filter((movement) => movement.userId === userId);
    const rows = history(point, own, {
      spent: (movement) => ({ ...movement, userId, tradeType: DetailType.WITHDRAW }),
      given: (movement) => ({ ...movement, userId, tradeType: DetailType.MANAGE_ADD, remark: '平台赠送' }),
    });
    for (const { balance, ...row } of rows) {
      const flow = flowOf(row, balance);
      flows.push(flow);
      if (row.tradeType === DetailType.WITHDRAW && row.amount < 0)
        withdrawals.push(withdrawalOf(flow, row.withdrawStatus ?? WithdrawStatus.PAID));
    }
  }
  return { flows, withdrawals };
});

/** Puts an amount on a user's commission balance, or takes a negative one from it, and writes that down. */
export function movePoint(user: User, tradeType: number, amount: number, origin?: Origin): PointFlow {
  // Before the balance changes: the seed ends on it.
  const { flows } = commission();
  const point = DecimalMath.add(user.point, amount);
  if (point < 0) throw new Refusal('余额不足');
  user.point = point;
  const flow = flowOf({ ...origin, userId: user.id, tradeType, amount, time: clock.now() }, point);
  flows.unshift(flow);
  return flow;
}

/** Of some codes of `DetailType`, or of all. */
export const pointFlowsOf = (userId: number, types: number[] = []) =>
  commission().flows.filter((flow) => flow.userId === userId && (!types.length || types.includes(flow.tradeType)));

/** What a user has earned; a withdrawal that has come back is no income. */
export const incomesOf = (userId: number, types?: number[]) =>
  pointFlowsOf(userId, types).filter(
    ({ type, tradeType }) => type === BillEnum.INCOME && tradeType < DetailType.WITHDRAW,
  );
