import { StyleSheet } from 'react-native';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Props {
  text: string;
  disabled?: boolean;
  /** The room above it. */
  spacing?: number;
  onPress: () => void;
}

/** The button below the cards of a page. */
export const WideButton = ({ text, disabled, spacing = 24, onPress }: Props) => (
  <PlainTouchable
    style={[CommonStyles.applyBtn, { marginTop: spacing }, disabled && styles.disabled]}
    disabled={disabled}
    onPress={onPress}
  >
    <Text style={CommonStyles.applyBtnText}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
