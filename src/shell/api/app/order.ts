import { get, post, type Id } from '../endpoint';

/** One line on its way to checkout. */
export interface OrderItem {
  skuId: number;
  spuId?: Id;
  count: number;
  activityType?: string | number | null;
  activityId?: Id | null;
  tenantId?: number;
}
/** A booking on its way to the cashier. */
export interface AppointmentItem {
  skuId: number;
}
export interface OrderSku {
  id: number;
}
export interface UserAddress {
  id: number;
}
/** What the coupon picker may offer. */
export interface CouponDto {
  priceAmount: number;
  spuPayAmountMap: Record<string, number>;
  tenantId?: number;
}
/** `id` 0: no coupon. */
export interface PickedCoupon {
  id: number;
}

export const order = {
  deleteShoppingCart: get('/order/deleteShoppingCart'),
  deleteOrders: get('/order/deleteOrders'),
  getOrderDetail: get('/order/getOrderDetail'),
  getOrderCommentDetail: get('/order/getOrderCommentDetail'),
  toggleOrderComment: get('/order/toggleOrderComment'),
  getAfterSale: get('/order/getAfterSale'),
  cancelAfterSale: get('/order/cancelAfterSale'),
  payOrderWithWechatPay: get('/order/payOrderWithWechatPay'),
  getLogisticsTrace: get('/order/getLogisticsTrace'),
  getLogisticsTraceAndAddress: get('/order/getLogisticsTraceAndAddress'),
  getOrderSkuAndOrderAddress: get('/order/getOrderSkuAndOrderAddress'),
  confirmOrder: get('/order/confirmOrder'),
  verifyOrderInfoByHashId: get('/order/verifyOrderInfoByHashId'),
  verifyConfirmOrderSku: get('/order/verifyConfirmOrderSku'),
  getOrderDetailForShop: get('/order/getOrderDetailForShop'),
  anotherPayOrderDetail: get('/order/anotherPayOrderDetail'),
  payForOtherOrder: get('/order/payForOtherOrder'),
  getConfirmOrderSkuInfo: post('/order/getConfirmOrderSkuInfo'),
  createWechatPayOrder: post('/order/createWechatPayOrder'),
  addToShoppingCart: post('/order/addToShoppingCart'),
  getShoppingCartSkuInfo: post('/order/getShoppingCartSkuInfo'),
  getOrderPage: post('/order/getOrderPage'),
  editAfterSale: post('/order/editAfterSale'),
  editAfterSaleLogistics: post('/order/editAfterSaleLogistics'),
  getAfterSalePage: post('/order/getAfterSalePage'),
  editOrderComment: post('/order/editOrderComment'),
  getConfirmOrderDetail: post('/order/getConfirmOrderDetail'),
  getOrderQrcodeInfo: post('/order/getOrderQrcodeInfo'),
  getFriendOrderPage: post('/order/getFriendOrderPage'),
  getShopOrderPage: post('/order/getShopOrderPage'),
  getShopOrderRecommendPage: post('/order/getShopOrderRecommendPage'),
  getUserRecommendPage: post('/order/getUserRecommendPage'),
  updateOrderNameAndPhone: post('/order/updateOrderNameAndPhone'),
  getAnotherPayOrderPage: post('/order/getAnotherPayOrderPage'),
};
