import { createContext, useContext, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Popup, type PopupProps } from './Popup';

/** Lets a list keep the swipe that has just begun for itself. */
const KeepSwipe = createContext(() => {});

interface Props extends PopupProps {
  /** A swipe down closes it from anywhere. What scrolls in it must then be a `SheetList`. */
  swipeAnywhere?: boolean;
}

/**
 * A white sheet that slides in from the bottom edge; as high as its content, up to most of the screen. Pulled down by
 * its upper end it closes; further down it may hold a list that scrolls.
 */
export function BottomSheet({ style, close, swipeAnywhere, children, ...rest }: Props) {
  const { bottom } = useSafeAreaInsets();
  const top = useRef(0);
  const swipe = useRef({ from: 0, closes: false });
  return (
    <Popup
      {...rest}
      close={close}
      place="bottom"
      style={[styles.sheet, { paddingBottom: bottom }, style]}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageY } }) => {
        swipe.current = { from: pageY, closes: swipeAnywhere || pageY < top.current + UPPER_END };
        return false;
      }}
      onMoveShouldSetResponder={({ nativeEvent }) =>
        swipe.current.closes && nativeEvent.pageY > swipe.current.from + PULL
      }
      onResponderGrant={close}
    >
      <KeepSwipe value={() => void (swipe.current.closes = false)}>{children}</KeepSwipe>
    </Popup>
  );
}
const UPPER_END = 72;
const PULL = 32;

/** Scrolls within a sheet: a swipe down first brings it back to its top, and only the next one closes the sheet. */
export function SheetList({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const keepSwipe = useContext(KeepSwipe);
  const offset = useRef(0);
  return (
    <View
      style={style}
      onStartShouldSetResponderCapture={() => {
        if (offset.current > 0) keepSwipe();
        return false;
      }}
    >
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '85%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
