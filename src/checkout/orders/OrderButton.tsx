import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/PlainTouchable';

interface Props {
  text: string;
  /** Filled: what most people want to do next. */
  primary?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One of the many things to do with an order. */
export const OrderButton = ({ text, primary = false, disabled, onPress }: Props) => (
  <PlainTouchable style={styles.touch} disabled={disabled} onPress={onPress}>
    <View style={[styles.button, primary && styles.primary]}>
      <Text style={[styles.text, primary && styles.primaryText]}>{text}</Text>
    </View>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  touch: { height: 40, justifyContent: 'center' },
  button: { height: 32, paddingHorizontal: 12, borderWidth: 1, borderColor: '#ddd', borderRadius: 16 },
  primary: { borderColor: palette.primaryText, backgroundColor: palette.primaryText },
  text: { fontSize: 14, lineHeight: 30 },
  primaryText: { color: '#fff' },
});
