import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { OrderListTypeEnum, OrderStatusEnum, OrderStatusList } from '@/widgets/enums';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { itemsOf, toCheckout } from '@/widgets/navigation/checkout';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { buttonsOf } from '../orders';
import { useReceipt } from './orderActions';
import { OrderCard } from './OrderCard';
import type { OrderKind } from './OrderKind';

const parcels: OrderKind = {
  orderType: OrderListTypeEnum.USER,
  paidTab: '待收货',
  statusList: OrderStatusList,
  detail: 'OrderDetail',
  buttonsOf,
  pay: ({ id, orderSkuList }) => toCheckout(itemsOf(orderSkuList), id),
  buyAgain: ({ orderSkuList }) => toCheckout(itemsOf(orderSkuList)),
};

/** What the user has ordered. */
export const OrderList = ({ route }: ScreenProps<'OrderList'>) => (
  <OrdersOfKind kind={parcels} status={route.params.status} />
);

/** An open list starts over when it is asked for another status. */
export const OrdersOfKind = ({ kind, status = '' }: { kind: OrderKind; status?: Id }) => (
  <Orders key={status} kind={kind} status={status === '' ? undefined : Number(status)} />
);

function Orders({ kind, status }: { kind: OrderKind; status?: number }) {
  const { orderType } = kind;
  const tabs = [
    { title: '全部', status: undefined },
    { title: '待付款', status: OrderStatusEnum.UNPAY },
    { title: kind.paidTab, status: OrderStatusEnum.PAID },
    { title: '待评价', status: OrderStatusEnum.COMMENT },
  ];
  const { list, query, reload } = usePagedList(api.getOrderPage, { query: { orderType, status } });
  const show = (status?: number) => void reload({ orderType, status });
  useRefreshFlag(reload);
  const receive = useReceipt();
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        tabs={tabs}
        index={tabs.findIndex((tab) => tab.status === query.status)}
        onIndexChange={(_, tab) => show(tab.status)}
      />
      <PagedList
        {...list}
        contentContainerStyle={styles.list}
        paddingBottom={0}
        renderItem={({ item }) => (
          <OrderCard
            order={item}
            kind={kind}
            onReceive={() => receive(item.id)}
            onPaid={() => show(OrderStatusEnum.PAID)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
