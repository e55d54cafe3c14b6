import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from './PlainTouchable';

interface Props {
  title: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** A setting that is on or off; the whole row turns it. */
export function SwitchRow({ title, value, onChange }: Props) {
  return (
    <PlainTouchable
      role="switch"
      aria-checked={value}
      aria-label={title}
      style={styles.row}
      onPress={() => onChange(!value)}
    >
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.track, value && styles.on]}>
        <View style={styles.thumb} />
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 16, lineHeight: 22 },
  track: { width: 48, height: 28, padding: 2, borderRadius: 14, alignItems: 'flex-start', backgroundColor: '#dcdee0' },
  on: { alignItems: 'flex-end', backgroundColor: palette.primaryText },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
});
