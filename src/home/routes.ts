import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface HomeRoutes {
  BrowseDetail: AnyParams;
  BrowseVideoDetail: AnyParams;
  BrowsePut: AnyParams;
  BrowseTag: AnyParams;
  BrowseProduct: AnyParams;
  CustomPage: AnyParams;
  PhotoList: AnyParams;
  ProductSearch: AnyParams;
  Article: AnyParams;
  Category: AnyParams;
  Browse: AnyParams;
  Zone: AnyParams;
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  BrowseDetail: {},
  BrowseVideoDetail: { header: 'hidden' },
  BrowsePut: { title: '发布' },
  BrowseTag: { title: '添加标签' },
  BrowseProduct: { title: '添加商品' },
  CustomPage: { header: 'hidden' },
  PhotoList: { title: '照片' },
  ProductSearch: { header: 'hidden' },
  Article: {},
  Category: { title: '分类' },
  Browse: { title: '发现' },
  Zone: { header: 'hidden' },
};
