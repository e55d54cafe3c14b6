import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { CouponItem } from './discounts';
import { selection } from './selection';

/** A product as lists show it. */
export interface Spu {
  id: number;
  name: string;
  /** Code of `SpuTypeEnum`. */
  type: number;
  /** Code of `ShopTypeEnum`, for the goods of local shops. */
  shopSpuType?: number;
  /** The store that sells it. */
  tenantId: number;
  /** The back-office category. */
  categoryId: number;
  /** The lowest price of its variants. */
  minPrice: number;
  originalPrice: number;
  mainImage: string;
  sales: number;
  /** A slogan; the one in `feature` replaces it. */
  advertise?: string | null;
  /** JSON text of a `SpuFeature`. */
  feature?: string | null;
  /** Joined by commas. */
  tagList?: string | null;
  commentTotal?: number;
  /** Reviews with four or five stars. */
  commentGood?: number;
  /** How often it was looked at; only for a request with `wantPv`. */
  pv?: number | null;
  /** Code of `HiddenEnum`. */
  hidden?: number;
  /** Code of `DeletedEnum`. */
  deleted?: number;
}
export interface SpuFeature {
  /** Positions in `ServicesList`. */
  services?: number[];
  advertise?: string;
  fakeSales?: number;
}
export interface SpuDetail extends Spu {
  /** URLs of the gallery's pictures, joined by commas. */
  imageList: string;
  /** URLs of the product's detail pictures, joined by commas. */
  content: string;
  video?: string | null;
}

/** One sellable combination of specification values. */
export interface Sku {
  id: number;
  spuId: number;
  tenantId: number;
  name: string;
  /** Code of `SpuTypeEnum`. */
  type: number;
  price: number;
  stock: number;
  stockUnit: string;
  /** Its own picture; without one the product's `mainImage` stands for it. */
  image?: string | null;
  mainImage: string;
  /** 1: chosen when the sheet opens. */
  isDefault: number;
  /** Joined by "@", as are the values, in the same order. */
  specNames: string;
  specValues: string;
  /** Millimetres. */
  length: number;
  width: number;
  height: number;
  /** Kilograms. */
  weight: number;
  /** Code of `HiddenEnum`. */
  hidden: number;
  /** Code of `DeletedEnum`. */
  deleted: number;
}

/** Fields without a filter are absent or null. */
export interface SpuQuery extends PageQuery {
  name?: string | null;
  type?: Id | null;
  types?: number[] | null;
  tenantId?: Id | null;
  frontCategoryId?: Id | null;
  backCategoryId?: Id | null;
  tag?: string | null;
  rid?: Id | null;
  minPrice?: number | string | null;
  maxPrice?: number | string | null;
  /** "default" means the same as none. */
  sortKey?: 'sales' | 'min_price' | 'default' | null;
  sortType?: 'asc' | 'desc' | null;
  wantPv?: 1;
}

export interface ProductActivity {
  activityId: number;
  /** Code of `ActivityEnum`. */
  activityType: string;
  price?: number | null;
  startTime: string;
  endTime: string;
  /** How many one person may buy; 0 or absent: no limit. */
  limitCount?: number | null;
}

/** What it costs to send goods, in yuan. */
export interface FreightRule {
  id: number;
  /** Code of `FreightTypeEnum`. */
  type: number;
  firstWeight: number;
  additionalWeight: number;
  /** Codes of the provinces that pay nothing. */
  codes?: string | null;
  /** Codes of the provinces that are not served. */
  notDelivery?: string | null;
}
export interface ProvinceFreight {
  province: number;
  firstWeight: number;
  additionalWeight: number;
}

export interface CommentStatistics {
  total: number;
  five: number;
  four: number;
  three: number;
  two: number;
  one: number;
  hasImage: number;
  /** Five stars that the platform gave for a buyer who stayed silent. */
  defaultFive: number;
}
export interface ProductComment {
  id: number;
  avatar: string;
  nickname: string;
  star: number;
  content: string;
  /** Joined by commas. */
  imageList?: string | null;
  video?: string | null;
  /** Joined by "@". */
  specValues?: string | null;
  updatedAt: string;
}

/** An online store. Its scores go from 0 to 5. */
export interface TenantInfo {
  id: number;
  avatar: string;
  /** The registered name, and the one that buyers see. */
  tenantName?: string;
  tenantNickname: string;
  star?: number;
  serviceStar?: number;
  valueStar?: number;
  environmentStar?: number;
  /** How many products it sells. */
  spuNumber?: number;
  /** Position in `ShopLevelList`. */
  shopLevel?: number | null;
  imageUrl?: string | null;
  description?: string | null;
  feature?: string | null;
}

/** Where the buyer comes from: a product may be opened as part of an activity. */
export interface ProductQuery {
  spuId: Id;
  activityType?: Id | null;
  activityId?: Id | null;
}
export interface ProductDetailReply {
  spu: SpuDetail;
  activity?: ProductActivity | null;
  commentStatistics: CommentStatistics;
  orderCommentList?: ProductComment[] | null;
  likeSpuList?: Spu[] | null;
  couponList?: CouponItem[] | null;
  tenantInfoVO?: TenantInfo | null;
  recommendSpuList?: Spu[] | null;
  attributeList?: { id: number; name: string; attributeValue: string }[] | null;
  /** HTML. */
  afterSaleContent?: string | null;
  freight?: FreightRule | null;
  /** For the goods of local shops. */
  appointmentSetting?: AppointmentSetting | null;
}

