import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { OrderSku } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { specLabel } from '../data';
import { PriceLabel } from '../goods/PriceLabel';

interface Props {
  line: Partial<Pick<OrderSku, 'image' | 'productName' | 'specValues' | 'price' | 'count'>>;
  /** Written across the foot of the picture. */
  band?: string;
  onPress?: () => void;
  /** Shown instead of price and count. */
  children?: ReactNode;
}

/** What was bought, as the order keeps it. */
export function OrderLine({ line, band, onPress, children }: Props) {
  const Row = onPress ? PlainTouchable : View;
  return (
    <Row style={styles.line} {...(onPress && { onPress })}>
      <Image source={{ uri: line.image }} style={styles.image} />
      {!!band && <Text style={styles.band}>{band}</Text>}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {line.productName}
        </Text>
        <Text style={styles.light} numberOfLines={1}>
          {specLabel(line.specValues)}
        </Text>
        <View style={styles.bottom}>
          {children ?? (
            <>
              <PriceLabel price={line.price} />
              <Text style={styles.light}>x {line.count}</Text>
            </>
          )}
        </View>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  image: { width: 88, height: 88, borderRadius: 6, backgroundColor: palette.bgContent },
  band: {
    position: 'absolute',
    top: 74,
    width: 88,
    overflow: 'hidden',
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20 },
  light: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  bottom: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginTop: 'auto' },
});
