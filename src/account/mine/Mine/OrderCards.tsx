import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { MineStatistics } from '@/shell/api/app/user';
import { picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { newsOf } from '@/widgets/data/trace';
import { OrderStatusEnum, OrderTypeEnum } from '@/widgets/enums';
import { EntryCard, type Entry } from '@/widgets/layout/EntryCard';

const { UNPAY, PAID, COMMENT } = OrderStatusEnum;

/** What the two kinds of orders share: they differ in their list, one label and the counters. */
function entriesOf(
  list: 'OrderList' | 'ShopOrderList',
  orderType: number,
  paidLabel: string,
  [unpay, paid, comment, afterSale]: (number | undefined)[],
): Entry[] {
  const open = (status: number) => () => NavigationService.navigate(list, { status });
  return [
    { label: '待付款', icon: 'mine_order_unpay_iocn.png', badge: unpay, onPress: open(UNPAY) },
    { label: paidLabel, icon: 'mine_order_unreceived_icon.png', badge: paid, onPress: open(PAID) },
    { label: '待评价', icon: 'mine_order_evaluation_icon.png', badge: comment, onPress: open(COMMENT) },
    {
      label: '售后',
      icon: 'after-sale-icon.png',
      badge: afterSale,
      onPress: () => NavigationService.navigate('AfterSaleList', { orderType }),
    },
  ].map((entry) => ({ ...entry, width: 26, height: 26 }));
}

export function OrderCards({ statistics }: { statistics: MineStatistics }) {
  const count = statistics.mineStatisticsVO ?? {};
  return (
    <>
      <EntryCard
        title="我的订单"
        link="查看全部订单"
        onPress={() => NavigationService.navigate('OrderList')}
        entries={entriesOf('OrderList', OrderTypeEnum.ONLINE_EXPRESS, '待收货', [
          count.unpay,
          count.paid,
          count.comment,
          count.afterSale,
        ])}
      >
        {!!statistics.logisticsCompany && <Parcel statistics={statistics} />}
      </EntryCard>
      <EntryCard
        title="商家订单"
        link="查看全部订单"
        onPress={() => NavigationService.navigate('ShopOrderList')}
        entries={entriesOf('ShopOrderList', OrderTypeEnum.ONLINE_SELF, '待服务', [
          count.shopUnpay,
          count.shopPaid,
          count.shopComment,
          count.shopAfterSale,
        ])}
      />
    </>
  );
}

/** Where the latest parcel is. */
function Parcel({ statistics }: { statistics: MineStatistics }) {
  const { logisticsCompany, logisticsTrace, productImage } = statistics;
  const { status, station, day } = newsOf(logisticsTrace);
  return (
    <View style={styles.parcel}>
      <Image source={{ uri: productImage || picture('resource/kivo/after-sale-icon.png') }} style={styles.product} />
      <View style={styles.news}>
        <View style={styles.line}>
          <Text style={styles.status}>{status}</Text>
          <Text style={styles.company} numberOfLines={1}>
            {logisticsCompany}
          </Text>
          <Text style={styles.day}>{day}</Text>
        </View>
        <Text style={styles.station} numberOfLines={2}>
          {station}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  parcel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    padding: 8,
    borderRadius: 6,
    backgroundColor: palette.bgColor,
  },
  product: { width: 80, height: 80, borderRadius: 6 },
  news: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { flexShrink: 0, fontSize: 14, fontWeight: '600' },
  company: {
    flexShrink: 1,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.primary,
    fontSize: 10,
    color: palette.primary,
  },
  day: { flexGrow: 1, flexShrink: 0, textAlign: 'right', color: palette.textLight },
  station: { lineHeight: 18, color: palette.textLight },
});
