import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from './PlainTouchable';

const sizes = StyleSheet.create({
  small: { height: 28, lineHeight: 26, fontSize: 12 },
  medium: { height: 32, lineHeight: 30, fontSize: 14 },
  large: { height: 40, lineHeight: 38, fontSize: 16 },
});

interface Props {
  text: string;
  /** Of outline and text, or of the background when filled. Without it: dark in a grey outline, or filled red. */
  color?: string;
  /** For the primary action. */
  filled?: boolean;
  size?: keyof typeof sizes;
  disabled?: boolean;
  /** Its place: margins, width, `flex`. */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** One of several actions in a row, a card or a bar. It may look lower than a finger needs; its touch target isn't. */
export function PillButton({ text, color, filled = false, size = 'medium', disabled, style, onPress }: Props) {
  const ground = color ?? palette.primaryText;
  const look = filled
    ? { color: colors.inverse, borderColor: ground, backgroundColor: ground }
    : !!color && { color, borderColor: color };
  // The text is its own pill: a row of a long list may have six of them.
  return (
    <PlainTouchable style={[styles.touch, style]} disabled={disabled} onPress={onPress}>
      <Text style={[styles.pill, sizes[size], look, disabled && styles.disabled]} numberOfLines={1}>
        {text}
      </Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { height: 40, justifyContent: 'center' },
  pill: { paddingHorizontal: 12, borderWidth: 1, borderColor: colors.outline, borderRadius: 20, textAlign: 'center' },
  disabled: { opacity: 0.5 },
});
