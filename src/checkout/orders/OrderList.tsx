import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { OrderListTypeEnum, OrderStatusEnum } from '@/widgets/enums';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { PagedList } from '@/widgets/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { TopTabStrip } from '@/widgets/TopTabStrip';
import { useReceipt } from '../orderActions';
import { OrderCard } from './OrderCard';

const tabs = [
  { title: '全部', status: undefined },
  { title: '待付款', status: OrderStatusEnum.UNPAY },
  { title: '待收货', status: OrderStatusEnum.PAID },
  { title: '待评价', status: OrderStatusEnum.COMMENT },
];

/** What the user has ordered; an open list starts anew when it is asked for another status. */
export function OrderList({ route }: ScreenProps<'OrderList'>) {
  const { status = '' } = route.params;
  return <Orders key={status} status={status === '' ? undefined : Number(status)} />;
}

function Orders({ status }: { status?: number }) {
  const [tab, setTab] = useState(() => tabs.findIndex((one) => one.status === status));
  const { list, reload } = usePagedList(api.getOrderPage, { query: { orderType: OrderListTypeEnum.USER, status } });
  useRefreshFlag(reload);
  const receive = useReceipt(reload);
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        tabs={tabs}
        index={tab}
        onIndexChange={(index, { status }) => {
          setTab(index);
          void reload({ orderType: OrderListTypeEnum.USER, status });
        }}
      />
      <PagedList
        {...list}
        contentContainerStyle={styles.list}
        paddingBottom={0}
        renderItem={({ item }) => <OrderCard order={item} onReceive={() => receive(item.id)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
