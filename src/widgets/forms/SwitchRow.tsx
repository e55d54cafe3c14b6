import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { SwitchTrack } from './ToggleSwitch';

interface Props {
  title: string;
  /** Shown before the switch. */
  note?: string;
  value: boolean;
  onChange: (value: boolean) => void;
  /** Of the track while it is on. */
  color?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A setting that is on or off; the whole row toggles it. */
export function SwitchRow({
  title,
  note,
  value,
  onChange,
  color = palette.primaryText,
  disabled,
  style,
  titleStyle,
}: Props) {
  return (
    <PlainTouchable
      role="switch"
      aria-checked={value}
      aria-label={title}
      disabled={disabled}
      style={[styles.row, style]}
      onPress={() => onChange(!value)}
    >
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <SwitchTrack on={value} color={color} />
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 16 },
  note: { marginRight: 12, fontSize: 14, color: palette.info },
  title: { flex: 1, fontSize: 16, lineHeight: 22 },
});
