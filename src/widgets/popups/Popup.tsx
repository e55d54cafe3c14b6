import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  type GestureResponderHandlers,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useBackKey } from '@/platform/backKey';
import { AboveKeyboard } from '@/platform/keyboard';
import { colors } from '@/shell/colors';
import { Overlay } from '@/shell/overlay';
import { useAppearance } from '../hooks/useAppearance';

export interface PopupProps extends Pick<ViewProps, 'onLayout' | keyof GestureResponderHandlers> {
  visible: boolean;
  /** Without it only the popup's content can close it. */
  close?: () => void;
  /** Of the white box around the children. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const easing = Easing.out(Easing.cubic);

/**
 * What `BottomSheet` and `CenterModal` share. It hides while its screen isn't focused, so that it never covers the next
 * screen.
 */
export function Popup({ visible, close, style, children, place, ...box }: PopupProps & { place: 'bottom' | 'center' }) {
  const focused = useIsFocused();
  const navigation = useContext(NavigationContext);
  const { height } = useWindowDimensions();
  const { phase, mounted } = useAppearance(visible, {
    duration: visible ? 260 : 180,
    easing,
    useNativeDriver: Platform.OS !== 'web',
  });
  // While it closes it keeps what it showed, since callers often empty it in the same moment.
  const [content, setContent] = useState(children);
  if (visible && content !== children) setContent(children);
  useBackKey(() => close?.(), visible && focused);

  if (!mounted) return null;
  const move =
    place === 'bottom'
      ? { translateY: phase.interpolate({ inputRange: [0, 1], outputRange: [height / 2, 0] }) }
      : { scale: phase.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] }) };
  return (
    <Overlay modal={visible && focused}>
      {/* Overlays render outside the navigator: popups within this one need to know their screen too. */}
      <NavigationContext value={navigation}>
        <Animated.View style={[styles.fill, { opacity: phase }, !visible && styles.closing, !focused && styles.hidden]}>
          <Pressable
            style={[styles.fill, styles.dim]}
            {...(close && { onPress: close, role: 'button', 'aria-label': '关闭' })}
          />
          <AboveKeyboard style={[styles.frame, styles[place]]}>
            <Animated.View
              {...box}
              role="dialog"
              aria-modal
              style={[styles.box, { transform: [move] }, style, !visible && styles.closing]}
            >
              {content}
            </Animated.View>
          </AboveKeyboard>
        </Animated.View>
      </NavigationContext>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  closing: { pointerEvents: 'none' },
  hidden: { display: 'none' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  frame: { flex: 1, pointerEvents: 'box-none' },
  bottom: { justifyContent: 'flex-end' },
  center: { alignItems: 'center', justifyContent: 'center' },
  box: { backgroundColor: colors.surface, overflow: 'hidden' },
});
