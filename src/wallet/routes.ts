import type { AnyParams, RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export interface WalletRoutes {
  CommissionToPoint: undefined;
  Wallet: undefined;
  BillInfo: AnyParams;
  BankCard: undefined;
  WalletAmount: AnyParams;
  Withdrawal: AnyParams;
  Commission: undefined;
  Bill: AnyParams;
  Balance: AnyParams;
  IncomeDetail: AnyParams;
  FreeIncome: undefined;
  FriendIncome: AnyParams;
  Revenue: AnyParams;
  DirectCommission: AnyParams;
  Residual: AnyParams;
}

export const walletRoutes: RouteTable<WalletRoutes> = {
  CommissionToPoint: { title: '佣金转兑换余额' },
  Wallet: { title: '我的钱包' },
  BillInfo: { title: '账单详情', background: palette.bgColor },
  BankCard: { title: '编辑银行卡' },
  WalletAmount: { title: '钱包总金额' },
  Withdrawal: { title: '提现', background: palette.bgColor },
  Commission: { title: '佣金收入明细' },
  Bill: { title: '交易明细', background: '#EEEEEE' },
  Balance: { title: '兑换余额明细', background: '#EEEEEE' },
  IncomeDetail: { title: '提现明细', background: palette.bgColor },
  FreeIncome: { title: '免单收入' },
  FriendIncome: { title: '新人邀请奖励记录' },
  Revenue: { title: '直推收益' },
  DirectCommission: { title: '直推佣金收入明细' },
  Residual: { title: '兑换余额' },
};
