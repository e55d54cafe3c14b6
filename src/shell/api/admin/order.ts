import { get, post } from '../endpoint';

export const order = {
  getOrderDetail: get('/order/getOrderDetail'),
  getLogisticsTraces: get('/order/getLogisticsTraces'),
  getOrderPage: post('/order/getOrderPage'),
  editOrderLogistics: post('/order/editOrderLogistics'),
  editOrderRemark: post('/order/editOrderRemark'),
  closeOrder: post('/order/closeOrder'),
  getAnotherPayOrderPage: post('/order/getAnotherPayOrderPage'),
};
