import type { Id } from '@/shell/api/endpoint';
import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface CentreRoutes {
  ShopSetting: undefined;
  RecommendOrder: AnyParams;
  BusinessWallet: AnyParams;
  BusinessWithdrawal: AnyParams;
  BusinessBill: AnyParams;
  BusinessIncomeDetail: AnyParams;
  BusinessOrderDetail: AnyParams;
  BusinessAfterSaleDetail: AnyParams;
  BusinessAfterSaleEdit: AnyParams;
  BusinessSipping: AnyParams;
  BusinessAfterSaleList: AnyParams;
  IndicatorDetails: AnyParams;
  BusinessAdmin: undefined;
  MemberList: AnyParams;
  BusinessLogin: { loginType: Id; title?: string; value?: Id };
  EmptyPage: { result?: string } | undefined;
  BusinessOrderList: AnyParams;
  OrderRemark: AnyParams;
}

export const centreRoutes: RouteTable<CentreRoutes> = {
  ShopSetting: { title: '商店切换' },
  RecommendOrder: { title: '推荐订单' },
  BusinessWallet: { title: '商家钱包' },
  BusinessWithdrawal: { title: '提现' },
  BusinessBill: { title: '商家钱包' },
  BusinessIncomeDetail: { title: '提现明细' },
  BusinessOrderDetail: { title: '订单详情' },
  BusinessAfterSaleDetail: { title: '售后详情' },
  BusinessAfterSaleEdit: { title: '处理售后' },
  BusinessSipping: { title: '发货' },
  BusinessAfterSaleList: { title: '售后管理' },
  IndicatorDetails: { title: '指标详情' },
  BusinessAdmin: {},
  MemberList: { title: '店员列表' },
  BusinessLogin: { background: '#F8F8F8' },
  EmptyPage: { header: 'hidden' },
  BusinessOrderList: {},
  OrderRemark: { title: '订单备注' },
};
