import { get, post } from '../endpoint';

export const marketing = {
  selectCoupon: get('/marketing/selectCoupon'),
  getSignIn: get('/marketing/getSignIn'),
  isSignIn: get('/marketing/isSignIn'),
  getMonthSignInRecord: get('/marketing/getMonthSignInRecord'),
  getBargainDetail: get('/marketing/getBargainDetail'),
  getBargainRecordDetail: get('/marketing/getBargainRecordDetail'),
  getBargainRecordBySkuId: get('/marketing/getBargainRecordBySkuId'),
  getAllCouponPage: post('/marketing/getAllCouponPage'),
  getUserVoucherPage: post('/marketing/getUserVoucherPage'),
  getBargainPage: post('/marketing/getBargainPage'),
  createBargainRecord: post('/marketing/createBargainRecord'),
  getBargainDetailPage: post('/marketing/getBargainDetailPage'),
  createBargainDetail: post('/marketing/createBargainDetail'),
  getBargainRecordPage: post('/marketing/getBargainRecordPage'),
};
