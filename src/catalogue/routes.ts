import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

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
  ShopSpuDetail: { spuId: Id; activityType?: Id | null; activityId?: Id | null };

  // Local shops
  ShopList: undefined;
  ShopDetail: { id: Id };
  /** `shopSpuType` is a code of `ShopTypeEnum`. */
  GoodsList: { shopSpuType: Id; shopId?: Id };
  ActivitySpuDetail: { spuId: Id };

  // Online stores
  /** `id` is a tenant id; without one the first store opens. `active` leaves out its recommended page. */
  Store: { id?: Id | null; active?: 'product' } | undefined;
  StoreIntroduce: { tenantId: Id };
  StoreData: { tenantId: Id };

  // Flash sales and bargains
  /** Of one local shop, or of the whole platform. `id` is the slot that the home tab has shown; it isn't read. */
  FlashSale: { shopId?: Id; id?: Id } | undefined;
  /** The id of a bargain record. */
  BargainHome: { id: Id };
  Bargain: { shopId?: Id } | undefined;
  BargainList: undefined;

  // Packages
  PackageList: undefined;
  PackageDetail: { id: Id };
}

export const catalogueRoutes: RouteTable<CatalogueRoutes> = {
  // Products
  ProductList: { header: 'hidden', screen: screen('ProductList') },
  ProductDetail: { header: 'hidden', screen: screen('ProductDetail') },
  CommentList: { title: '评价列表', screen: screen('CommentList') },

  // Bookable products
  ShopSpuDetail: { header: 'hidden', screen: screen('ShopSpuDetail') },

  // Local shops
  ShopList: { title: '商家活动', screen: screen('ShopList') },
  ShopDetail: { title: '店铺详情', screen: screen('ShopDetail') },
  GoodsList: { title: '项目列表', screen: screen('GoodsList') },
  ActivitySpuDetail: { header: 'hidden', screen: screen('ActivitySpuDetail') },

  // Online stores
  Store: { header: 'hidden', screen: screen('Store') },
  StoreIntroduce: { title: '店铺介绍', screen: screen('StoreIntroduce') },
  StoreData: { title: '店铺资料', screen: screen('StoreData') },

  // Flash sales and bargains
  FlashSale: { title: '限时秒杀', background: palette.starPrimary, tint: colors.inverse, screen: screen('FlashSale') },
  BargainHome: { title: '砍价活动', header: 'transparent', tint: colors.inverse, screen: screen('BargainHome') },
  Bargain: { title: '砍价活动', screen: screen('Bargain') },
  BargainList: { title: '我的砍价', screen: screen('BargainList') },

  // Packages
  PackageList: { title: '套餐列表', screen: screen('PackageList') },
  PackageDetail: { title: '套餐详情', header: 'hidden', screen: screen('PackageDetail') },
};
