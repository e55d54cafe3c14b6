import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

const screen = screensOf(() => import('./screens'));

export interface HomeRoutes {
  BrowseDetail: AnyParams;
  BrowseVideoDetail: AnyParams;
  BrowsePut: AnyParams;
  BrowseTag: AnyParams;
  BrowseProduct: AnyParams;
  CustomPage: { id?: Id } | undefined;
  PhotoList: undefined;
  /** `type` is a code of `SpuTypeEnum`; without it ordinary goods are searched for. */
  ProductSearch: { type?: Id; searchValue?: string } | undefined;
  Article: { id: Id };
  Category: undefined;
  Browse: AnyParams;
  Zone: { zoneId?: Id } | undefined;
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  BrowseDetail: {},
  BrowseVideoDetail: { header: 'hidden' },
  BrowsePut: { title: '发布' },
  BrowseTag: { title: '添加标签' },
  BrowseProduct: { title: '添加商品' },
  CustomPage: { header: 'hidden', screen: screen('CustomPage') },
  PhotoList: { title: '照片', screen: screen('PhotoList') },
  ProductSearch: { header: 'hidden', screen: screen('ProductSearch') },
  Article: { screen: screen('Article') },
  Category: { title: '分类', screen: screen('Category') },
  Browse: { title: '发现' },
  Zone: { header: 'hidden', screen: screen('Zone') },
};
