import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { CouponItem } from './discounts';
import type { Spu } from './product';

export interface WebConfigItem {
  name: string;
  value: string;
}

/** One block of a page that the operators have composed. */
export interface CustomPageBlock {
  id: number;
  /** Code of `CustomPageDataTypeEnum`. */
  type: number;
  /** JSON text of a `BlockFeature`. */
  feature?: string | null;
  /** The product or the coupon behind a picture. */
  relateId?: number | null;
  spu?: Spu | null;
  coupon?: (CouponItem & { startTime: string; endTime: string }) | null;
}
export interface BlockFeature {
  /** Per cent of the window's width. */
  width?: number;
  image?: string;
  /** A mini-program link as JSON text. */
  url?: string;
  /** Empty or 0: the wide product card. */
  spuType?: number | string;
  imageList?: { image: string; url?: string }[];
  /** 0 carousel, 1 strip. */
  swipeType?: number;
  /** Of a strip's pictures, in per cent of the window's width. */
  imgWidth?: number;
  /** Of a carousel, for a window 375 wide. */
  imgHeight?: number;
}
export interface CustomPageDetail {
  customPage?: { id: number; title?: string; backgroundColor?: string } | null;
  customPageDataList?: CustomPageBlock[] | null;
}

/** A text with pictures that promoters pass on. */
export interface PostMaterial {
  id: number;
  title: string;
  /** Code of `OnePostTypeEnum`. */
  type: number;
  spuId?: Id | null;
  /** For the poster and the WeChat card. */
  image?: string;
  /** URLs, joined by commas. */
  imageList?: string | null;
}

export const web = {
  getWebConfigList: get<undefined, WebConfigItem[]>('/web/getWebConfigList'),
  getCustomPageDetail: get<{ id: Id }, CustomPageDetail>('/web/getCustomPageDetail'),
  getOnePostPage: post<PageQuery & { name?: string }, Page<PostMaterial>>('/web/getOnePostPage'),
};
