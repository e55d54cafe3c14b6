import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import expired from '@/asset/img/app/coupon-expire.png';
import used from '@/asset/img/app/coupon-used.png';
import { Image } from '@/platform/Image';
import type { CouponItem } from '@/shell/api/app/discounts';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { formatTime } from '../data/time';
import { CouponTypeEnum } from '../enums';
import { Gradient } from '../layout/Gradient';

interface Props {
  coupon: CouponItem;
  /** The all-white ticket of the operators' pages. */
  plain?: boolean;
  stamp?: keyof typeof stamps;
  /** A tap left of the tear line. The children handle their own taps. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Right of the tear line, mostly a `CouponButton`. */
  children: ReactNode;
}

const stamps = { used, expired };

export function CouponCard({ coupon, plain = false, stamp, onPress, style, children }: Props) {
  const { title, type, minAmount, discountAmount, useStartTime, useEndTime } = coupon;
  const day = (time: string) => formatTime(time, plain ? 'MM-dd' : 'M/d');
  const scope = `${type === CouponTypeEnum.ALL ? '全场' : '指定商品'}消费满${minAmount ?? 0}元可用`;
  const validity = `有效期：${day(useStartTime)}至${day(useEndTime)}`;
  return (
    <View style={[styles.card, style]}>
      <PlainTouchable style={[styles.half, styles.left]} onPress={onPress}>
        {plain ? (
          <View style={styles.price}>
            <Amount amount={discountAmount} color={palette.primaryText} />
          </View>
        ) : (
          <Gradient colors={[palette.gradientStart3, palette.gradientEnd3]} style={[styles.price, styles.block]}>
            <Amount amount={discountAmount} color={colors.inverse} />
            {minAmount > 0 && <Text style={styles.threshold}>满{minAmount}可用</Text>}
          </Gradient>
        )}
        {stamp && <Image source={stamps[stamp]} style={styles.stamp} />}
        <View style={styles.texts}>
          <Text style={[styles.title, stamp && styles.stamped]} numberOfLines={1}>
            {title}
          </Text>
          {(plain ? [validity, scope] : [scope, validity]).map((line) => (
            <Text key={line} style={styles.line} numberOfLines={2}>
              {line}
            </Text>
          ))}
        </View>
      </PlainTouchable>
      <View style={styles.tear} />
      <View style={[styles.half, styles.right]}>{children}</View>
    </View>
  );
}

function Amount({ amount, color }: { amount: number; color: string }) {
  const text = String(amount ?? 0);
  // Longer amounts get smaller, so that they stay whole and on one line.
  const fontSize = Math.min(28, Math.floor(96 / text.length));
  return (
    <View style={styles.amount}>
      <Text style={[styles.bold, { color, marginTop: fontSize / 7 }]}>￥</Text>
      <Text style={[styles.bold, { color, fontSize }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', height: 100 },
  half: { alignItems: 'center', height: 100, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.surface },
  left: { flex: 3, flexDirection: 'row' },
  right: { flex: 1, justifyContent: 'center' },
  tear: { height: 80, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: '#e0e3e3' },
  price: { alignItems: 'center', justifyContent: 'center', width: 78, height: 100 },
  block: { marginRight: 8 },
  amount: { flexDirection: 'row' },
  bold: { fontWeight: 'bold' },
  threshold: { fontSize: 10, textAlign: 'center', color: colors.inverse },
  texts: { flex: 1, gap: 6, paddingRight: 4 },
  title: { fontSize: 14, fontWeight: '500' },
  stamped: { marginRight: 48 },
  line: { lineHeight: 16, color: palette.textLight },
  stamp: { position: 'absolute', top: 0, right: 0, width: 50, height: 50 },
});
