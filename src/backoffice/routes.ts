import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

export const screen = screensOf(() => import('./screens'));

export interface BackofficeRoutes {
  // Home, settings and shops
  AdminLogin: undefined;
  AdminHome: undefined;
  AdminKivoConfig: AnyParams;
  AdminConfigEdit: AnyParams;
  AdminShopList: AnyParams;
  AdminShopInformation: AnyParams;

  // Goods
  AdminGoodsManagement: AnyParams;
  AdminPriceEdit: AnyParams;

  // Orders and after-sales
  AdminBusinessOrderList: AnyParams;
  AdminBusinessOrderDetail: AnyParams;
  AdminBusinessAfterSaleList: AnyParams;
  AdminBusinessAfterSaleDetail: AnyParams;
}

export const backofficeRoutes: RouteTable<BackofficeRoutes> = {
  // Home, settings and shops
  AdminLogin: { title: '运营后台登录', background: '#F8F8F8' },
  AdminHome: { title: '运营管理首页', background: '#F8F8F8' },
  AdminKivoConfig: { title: '分销配置' },
  AdminConfigEdit: { title: '分销配置' },
  AdminShopList: { title: '店铺列表' },
  AdminShopInformation: { title: '商家信息' },

  // Goods
  AdminGoodsManagement: { title: '商品管理' },
  AdminPriceEdit: { title: '审核价格' },

  // Orders and after-sales
  AdminBusinessOrderList: { title: '全部订单' },
  AdminBusinessOrderDetail: { title: '订单详情' },
  AdminBusinessAfterSaleList: { title: '售后列表' },
  AdminBusinessAfterSaleDetail: { title: '订单详情' },
};
