import type { AwardHistoryEntry, AwardQueueEntry, LecturerRankEntry } from '@/shell/api/app/user';
import { DetailType, Regional } from '@/widgets/enums';
import { daysAgo, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { findUser } from '../account/accounts';
import { CAPTAIN, crowd } from '../account/crowd';
import { seedCommission } from '../wallet/commission';

/** The prize for reaching the top of each line, how many have had it, and the days between two of them. */
export const prizes = [
  { tradeType: DetailType.MEMBER_L4_BONUS, award: 10_000, winners: 2500, days: 0.4 },
  { tradeType: DetailType.PARTNER_L4_BONUS, award: 100_000, winners: 6, days: 41 },
];

/** The captain has had the members' prize, as this entry of its history, and waits for that of the partners. */
const CAPTAINS_ENTRY = 5;
const CAPTAINS_PLACE = 18;
const wonAt = (line: number, entry: number) => daysAgo(prizes[line]!.days * (entry + 0.2 + ((entry * 37) % 101) / 127));

seedCommission(() => {
  const { tradeType, award } = prizes[Regional.VIP]!;
  return [{ userId: CAPTAIN, tradeType, amount: award, time: wonAt(Regional.VIP, CAPTAINS_ENTRY) }];
});

const nicknameAt = (turn: number) => crowd()[turn % crowd().length]!.nickname;

/** The newest first. */
export function awardHistory(line: number): AwardHistoryEntry[] {
  const { award, winners = 0 } = prizes[line] ?? {};
  const captain = findUser(CAPTAIN);
  return Array.from({ length: winners }, (_, entry) => ({
    userNickname:
      line === Regional.VIP && entry === CAPTAINS_ENTRY ? captain?.nickname : nicknameAt(entry * 5 + line + 2),
    award,
    date: timeText(wonAt(line, entry)),
  }));
}

export const placeInQueue = (user: User, line: number) =>
  user.id === CAPTAIN && line === Regional.PARTNER ? CAPTAINS_PLACE : 0;

export function queueEntries(user: User, line: number): AwardQueueEntry[] {
  if (user.id !== CAPTAIN) return [];
  const done = placeInQueue(user, line) ? 0 : 1;
  return [{ queueStatus: done, rewardStatus: done, createdAt: timeText(daysAgo(done ? 96 : 70)) }];
}

const RANKED_MONTHS = 8;

/** The best lecturers of a month: 0 is this one, -1 the one before. */
export function ranking(month: number): LecturerRankEntry[] {
  if (month > 0 || month <= -RANKED_MONTHS) return [];
  return Array.from({ length: 12 + month }, (_, place) => ({
    nickname: nicknameAt(7 - month * 11 + place * 5),
    performanceAmount: Math.round((2_865_405 + month * 131_707) * 0.82 ** place) / 10,
  }));
}
