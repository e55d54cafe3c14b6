import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface BackofficeRoutes {
  AdminKivoConfig: AnyParams;
  AdminConfigEdit: AnyParams;
  AdminGoodsManagement: AnyParams;
  AdminBusinessOrderList: AnyParams;
  AdminPriceEdit: AnyParams;
  AdminShopList: AnyParams;
  AdminShopInformation: AnyParams;
  AdminBusinessOrderDetail: AnyParams;
  AdminBusinessAfterSaleList: AnyParams;
  AdminBusinessAfterSaleDetail: AnyParams;
  AdminLogin: undefined;
  AdminHome: undefined;
}

export const backofficeRoutes: RouteTable<BackofficeRoutes> = {
  AdminKivoConfig: { title: '分销配置' },
  AdminConfigEdit: { title: '分销配置' },
  AdminGoodsManagement: { title: '商品管理' },
  AdminBusinessOrderList: { title: '全部订单' },
  AdminPriceEdit: { title: '审核价格' },
  AdminShopList: { title: '店铺列表' },
  AdminShopInformation: { title: '商家信息' },
  AdminBusinessOrderDetail: { title: '订单详情' },
  AdminBusinessAfterSaleList: { title: '售后列表' },
  AdminBusinessAfterSaleDetail: { title: '订单详情' },
  AdminLogin: { title: '运营后台登录', background: '#F8F8F8' },
  AdminHome: { title: '运营管理首页', background: '#F8F8F8' },
};
