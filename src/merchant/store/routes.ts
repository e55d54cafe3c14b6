import type { Id } from '@/shell/api/endpoint';
import type { AnyParams, RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export interface StoreRoutes {
  BasicInformation: AnyParams;
  MyShop: AnyParams;
  SoreManagement: AnyParams;
  Certification: AnyParams;
  ShopInformation: AnyParams;
  CustomerClassification: AnyParams;
  BusinessActivities: AnyParams;
  CustomerEdit: AnyParams;
  StoreList: AnyParams;
  StoreSettings: AnyParams;
  ActivityList: AnyParams;
  CustomerList: AnyParams;
  ShopName: AnyParams;
  Cooperation: { shopType: Id };
  ApplicationStatus: AnyParams;
  StoreInformation: AnyParams;
}

export const storeRoutes: RouteTable<StoreRoutes> = {
  BasicInformation: { title: '基本信息' },
  MyShop: { title: '我的' },
  SoreManagement: { title: '店铺管理' },
  Certification: { title: '资质证书' },
  ShopInformation: { title: '店铺管理' },
  CustomerClassification: { title: '客户分类' },
  BusinessActivities: { title: '活动报名信息' },
  CustomerEdit: { title: '编辑客户' },
  StoreList: { title: '预约设置' },
  StoreSettings: { title: '预约设置' },
  ActivityList: { title: '活动列表' },
  CustomerList: { title: '客户列表' },
  ShopName: { title: '设置店铺名称' },
  Cooperation: { background: palette.bgColor },
  ApplicationStatus: { title: '申请进度' },
  StoreInformation: {},
};
