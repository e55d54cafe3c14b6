import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

const screen = screensOf(() => import('./screens'));

export interface CatalogueRoutes {
  ActivitySpuDetail: AnyParams;
  ShopSpuDetail: AnyParams;
  FlashSale: AnyParams;
  PackageList: AnyParams;
  PackageDetail: AnyParams;
  /** With the activity that it is opened from. */
  ProductDetail: { spuId: Id; activityType?: Id | null; activityId?: Id | null };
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
  Store: AnyParams;
  StoreIntroduce: AnyParams;
  CommentList: { spuId: Id };
  StoreData: AnyParams;
  ShopList: AnyParams;
  ShopDetail: AnyParams;
  GoodsList: AnyParams;
  Bargain: AnyParams;
  BargainList: AnyParams;
  BargainHome: AnyParams;
}

export const catalogueRoutes: RouteTable<CatalogueRoutes> = {
  ActivitySpuDetail: { header: 'hidden' },
  ShopSpuDetail: { header: 'hidden' },
  FlashSale: { title: '限时秒杀', background: '#FF4A4A', tint: '#fff' },
  PackageList: { title: '套餐列表' },
  PackageDetail: { title: '套餐详情', header: 'hidden' },
  ProductDetail: { header: 'hidden', screen: screen('ProductDetail') },
  ProductList: { header: 'hidden', screen: screen('ProductList') },
  Store: { header: 'hidden' },
  StoreIntroduce: { title: '店铺介绍' },
  CommentList: { title: '评价列表', screen: screen('CommentList') },
  StoreData: { title: '店铺资料' },
  ShopList: { title: '商家活动' },
  ShopDetail: { title: '店铺详情' },
  GoodsList: { title: '项目列表' },
  Bargain: { title: '砍价活动' },
  BargainList: { title: '我的砍价' },
  BargainHome: { title: '砍价活动', header: 'transparent', tint: '#fff' },
};
