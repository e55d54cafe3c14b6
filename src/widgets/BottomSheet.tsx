import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Popup, type PopupProps } from './Popup';

/** A white sheet that slides in from the bottom edge; as high as its content, up to most of the screen. */
export function BottomSheet({ style, ...rest }: PopupProps) {
  const { bottom } = useSafeAreaInsets();
  return <Popup {...rest} place="bottom" style={[styles.sheet, { paddingBottom: bottom }, style]} />;
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '85%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
