import type { KivoConfigRow } from '@/shell/api/admin/web';
import { lazyState } from '../../state';

const rows: [name: string, remark: string, value: string][] = [
  ['MEMBER_DIRECT_RATE', '会员直推佣金比例', '0.2'],
  ['MEMBER_TEAM_RATE', '会员团队佣金比例', '0.05'],
  ['PARTNER_DIRECT_RATE', '合伙人直推佣金比例', '0.25'],
  ['PARTNER_TEAM_RATE', '合伙人团队佣金比例', '0.08'],
  ['MEMBER_INVITE_REWARD', '邀请新会员奖励(元)', '8.8'],
  ['DIVIDEND_RATE', '平台月度分红比例', '0.03'],
  ['AGENT_RATES', '区域代理分润比例，依次为省级、市级、区县级代理，以英文逗号分隔', '0.01,0.015,0.025'],
  ['BOSS_INVITE_RATE', '推荐商家业绩提成比例', '0.01'],
  ['FREE_ORDER_RATE', '免单奖池计提比例', '0.15'],
  ['LIVE_RATE', '主播带货佣金比例', '0.1'],
  ['SETTLE_DAYS', '确认收货后佣金结算天数', '7'],
  ['RESERVED', '', '0'],
];

/** The operators' table of distribution settings. It is kept, but the demo's commissions don't follow it. */
export const distributionSettings = lazyState(() =>
  rows.map(([name, remark, value], index): KivoConfigRow => ({ id: index + 1, name, remark, value })),
);