/** When a product of a local shop can be booked. `readSlots` reads its days and hours. */
export interface AppointmentSetting {
  id: number;
  spuId: number;
  shopId: number;
  /** Code of `ShopSpuTypeEnum`. */
  shopSpuType?: number;
  /** 1: open for bookings. */
  status?: number;
  /** JSON text of the weekdays, 0 for Sunday. */
  day?: string | null;
  /** JSON text of a list of `HourSlot`. */
  hour?: string | null;
  /** The one day of an event; it overrides `day`. */
  activityDate?: string | null;
  /** JSON text; its `url` is the event's own web page. */
  feature?: string | null;
}

/** Around a point, where one is known. */
export interface NearbyQuery extends PageQuery {
  longitude?: number | null;
  latitude?: number | null;
}
export interface ShopSpuQuery extends NearbyQuery {
  /** Code of `ShopTypeEnum`. */
  shopSpuType: Id;
  shopId: Id | null;
}
/** Of an event, `count` is how many people it takes and `sales` how many have signed up. */
export interface ShopSpuRow extends Spu {
  count?: number;
  appointmentSetting?: AppointmentSetting | null;
}
/** How many bookings an hour holds. */
export interface SlotBookingCount {
  appointmentTime?: string | null;
  totalCount: number;
}

export interface ZoneSpu {
  id: number;
  spuId: number;
  image: string;
  name: string;
  price: number;
  originalPrice: number;
  sales: number;
  feature?: string | null;
}
export interface Zone {
  id: number;
  title: string;
  mainImage?: string | null;
  zoneSpuVOList?: ZoneSpu[] | null;
}

export interface FlashSaleSlot {
  id: number;
  startTime: string;
  endTime: string;
}
export interface FlashSaleSpu {
  id: number;
  spuId: number;
  activityId: number;
  spuName: string;
  mainImage: string;
  /** Joined by "@". */
  specValues: string;
  minPrice: number;
  originalPrice: number;
  minDiscount: number;
  /** What was set aside for the sale, and what is sold of it. */
  flashSaleSku: { sales: number; stock: number };
}
/** What the lists of flash sales and of bargains are asked with. */
export interface ActivityFilters {
  /** A local shop. */
  shopId?: Id | null;
  name?: string | null;
  sortKey?: 'default' | 'min_discount' | 'min_price' | null;
  sortType?: 'asc' | 'desc' | null;
}
export interface FlashSaleQuery extends ActivityFilters, Partial<PageQuery> {
  /** Code of `FlashSaleSceneEnum`. */
  scene?: number | null;
  activityId?: Id | null;
}
export interface FlashSaleReply {
  activity?: FlashSaleSlot | null;
  spuList?: Page<FlashSaleSpu> | null;
  /** Every slot, for the scene MENU. */
  menus?: FlashSaleSlot[] | null;
}

/** Variants of one store that are sold together at a lower price. */
export interface ComboPackage {
  /** Also the `activityId` of its purchase. */
  id: number;
  name: string;
  description?: string;
  mainImage: string;
  packagePrice: number;
  /** What its contents cost one by one. */
  originalPrice: number;
  endTime?: string;
  /** How many one person may buy. */
  limitCount?: number | null;
  /** URLs of its detail pictures, joined by commas. */
  content?: string | null;
  tenantId: number;
}
export interface PackageSku {
  id: number;
  spuId: number;
  skuId: number;
  name: string;
  image: string;
  /** Of one piece: within the package, and by itself. */
  activityPrice: number;
  price: number;
  count: number;
}
export interface PackageDetailReply {
  packages?: ComboPackage | null;
  packageSkuVOList?: PackageSku[] | null;
  /** HTML. */
  afterSaleContent?: string | null;
}

export const product = {
  ...selection,
  getAttributeList: get('/product/getAttributeList'),
  getTraceCollectionShoppingCart: get<{ spuId: Id }, { userCollection?: { id: number } | null }>(
    '/product/getTraceCollectionShoppingCart',
  ),
  getSpu: get<{ id: Id }, SpuDetail>('/product/getSpu'),
  getPackageDetail: get<{ id: Id }, PackageDetailReply>('/product/getPackageDetail'),
  createProductShareQrcode: get<{ spuId: Id }, string | null>('/product/createProductShareQrcode'),
  getZoneSpuDetail: get<{ zoneId: Id }, Zone>('/product/getZoneSpuDetail'),
  getFlashSaleActivity: post<FlashSaleQuery, FlashSaleReply | null>('/product/getFlashSaleActivity'),
  getProductDetail: post<ProductQuery, ProductDetailReply>('/product/getProductDetail'),
  getSkuList: post<ProductQuery, Sku[] | null>('/product/getSkuList'),
  getSpuPage: post<SpuQuery, Page<Spu>>('/product/getSpuPage'),
  getCommentPage: post<PageQuery & { spuId: Id; type: number }, Page<ProductComment>>('/product/getCommentPage'),
  getPackagePage: post<PageQuery, Page<ComboPackage>>('/product/getPackagePage'),
  getShopSpuPage: post<ShopSpuQuery, Page<ShopSpuRow>>('/product/getShopSpuPage'),
  getSpuAppointmentByDate: post<
    { spuId: number; startTime: string | null; endTime: string | null },
    SlotBookingCount[] | null
  >('/product/getSpuAppointmentByDate'),
};
