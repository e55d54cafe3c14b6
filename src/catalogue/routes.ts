import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

export const screen = screensOf(() => import('./screens'));

export interface CatalogueRoutes {
  // Products
  /** `categoryTitle` names the category that the user can take off; `type` is a code of `SpuTypeEnum`. */
  ProductList:
    | {
        frontCategoryId?: Id;
        backCategoryId?: Id;
        categoryTitle?: string;
        type?: Id | null;
        tenantId?: Id;
        tag?: string;
        searchValue?: string;
      }
    | undefined;
  /** With the activity that it is opened from. */
  ProductDetail: { spuId: Id; activityType?: Id | null; activityId?: Id | null };
  CommentList: { spuId: Id };

  // Bookable products
  ShopSpuDetail: AnyParams;

  // Local shops
  ShopList: AnyParams;
  ShopDetail: AnyParams;
  GoodsList: AnyParams;
  ActivitySpuDetail: AnyParams;

  // Online stores
  Store: AnyParams;
  StoreIntroduce: AnyParams;
  StoreData: AnyParams;

  // Flash sales and bargains
  FlashSale: AnyParams;
  BargainHome: AnyParams;
  Bargain: AnyParams;
  BargainList: AnyParams;

  // Packages
  PackageList: AnyParams;
  PackageDetail: AnyParams;
}

export const catalogueRoutes: RouteTable<CatalogueRoutes> = {
  // Products
  ProductList: { header: 'hidden', screen: screen('ProductList') },
  ProductDetail: { header: 'hidden', screen: screen('ProductDetail') },
  CommentList: { title: '评价列表', screen: screen('CommentList') },

  // Bookable products
  ShopSpuDetail: { header: 'hidden' },

  // Local shops
  ShopList: { title: '商家活动' },
  ShopDetail: { title: '店铺详情' },
  GoodsList: { title: '项目列表' },
  ActivitySpuDetail: { header: 'hidden' },

  // Online stores
  Store: { header: 'hidden' },
  StoreIntroduce: { title: '店铺介绍' },
  StoreData: { title: '店铺资料' },

  // Flash sales and bargains
  FlashSale: { title: '限时秒杀', background: '#FF4A4A', tint: '#fff' },
  BargainHome: { title: '砍价活动', header: 'transparent', tint: '#fff' },
  Bargain: { title: '砍价活动' },
  BargainList: { title: '我的砍价' },

  // Packages
  PackageList: { title: '套餐列表' },
  PackageDetail: { title: '套餐详情', header: 'hidden' },
};
