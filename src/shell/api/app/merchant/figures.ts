import { get, post } from '../../endpoint';

export const figures = {
  getSpuStatistics: post('/merchant/getSpuStatistics'),
  getShopAmountPage: post('/merchant/getShopAmountPage'),
  getOrderStatisticsByYear: get('/merchant/getOrderStatisticsByYear'),
};
