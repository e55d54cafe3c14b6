import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';

type Count = [label: string, count: number | null | undefined, onPress?: () => void];

/** Counts side by side. Those that lead somewhere are tiles; the others are parted by lines. */
export const Counts = ({ counts }: { counts: Count[] }) => (
  <View style={styles.row}>
    {counts.map(([label, count, onPress], index) => {
      const Cell = onPress ? PlainTouchable : View;
      return (
        <Cell key={label} style={[styles.cell, onPress ? styles.tile : index > 0 && styles.line]} onPress={onPress}>
          <Text style={styles.count} numberOfLines={1}>
            {count || 0}
          </Text>
          <Text style={styles.label}>{label}</Text>
        </Cell>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  tile: { marginHorizontal: 4, paddingVertical: 12, borderRadius: 10, backgroundColor: palette.bgColor },
  line: { borderLeftWidth: 1, borderColor: palette.border },
  count: { fontSize: 20, lineHeight: 28, fontWeight: '600', fontVariant: ['tabular-nums'] },
  label: { lineHeight: 16, color: palette.info },
});
