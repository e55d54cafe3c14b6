import { get, post } from '../endpoint';

export const blog = {
  getAllTagCategoryList: get('/blog/getAllTagCategoryList'),
  editBlogGoods: get('/blog/editBlogGoods'),
  getBlogDetail: get('/blog/getBlogDetail'),
  editCommonCommentGoods: get('/blog/editCommonCommentGoods'),
  getTagCategoryList: get('/blog/getTagCategoryList'),
  getBlogDraft: get('/blog/getBlogDraft'),
  editBlogCollect: get('/blog/editBlogCollect'),
  getBlogPage: post('/blog/getBlogPage'),
  getCommonCommentPage: post('/blog/getCommonCommentPage'),
  editCommonComment: post('/blog/editCommonComment'),
  editBlog: post('/blog/editBlog'),
  getCollectBlogPage: post('/blog/getCollectBlogPage'),
  getGoodsBlogPage: post('/blog/getGoodsBlogPage'),
};
