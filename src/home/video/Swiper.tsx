import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useDrag } from '@/widgets/hooks/useDrag';

interface Props<Item> {
  /** More may be added at the end; what is in front stays there. */
  items: Item[];
  renderItem: (item: Item, inFront: boolean) => ReactNode;
  onMove: (position: number) => void;
}

const keySteps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

/** Slides above one another, in a ring. Three are mounted: the one in front and its neighbours. */
export function Swiper<Item>({ items, renderItem, onMove }: Props<Item>) {
  const [height, setHeight] = useState(0);
  // `turned` keeps counting, so that the slides never have to jump back when `position` does.
  const [{ turned, position }, setPlace] = useState({ turned: 0, position: 0 });
  const [y] = useState(() => new Animated.Value(0));
  const beside = (step: number) => (position + step + items.length) % items.length;

  function turn(step: number) {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(y, { toValue: turned + step, duration: 260, easing, useNativeDriver: false }).start();
    if (!step) return;
    setPlace({ turned: turned + step, position: beside(step) });
    onMove(beside(step));
  }
  const { dragging, drag } = useDrag({
    upright: true,
    onMove: (distance) => y.setValue(turned - distance / (height || 1)),
    onEnd: (distance, speed) =>
      turn(Math.abs(speed) > 0.3 ? -Math.sign(speed) : Math.abs(distance) > height / 5 ? -Math.sign(distance) : 0),
  });
  const keyboard = { onKeyDown: ({ key }: { key: string }) => turn(keySteps[key] ?? 0) };

  return (
    <View
      {...drag}
      {...(keyboard as object)}
      tabIndex={0}
      style={[drag.style, styles.frame]}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateY: Animated.multiply(y, -height) }], pointerEvents: dragging ? 'none' : 'auto' },
        ]}
      >
        {[-1, 0, 1].map((step) => (
          <View key={turned + step} style={[styles.slide, { top: `${(turned + step) * 100}%` }]} aria-hidden={!!step}>
            {renderItem(items[beside(step)]!, !step)}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', outlineWidth: 0 },
  slide: { position: 'absolute', width: '100%', height: '100%' },
});
