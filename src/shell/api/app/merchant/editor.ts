import { get, post } from '../../endpoint';

export const editor = {
  getSpuEditDetail: get('/merchant/getSpuEditDetail'),
  editSpuAndSku: post('/merchant/editSpuAndSku'),
  getAllCategoryList: get('/merchant/getAllCategoryList'),
  getCategoryPage: post('/merchant/getCategoryPage'),
  getCategoryInfo: get('/merchant/getCategoryInfo'),
  getFreightList: get('/merchant/getFreightList'),
  getUnitList: get('/merchant/getUnitList'),
};
