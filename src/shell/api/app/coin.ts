import { get, post } from '../endpoint';

export const coin = {
  getCoinProductDetail: get('/coin/getCoinProductDetail'),
  getCoinProductPage: post('/coin/getCoinProductPage'),
  createCoinOrder: post('/coin/createCoinOrder'),
  getCoinOrderPage: post('/coin/getCoinOrderPage'),
};
