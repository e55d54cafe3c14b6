import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

interface Props {
  label: string;
  value?: string | number | null;
}

export function LabelRow({ label, value }: Props) {
  const text = String(value ?? '');
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{text || '/'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 8 },
  label: { flexShrink: 0, marginRight: 24, fontSize: 14, lineHeight: 20, color: palette.textLight },
  value: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
