import type { TeamChoice } from '@/shell/api/app/user';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface MembershipRoutes {
  // Levels
  Promote: undefined;
  RegionalPage: { type?: Id } | undefined;
  NavPlus: { type: 'invite' | 'venue' | 'cooperation' | 'anchor' };
  Promotion: undefined;

  // Team
  Team: undefined;
  FriendPage: undefined;
  FriendList: (TeamChoice & { userName?: string }) | undefined;
  Friend: undefined;
  InviteAttention: undefined;
  DirectorIncome: undefined;

  // Income
  Dividend: undefined;
  Award: undefined;
  ChampionRanking: undefined;
  PromoteDetail: undefined;
  BalanceSubsidiary: undefined;

  // Regional agents
  AgentBenefit: undefined;
  AgentAreaList: undefined;
  AgentList: undefined;
  AgentDetail: { id: Id };
  AgentApply: undefined;
  AgentPEdit: { id: Id; name: string };
  AgentCEdit: { id: Id; name: string; pName: string };

  // Invitations and name card
  Boss: undefined;
  BossList: undefined;
  Invite: undefined;
  Card: { userId?: Id } | undefined;
  CreateCard: { id?: Id } | undefined;
}

export const membershipRoutes: RouteTable<MembershipRoutes> = {
  // Levels
  Promote: { title: '升级会员', background: palette.bgColor, screen: screen('Promote') },
  RegionalPage: { screen: screen('RegionalPage') },
  NavPlus: { title: '二级菜单', screen: screen('NavPlus') },
  Promotion: { title: '晋级身份', screen: screen('Promotion') },

  // Team
  Team: { title: '我的团队', screen: screen('Team') },
  FriendPage: { title: '直推团队', screen: screen('FriendPage') },
  FriendList: { title: '团队名单', background: palette.bgColor, screen: screen('FriendList') },
  Friend: { title: '好友列表', screen: screen('Friend') },
  InviteAttention: { title: '邀请关注', screen: screen('InviteAttention') },
  DirectorIncome: { title: '运营中心', screen: screen('DirectorIncome') },

  // Income
  Dividend: { title: '晋级分红', action: { text: '查看玩法', to: 'Promote' }, screen: screen('Dividend') },
  Award: { title: '晋级奖励', screen: screen('Award') },
  ChampionRanking: { title: '冠军排行榜', background: palette.bgColor, screen: screen('ChampionRanking') },
  PromoteDetail: { title: '晋升详情', background: '#DA5343', tint: colors.inverse, screen: screen('PromoteDetail') },
  BalanceSubsidiary: { title: '兑换余额明细', screen: screen('BalanceSubsidiary') },

  // Regional agents
  AgentBenefit: { title: '区域中心', header: 'transparent', tint: colors.inverse, screen: screen('AgentBenefit') },
  AgentAreaList: { title: '区域合伙人', background: palette.bgColor, screen: screen('AgentAreaList') },
  AgentList: { title: '全部申请', background: palette.bgColor, screen: screen('AgentList') },
  AgentDetail: { title: '申请详情', screen: screen('AgentDetail') },
  AgentApply: { background: palette.bgColor, screen: screen('AgentApply') },
  AgentPEdit: { screen: screen('AgentPEdit') },
  AgentCEdit: { screen: screen('AgentCEdit') },

  // Invitations and name card
  Boss: { title: '老板推荐', screen: screen('Boss') },
  BossList: { title: '我推荐的商店', screen: screen('BossList') },
  Invite: { title: '分享邀请海报', screen: screen('Invite') },
  Card: { title: '名片', screen: screen('Card') },
  CreateCard: { title: '编辑名片', background: palette.bgColor, screen: screen('CreateCard') },
};
