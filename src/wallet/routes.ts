import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface WalletRoutes {
  // Wallet and withdrawal
  Wallet: undefined;
  WalletAmount: AnyParams;
  Withdrawal: AnyParams;
  BankCard: undefined;
  CommissionToPoint: undefined;

  // Ledgers
  IncomeDetail: AnyParams;
  Bill: AnyParams;
  BillInfo: AnyParams;
  Commission: undefined;
  Residual: AnyParams;
  Balance: AnyParams;
  Revenue: AnyParams;
  DirectCommission: AnyParams;

  // Rewards
  FreeIncome: undefined;
  FriendIncome: AnyParams;
}

export const walletRoutes: RouteTable<WalletRoutes> = {
  // Wallet and withdrawal
  Wallet: { title: '我的钱包' },
  WalletAmount: { title: '钱包总金额' },
  Withdrawal: { title: '提现', background: palette.bgColor },
  BankCard: { title: '编辑银行卡' },
  CommissionToPoint: { title: '佣金转兑换余额' },

  // Ledgers
  IncomeDetail: { title: '提现明细', background: palette.bgColor },
  Bill: { title: '交易明细', background: '#EEEEEE' },
  BillInfo: { title: '账单详情', background: palette.bgColor },
  Commission: { title: '佣金收入明细' },
  Residual: { title: '兑换余额' },
  Balance: { title: '兑换余额明细', background: '#EEEEEE' },
  Revenue: { title: '直推收益' },
  DirectCommission: { title: '直推佣金收入明细' },

  // Rewards
  FreeIncome: { title: '免单收入' },
  FriendIncome: { title: '新人邀请奖励记录' },
};
