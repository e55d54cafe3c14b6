import { ActivityIndicator, StyleSheet } from 'react-native';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

export const GREEN = '#7A9758';
export const DARK = '#333333';

interface Props {
  text: string;
  color: string;
  /** Absent while there is nothing to do. */
  onPress?: () => void;
  busy?: boolean;
}

/** The main button of the pages about an anchor's rights. It fills its row. */
export function WideButton({ text, color, onPress, busy }: Props) {
  return (
    <PlainTouchable
      style={[CommonStyles.applyBtn, styles.wide, { backgroundColor: color }]}
      aria-busy={busy}
      onPress={onPress}
    >
      {busy && <ActivityIndicator color="#fff" />}
      <Text style={CommonStyles.applyBtnText}>{text}</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({ wide: { flex: 1, flexDirection: 'row', gap: 8, marginHorizontal: 0 } });
