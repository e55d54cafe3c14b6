import { get, post } from '../../endpoint';

export const goods = {
  getMerchantSpuPage: post('/merchant/getSpuPage'),
  editProductHidden: get('/merchant/editProductHidden'),
  deleteProduct: get('/merchant/deleteProduct'),
  editSpuField: post('/merchant/editSpuField'),
  editSkuStock: post('/merchant/editSkuStock'),
  editSingleSkuStock: get('/merchant/editSingleSkuStock'),
  editSkuPrice: post('/merchant/editSkuPrice'),
  editChangePrice: post('/merchant/editChangePrice'),
};
