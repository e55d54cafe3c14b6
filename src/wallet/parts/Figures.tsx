import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { WalletIcon } from './WalletIcon';

interface Figure {
  icon?: string;
  label: string;
  value: string;
  onPress?: () => void;
}

/** Three figures side by side. */
export function Figures({ figures }: { figures: Figure[] }) {
  const longest = Math.max(...figures.map(({ value }) => value.length));
  const fontSize = Math.min(16, Math.floor(170 / longest));
  return (
    <Card style={styles.row}>
      {figures.map(({ icon, label, value, onPress }, index) => {
        const Cell = onPress ? PlainTouchable : View;
        return (
          <Cell key={label} style={[styles.cell, index > 0 && styles.line]} onPress={onPress}>
            <View style={styles.head}>
              {!!icon && <WalletIcon name={icon} size={16} />}
              <Text style={styles.label}>{label}</Text>
            </View>
            <Text style={[styles.value, { fontSize }]}>{value}</Text>
          </Cell>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 0 },
  cell: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'space-between' },
  line: { borderLeftWidth: 1, borderColor: palette.border },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { lineHeight: 18, color: '#666666' },
  value: { lineHeight: 22, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
