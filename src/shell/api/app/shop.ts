import type { MiniProgramLink } from '../../links';
import type { Amount } from '../../money';
import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { AppointmentSetting, FlashSaleSlot, NearbyQuery, ProductComment, Spu } from './product';
import type { Branch } from './user/shopApplication';

/** A shop whose goods are booked and used on its premises. */
export interface LocalShop {
  id: number;
  shopName: string;
  /** May hold several URLs, joined by commas. */
  avatar: string;
  /** The names of its areas from the province down, joined by commas. */
  mergerName?: string | null;
  address?: string | null;
  addressLabel?: string | null;
  phone?: string | null;
  /** In the coordinates of Chinese maps (GCJ-02). */
  longitude?: number | null;
  latitude?: number | null;
  /** Metres from the point that was asked about. */
  distance?: number | null;
  /** Joined by commas. */
  imageList?: string | null;
  /** In spite of their names, the opening hours read from `businessEnd` to `businessStart`. */
  businessStart?: string | null;
  businessEnd?: string | null;
  /** Scores from 0 to 5. */
  overallStar?: number;
  serviceStar?: number;
  environmentStar?: number;
  valueStar?: number;
}
/** A shop of either kind, as its own people and the operators see it. */
export interface ShopSettings extends LocalShop {
  /** Code of `NewShopTypeEnum`. */
  type?: number;
  /** The picture on its poster. */
  mainImage?: string | null;
  afterSalePhone?: string | null;
  industryFirstId?: number;
  /** The platform's fee, as a fraction of the sale price. */
  serviceRate?: number;
  createdAt?: string;
  updatedAt?: string;
}
/** One of a boss's own shops. */
export interface BossShop extends Pick<ShopSettings, 'avatar' | 'shopName' | 'createdAt'> {
  shopId: number;
}

export interface ShopBargainSpu {
  id: number;
  spuId: number;
  activityId: number;
  spuName: string;
  mainImage: string;
  /** Before the cut. */
  minPrice: number;
}
export interface ShopDetailReply {
  shop: LocalShop;
  /** 1: among the user's favourite shops; 0: not. */
  userCollectionType?: number | null;
  commentCount?: number;
  orderCount?: number;
  /** Its place among the shops of its trade. */
  rank?: number;
  /** `progress` is the share sold in per cent, `sorts` the number sold. */
  flashSpu?: (Spu & { progress?: number; sorts?: number }) | null;
  flashSaleActivity?: (FlashSaleSlot & { name?: string; description?: string }) | null;
  bargainActivityList?: { id: number; bargainAmount: number }[] | null;
  bargainSpuList?: ShopBargainSpu[] | null;
  experienceSpu?: Spu | null;
  commentList?: ProductComment[] | null;
}

/** A setting as the shop's own list shows it. */
export interface AppointmentSettingRow extends AppointmentSetting {
  spuName?: string;
  shopName?: string;
  /** The product's picture. */
  shopMainImage?: string | null;
}

/** An activity that a shop has registered for the platform's audit. */
export interface ActivityRegister {
  id: number;
  /** 0 bookable service, 1 flash sale, 2 bargain, 3 trial price, 4 event. */
  type: number;
  title?: string | null;
  /** Code of `AuditStatusEnum`. */
  status?: number;
  /** JSON text of an `ActivityFeature`. */
  feature?: string | null;
}
/** Dates and times have no leading zeros; `day` and `hour` are those of an `AppointmentSetting`. */
export interface ActivityFeature {
  price?: string | number;
  /** The stock. */
  amount?: string | number;
  /** Main picture, carousel and detail pictures. */
  activeImage?: string[];
  serviceList?: string[];
  infoList?: string[];
  videoUrl?: string;
  activityDate?: string;
  day?: string;
  hour?: string;
  startDate?: string;
  endDate?: string;
  activityPrice?: string | number;
  activityAmount?: string | number;
}

/** Of the shops that the user has recommended to the platform; amounts in yuan. */
export interface BossInviteStatistics {
  inviteCount?: number;
  totalCommission?: Amount;
  totalPerformance?: Amount;
}

export interface BossInviteShop {
  id: number;
  /** The id of its store front. */
  shopId: number;
  shopName?: string;
  shopAvatar?: string;
  /** The shop's business, and what the user has earned on it. */
  performance?: Amount;
  commission?: Amount;
  updatedAt?: string;
}

export interface BossInviteCommission {
  shopName?: string;
  /** What the commission was earned on. */
  amount?: Amount;
  commission?: Amount;
  remark?: string;
}

/** A notice of the platform to its shops. `path` is where its button leads. */
export interface ShopAnnouncementRow {
  updatedAt?: string;
  announcement?: { title?: string; content?: string; button?: string; path?: MiniProgramLink | string | null } | null;
}

export const shop = {
  getShopDetail: get<{ id: Id }, ShopDetailReply | null>('/shop/getShopDetail'),
  getActivityRegisterDetail: get<{ id: Id }, ActivityRegister | null>('/shop/getActivityRegisterDetail'),
  getIndustryFirstList: get<undefined, Branch[] | null>('/shop/getIndustryFirstList'),
  cancelAppointment: get<{ id: Id }, null>('/shop/cancelAppointment'),
  getShop: get<{ id: Id | undefined }, ShopSettings | null>('/shop/getShop'),
  switchShop: get<{ shopId: Id }, null>('/shop/switchShop'),
  getBossInviteStatistics: get<undefined, BossInviteStatistics | null>('/shop/getBossInviteStatistics'),
  getBossInviteShopList: get<undefined, BossInviteShop[] | null>('/shop/getBossInviteShopList'),
  getBossInviteCommissionList: get<undefined, BossInviteCommission[] | null>('/shop/getBossInviteCommissionList'),
  deleteActivityRegister: get<{ id: Id }, null>('/shop/deleteActivityRegister'),
  getNearbyShopPage: post<NearbyQuery & { type: number }, Page<LocalShop>>('/shop/getNearbyShopPage'),
  /** Those below one industry of the first level, or with null all. */
  getIndustrySecondList: post<{ id: Id | null }, Branch[] | null>('/shop/getIndustrySecondList'),
  getActivityRegisterPage: post<PageQuery & { scene: number }, Page<ActivityRegister>>('/shop/getActivityRegisterPage'),
  /** With `id`, that setting is the only row. */
  getAppointmentSettingPage: post<Partial<PageQuery> & { scene: number; id?: number }, Page<AppointmentSettingRow>>(
    '/shop/getAppointmentSettingPage',
  ),
  editAppointmentSetting: post<Omit<AppointmentSetting, 'shopSpuType' | 'feature'>, null>(
    '/shop/editAppointmentSetting',
  ),
  editActivityRegister: post<Omit<ActivityRegister, 'id' | 'status'> & { id?: number }, null>(
    '/shop/editActivityRegister',
  ),
  getShopAnnouncementPage: post<PageQuery & { catalog: number }, Page<ShopAnnouncementRow>>(
    '/shop/getShopAnnouncementPage',
  ),
  getBossShopPage: post<PageQuery, Page<BossShop>>('/shop/getBossShopPage'),
  getBossInviteShopPage: post<PageQuery, Page<BossInviteShop>>('/shop/getBossInviteShopPage'),
};
