import type { Id } from '@/shell/api/endpoint';
import type { AnyParams, RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export interface MembershipRoutes {
  Team: undefined;
  Promote: undefined;
  PromoteDetail: AnyParams;
  Card: { userId?: Id } | undefined;
  Friend: undefined;
  NavPlus: { type: 'invite' | 'venue' | 'cooperation' | 'anchor' };
  RegionalPage: { type?: Id } | undefined;
  InviteAttention: undefined;
  Invite: undefined;
  FriendPage: AnyParams;
  FriendList: AnyParams;
  Promotion: AnyParams;
  Dividend: AnyParams;
  Boss: AnyParams;
  BossList: AnyParams;
  Award: AnyParams;
  ChampionRanking: undefined;
  DirectorIncome: AnyParams;
  BalanceSubsidiary: AnyParams;
  AgentBenefit: AnyParams;
  AgentList: AnyParams;
  AgentAreaList: AnyParams;
  AgentApply: AnyParams;
  AgentPEdit: AnyParams;
  AgentDetail: AnyParams;
  AgentCEdit: AnyParams;
  CreateCard: AnyParams;
}

export const membershipRoutes: RouteTable<MembershipRoutes> = {
  Team: { title: '我的团队' },
  Promote: { title: '升级会员', background: palette.bgColor },
  PromoteDetail: { title: '晋升详情', background: '#DA5343', tint: '#fff' },
  Card: { title: '名片' },
  Friend: { title: '好友列表' },
  NavPlus: { title: '二级菜单' },
  RegionalPage: {},
  InviteAttention: { title: '邀请关注' },
  Invite: { title: '分享邀请海报' },
  FriendPage: { title: '直推团队' },
  FriendList: { title: '团队名单', background: palette.bgColor },
  Promotion: { title: '晋级身份' },
  Dividend: { title: '晋级分红' },
  Boss: { title: '老板推荐' },
  BossList: { title: '我推荐的商店' },
  Award: { title: '晋级奖励' },
  ChampionRanking: { title: '冠军排行榜', background: palette.bgColor },
  DirectorIncome: { title: '运营中心' },
  BalanceSubsidiary: { title: '兑换余额明细' },
  AgentBenefit: { title: '区域中心', header: 'transparent', tint: '#fff' },
  AgentList: { title: '全部申请', background: palette.bgColor },
  AgentAreaList: { title: '区域合伙人', background: palette.bgColor },
  AgentApply: { background: palette.bgColor },
  AgentPEdit: {},
  AgentDetail: { title: '申请详情' },
  AgentCEdit: {},
  CreateCard: { title: '编辑名片', background: palette.bgColor },
};
