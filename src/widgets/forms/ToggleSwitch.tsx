import { StyleSheet, View } from 'react-native';
import { PlainTouchable } from '../buttons/PlainTouchable';

/** Only the look of a switch, for a parent that handles the tap. */
export function SwitchTrack({ on, color }: { on: boolean; color: string }) {
  return (
    <View style={[styles.track, on && { alignItems: 'flex-end', backgroundColor: color }]}>
      <View style={styles.thumb} />
    </View>
  );
}

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** Of the track while it is on. */
  color?: string;
  'aria-label': string;
}

export function ToggleSwitch({ checked, onChange, color = '#4dd865', ...label }: Props) {
  return (
    <PlainTouchable
      {...label}
      role="switch"
      aria-checked={checked}
      style={styles.touch}
      onPress={() => onChange(!checked)}
    >
      <SwitchTrack on={checked} color={color} />
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { height: 40, justifyContent: 'center' },
  track: { width: 48, height: 28, padding: 2, borderRadius: 14, alignItems: 'flex-start', backgroundColor: '#dcdee0' },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
});
