import { get, post, type Id } from '../endpoint';
import type { OrderItem } from './order';

export interface CouponItem {
  id: number;
  title: string;
  /** Code of `CouponTypeEnum`. */
  type: number;
  /** The product of a coupon of type SPU. */
  spuId?: number | null;
  /** The store that gives it; 0: the platform. */
  tenantId: number;
  /** What must be bought, and what is taken off. */
  minAmount: number;
  discountAmount: number;
  useStartTime: string;
  useEndTime: string;
}

export const marketing = {
  selectCoupon: get<{ id: Id }, null>('/marketing/selectCoupon'),
  getSignIn: get('/marketing/getSignIn'),
  isSignIn: get('/marketing/isSignIn'),
  getMonthSignInRecord: get('/marketing/getMonthSignInRecord'),
  getBargainDetail: get('/marketing/getBargainDetail'),
  getBargainRecordDetail: get('/marketing/getBargainRecordDetail'),
  getBargainRecordBySkuId: get<OrderItem, { id: number } | null>('/marketing/getBargainRecordBySkuId'),
  getAllCouponPage: post('/marketing/getAllCouponPage'),
  getUserVoucherPage: post('/marketing/getUserVoucherPage'),
  getBargainPage: post('/marketing/getBargainPage'),
  createBargainRecord: post<OrderItem, number>('/marketing/createBargainRecord'),
  getBargainDetailPage: post('/marketing/getBargainDetailPage'),
  createBargainDetail: post('/marketing/createBargainDetail'),
  getBargainRecordPage: post('/marketing/getBargainRecordPage'),
};
