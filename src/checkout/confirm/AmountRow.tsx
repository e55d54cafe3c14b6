import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { cards } from './cards';

export function AmountRow({ label, price, negative = false }: { label: string; price: Amount; negative?: boolean }) {
  return (
    <View style={styles.row}>
      <Text style={[cards.label, styles.label]} numberOfLines={1}>
        {label}
      </Text>
      <PriceLabel price={price} negative={negative} size="small" color={negative ? palette.primaryText : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, height: 32 },
  label: { flexShrink: 1 },
});
