/*
 * Declares the coupon calls, of which the page and the detail have typed requests and replies.
 */
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';
import type { CouponItem } from '../discounts';

/**
 * The page requires `status` beside the paging fields; the detail goes by `id` alone and may be
 * null.
 */
export const coupons = {
  /** `status`: 0 unused, 1 used, 2 expired. */
  getUserCouponPage: post<PageQuery & { status: number }, Page<CouponItem>>('/user/getUserCouponPage'),
  getUserCouponDetail: get<{ id: Id }, CouponItem | null>('/user/getUserCouponDetail'),
  getCouponByShareCode: get('/user/getCouponByShareCode'),
  getCouponById: get('/user/getCouponById'),
  getCouponDetail: get('/user/getCouponDetail'),
};
