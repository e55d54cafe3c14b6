import type { BlogTag, LinkedProduct } from '@/shell/api/app/blog';
import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';

const screen = screensOf(() => import('./screens'));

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
  Browse: undefined;
  BrowseDetail: { id?: Id };

  // Video posts
  /** The tags and the search text decide which videos follow the opened one. */
  BrowseVideoDetail: { id?: Id; firstTagId?: Id; secondTagId?: Id; title?: string };

  // Post editor
  BrowsePut: undefined;
  // A page that is loaded again in a browser has lost its callback.
  BrowseTag: { returnData?: (tag: BlogTag) => void };
  BrowseProduct: { returnData?: (products: LinkedProduct[]) => void };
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
  Browse: { title: '发现', screen: screen('Browse') },
  BrowseDetail: { screen: screen('BrowseDetail') },

  // Video posts
  BrowseVideoDetail: { header: 'hidden', screen: screen('BrowseVideoDetail') },

  // Post editor
  BrowsePut: { title: '发布', screen: screen('BrowsePut') },
  BrowseTag: { title: '添加标签', screen: screen('BrowseTag') },
  BrowseProduct: { title: '添加商品', screen: screen('BrowseProduct') },
};
