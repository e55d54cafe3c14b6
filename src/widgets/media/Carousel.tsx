import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useDrag } from '../hooks/useDrag';

interface Props {
  pages: ReactNode[];
  /** As high as the page in front when absent. */
  height?: number;
  start?: number;
  /** Turns by itself: every 4 seconds, or after a number of milliseconds. */
  autoplay?: boolean | number;
  loop?: boolean;
  /** Colours other than the usual: of the dots, and of the one in front. */
  dots?: boolean | [color: string, current: string];
  /** How far the dots stand from the lower edge. */
  dotsAbove?: number;
  onPage?: (page: number) => void;
}

const wrap = (index: number, count: number) => ((index % count) + count) % count;

/** Pages side by side. Only the one in front and its neighbours are mounted. */
export function Carousel({
  pages,
  height,
  start = 0,
  autoplay = false,
  loop = false,
  dots = false,
  dotsAbove = 10,
  onPage,
}: Props) {
  const navigation = useContext(NavigationContext);
  const [width, setWidth] = useState(0);
  const [heights, setHeights] = useState<Record<number, number>>({});
  /** Pages turned since the first one; a loop keeps counting, so that it never has to jump back. */
  const [turned, setTurned] = useState(0);
  const [x] = useState(() => new Animated.Value(0));

  const count = pages.length;
  const first = Math.max(0, Math.min(start, count - 1));
  const pageAt = (at: number) => (loop ? wrap(first + at, count) : first + at);
  const exists = (at: number) => count > 0 && pageAt(at) >= 0 && pageAt(at) < count;
  const current = pageAt(turned);

  function turn(by: number) {
    const next = count > 1 && exists(turned + by) ? turned + by : turned;
    Animated.timing(x, {
      toValue: next,
      duration: 300,
      // Lists render no further rows during an interaction.
      isInteraction: false,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();
    if (next === turned) return;
    setTurned(next);
    onPage?.(pageAt(next));
  }
  const { dragging, drag } = useDrag({
    onMove(distance) {
      const moved = -distance / (width || 1);
      x.setValue(turned + (exists(turned + Math.sign(moved)) && count > 1 ? moved : moved / 3));
    },
    onEnd: (distance, speed) =>
      turn(Math.abs(speed) > 0.3 || Math.abs(distance) > width / 3 ? -Math.sign(speed || distance) : 0),
  });

  const interval = autoplay === true ? 4000 : autoplay;
  const tick = useEffectEvent(() => {
    if (navigation?.isFocused() !== false) turn(1);
  });
  useEffect(() => {
    if (!interval || dragging) return;
    const timer = setInterval(() => tick(), interval);
    return () => clearInterval(timer);
  }, [interval, dragging, turned]);

  const keyboard = {
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'ArrowLeft') turn(-1);
      if (key === 'ArrowRight') turn(1);
    },
  };
  const [color, front] = Array.isArray(dots) ? dots : ['#E3E3E3', '#FF2A41'];
  return (
    <View
      {...drag}
      {...(keyboard as object)}
      style={[drag.style, styles.frame, { height: height ?? heights[current] ?? 0 }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [{ translateX: Animated.multiply(x, -width) }], pointerEvents: dragging ? 'none' : 'auto' },
        ]}
      >
        {[turned - 1, turned, turned + 1]
          .filter((at) => exists(at) && (count > 1 || at === turned))
          .map((at) => (
            <View
              // Of two pages in a loop, one is on both sides of the other.
              key={count === 2 ? wrap(at, 4) : pageAt(at)}
              style={[styles.page, { left: `${at * 100}%`, height }]}
              aria-hidden={at !== turned}
              onLayout={({ nativeEvent }) => {
                const page = pageAt(at);
                const measured = nativeEvent.layout.height;
                if (height === undefined && heights[page] !== measured)
                  setHeights((known) => ({ ...known, [page]: measured }));
              }}
            >
              {pages[pageAt(at)]}
            </View>
          ))}
      </Animated.View>
      {dots && count > 1 && (
        <View style={[styles.dots, { bottom: dotsAbove }]}>
          {pages.map((_, page) => (
            <View
              key={page}
              style={[
                styles.dot,
                { backgroundColor: color },
                page === current && { width: 13, backgroundColor: front },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  page: { position: 'absolute', top: 0, width: '100%' },
  dots: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: { width: 5, height: 5, borderRadius: 3 },
});
