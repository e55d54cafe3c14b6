import { memo, useLayoutEffect } from 'react';
import { adminApi } from '@/shell/api';
import type { AdminOrder, AdminOrderQuery } from '@/shell/api/admin/order';
import type { PageQuery } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { BusinessOrderCard, pieceCount } from '@/widgets/orders/BusinessOrderCard';
import { expressMode, modeOfShop, orderListTitle, storeMode, type OrderMode } from '@/widgets/orders/orderModes';
import { Party, Pieces, Totals } from '../cardParts';
import { StatusFilter } from './StatusFilter';

type Filters = Omit<AdminOrderQuery, keyof PageQuery>;

/** The orders of all shops of one kind, or of one shop. */
export function AdminBusinessOrderList({ route, navigation }: ScreenProps<'AdminBusinessOrderList'>) {
  const { shopType, tenantId, userId } = route.params;
  const mode = modeOfShop(shopType);
  const type = parseInt(String(route.params.type)) || undefined;
  const start: Filters = {
    orderType: mode?.orderType,
    tenantId,
    ...(mode === expressMode && { status: mode.tabs[type ?? 0]?.status }),
    ...(mode === storeMode && { activityType: type, userId }),
  };
  const title = orderListTitle(start.activityType);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <Orders key={JSON.stringify(start)} mode={mode} start={start} />;
}

function Orders({ mode, start }: { mode?: OrderMode; start: Filters }) {
  const { list, query, reload } = usePagedList(adminApi.getOrderPage, { query: start, pageSize: 20 });
  useRefreshFlag(reload);
  const tabs = mode?.tabs ?? [];
  return (
    <StatusFilter
      tabs={tabs}
      index={tabs.findIndex(({ status }) => status === query.status)}
      onChange={(index) => reload({ ...start, status: tabs[index]?.status })}
    >
      <PagedList
        {...list}
        paddingBottom={0}
        marginBottom={150}
        renderItem={({ item }) => <OrderCard order={item} mode={mode} />}
      />
    </StatusFilter>
  );
}

const OrderCard = memo(function OrderCard({ order, mode }: { order: AdminOrder; mode?: OrderMode }) {
  return (
    <BusinessOrderCard
      order={order}
      mode={mode}
      head={<Party avatar={order.userAvatar} name={order.userNickname} />}
      figures={({ price, count }) => (
        <>
          <PriceLabel price={price} color={colors.amount} />
          <Pieces count={count} />
        </>
      )}
      onLine={({ orderId }) => NavigationService.navigate('AdminBusinessOrderDetail', { orderId })}
    >
      <Totals time={`下单 ${order.createdAt ?? ''}`} count={pieceCount(order)} amount={order.totalPayAmount} />
    </BusinessOrderCard>
  );
});
