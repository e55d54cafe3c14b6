import { article as endpoints } from '@/shell/api/app/article';
import { answer, paged, Refusal } from '../../endpoints';
import { effects } from '../../world/home/agreements';
import { articles } from '../../world/home/articles';

function find(id: number | undefined) {
  const found = articles().list.find((article) => article.id === id);
  if (!found) throw new Refusal('文章不存在');
  return found;
}

export const article = answer(endpoints, {
  getArticle: ({ id }) => find(Number(id)),
  getEffectArticle: ({ effect }) => find(effects[effect]),
  getArticlePageByCatalog({ search, ...page }) {
    const rows = (articles().catalogs[search] ?? []).map(find);
    return paged(
      rows.map(({ id, title }) => ({ id, title })),
      page,
    );
  },
});
