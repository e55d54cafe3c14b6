import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

/** Whose money is meant, as a code of `BusinessTypeEnum`; the user's own without it. */
type MoneyHolder = { businessType?: Id } | undefined;

export interface WalletRoutes {
  // Wallet and withdrawal
  Wallet: undefined;
  WalletAmount: undefined;
  Withdrawal: MoneyHolder;
  BillInfo: undefined;
  BankCard: undefined;
  CommissionToPoint: undefined;

  // Ledgers
  IncomeDetail: MoneyHolder;
  /** `type` chooses the entry of `BillMenuEnum` that has this `index`. */
  Bill: { type?: Id } | undefined;
  Commission: undefined;
  Residual: undefined;
  Balance: { tradeType?: Id } | undefined;
  Revenue: undefined;
  DirectCommission: undefined;

  // Rewards
  FreeIncome: undefined;
  FriendIncome: undefined;
}

export const walletRoutes: RouteTable<WalletRoutes> = {
  // Wallet and withdrawal
  Wallet: { title: '我的钱包', screen: screen('Wallet') },
  WalletAmount: { title: '钱包总金额', screen: screen('WalletAmount') },
  Withdrawal: { title: '提现', background: palette.bgColor, screen: screen('Withdrawal') },
  BillInfo: { title: '账单详情', background: palette.bgColor, screen: screen('BillInfo') },
  BankCard: { title: '编辑银行卡', screen: screen('BankCard') },
  CommissionToPoint: { title: '佣金转兑换余额', screen: screen('CommissionToPoint') },

  // Ledgers
  IncomeDetail: { title: '提现明细', background: palette.bgColor, screen: screen('IncomeDetail') },
  Bill: { title: '交易明细', background: '#EEEEEE', screen: screen('Bill') },
  Commission: { title: '佣金收入明细', screen: screen('Commission') },
  Residual: { title: '兑换余额', screen: screen('Residual') },
  Balance: { title: '兑换余额明细', background: '#EEEEEE', screen: screen('Balance') },
  Revenue: { title: '直推收益', screen: screen('Revenue') },
  DirectCommission: { title: '直推佣金收入明细', screen: screen('DirectCommission') },

  // Rewards
  FreeIncome: { title: '免单收入', screen: screen('FreeIncome') },
  FriendIncome: { title: '新人邀请奖励记录', screen: screen('FriendIncome') },
};
