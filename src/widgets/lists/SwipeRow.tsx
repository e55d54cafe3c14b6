import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { useDrag } from '../hooks/useDrag';

interface Props {
  actions: { text: string; onPress: () => void; color?: string }[];
  children: ReactNode;
}

const WIDTH = 76;
/** One row is open at a time. */
let closeOpen: (() => void) | undefined;

/** A row whose actions are hidden beyond its right end. A swipe uncovers them, and so does the keyboard's focus. */
export function SwipeRow({ actions, children }: Props) {
  const [x] = useState(() => new Animated.Value(0));
  const [open, setOpen] = useState(false);
  const room = actions.length * WIDTH;

  function slide(to: boolean) {
    setOpen(to);
    Animated.timing(x, { toValue: to ? -room : 0, duration: 200, useNativeDriver: false }).start();
  }
  const giveWay = useEffectEvent(() => slide(false));
  useEffect(() => {
    if (!open) return;
    const close = () => giveWay();
    closeOpen?.();
    closeOpen = close;
    return () => {
      if (closeOpen === close) closeOpen = undefined;
    };
  }, [open]);

  const at = (distance: number) => Math.max(-room, Math.min(0, distance - (open ? room : 0)));
  const { dragging, drag } = useDrag({
    onMove: (distance) => x.setValue(at(distance)),
    onEnd: (distance, speed) => slide(Math.abs(speed) > 0.3 ? speed < 0 : at(distance) < -room / 2),
  });
  return (
    <View {...drag} style={[drag.style, styles.frame]}>
      <Animated.View style={{ transform: [{ translateX: x }], pointerEvents: dragging ? 'none' : 'auto' }}>
        {children}
        {open && <Pressable style={StyleSheet.absoluteFill} aria-label="收起" onPress={() => slide(false)} />}
        <View style={[styles.actions, { width: room }]}>
          {actions.map(({ text, onPress, color = palette.primaryText }) => (
            <PlainTouchable
              key={text}
              style={[styles.action, { backgroundColor: color }]}
              onFocus={() => slide(true)}
              onBlur={() => slide(false)}
              onPress={() => {
                slide(false);
                onPress();
              }}
            >
              <Text style={styles.text}>{text}</Text>
            </PlainTouchable>
          ))}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser would scroll a merely hidden overflow to the focused action, besides the slide.
  frame: { overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden' },
  actions: { position: 'absolute', top: 0, bottom: 0, left: '100%', flexDirection: 'row' },
  action: { width: WIDTH, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: colors.inverse },
});
