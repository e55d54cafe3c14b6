import type { Amount } from '../../../money';
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';

/** Where a user stands on the member line and on the partner line. An absent count or grade is 0. */
export interface UserIdentity {
  /** Codes of `UserLevelEnum`; 0 when the line isn't held. */
  memberLevel: number;
  partnerLevel: number;
  memberExpireTime?: string | null;
  partnerExpireTime?: string | null;
  /** People brought directly (L1), people helped up to the second and third level, and the grade towards the fourth. */
  memberL1Number?: number;
  memberL2Number?: number;
  memberL3Number?: number;
  memberL4Grade?: number;
  partnerL1Number?: number;
  partnerL2Number?: number;
  partnerL3Number?: number;
  partnerL4Grade?: number;
  /** Roles beside the lines; 0 or absent for those who don't have them. */
  teacherLevel?: number;
  recommendLevel?: number;
  anchorLevel?: number;
}

/** How many people of one level the user has brought. */
export interface DirectPushStat {
  subordinateLevel: number;
  subordinateNumber: number;
}

/** The user's team in one group. */
export interface TeamGroupStat {
  /** Code of `MemberTypeEnum`. */
  memberType?: number;
  userGroupNumber?: number;
  userGroupAmount?: number;
  userGroupCommission?: number;
}

export interface TeamMember {
  memberId: number;
  memberNickname?: string;
  memberAvatar?: string;
  /** Code of `UserLevelEnum`. */
  memberLevel?: number;
  /** Code of `MemberTypeEnum`. */
  memberType?: number;
  joinTime?: string;
  orderCount?: number;
  /** What the member has ordered, and what that has earned the one above. */
  amount?: Amount;
  commission?: Amount;
}

/** Whose team is meant, and which line of it. Lines are codes of `Regional`. */
export interface TeamChoice {
  captainType?: Id;
  /** The line, beside `memberLevel`; with `userId` that person's own group. */
  memberType?: Id;
  /** The signed-in user when absent. */
  userId?: Id;
}
export interface TeamQuery extends TeamChoice, PageQuery {
  memberLevel?: number;
  /** Bounds of the day of joining. */
  startTime?: string;
  endTime?: string;
}

export interface TeamStatistics {
  inviteAttention?: number;
  member?: number;
  performance?: Amount;
  point?: Amount;
  /** JSON text; absent while the platform has no levels for recommenders. */
  config?: string | null;
}

/** Somebody whom the user has invited. */
export interface SubordinateUser {
  id: number;
  subordinateId: number;
  subordinateNickname?: string;
  subordinateAvatar?: string;
  subordinateLevel?: number | null;
  isFarmUser?: boolean;
  createdAt?: string;
}

/** The performance of one line below an operations centre. */
export interface CentreLineIncome {
  type: number;
  amount?: Amount;
}
export interface CentreGroupMember {
  nickname?: string;
  memberLevel?: number;
  amount?: Amount;
  commission?: Amount;
}

export const team = {
  getUserIdentity: get<undefined, UserIdentity | null>('/user/getUserIdentity'),
  getUserDirectPushNumberStatistics: get<undefined, DirectPushStat[] | null>('/user/getUserDirectPushNumberStatistics'),
  getUserGroupByIdentityType: get<{ identityType: number }, TeamGroupStat[] | null>('/user/getUserGroupByIdentityType'),
  getUserGroupMemberByMemberType: post<TeamQuery, Page<TeamMember>>('/user/getUserGroupMemberByMemberType'),
  getMyGroupStatistics: get<undefined, TeamStatistics | null>('/user/getMyGroupStatistics'),
  /** `status`: 0 the member line, 1 the partner line, 9 the operations centres. */
  getUserSubordinatePage: post<PageQuery & { status?: number }, Page<SubordinateUser>>('/user/getUserSubordinatePage'),
  getUserGroupPage: post<PageQuery & { captainType: number }, Page<CentreGroupMember>>('/user/getUserGroupPage'),
  getMemberAndPartnerIncome: post<{ captainType: number }, CentreLineIncome[] | null>(
    '/user/getMemberAndPartnerIncome',
  ),
};
