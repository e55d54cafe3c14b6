import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { checkCircleFillIcon } from '../icons/check-circle-fill';
import { Icon } from '../icons/Icon';

interface Props {
  check?: boolean;
  size?: number;
  disabled?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  'aria-label'?: string;
}

/** Keeps no state: the caller passes the new `check`. */
export function RoundCheckBox({
  check = false,
  size = 20,
  disabled = false,
  color = palette.primary,
  style,
  onPress,
  'aria-label': label,
}: Props) {
  // The icon leaves an eighth of its box empty, so the disc is rendered larger to fill `size`.
  const drawn = (size * 256) / 208;
  const slop = Math.max(0, (40 - size) / 2);
  return (
    <PlainTouchable
      role="checkbox"
      aria-checked={check}
      aria-label={label}
      disabled={disabled}
      hitSlop={slop}
      style={[styles.box, style]}
      onPress={disabled ? undefined : onPress}
    >
      {/* Browsers know no hitSlop. */}
      <View style={[styles.slop, { inset: -slop }]} />
      <View style={[styles.mark, { width: size, height: size, borderRadius: size / 2 }]}>
        {check ? (
          <Icon icon={checkCircleFillIcon} size={drawn} color={color} />
        ) : (
          <View style={[styles.ring, { borderRadius: size / 2 }, disabled && styles.grey]} />
        )}
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  slop: { position: 'absolute' },
  mark: { alignItems: 'center', justifyContent: 'center' },
  ring: { alignSelf: 'stretch', flex: 1, borderWidth: 1, borderColor: '#C0C4CC', backgroundColor: colors.surface },
  grey: { backgroundColor: '#eeeeee' },
});
