import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Gradient } from '../layout/Gradient';
import { CommonStyles } from '../styles/CommonStyles';
import { PlainTouchable } from './PlainTouchable';

interface Props {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  gradientStart?: string;
  gradientEnd?: string;
  disabledGradientStart?: string;
  disabledGradientEnd?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The main button of a page, a bar or a dialog: a new screen takes this one. `ControlStyles.gradientStyle` gives it the
 * strong red of shopping and wallet.
 */
export function GradientButton({
  text,
  onPress,
  disabled = false,
  gradientStart = palette.gradientStart,
  gradientEnd = palette.gradientEnd,
  disabledGradientStart = '#FB8F2E',
  disabledGradientEnd = '#F55622',
  style,
  textStyle,
}: Props) {
  return (
    <Gradient
      colors={disabled ? [disabledGradientStart, disabledGradientEnd] : [gradientStart, gradientEnd]}
      style={[CommonStyles.button, disabled && styles.disabled, style]}
    >
      <PlainTouchable style={styles.touch} role="button" disabled={disabled} onPress={disabled ? undefined : onPress}>
        <Text style={[CommonStyles.buttonText, styles.bold, textStyle]} numberOfLines={1}>
          {text}
        </Text>
      </PlainTouchable>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  touch: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  bold: { fontWeight: 'bold' },
  disabled: { opacity: 0.5 },
});
