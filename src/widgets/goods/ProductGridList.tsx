import type { ComponentProps } from 'react';
import type { Id } from '@/shell/api/endpoint';
import { PagedList } from '../lists/PagedList';
import { GoodsCard, type CardGoods } from './GoodsCard';

interface Product extends CardGoods {
  id: Id;
}

interface Props extends Pick<
  ComponentProps<typeof PagedList<Product>>,
  | 'header'
  | 'loading'
  | 'failed'
  | 'hasMore'
  | 'onRefresh'
  | 'onEndReached'
  | 'onScroll'
  | 'startAt'
  | 'contentContainerStyle'
> {
  productList?: Product[];
  /** Shows no empty state. */
  hideFooterList?: boolean;
}

/** The two-column product grid. Without products it serves as the refreshable frame of its header. */
export function ProductGridList({ productList, hideFooterList, ...rest }: Props) {
  return (
    <PagedList
      {...rest}
      list={productList}
      hideEmpty={hideFooterList}
      hideEnd
      numColumns={2}
      keyExtractor={(product) => String(product.id)}
      renderItem={({ item, index }) => <GoodsCard goods={item} spuId={item.id} index={index} />}
      paddingBottom={0}
    />
  );
}
