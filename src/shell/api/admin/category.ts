import { get, post } from '../endpoint';

export const category = {
  getCategoryDetail: get('/category/getCategoryDetail'),
  getRootCategoryList: get('/category/getRootCategoryList'),
  getChildrenCategory: get('/category/getChildrenCategory'),
  getAllCategoryList: get('/category/getAllCategoryList'),
  getTwoLevelCategoryList: get('/category/getTwoLevelCategoryList'),
  deleteCategory: get('/category/deleteCategory'),
  getCategoryInfo: get('/category/getCategoryInfo'),
  getCategoryPage: post('/category/getCategoryPage'),
  editCategory: post('/category/editCategory'),
};
