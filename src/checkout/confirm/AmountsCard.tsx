import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { AmountRow } from './AmountRow';
import { cards } from './cards';
import { CheckRow } from './CheckRow';
import type { Checkout } from './useCheckout';

export function AmountsCard({ checkout }: { checkout: Checkout }) {
  const { price, coin, isPackage } = checkout;
  const { useCoupon } = price;
  return (
    <Card style={styles.card}>
      <CheckRow label="积分" check={checkout.useCoin} onPress={checkout.toggleCoin}>
        <Text style={cards.label}>积分</Text>
        <Text style={cards.hint}>{`拥有${coin}，此单可用${price.useCoinSetting?.coinAmount ?? 0}`}</Text>
      </CheckRow>
      <PlainTouchable style={[cards.row, cards.line]} onPress={checkout.pickCoupon}>
        <Text style={cards.label}>优惠券</Text>
        <Text style={[styles.coupon, !useCoupon && styles.none]} numberOfLines={1}>
          {useCoupon ? useCoupon.title : '暂无可用优惠券'}
        </Text>
        <Icon icon={caretRightIcon} size={16} color={palette.info} />
      </PlainTouchable>

      <View style={[cards.line, styles.amounts]}>
        <AmountRow label="商品金额" price={price.priceAmount} />
        {isPackage && <Text style={styles.package}>组合套餐优惠价</Text>}
        <AmountRow label="运费" price={price.freightAmount} />
        {price.bargainDiscount > 0 && <AmountRow label="砍价活动" price={price.bargainDiscount} negative />}
        {price.coinDiscount > 0 && <AmountRow label="积分" price={price.coinAmount} negative />}
        {useCoupon && <AmountRow label="优惠券" price={useCoupon.discountAmount} negative />}
      </View>
      <View style={[cards.row, cards.line, styles.total]}>
        <Text style={cards.label}>实付金额：</Text>
        <PriceLabel price={price.finalTotalPrice} size="large" color={palette.primaryText} />
      </View>
      <View style={[cards.row, cards.line]}>
        <Text style={cards.label}>订单备注</Text>
        <TextInput
          aria-label="订单备注"
          style={styles.message}
          placeholder="选填，请先和商家协商一致"
          value={checkout.userMessage}
          onChangeText={checkout.setUserMessage}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  coupon: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: palette.primary },
  none: { color: palette.textLight },
  amounts: { paddingVertical: 8 },
  package: {
    alignSelf: 'flex-end',
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: palette.primaryText,
    backgroundColor: '#FFECEE',
  },
  total: { justifyContent: 'flex-end', gap: 0 },
  message: { flex: 1, minWidth: 0, height: 40, padding: 0, fontSize: 14, textAlign: 'right' },
});
