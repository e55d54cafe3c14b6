import type { MerchantOrder, MerchantOrderQuery } from '../app/order';
import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** Whom to call about an order: the one it names, else the buyer's account. */
export interface Contact {
  name?: string | null;
  phone?: string | null;
  userNickname?: string;
  username?: string;
}
export interface AdminOrder extends MerchantOrder, Contact {}
export interface AdminOrderQuery
  extends PageQuery, Pick<MerchantOrderQuery, 'orderType' | 'status' | 'activityType' | 'userId'> {
  tenantId?: Id;
}

export const order = {
  getOrderDetail: get<{ id: Id }, AdminOrder | null>('/order/getOrderDetail'),
  getLogisticsTraces: get('/order/getLogisticsTraces'),
  getOrderPage: post<AdminOrderQuery, Page<AdminOrder>>('/order/getOrderPage'),
  editOrderLogistics: post('/order/editOrderLogistics'),
  editOrderRemark: post('/order/editOrderRemark'),
  /** The reason is a value of `CloseReasonOption`. */
  closeOrder: post<{ id: Id; closeReason: number }, null>('/order/closeOrder'),
  getAnotherPayOrderPage: post('/order/getAnotherPayOrderPage'),
};
