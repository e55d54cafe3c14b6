import { formatTime } from '@/widgets/data/time';
import { Refusal } from '../../endpoints';
import { clock, daysAgo, lazyState } from '../../state';
import type { User } from '../account/accountRecord';
import { movePoints } from './points';

const REWARD = 2;

/** The buyer has come on most days of the last weeks, but not yet today. */
const signIns = lazyState(() =>
  Array.from({ length: 50 }, (_, index) => index + 1)
    .filter((days) => days % 5 && days % 7)
    .map((days) => ({ userId: 1, time: daysAgo(days) })),
);

/** When a user has signed in for the day's points. */
export const signInsOf = (userId: number): number[] =>
  signIns().flatMap((row) => (row.userId === userId ? row.time : []));

const dayOf = (time: number) => formatTime(time, 'yyyyMMdd');
export const hasSignedInToday = (userId: number) => signInsOf(userId).map(dayOf).includes(dayOf(clock.now()));

/** Returns the points earned. */
export function signInToday(user: User): number {
  if (hasSignedInToday(user.id)) throw new Refusal('今天已经签到过了');
  movePoints(user, REWARD);
  signIns().push({ userId: user.id, time: clock.now() });
  return REWARD;
}
