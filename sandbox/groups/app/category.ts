/*
 * Lists the front categories of one level if the query has a `level` key, and otherwise the whole
 * subtree under `rid`.
 */
import { category as endpoints } from '@/shell/api/app/category';
import { answer } from '../../endpoints';
import { frontCategories } from '../../world/catalogue/categories';

export const category = answer(endpoints, {
  findAllFrontCategoryList(query) {
    const all = frontCategories();
    if ('level' in query) return all.filter(({ level }) => level === Number(query.level));
    // Depth first: each child is followed by its own descendants before the next sibling comes.
    const below = (id: number): typeof all =>
      all.filter(({ pid }) => pid === id).flatMap((child) => [child, ...below(child.id)]);
    return below(Number(query.rid));
  },
});
