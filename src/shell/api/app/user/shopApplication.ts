import { get, post } from '../../endpoint';

export const shopApplication = {
  getShopApply: get('/user/getShopApply'),
  editShopApply: post('/user/editShopApply'),
  getCatalogList: get('/user/getCatalogList'),
};
