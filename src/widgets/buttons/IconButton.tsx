import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { Icon, type IconShape } from '../icons/Icon';
import { PlainTouchable } from './PlainTouchable';

interface Props extends TouchableOpacityProps {
  icon: IconShape;
  size?: number;
  color?: string;
  'aria-label': string;
}

/** An icon to tap, in a box as large as a finger needs. */
export function IconButton({ icon, size, color, style, ...rest }: Props) {
  return (
    <PlainTouchable {...rest} style={[styles.box, style]}>
      <Icon icon={icon} size={size} color={color} />
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({ box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' } });
