import { get, post } from '../../endpoint';

export const coupons = {
  getUserCouponPage: post('/user/getUserCouponPage'),
  getUserCouponDetail: get('/user/getUserCouponDetail'),
  getCouponByShareCode: get('/user/getCouponByShareCode'),
  getCouponById: get('/user/getCouponById'),
  getCouponDetail: get('/user/getCouponDetail'),
};
