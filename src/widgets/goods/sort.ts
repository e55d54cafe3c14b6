import type { SpuQuery } from '@/shell/api/app/product';
import type { GoodsSort } from './GoodsSortMenu';

/** What a request says of the order: nothing, when it is the platform's own. */
export const sortFields = ({ name, flag }: GoodsSort): Pick<SpuQuery, 'sortKey' | 'sortType'> =>
  name === 'min_price' || name === 'sales' ? { sortKey: name, sortType: flag ? 'desc' : 'asc' } : {};
