import { useState } from 'react';
import { api } from '@/shell/api';
import type { SpuQuery } from '@/shell/api/app/product';
import { ratedRow } from '@/widgets/goods/rows';
import { usePagedList } from '@/widgets/hooks';
import type { PageQuery } from '@/shell/api/endpoint';
import type { Sort } from './SortBar';

export type Filters = Omit<SpuQuery, keyof PageQuery>;

export const unsorted = { sortKey: undefined, sortType: undefined };

/** A list of products that can be sorted and cut to a range of prices: the state of its bar, its rows and its sheet. */
export function useProducts(filters: Filters) {
  const { query, reload, list } = usePagedList(api.getSpuPage, {
    query: filters,
    prepare: (page) => page.map(ratedRow),
  });
  const [sort, setSort] = useState<Sort>({ key: 'default' });
  const [sheetOpen, setSheetOpen] = useState(false);

  const filter = (change: Filters) => void reload({ ...query, ...change });
  function choose(next: Sort) {
    setSort(next);
    if (next.key === 'search') setSheetOpen(true);
    else if (next.key === 'default') filter(unsorted);
    else filter({ sortKey: next.key, sortType: next.type });
  }
  function limit(minPrice?: string, maxPrice?: string) {
    setSheetOpen(false);
    filter({ ...unsorted, minPrice, maxPrice });
  }

  const { list: productList, ...rest } = list;
  return {
    query,
    /** Changes some filters and loads again. */
    filter,
    bar: { sort, onSort: choose },
    list: { productList, ...rest },
    sheet: { visible: sheetOpen, close: () => setSheetOpen(false), onLimit: limit },
  };
}
