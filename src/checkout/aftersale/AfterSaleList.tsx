import { useState } from 'react';
import { View } from 'react-native';
import { api } from '@/shell/api';
import type { AfterSaleRow } from '@/shell/api/app/afterPurchase';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions } from '@/shell/store';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { RequestRow } from './RequestRow';

/** The buyer's after-sale requests. */
export function AfterSaleList() {
  const [keyword, setKeyword] = useState('');
  const { list, query, reload } = usePagedList(api.getAfterSalePage);
  const showAll = () => void reload({});
  useRefreshFlag(showAll);
  const cancelSearch = () => {
    setKeyword('');
    showAll();
  };

  // The row stands in for its line, so a change from here can't cover more pieces than the request did.
  const [open] = useSubmit(
    async ({ id, orderSkuId, orderId, image, productName, specValues, price, count }: AfterSaleRow) => {
      const order = await api.getOrderSkuAndOrderAddress({ orderSkuId });
      if (NavigationService.current() !== 'AfterSaleList') return;
      const totalFreight = order?.totalFreight ?? 0;
      dispatch(
        OrderActions.updateOrderSku({
          id: orderSkuId,
          orderId,
          image,
          productName,
          specValues,
          price,
          count,
          totalFreight,
        }),
      );
      dispatch(OrderActions.updateOrderAddress(order?.orderAddress ?? {}));
      NavigationService.navigate('AfterSale', { id });
    },
    '',
  );

  return (
    <View style={CommonStyles.page}>
      <SearchBox
        placeholder="请输入搜索关键词"
        style={CommonStyles.bg}
        value={keyword}
        onChange={setKeyword}
        onSubmit={(name) => void reload({ name })}
        onCancel={keyword || query.name ? cancelSearch : undefined}
      />
      <PagedList
        {...list}
        paddingBottom={0}
        onRefresh={showAll}
        renderItem={({ item }) => <RequestRow row={item} onOpen={() => open(item)} />}
      />
    </View>
  );
}
