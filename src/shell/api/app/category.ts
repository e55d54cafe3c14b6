import { post } from '../endpoint';

export const category = {
  findAllFrontCategoryList: post('/category/findAllFrontCategoryList'),
};
