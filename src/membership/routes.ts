import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface MembershipRoutes {
  // Levels
  Promote: undefined;
  RegionalPage: { type?: Id } | undefined;
  NavPlus: { type: 'invite' | 'venue' | 'cooperation' | 'anchor' };
  Promotion: AnyParams;

  // Team
  Team: undefined;
  FriendPage: AnyParams;
  FriendList: AnyParams;
  Friend: undefined;
  InviteAttention: undefined;
  DirectorIncome: AnyParams;

  // Income
  Dividend: AnyParams;
  Award: AnyParams;
  ChampionRanking: undefined;
  PromoteDetail: AnyParams;
  BalanceSubsidiary: AnyParams;

  // Regional agents
  AgentBenefit: AnyParams;
  AgentAreaList: AnyParams;
  AgentList: AnyParams;
  AgentDetail: AnyParams;
  AgentApply: AnyParams;
  AgentPEdit: AnyParams;
  AgentCEdit: AnyParams;

  // Invitations and name card
  Boss: AnyParams;
  BossList: AnyParams;
  Invite: undefined;
  Card: { userId?: Id } | undefined;
  CreateCard: AnyParams;
}

export const membershipRoutes: RouteTable<MembershipRoutes> = {
  // Levels
  Promote: { title: '升级会员', background: palette.bgColor },
  RegionalPage: {},
  NavPlus: { title: '二级菜单' },
  Promotion: { title: '晋级身份' },

  // Team
  Team: { title: '我的团队' },
  FriendPage: { title: '直推团队' },
  FriendList: { title: '团队名单', background: palette.bgColor },
  Friend: { title: '好友列表' },
  InviteAttention: { title: '邀请关注' },
  DirectorIncome: { title: '运营中心' },

  // Income
  Dividend: { title: '晋级分红' },
  Award: { title: '晋级奖励' },
  ChampionRanking: { title: '冠军排行榜', background: palette.bgColor },
  PromoteDetail: { title: '晋升详情', background: '#DA5343', tint: '#fff' },
  BalanceSubsidiary: { title: '兑换余额明细' },

  // Regional agents
  AgentBenefit: { title: '区域中心', header: 'transparent', tint: '#fff' },
  AgentAreaList: { title: '区域合伙人', background: palette.bgColor },
  AgentList: { title: '全部申请', background: palette.bgColor },
  AgentDetail: { title: '申请详情' },
  AgentApply: { background: palette.bgColor },
  AgentPEdit: {},
  AgentCEdit: {},

  // Invitations and name card
  Boss: { title: '老板推荐' },
  BossList: { title: '我推荐的商店' },
  Invite: { title: '分享邀请海报' },
  Card: { title: '名片' },
  CreateCard: { title: '编辑名片', background: palette.bgColor },
};
