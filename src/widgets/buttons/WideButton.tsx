import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { CommonStyles } from '../styles/CommonStyles';
import { PlainTouchable } from './PlainTouchable';

interface Props {
  text: string;
  color?: string;
  /** It fills the row that it stands in, instead of standing below the cards of a page. */
  inRow?: boolean;
  /** The room above it, below cards. */
  spacing?: number;
  disabled?: boolean;
  busy?: boolean;
  /** Absent while there is nothing to do. */
  onPress?: () => void;
}

/** The main button where shops and anchors register and set themselves up, in one flat colour. */
export const WideButton = ({ text, color = palette.primary, inRow, spacing = 24, disabled, busy, onPress }: Props) => (
  <PlainTouchable
    style={[
      CommonStyles.applyBtn,
      styles.button,
      inRow ? styles.inRow : { marginTop: spacing },
      { backgroundColor: color },
      disabled && styles.disabled,
    ]}
    disabled={disabled}
    aria-busy={busy}
    onPress={onPress}
  >
    {busy && <ActivityIndicator color={palette.btnColor} />}
    <Text style={CommonStyles.applyBtnText}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', gap: 8 },
  inRow: { flex: 1, marginHorizontal: 0 },
  disabled: { opacity: 0.5 },
});
