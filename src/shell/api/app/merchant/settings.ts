import { get, post, type Id } from '../../endpoint';

export const settings = {
  getMerchantAuth: get('/merchant/getMerchantAuth'),
  editShopAvatar: post<{ id: Id | undefined; avatar: string }, null>('/merchant/editShopAvatar'),
  editShopNickname: post<{ shopName: string; id: Id | undefined }, null>('/merchant/editShopNickname'),
  editShopAfterSalePhone: post<{ afterSalePhone: string; id: Id | undefined }, null>(
    '/merchant/editShopAfterSalePhone',
  ),
};
