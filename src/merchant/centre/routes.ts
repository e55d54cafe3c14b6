import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

export const screen = screensOf(() => import('./screens'));

export interface CentreRoutes {
  // Login and home
  BusinessLogin: { loginType: Id; title?: string; value?: Id };
  BusinessAdmin: undefined;
  ShopSetting: undefined;

  // Orders
  BusinessOrderList: AnyParams;
  BusinessOrderDetail: AnyParams;
  BusinessSipping: AnyParams;
  OrderRemark: AnyParams;
  RecommendOrder: AnyParams;

  // After-sales and write-off
  BusinessAfterSaleList: AnyParams;
  BusinessAfterSaleDetail: AnyParams;
  BusinessAfterSaleEdit: AnyParams;
  EmptyPage: { result?: string } | undefined;

  // Wallet
  BusinessWallet: AnyParams;
  BusinessWithdrawal: AnyParams;
  BusinessBill: AnyParams;
  BusinessIncomeDetail: AnyParams;

  // Clerks and indicators
  MemberList: AnyParams;
  IndicatorDetails: AnyParams;
}

export const centreRoutes: RouteTable<CentreRoutes> = {
  // Login and home
  BusinessLogin: { background: '#F8F8F8' },
  BusinessAdmin: {},
  ShopSetting: { title: '商店切换' },

  // Orders
  BusinessOrderList: {},
  BusinessOrderDetail: { title: '订单详情' },
  BusinessSipping: { title: '发货' },
  OrderRemark: { title: '订单备注' },
  RecommendOrder: { title: '推荐订单' },

  // After-sales and write-off
  BusinessAfterSaleList: { title: '售后管理' },
  BusinessAfterSaleDetail: { title: '售后详情' },
  BusinessAfterSaleEdit: { title: '处理售后' },
  EmptyPage: { header: 'hidden' },

  // Wallet
  BusinessWallet: { title: '商家钱包' },
  BusinessWithdrawal: { title: '提现' },
  BusinessBill: { title: '商家钱包' },
  BusinessIncomeDetail: { title: '提现明细' },

  // Clerks and indicators
  MemberList: { title: '店员列表' },
  IndicatorDetails: { title: '指标详情' },
};
