import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Popup, type PopupProps } from './Popup';

/**
 * A white sheet that slides in from the bottom edge; as high as its content, up to most of the screen. Pulled down by
 * its upper end it closes; further down it may hold a list that scrolls.
 */
export function BottomSheet({ style, close, ...rest }: PopupProps) {
  const { bottom } = useSafeAreaInsets();
  const top = useRef(0);
  const from = useRef(0);
  return (
    <Popup
      {...rest}
      close={close}
      place="bottom"
      style={[styles.sheet, { paddingBottom: bottom }, style]}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        from.current = nativeEvent.pageY;
        return false;
      }}
      onMoveShouldSetResponder={({ nativeEvent }) =>
        from.current < top.current + UPPER_END && nativeEvent.pageY > from.current + PULL
      }
      onResponderGrant={close}
    />
  );
}
const UPPER_END = 72;
const PULL = 32;

const styles = StyleSheet.create({
  sheet: { maxHeight: '85%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
