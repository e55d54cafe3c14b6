import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface StoreRoutes {
  // Application form
  StoreInformation: AnyParams;

  // Introduction, status and certificates
  Cooperation: { shopType: Id };
  ApplicationStatus: AnyParams;
  Certification: AnyParams;

  // Settings
  ShopInformation: AnyParams;
  SoreManagement: AnyParams;
  BasicInformation: AnyParams;
  ShopName: AnyParams;
  MyShop: AnyParams;

  // Customers
  CustomerList: AnyParams;
  CustomerClassification: AnyParams;
  CustomerEdit: AnyParams;

  // Bookings and registrations
  StoreList: AnyParams;
  StoreSettings: AnyParams;
  ActivityList: AnyParams;
  BusinessActivities: AnyParams;
}

export const storeRoutes: RouteTable<StoreRoutes> = {
  // Application form
  StoreInformation: {},

  // Introduction, status and certificates
  Cooperation: { background: palette.bgColor },
  ApplicationStatus: { title: '申请进度' },
  Certification: { title: '资质证书' },

  // Settings
  ShopInformation: { title: '店铺管理' },
  SoreManagement: { title: '店铺管理' },
  BasicInformation: { title: '基本信息' },
  ShopName: { title: '设置店铺名称' },
  MyShop: { title: '我的' },

  // Customers
  CustomerList: { title: '客户列表' },
  CustomerClassification: { title: '客户分类' },
  CustomerEdit: { title: '编辑客户' },

  // Bookings and registrations
  StoreList: { title: '预约设置' },
  StoreSettings: { title: '预约设置' },
  ActivityList: { title: '活动列表' },
  BusinessActivities: { title: '活动报名信息' },
};
