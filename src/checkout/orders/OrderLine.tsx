import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { OrderSku } from '@/shell/api/app/order';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { specLabel } from '@/widgets/data';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { PriceLabel } from '@/widgets/PriceLabel';

/** What was bought, as the order keeps it. */
export const OrderLine = ({ line, onPress }: { line: OrderSku; onPress: () => void }) => (
  <PlainTouchable style={styles.line} onPress={onPress}>
    <Image source={{ uri: line.image }} style={styles.image} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {line.productName}
      </Text>
      <Text style={styles.light} numberOfLines={1}>
        {specLabel(line.specValues)}
      </Text>
      <View style={styles.bottom}>
        <PriceLabel price={line.price} />
        <Text style={styles.light}>x {line.count}</Text>
      </View>
    </View>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  image: { width: 88, height: 88, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20 },
  light: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  bottom: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginTop: 'auto' },
});
