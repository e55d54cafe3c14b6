import { DecimalMath } from '@/shell/money';
import { Refusal } from '../../endpoints';
import type { User } from '../account/accountRecord';

/** Gives a user points, or takes a negative amount. Refuses when there are too few, so call it before other changes. */
export function movePoints(user: User, amount: number) {
  const left = DecimalMath.add(user.coin, amount);
  if (left < 0) throw new Refusal('积分不足');
  user.coin = left;
}
