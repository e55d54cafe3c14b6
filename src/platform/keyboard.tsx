import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, View, type KeyboardAvoidingViewProps } from 'react-native';

/**
 * Around the whole app. Android renders it edge to edge and so no longer resizes it for the keyboard: this does, and
 * scroll views then bring their focused input into view.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const [keyboardTop, setKeyboardTop] = useState<number>();
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setKeyboardTop(endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(undefined)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return Platform.OS === 'android' ? <View style={{ flex: 1, maxHeight: keyboardTop }}>{children}</View> : children;
}

/** Keeps its bottom edge above an iPhone's keyboard. On Android it would leave a gap when the keyboard has gone. */
export const AboveKeyboard = (props: Omit<KeyboardAvoidingViewProps, 'behavior'>) => (
  <KeyboardAvoidingView {...props} behavior={Platform.OS === 'ios' ? 'padding' : undefined} />
);

/** For what opens above a page: a phone's keyboard would stay, and cover it. */
export function useKeyboardAway(open = true) {
  useLayoutEffect(() => {
    if (open && Platform.OS !== 'web') Keyboard.dismiss();
  }, [open]);
}
