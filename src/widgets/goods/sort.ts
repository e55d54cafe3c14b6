import type { SpuQuery } from '@/shell/api/app/product';
import type { GoodsSort } from './GoodsSortMenu';

/** The sort fields of a request; none for the platform's default order. */
export const sortFields = ({ name, flag }: GoodsSort): Pick<SpuQuery, 'sortKey' | 'sortType'> =>
  name === 'min_price' || name === 'sales' ? { sortKey: name, sortType: flag ? 'desc' : 'asc' } : {};
