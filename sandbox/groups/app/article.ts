import { article as endpoints } from '@/shell/api/app/article';
import { answer, paged, Refusal } from '../../endpoints';
import { articles } from '../../world/articles';

const find = (id: number) => articles().list.find((article) => article.id === id);

export const article = answer(endpoints, {
  getArticle({ id }) {
    const found = find(Number(id));
    if (!found) throw new Refusal('文章不存在');
    return found;
  },
  getArticlePageByCatalog({ search, ...page }) {
    const rows = (articles().catalogs[search] ?? []).map((id) => find(id)!);
    return paged(
      rows.map(({ id, title }) => ({ id, title })),
      page,
    );
  },
});
