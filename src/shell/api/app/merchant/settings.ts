import { get, post } from '../../endpoint';

export const settings = {
  getMerchantAuth: get('/merchant/getMerchantAuth'),
  editShopAvatar: post('/merchant/editShopAvatar'),
  editShopNickname: post('/merchant/editShopNickname'),
  editShopAfterSalePhone: post('/merchant/editShopAfterSalePhone'),
};
