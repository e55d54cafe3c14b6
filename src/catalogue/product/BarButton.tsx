import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Icon, type IconShape } from '@/widgets/icons/Icon';

interface Props {
  icon: IconShape;
  text: string;
  color?: string;
  /** For a button that is switched on and off under one name. */
  selected?: boolean;
  onPress: () => void;
}

/** An icon over its name; those of one row share its width. */
export const BarButton = ({ icon, text, color = palette.text, selected, onPress }: Props) => (
  <PlainTouchable style={styles.button} aria-selected={selected} onPress={onPress}>
    <Icon icon={icon} size={22} color={color} />
    <Text style={[styles.text, { color }]}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  button: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', gap: 2 },
  text: { fontSize: 10, lineHeight: 14 },
});
