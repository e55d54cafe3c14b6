import type { CardFlowRecord } from '@/shell/api/app/user';
import { DecimalMath } from '@/shell/money';
import { BillEnum } from '@/widgets/enums';
import { newId, part, timeText } from '../part';
import type { User } from './accounts';

/** The movements of the exchange balances, the newest first. */
export const cardFlows = part((): (CardFlowRecord & { userId: number })[] => []);

/** Puts an amount on a user's exchange balance, or takes a negative one from it, and writes that down. */
export function moveCardPoint(user: User, tradeType: number, amount: number, remark: string) {
  user.cardPoint = DecimalMath.add(user.cardPoint, amount);
  cardFlows().unshift({
    id: newId(),
    userId: user.id,
    tradeType,
    type: amount < 0 ? BillEnum.SPENDING : BillEnum.INCOME,
    amount: Math.abs(amount),
    cardPoint: user.cardPoint,
    remark,
    createdAt: timeText(),
  });
}
