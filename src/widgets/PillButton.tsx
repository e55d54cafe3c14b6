import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from './PlainTouchable';

const sizes = {
  small: { height: 28, fontSize: 12 },
  medium: { height: 32, fontSize: 14 },
  large: { height: 40, fontSize: 16 },
};

interface Props {
  text: string;
  /** Of outline and text, or of the ground when filled. Without it: dark in a grey outline, or filled red. */
  color?: string;
  /** What most people want to do next. */
  filled?: boolean;
  size?: keyof typeof sizes;
  disabled?: boolean;
  /** Its place: margins, width, `flex`. */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A button with round ends. The pill may be lower than what a finger needs; what takes the tap never is. */
export function PillButton({ text, color, filled = false, size = 'medium', disabled, style, onPress }: Props) {
  const { height, fontSize } = sizes[size];
  const ground = color ?? palette.primaryText;
  const look = filled ? { borderColor: ground, backgroundColor: ground } : { borderColor: color ?? '#ddd' };
  return (
    <PlainTouchable style={[styles.touch, style]} disabled={disabled} onPress={onPress}>
      <View style={[styles.pill, { height }, look, disabled && styles.disabled]}>
        <Text
          style={{ fontSize, lineHeight: height - 2, color: filled ? '#fff' : (color ?? palette.text) }}
          numberOfLines={1}
        >
          {text}
        </Text>
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { height: 40, justifyContent: 'center' },
  pill: { paddingHorizontal: 12, borderWidth: 1, borderRadius: 20, alignItems: 'center' },
  disabled: { opacity: 0.5 },
});
