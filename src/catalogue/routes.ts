import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface CatalogueRoutes {
  ActivitySpuDetail: AnyParams;
  ShopSpuDetail: AnyParams;
  FlashSale: AnyParams;
  PackageList: AnyParams;
  PackageDetail: AnyParams;
  ProductDetail: AnyParams;
  ProductList: AnyParams;
  Store: AnyParams;
  StoreIntroduce: AnyParams;
  CommentList: AnyParams;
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
  ProductDetail: { header: 'hidden' },
  ProductList: { header: 'hidden' },
  Store: { header: 'hidden' },
  StoreIntroduce: { title: '店铺介绍' },
  CommentList: { title: '评价列表' },
  StoreData: { title: '店铺资料' },
  ShopList: { title: '商家活动' },
  ShopDetail: { title: '店铺详情' },
  GoodsList: { title: '项目列表' },
  Bargain: { title: '砍价活动' },
  BargainList: { title: '我的砍价' },
  BargainHome: { title: '砍价活动', header: 'transparent', tint: '#fff' },
};
