import type { KivoConfigRow } from '@/shell/api/admin/web';
import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface BackofficeRoutes {
  // Home, settings and shops
  AdminLogin: undefined;
  AdminHome: undefined;
  AdminKivoConfig: undefined;
  AdminConfigEdit: KivoConfigRow;
  AdminShopList: undefined;
  AdminShopInformation: { shopId?: Id };

  // Goods
  /** `type` is a code of `ProductType`. */
  AdminGoodsManagement: { type?: Id; tenantId?: Id };
  AdminPriceEdit: { id: Id; auditStatus?: Id; auditMessage?: string | null };

  // Orders and after-sales
  /** `shopType`: a code of `ApplyShopType`. `type`: a tab's position for producers, else a key of `BusinessList`. */
  AdminBusinessOrderList: { shopType?: Id; type?: Id; tenantId?: Id; userId?: Id };
  AdminBusinessOrderDetail: { orderId: Id };
  AdminBusinessAfterSaleList: undefined;
  AdminBusinessAfterSaleDetail: { id: Id };
}

export const backofficeRoutes: RouteTable<BackofficeRoutes> = {
  // Home, settings and shops
  AdminLogin: { title: '运营后台登录', background: palette.bgColor, screen: screen('AdminLogin') },
  AdminHome: { title: '运营管理首页', background: palette.bgColor, screen: screen('AdminHome') },
  AdminKivoConfig: { title: '分销配置', screen: screen('AdminKivoConfig') },
  AdminConfigEdit: { title: '分销配置', screen: screen('AdminConfigEdit') },
  AdminShopList: { title: '店铺列表', screen: screen('AdminShopList') },
  AdminShopInformation: { title: '商家信息', screen: screen('AdminShopInformation') },

  // Goods
  AdminGoodsManagement: { title: '商品管理', screen: screen('AdminGoodsManagement') },
  AdminPriceEdit: { title: '审核价格', screen: screen('AdminPriceEdit') },

  // Orders and after-sales
  AdminBusinessOrderList: { title: '全部订单', screen: screen('AdminBusinessOrderList') },
  AdminBusinessOrderDetail: { title: '订单详情', screen: screen('AdminBusinessOrderDetail') },
  AdminBusinessAfterSaleList: { title: '售后列表', screen: screen('AdminBusinessAfterSaleList') },
  AdminBusinessAfterSaleDetail: { title: '订单详情', screen: screen('AdminBusinessAfterSaleDetail') },
};
