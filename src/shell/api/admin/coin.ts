import { get, post } from '../endpoint';

export const coin = {
  getCoinProductDetail: get('/coin/getCoinProductDetail'),
  deleteCoinProduct: get('/coin/deleteCoinProduct'),
  getCoinOrderDetail: get('/coin/getCoinOrderDetail'),
  editCoinProduct: post('/coin/editCoinProduct'),
  getCoinProductPage: post('/coin/getCoinProductPage'),
  getCoinOrderPage: post('/coin/getCoinOrderPage'),
  editCoinOrderLogistics: post('/coin/editCoinOrderLogistics'),
};
