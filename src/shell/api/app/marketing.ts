import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { CouponItem, VoucherItem } from './discounts';
import type { OrderItem } from './order';
import type { ActivityFilters } from './product';

/** A coupon of the coupon centre. */
export interface CouponOffer extends CouponItem {
  /** 1: the user may still claim it. */
  status: number;
  stock: number;
}
export interface CouponQuery extends PageQuery {
  /** One coupon. */
  id: Id | null;
  /** The product that they are for. */
  relateId: Id | null;
  tenantId?: Id;
  /** Code of `PlatformTypeEnum`. */
  platformType?: Id;
}

/** A product whose price friends can cut. */
export interface BargainActivity {
  id: number;
  spuId: number;
  activityId: number;
  spuName: string;
  mainImage: string;
  originalPrice: number;
  /** Once all is cut off. */
  minPrice: number;
  minDiscount: number;
  activity?: { startTime: string; endTime: string; helperCount: number } | null;
  /** `stock` is what is left. */
  bargainSku?: { sales: number; stock: number } | null;
}
/** One buyer's attempt to have the price of a variant cut. */
export interface BargainRecordDetail {
  id: number;
  userId: number;
  nickname: string;
  avatar: string;
  spuId: number;
  skuId: number;
  activityId: number;
  spuName: string;
  mainImage: string;
  specValues: string;
  /** Code of `SpuTypeEnum`. */
  shopType: number;
  skuPrice: number;
  count: number;
  /** Taken off so far, and at most. */
  bargainAmount: number;
  maxBargainAmount: number;
  helperCount: number;
  maxHelperCount: number;
  /** The viewer has helped already. */
  hasBargain: boolean;
  /** 0 or absent until an order has used it. */
  status?: number | null;
  createdAt: string;
  /** Milliseconds from `createdAt`. */
  validTime: number;
}
/** One friend's cut. */
export interface BargainHelp {
  id: number;
  avatar: string;
  nickname: string;
  bargainAmount: number;
  createdAt: string;
}

export const marketing = {
  selectCoupon: get<{ id: Id }, null>('/marketing/selectCoupon'),
  /** Returns the points earned. */
  getSignIn: get<undefined, number | null>('/marketing/getSignIn'),
  isSignIn: get('/marketing/isSignIn'),
  /** `month` is yyyyMM. */
  getMonthSignInRecord: get<{ month: string }, { day: number }[] | null>('/marketing/getMonthSignInRecord'),
  getBargainDetail: get('/marketing/getBargainDetail'),
  getBargainRecordDetail: get<{ id: Id }, BargainRecordDetail | null>('/marketing/getBargainRecordDetail'),
  getBargainRecordBySkuId: get<OrderItem, { id: number } | null>('/marketing/getBargainRecordBySkuId'),
  getAllCouponPage: post<CouponQuery, Page<CouponOffer>>('/marketing/getAllCouponPage'),
  getUserVoucherPage: post<PageQuery & { status?: Id }, Page<VoucherItem>>('/marketing/getUserVoucherPage'),
  getBargainPage: post<PageQuery & ActivityFilters, Page<BargainActivity>>('/marketing/getBargainPage'),
  createBargainRecord: post<OrderItem, number>('/marketing/createBargainRecord'),
  getBargainDetailPage: post<PageQuery & { relateId: Id }, Page<BargainHelp>>('/marketing/getBargainDetailPage'),
  /** Returns what this cut has taken off. */
  createBargainDetail: post<{ bargainRecordId: number }, number>('/marketing/createBargainDetail'),
  getBargainRecordPage: post<PageQuery, Page<BargainRecordDetail>>('/marketing/getBargainRecordPage'),
};
