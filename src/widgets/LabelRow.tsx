import { StyleSheet, View } from 'react-native';
import { copyText } from '@/platform/clipboard';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from './PlainTouchable';

interface Props {
  label: string;
  value?: string | number | null;
  /** Offers to copy the value. */
  copy?: boolean;
}

export function LabelRow({ label, value, copy = false }: Props) {
  const text = String(value ?? '');
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{text || '/'}</Text>
      {copy && !!text && (
        <PlainTouchable aria-label={`复制${label}`} style={styles.copy} onPress={() => copyText(text)}>
          <Text style={styles.copyText}>复制</Text>
        </PlainTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 8 },
  label: { flexShrink: 0, marginRight: 24, fontSize: 14, lineHeight: 20, color: palette.textLight },
  value: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  // Taller than the row looks, so that a finger finds it.
  copy: { height: 40, marginVertical: -10, paddingLeft: 12, justifyContent: 'center' },
  copyText: { fontSize: 14, color: palette.primary },
});
