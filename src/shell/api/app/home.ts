import { get, type Id } from '../endpoint';
import type { FrontCategory } from './category';
import type { Spu, Zone } from './product';
import type { CustomPageDetail } from './web';

export interface Banner {
  id: Id;
  /** Code of `BannerSceneEnum`. */
  scene: number;
  image: string;
  /** A mini-program link as JSON text. */
  url?: string | null;
  remark?: string | null;
}

/** An icon with its name and link. */
export interface NavigationItem {
  id: Id;
  /** Code of `NavigationSceneEnum`. */
  scene: number;
  image: string;
  title: string;
  /** A mini-program link as JSON text. */
  url?: string | null;
}

export interface HomeInfo {
  /** Of all scenes. */
  bannerList?: Banner[] | null;
  navigationList?: NavigationItem[] | null;
  zoneVO?: Zone | null;
  /** Words joined by commas. */
  tagSearch?: string | null;
  hotSearch?: string | null;
  categoryList?: FrontCategory[] | null;
  customData?: CustomPageDetail | null;
  /** The goods that buy a level: member, partner, operations centre. */
  memberSpu?: Spu | null;
  partnerSpu?: Spu | null;
  shareholderSpu?: Spu | null;
}

export const home = {
  getBanner: get<{ scene: number }, Banner[] | null>('/home/getBanner'),
  getHomeInfo: get<undefined, HomeInfo>('/home/getHomeInfo'),
  getStoreInfo: get('/home/getStoreInfo'),
};
