import { get, post } from '../endpoint';

export const article = {
  deleteArticle: get('/article/deleteArticle'),
  getArticleDetail: get('/article/getArticleDetail'),
  editArticleEffect: get('/article/editArticleEffect'),
  getArticlePage: post('/article/getArticlePage'),
  editArticle: post('/article/editArticle'),
};
