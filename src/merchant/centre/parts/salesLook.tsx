import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Gradient } from '@/widgets/layout/Gradient';

// What the screens of orders and of after-sales have in common.

/** The band at the top of a detail. The first card overlaps its bottom edge. */
export const StatusHead = ({ children }: { children: ReactNode }) => (
  <Gradient colors={[palette.gradientEnd4, palette.gradientStart4]} style={styles.head}>
    {children}
  </Gradient>
);

/** The row under the name of goods in an `OrderLine`. */
export const LineFigures = ({ id, price, count }: { id?: number; price?: number; count?: number }) => (
  <>
    <Text style={[styles.light, styles.code]} numberOfLines={1}>
      商品编码：{id}
    </Text>
    <View style={styles.price}>
      <PriceLabel price={price} color="#3B3B3B" />
      <Text style={styles.light}>x {count}</Text>
    </View>
  </>
);

export const listCard = StyleSheet.create({
  time: { flexShrink: 1, fontSize: 12, lineHeight: 20, color: '#777777' },
  sum: { fontSize: 12, lineHeight: 24, textAlign: 'right' },
  amount: { fontSize: 16, fontWeight: '600', color: colors.amount },
  button: { alignSelf: 'flex-end', minWidth: 70, marginBottom: 4 },
});

const styles = StyleSheet.create({
  head: { height: 130, marginBottom: -44, paddingBottom: 32, paddingHorizontal: 24, justifyContent: 'center' },
  light: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  code: { flexShrink: 1 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
});
