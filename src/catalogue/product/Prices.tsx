import { StyleSheet, View } from 'react-native';
import type { CouponItem } from '@/shell/api/app/discounts';
import type { ProductDetailReply, Spu } from '@/shell/api/app/product';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CouponTypeEnum } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { priceNow } from './rules';

/** What a product costs now, and what it cost before. */
export function Prices({ detail }: { detail: ProductDetailReply }) {
  const { spu } = detail;
  return (
    <View style={styles.prices}>
      <Text style={styles.price}>
        <Text style={styles.yuan}>¥ </Text>
        {priceFormat(priceNow(detail))}
      </Text>
      {!!spu.originalPrice && <Text style={styles.original}>￥{spu.originalPrice}</Text>}
    </View>
  );
}

export function CouponRow({ spu, coupons }: { spu: Spu; coupons: CouponItem[] }) {
  if (!coupons.length) return null;
  return (
    <PlainTouchable
      style={styles.coupons}
      onPress={() => NavigationService.navigate('CouponList', { relateId: spu.id, tenantId: spu.tenantId })}
    >
      <View style={styles.couponRow}>
        {coupons.map(({ id, type, minAmount, discountAmount }) => (
          <Text key={id} style={styles.coupon}>
            {type === CouponTypeEnum.ALL ? '通用券' : '专用券'}满{minAmount}减{discountAmount}
          </Text>
        ))}
      </View>
      <Text style={styles.claim}>领券</Text>
      <Icon icon={caretRightIcon} size={12} color={palette.primaryText} />
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  price: { fontSize: 28, lineHeight: 32, fontWeight: 'bold', color: palette.primaryText },
  yuan: { fontSize: 16, fontWeight: 'bold', color: palette.primaryText },
  original: { fontSize: 14, color: palette.textLight, textDecorationLine: 'line-through' },
  coupons: { flexDirection: 'row', alignItems: 'center', height: 40, marginVertical: -8 },
  // Those that don't fit into the line are in the list that it opens.
  couponRow: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8, height: 20, overflow: 'hidden' },
  coupon: {
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 20,
    color: palette.primaryText,
    backgroundColor: 'rgba(255, 42, 65, 0.08)',
  },
  claim: { marginLeft: 8, fontSize: 12, color: palette.primaryText },
});
