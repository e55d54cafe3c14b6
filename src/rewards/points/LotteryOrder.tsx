import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { OrderStatusDescList, OrderStatusImageList } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Icon } from '@/widgets/icons/Icon';
import { mapPinFillIcon } from '@/widgets/icons/map-pin-fill';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { Pending } from '@/widgets/loading/Pending';
import { OrderLine } from '@/widgets/orders/OrderLine';
import { orderCardStyles as look } from './orderCardStyles';
import { Recipient } from './Recipient';

/** By `LogisticsStatusEnum`. */
const titles = ['待发货', '已发货', '已签收'];

export function LotteryOrder({ route }: ScreenProps<'LotteryOrder'>) {
  const id = route.params.coinOrderId;
  const { value: order, ...state } = useLoad(() => api.getCoinOrderDetail({ id }), [id]);
  if (!order?.id) return <Pending {...state} />;

  const { coinOrderAddress, productName, mainImage, specValuesLabel, price, count } = order;
  const facts = [
    ['订单编号：', order.id],
    ['物流单号：', order.logisticsNumber],
    ['物流公司：', order.logisticsCompanyName],
    ['创建时间：', order.createdAt],
  ].filter(([, value]) => value);
  return (
    <ScrollView style={look.page} contentContainerStyle={styles.content}>
      <Gradient colors={[palette.gradientStart3, palette.gradientEnd3]} style={[look.between, styles.band]}>
        <View style={look.texts}>
          <Text role="heading" style={styles.title}>
            {order.lotteryStatus ? titles[order.logisticsStatus] : '未中奖'}
          </Text>
          <Text style={styles.sentence}>{OrderStatusDescList[order.status]}</Text>
        </View>
        <Image source={{ uri: picture(OrderStatusImageList[0]!) }} style={styles.mark} />
      </Gradient>
      {!!coinOrderAddress?.id && (
        <Card style={look.between}>
          <Icon icon={mapPinFillIcon} size={24} color={palette.primary} />
          <Recipient address={coinOrderAddress} />
        </Card>
      )}
      <Card style={styles.goods}>
        <OrderLine
          line={{ image: mainImage, productName, specValues: specValuesLabel ?? '', price: price ?? 0, count }}
        />
      </Card>
      <Card style={look.between}>
        <Text style={look.name}>游币</Text>
        <Text style={styles.coins}>{order.totalCostCoin}</Text>
      </Card>
      <Card style={styles.facts}>
        {facts.map(([label, value]) => (
          <Text key={label} selectable style={styles.fact}>
            {label}
            {value}
          </Text>
        ))}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  // The first card overlaps its bottom edge.
  band: { height: 130, marginBottom: -32, paddingHorizontal: 28, paddingBottom: 20 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.inverse },
  sentence: { color: colors.inverse },
  mark: { width: 50, height: 50 },
  goods: { paddingVertical: 8 },
  coins: { fontSize: 16, fontWeight: 'bold', color: palette.primaryText },
  facts: { gap: 8 },
  fact: { fontSize: 14, lineHeight: 20, color: colors.textSecondary },
});
