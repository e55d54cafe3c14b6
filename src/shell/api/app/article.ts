import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

export interface ArticleSummary {
  id: number;
  title: string;
}
export interface Article extends ArticleSummary {
  /** HTML. */
  content: string;
}

export const article = {
  getArticle: get<{ id: Id }, Article>('/article/getArticle'),
  /** By a code of `ArticleEffectEnum`. */
  getEffectArticle: get<{ effect: string }, Article>('/article/getEffectArticle'),
  getArticlePageByCatalog: post<PageQuery & { search: string }, Page<ArticleSummary>>(
    '/article/getArticlePageByCatalog',
  ),
};
