import type { TeamMember, UserIdentity } from '@/shell/api/app/user';
import { splitTime } from '@/widgets/data/time';
import { DetailType, Regional, UserLevelEnum, UserLevelList } from '@/widgets/enums';

/** The two lines that have a ladder. The code is also the position of the line's tab. */
export type LevelLine = typeof Regional.VIP | typeof Regional.PARTNER;

const STOPS = 4;

/** The `Regional` code of a level's line; nothing for somebody without a level. */
export function lineOf(level?: number | null): number | undefined {
  return level ? Math.ceil(level / STOPS) - 1 : undefined;
}

/** The level's stop on its line, 1 to 4; 0 without a level. */
export const stopOf = (level?: number | null) => (level ? ((level - 1) % STOPS) + 1 : 0);

/** The level that somebody holds on a line; 0 for none. */
export const levelOn = (line: LevelLine, identity?: UserIdentity | null) =>
  (line === Regional.VIP ? identity?.memberLevel : identity?.partnerLevel) || 0;

/** Empty for a level that is absent or unknown. */
export const levelName = (level?: number | null) => UserLevelList[level ?? -1] ?? '';

/** The first level of a line has no dividend. */
export const dividendTypeOf = (level: number) =>
  level > UserLevelEnum.MEMBER_L4
    ? DetailType.PARTNER_L2_DIVIDENDS + level - UserLevelEnum.PARTNER_L2
    : DetailType.MEMBER_L2_DIVIDENDS + level - UserLevelEnum.MEMBER_L2;

export const levelOfDividend = (type: number) =>
  type > DetailType.MEMBER_L4_DIVIDENDS
    ? UserLevelEnum.PARTNER_L2 + type - DetailType.PARTNER_L2_DIVIDENDS
    : UserLevelEnum.MEMBER_L2 + type - DetailType.MEMBER_L2_DIVIDENDS;

export const TeamLineTabs = [
  { title: '会员', line: Regional.VIP },
  { title: '合伙人', line: Regional.PARTNER },
] as const;

const levelTabs = (first: number) =>
  Array.from({ length: STOPS }, (_, at) => ({ title: levelName(first + at), level: first + at }));

/** The four levels of each line. */
export const TeamLevelTabs = {
  [Regional.VIP]: levelTabs(UserLevelEnum.MEMBER_L1),
  [Regional.PARTNER]: levelTabs(UserLevelEnum.PARTNER_L1),
};

/** What a row shows of a team member besides the server's own fields. */
export const memberRow = (member: TeamMember) => ({
  ...member,
  levelName: levelName(member.memberLevel),
  ...splitTime(member.joinTime),
});
export type MemberRow = ReturnType<typeof memberRow>;
