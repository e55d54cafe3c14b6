import type { RemarkedOrder } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface CentreRoutes {
  // Login and home
  BusinessLogin: { loginType: Id; title?: string; value?: Id };
  BusinessAdmin: undefined;
  ShopSetting: undefined;

  // Orders
  /** `type`, a code of `BusinessEnum`, and `userId` narrow the orders of a local shop. */
  BusinessOrderList: { shopType?: Id; type?: Id; userId?: Id } | undefined;
  BusinessOrderDetail: { orderId: Id };
  BusinessSipping: { id: Id };
  OrderRemark: Pick<RemarkedOrder, 'id' | 'remark' | 'flag'> & { order?: RemarkedOrder };
  RecommendOrder: undefined;

  // After-sales and write-off
  BusinessAfterSaleList: undefined;
  BusinessAfterSaleDetail: { id: Id };
  BusinessAfterSaleEdit: { id: Id };
  EmptyPage: { result?: string } | undefined;

  // Wallet
  BusinessWallet: undefined;
  BusinessWithdrawal: undefined;
  BusinessBill: undefined;
  BusinessIncomeDetail: undefined;

  // Clerks and indicators
  MemberList: undefined;
  /** A position in `IndicatorList`. */
  IndicatorDetails: { selectedIndex?: Id } | undefined;
}

export const centreRoutes: RouteTable<CentreRoutes> = {
  // Login and home
  BusinessLogin: { background: palette.bgColor, screen: screen('BusinessLogin') },
  BusinessAdmin: { screen: screen('BusinessAdmin') },
  ShopSetting: { title: '商店切换', screen: screen('ShopSetting') },

  // Orders
  BusinessOrderList: { screen: screen('BusinessOrderList') },
  BusinessOrderDetail: { title: '订单详情', screen: screen('BusinessOrderDetail') },
  BusinessSipping: { title: '发货', screen: screen('BusinessSipping') },
  OrderRemark: { title: '订单备注', screen: screen('OrderRemark') },
  RecommendOrder: { title: '推荐订单', screen: screen('RecommendOrder') },

  // After-sales and write-off
  BusinessAfterSaleList: { title: '售后管理', screen: screen('BusinessAfterSaleList') },
  BusinessAfterSaleDetail: { title: '售后详情', screen: screen('BusinessAfterSaleDetail') },
  BusinessAfterSaleEdit: { title: '处理售后', screen: screen('BusinessAfterSaleEdit') },
  EmptyPage: { header: 'hidden', screen: screen('EmptyPage') },

  // Wallet
  BusinessWallet: { title: '商家钱包', screen: screen('BusinessWallet') },
  BusinessWithdrawal: { title: '提现', screen: screen('BusinessWithdrawal') },
  BusinessBill: { title: '商家钱包', screen: screen('BusinessBill') },
  BusinessIncomeDetail: { title: '提现明细', screen: screen('BusinessIncomeDetail') },

  // Clerks and indicators
  MemberList: { title: '店员列表', screen: screen('MemberList') },
  IndicatorDetails: { title: '指标详情', screen: screen('IndicatorDetails') },
};
