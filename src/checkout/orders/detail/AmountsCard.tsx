import { StyleSheet, View } from 'react-native';
import type { Order } from '@/shell/api/app/order';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { UNKNOWN } from '@/widgets/data/known';
import { PromotionEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Card } from '@/widgets/layout/Card';
import { AmountRow } from '../../confirm/AmountRow';
import { discountOf, goodsAmountOf } from '../../orders';

export function AmountsCard({ order }: { order?: Order }) {
  const coupon = order ? discountOf(order, PromotionEnum.COUPON) : 0;
  const coin = order ? discountOf(order, PromotionEnum.COIN_USE) : 0;
  return (
    <Card tight style={styles.card}>
      <AmountRow label="商品金额" price={order ? goodsAmountOf(order.orderSkuList) : UNKNOWN} />
      <AmountRow label="运费" price={order ? order.totalFreight : UNKNOWN} />
      {coupon !== 0 && <AmountRow label="优惠券" price={coupon} negative />}
      {coin !== 0 && <AmountRow label="积分" price={coin} negative />}
      <View style={styles.total}>
        <Text style={styles.label}>实付金额: </Text>
        <PriceLabel price={order ? order.totalPayAmount : UNKNOWN} color={palette.primaryText} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 8 },
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', paddingVertical: 8 },
  label: { fontSize: 14, lineHeight: 20 },
});
