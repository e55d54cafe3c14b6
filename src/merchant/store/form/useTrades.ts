import { api } from '@/shell/api';
import { useLoad } from '@/widgets/hooks';
import { categoryTree, industryTree } from './trees';

async function loadIndustries() {
  const [first, second] = await Promise.all([api.getIndustryFirstList(), api.getIndustrySecondList({ id: null })]);
  return industryTree(first ?? [], second ?? []);
}

/** The two trees from which applicants say what they do. */
export const useTrades = () => ({
  industries: useLoad(loadIndustries, []),
  categories: useLoad(async () => categoryTree((await api.getCatalogList()) ?? []), []),
});
export type Trades = ReturnType<typeof useTrades>;
