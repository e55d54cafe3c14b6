import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantOrder } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ShopOrderStatusList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { Avatar } from '@/widgets/media/Avatar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The codes of `ActivityEnum`, which go out as numbers here. */
const tabs = [
  { title: '全部' },
  { title: '秒杀客户', activityType: 11 },
  { title: '砍价客户', activityType: 13 },
  { title: '预约客户', activityType: 14 },
  { title: '体验客户', activityType: 15 },
  { title: '活动客户', activityType: 16 },
];

/** Who has bought from the shop, by the activity that brought them: one row for each order. */
export function CustomerList() {
  const { list, query, reload } = usePagedList(api.getShopOrderPage);
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        scrollEnabled
        tabs={tabs}
        index={tabs.findIndex(({ activityType }) => activityType === query.activityType)}
        focusedColor={palette.text}
        indicatorColor={palette.primary}
        style={CommonStyles.bg}
        tabStyle={styles.tab}
        onIndexChange={(_, { activityType }) => reload({ activityType })}
      />
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <Buyer order={item} />} />
    </View>
  );
}

const Buyer = ({ order }: { order: MerchantOrder }) => (
  <Card style={styles.card}>
    <Avatar uri={order.userAvatar} size={48} />
    <View style={styles.names}>
      <Text style={styles.nickname} numberOfLines={1}>
        {order.userNickname}
      </Text>
      <Text style={styles.product} numberOfLines={1}>
        {order.orderSkuList?.[0]?.productName}
      </Text>
    </View>
    <Text style={CommonStyles.inactive}>{ShopOrderStatusList[order.status]}</Text>
  </Card>
);

const styles = StyleSheet.create({
  tab: { height: 50 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  names: { flex: 1, gap: 4 },
  nickname: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  product: { lineHeight: 16, color: colors.textSecondary },
});
