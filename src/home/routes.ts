import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

export const screen = screensOf(() => import('./screens'));

export interface HomeRoutes {
  // Finding goods
  Category: undefined;
  /** `type` is a code of `SpuTypeEnum`; without it ordinary goods are searched for. */
  ProductSearch: { type?: Id; searchValue?: string } | undefined;

  // Content
  CustomPage: { id?: Id } | undefined;
  Zone: { zoneId?: Id } | undefined;
  Article: { id: Id };
  PhotoList: undefined;

  // Discovery
  Browse: AnyParams;
  BrowseDetail: AnyParams;

  // Video posts
  BrowseVideoDetail: AnyParams;

  // Post editor
  BrowsePut: AnyParams;
  BrowseTag: AnyParams;
  BrowseProduct: AnyParams;
}

export const homeRoutes: RouteTable<HomeRoutes> = {
  // Finding goods
  Category: { title: '分类', screen: screen('Category') },
  ProductSearch: { header: 'hidden', screen: screen('ProductSearch') },

  // Content
  CustomPage: { header: 'hidden', screen: screen('CustomPage') },
  Zone: { header: 'hidden', screen: screen('Zone') },
  Article: { screen: screen('Article') },
  PhotoList: { title: '照片', screen: screen('PhotoList') },

  // Discovery
  Browse: { title: '发现' },
  BrowseDetail: {},

  // Video posts
  BrowseVideoDetail: { header: 'hidden' },

  // Post editor
  BrowsePut: { title: '发布' },
  BrowseTag: { title: '添加标签' },
  BrowseProduct: { title: '添加商品' },
};
