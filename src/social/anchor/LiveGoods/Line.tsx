import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { OrderSku } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const ACCENT = '#ff4246';

interface Props {
  line: OrderSku;
  /** Its number among the picked lines; 0 while it isn't one of them. */
  place: number;
  onToggle: () => void;
  onSimilar: () => void;
}

export function Line({ line, place, onToggle, onSimilar }: Props) {
  return (
    <View>
      <PlainTouchable
        role="checkbox"
        aria-checked={place > 0}
        aria-label={line.productName}
        style={styles.row}
        onPress={onToggle}
      >
        <View style={[styles.mark, place > 0 && styles.picked]}>
          {place > 0 && <Text style={styles.place}>{place}</Text>}
        </View>
        <Image source={{ uri: line.image }} style={styles.image} />
        <View style={styles.texts}>
          <Text style={CommonStyles.productTitle} numberOfLines={2}>
            {line.productName}
          </Text>
          <PriceLabel price={line.price} color={palette['primary-info']} />
        </View>
      </PlainTouchable>
      {/* Overlays the row: a button can't hold another one. */}
      <PillButton filled size="small" color={ACCENT} text="序列号设置" style={styles.button} onPress={onSimilar} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  mark: { ...CommonStyles.center, width: 22, height: 22, borderRadius: 11, borderWidth: 1, borderColor: '#ccc' },
  picked: { borderColor: ACCENT, backgroundColor: ACCENT },
  place: { color: colors.inverse },
  image: { width: 80, height: 80, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, height: 80, justifyContent: 'space-between' },
  button: { position: 'absolute', right: 12, bottom: 4 },
});
