import { lineOf } from '@/membership/levels';
import type { UserIdentity } from '@/shell/api/app/user';
import { Regional, UserLevelEnum } from '@/widgets/enums';
import { DAY, timeText } from '../../state';
import type { User } from './accountRecord';
import { accounts } from './accounts';

/** Those whom a user has brought, the newest first; with a `Regional` code only that line's. */
export const inviteesOf = (userId: number, line?: number) =>
  accounts()
    .users.filter(({ inviterId, closed }) => inviterId === userId && !closed)
    .filter(({ level }) => line === undefined || lineOf(level) === line)
    .sort((a, b) => b.joinedAt - a.joinedAt);

const YEAR = 365 * DAY;

/**
 * Where a user stands. What `user.identity` doesn't say follows from the overall level, which then lasts a year from
 * the day of joining; the counts are those of the user's people.
 */
export function identityOf(user: User): UserIdentity {
  const { level = 0, identity = {} } = user;
  const heldOn = (line: number, kept = 0) => Math.max(kept, lineOf(level) === line ? level : 0);
  const memberLevel = heldOn(Regional.VIP, identity.memberLevel);
  const partnerLevel = heldOn(Regional.PARTNER, identity.partnerLevel);
  const firstYear = timeText(user.joinedAt + YEAR);
  const people = inviteesOf(user.id);
  const count = (level: number) => people.filter((one) => one.level === level).length;
  return {
    memberExpireTime: memberLevel ? firstYear : null,
    partnerExpireTime: partnerLevel ? firstYear : null,
    ...identity,
    memberLevel,
    partnerLevel,
    memberL1Number: count(UserLevelEnum.MEMBER_L1),
    memberL2Number: count(UserLevelEnum.MEMBER_L2),
    memberL3Number: count(UserLevelEnum.MEMBER_L3),
    memberL4Grade: count(UserLevelEnum.MEMBER_L4),
    partnerL1Number: count(UserLevelEnum.PARTNER_L1),
    partnerL2Number: count(UserLevelEnum.PARTNER_L2),
    partnerL3Number: count(UserLevelEnum.PARTNER_L3),
    partnerL4Grade: count(UserLevelEnum.PARTNER_L4),
  };
}
