import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface StoreRoutes {
  // Application form
  StoreInformation: { shopType: Id; step?: Id };

  // Introduction, status and certificates
  Cooperation: { shopType: Id };
  ApplicationStatus: undefined;
  Certification: undefined;

  // Settings
  ShopInformation: undefined;
  SoreManagement: undefined;
  BasicInformation: { afterSalePhone?: string; id: Id };
  ShopName: { shopName?: string; id: Id };
  MyShop: undefined;

  // Customers
  CustomerList: undefined;
  CustomerClassification: undefined;
  CustomerEdit: { id?: Id } | undefined;

  // Bookings and registrations
  StoreList: undefined;
  StoreSettings: { id: Id };
  ActivityList: undefined;
  BusinessActivities: { id?: Id } | undefined;
}

export const storeRoutes: RouteTable<StoreRoutes> = {
  // Application form
  StoreInformation: { screen: screen('StoreInformation') },

  // Introduction, status and certificates
  Cooperation: { title: '商圈合作', background: palette.bgColor, screen: screen('Cooperation') },
  ApplicationStatus: { title: '申请进度', screen: screen('ApplicationStatus') },
  Certification: { title: '资质证书', screen: screen('Certification') },

  // Settings
  ShopInformation: { title: '店铺管理', screen: screen('ShopInformation') },
  SoreManagement: { title: '店铺管理', screen: screen('SoreManagement') },
  BasicInformation: { title: '基本信息', screen: screen('BasicInformation') },
  ShopName: { title: '设置店铺名称', screen: screen('ShopName') },
  MyShop: { title: '我的', screen: screen('MyShop') },

  // Customers
  CustomerList: { title: '客户列表', screen: screen('CustomerList') },
  CustomerClassification: { title: '客户分类', screen: screen('CustomerClassification') },
  CustomerEdit: { title: '编辑客户', screen: screen('CustomerEdit') },

  // Bookings and registrations
  StoreList: { title: '预约设置', screen: screen('StoreList') },
  StoreSettings: { title: '预约设置', screen: screen('StoreSettings') },
  ActivityList: { title: '活动列表', screen: screen('ActivityList') },
  BusinessActivities: { title: '活动报名信息', screen: screen('BusinessActivities') },
};
