import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { palette } from '@/shell/palette';
import { TapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretUpIcon } from '@/widgets/icons/caret-up';
import { Icon } from '@/widgets/icons/Icon';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { AmountRow } from './AmountRow';
import type { Checkout } from './useCheckout';

const { gradientStart, gradientEnd } = ControlStyles.gradientStyle;

interface Props {
  checkout: Checkout;
  onSubmit: () => void;
  busy: boolean;
}

export function SubmitBar({ checkout, onSubmit, busy }: Props) {
  const { price, totalCount } = checkout;
  const [open, setOpen] = useState(false);
  return (
    <FooterBar line>
      <PlainTouchable style={styles.sums} onPress={price.totalDiscount === 0 ? undefined : () => setOpen(true)}>
        <Text style={styles.count} numberOfLines={1}>
          {`共${totalCount}件，`}合计：<Text style={styles.total}>{`￥${price.finalTotalPrice.toFixed(2)}`}</Text>
        </Text>
        {price.totalDiscount !== 0 && (
          <View style={styles.discount}>
            <Text style={styles.discountText}>{`共减${price.totalDiscount} 查看明细`}</Text>
            <Icon icon={caretUpIcon} size={12} color={palette.primaryText} />
          </View>
        )}
      </PlainTouchable>
      <View>
        <GradientButton
          text="提交订单"
          style={styles.button}
          onPress={onSubmit}
          disabled={busy}
          gradientStart={gradientStart}
          gradientEnd={gradientEnd}
          disabledGradientStart={gradientStart}
          disabledGradientEnd={gradientEnd}
        />
        {/* On a slow network the second tap on the SKU sheet's "确认", which was just here, comes late. */}
        <TapShield ms={1000} />
      </View>
      <Breakdown price={price} visible={open} close={() => setOpen(false)} />
    </FooterBar>
  );
}

function Breakdown({ price, ...sheet }: { price: Checkout['price']; visible: boolean; close: () => void }) {
  const { useCoupon, coinDiscount } = price;
  const from = useRef(0);
  // Nothing on it can be tapped, so a finger that goes down anywhere on it may close it.
  const swipe = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => void (from.current = nativeEvent.pageY),
    onResponderRelease: ({ nativeEvent }: GestureResponderEvent) => {
      if (nativeEvent.pageY - from.current > 40) sheet.close();
    },
  };
  return (
    <BottomSheet {...sheet}>
      <View style={styles.breakdown} {...swipe}>
        <AmountRow label="商品金额" price={price.priceAmount} />
        <AmountRow label="运费" price={price.freightAmount} />
        {useCoupon && <AmountRow label={`优惠券 ${useCoupon.title ?? ''}`} price={useCoupon.discountAmount} negative />}
        {price.bargainDiscount > 0 && <AmountRow label="砍价活动" price={price.bargainDiscount} negative />}
        {coinDiscount > 0 && <AmountRow label="积分" price={price.coinAmount} negative />}
        {(useCoupon || coinDiscount > 0) && <AmountRow label="优惠总额" price={price.totalDiscount} negative />}
        <View style={styles.sum}>
          <AmountRow label="合计" price={price.finalTotalPrice} />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sums: { flex: 1 },
  count: { fontSize: 12, lineHeight: 24 },
  total: { fontSize: 18, fontWeight: 'bold', color: palette.primaryText },
  discount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  discountText: { fontSize: 12, lineHeight: 16, color: palette.primaryText },
  button: { width: 120 },
  // Else a browser takes the swipe for its own scrolling.
  breakdown: { padding: 16, touchAction: 'none' } as object,
  sum: { marginTop: 8, paddingTop: 8, borderTopWidth: 1, borderColor: palette.border },
});
