import { api } from '@/shell/api';
import { ProductGridList } from '@/widgets/goods/ProductGridList';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';

/** The user's favourite products. */
export function Collection() {
  const { list, reload } = usePagedList(api.getCollectionPage, {
    // The grid opens a product by its `id`.
    prepare: (page) => page.map((row) => ({ ...row, id: row.spuId })),
  });
  useRefreshFlag(reload);
  return (
    <ProductGridList
      productList={list.list}
      loading={list.loading}
      failed={list.failed}
      hasMore={list.hasMore}
      onRefresh={list.onRefresh}
      onEndReached={list.onEndReached}
    />
  );
}
