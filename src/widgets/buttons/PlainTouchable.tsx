import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** The touchable of nearly every screen: a press changes nothing in its look. */
export function PlainTouchable(props: TouchableOpacityProps) {
  return <TouchableOpacity role={props.onPress && 'button'} {...props} activeOpacity={1} />;
}
