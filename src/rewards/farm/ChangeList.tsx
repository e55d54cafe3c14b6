import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { FarmExchangeOrder } from '@/shell/api/app/farm';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { FarmTypeEnum } from '@/widgets/enums/farm';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const shipping = ['待发货', '已发货', '已签收'];
const tabs = [{ title: '全部' }, { title: '待发货', status: 0 }, { title: '已发货', status: 1 }];

/** The goods that milk and trees were exchanged for. */
export function ChangeList() {
  const { list, query, reload } = usePagedList(api.getMyExchangeProductPage);
  useRefreshFlag(reload);
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        style={CommonStyles.bg}
        tabs={tabs}
        index={tabs.findIndex(({ status }) => status === query.status)}
        onIndexChange={(_, { status }) => reload({ status })}
      />
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <OrderCard order={item} />} />
    </View>
  );
}

const OrderCard = ({ order }: { order: FarmExchangeOrder }) => (
  <Card style={ChangeListStyles.card}>
    <Text style={ChangeListStyles.status} numberOfLines={1}>
      {shipping[order.logisticsStatus]}
    </Text>
    <View style={ChangeListStyles.product}>
      <Image source={{ uri: order.farmProductMainImage }} style={ChangeListStyles.picture} />
      <View style={ChangeListStyles.words}>
        <Text style={CommonStyles.productTitle} numberOfLines={2}>
          {order.farmProductName}
        </Text>
        <Text style={ChangeListStyles.detail}>
          {order.type === FarmTypeEnum.COW ? `消耗${order.milk ?? 0}kg牛奶` : '消耗1棵果树'}
        </Text>
        <Text style={ChangeListStyles.detail}>{order.createdAt}</Text>
      </View>
      <Text style={ChangeListStyles.detail}>x {order.count}</Text>
    </View>
  </Card>
);

const ChangeListStyles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  status: { fontSize: 14, lineHeight: 20, textAlign: 'right', color: palette.primaryText },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 78, height: 78, borderRadius: 6, backgroundColor: palette.bgContent },
  words: { flex: 1, justifyContent: 'space-between' },
  detail: { fontSize: 13, lineHeight: 19, color: palette.textLight },
});
