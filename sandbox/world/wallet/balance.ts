import type { CardFlowRecord } from '@/shell/api/app/user';
import { DecimalMath } from '@/shell/money';
import { BillEnum, CardTradeTypeEnum } from '@/widgets/enums';
import { clock, daysAgo, newId, lazyState, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { accounts } from '../account/accounts';
import { CAPTAIN } from '../account/crowd';
import { history, type PastMovement } from './history';

/** A movement of an exchange balance from before the demo began. */
export interface PastCardFlow extends PastMovement {
  userId: number;
  /** Code of `CardTradeTypeEnum`. */
  tradeType: number;
  remark: string;
}

const habits: [tradeType: number, amount: number, remark: string][] = [
  [CardTradeTypeEnum.DIRECT_RECOMMEND_REWARD, 39.9, '好友购买会员礼包'],
  [CardTradeTypeEnum.SHOP, -46, '到店消费'],
  [CardTradeTypeEnum.TOP_UP, 100, '微信充值'],
  [CardTradeTypeEnum.GIVING, 8.8, '充100送8.8'],
  [CardTradeTypeEnum.SHOP, -28.5, '到店消费'],
];

const demoCardFlows = () =>
  [1, 2, CAPTAIN].flatMap((userId) =>
    Array.from({ length: 40 }, (_, index) => {
      const [tradeType, amount, remark] = habits[index % habits.length]!;
      return { userId, tradeType, amount, remark, time: daysAgo(0.6 + index * 1.87) };
    }),
  );

const pasts: (() => PastCardFlow[])[] = [demoCardFlows];

/** Lets a theme add its movements to the seed, as `seedCommission` does. */
export const seedCardFlows = (past: () => PastCardFlow[]) => void pasts.push(past);

const flowOf = ({ amount, time, ...rest }: PastCardFlow, cardPoint: number): CardFlowRecord & { userId: number } => ({
  ...rest,
  id: newId(),
  type: amount < 0 ? BillEnum.SPENDING : BillEnum.INCOME,
  amount: Math.abs(amount),
  cardPoint,
  createdAt: timeText(time),
});

/** The movements of the exchange balances, each user's newest first. */
export const cardFlows = lazyState(() => {
  const past = pasts.flatMap((make) => make());
  return accounts().users.flatMap(({ id: userId, cardPoint = 0 }) => {
    const own = past.filter((movement) => movement.userId === userId);
    return history(cardPoint, own, {
      spent: (movement) => ({ ...movement, userId, tradeType: CardTradeTypeEnum.SHOP, remark: '到店消费' }),
      given: (movement) => ({ ...movement, userId, tradeType: CardTradeTypeEnum.SYSTEM_GIVING, remark: '平台赠送' }),
    }).map(({ balance, ...row }) => flowOf(row, balance));
  });
});

/** Puts an amount on a user's exchange balance, or takes a negative one from it, and writes that down. */
export function moveCardPoint(user: User, tradeType: number, amount: number, remark: string) {
  // Before the balance changes: the seed ends on it.
  const flows = cardFlows();
  user.cardPoint = DecimalMath.add(user.cardPoint, amount);
  flows.unshift(flowOf({ userId: user.id, tradeType, amount, remark, time: clock.now() }, user.cardPoint));
}
