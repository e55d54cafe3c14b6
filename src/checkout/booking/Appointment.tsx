import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { Order } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { OrderListTypeEnum, OrderStatusEnum, ShopOrderStatusList } from '@/widgets/enums';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { ChipTabs } from '@/widgets/layout/ChipTabs';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { bookedTime } from './bookings';

const ALL = -1;
const chips = [
  { label: '全部', value: ALL },
  { label: '待服务', value: OrderStatusEnum.PAID },
  { label: '待评价', value: OrderStatusEnum.COMMENT },
];
const orderType = OrderListTypeEnum.SHOP;

/** The orders of local shops, by the times that are booked. */
export function Appointment() {
  const { list, query, reload } = usePagedList(api.getOrderPage, { query: { orderType } });
  useRefreshFlag(reload);
  return (
    <View style={CommonStyles.page}>
      <ChipTabs
        list={chips}
        active={query.status ?? ALL}
        onChange={({ value }) => reload({ orderType, status: value === ALL ? undefined : value })}
      />
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <Row order={item} />} />
    </View>
  );
}

function Row({ order: { id, status, orderSkuList } }: { order: Order }) {
  const line = orderSkuList?.[0];
  if (!line) return null;
  const time = bookedTime(orderSkuList.at(-1)?.appointmentTime);
  return (
    <Card
      spacing={0}
      style={styles.card}
      onPress={() => NavigationService.navigate('ShopOrderDetail', { orderId: id })}
    >
      <Image source={{ uri: line.image }} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.name} numberOfLines={1}>
            《{line.productName}》
          </Text>
          <Text style={[styles.status, status === OrderStatusEnum.PAID && styles.due]}>
            {ShopOrderStatusList[status]}
          </Text>
        </View>
        {time && (
          <>
            <Text style={styles.time}>预约日期：{time.day}</Text>
            <Text style={styles.time}>预约时段：{time.slot}</Text>
          </>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, marginBottom: 12, padding: 12 },
  picture: { width: 80, height: 80, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 'auto' },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  status: { color: palette.textLight },
  due: { color: palette.primaryText },
  time: { lineHeight: 18, color: colors.textSecondary },
});
