import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';

interface Tab {
  title: string;
  key?: string | number;
  /** A count shown under the title. */
  label?: unknown;
}

interface Props<T extends Tab> {
  tabs: readonly T[];
  index?: number;
  onIndexChange: (index: number, tab: T) => void;
  /** The tabs are as wide as `tabStyle` and their titles ask for, and the strip scrolls. Else they share its width. */
  scrollEnabled?: boolean;
  focusedColor?: string;
  disFocusedColor?: string;
  indicatorColor?: string;
  indicatorStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The tabs across the top of a list. It moves only when the caller passes the new `index`. */
export function TopTabStrip<T extends Tab>({
  tabs,
  index = 0,
  onIndexChange,
  scrollEnabled = false,
  focusedColor = palette.primary,
  disFocusedColor = palette.textLight,
  indicatorColor = focusedColor,
  indicatorStyle,
  labelStyle,
  tabStyle,
  style,
}: Props<T>) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [boxes, setBoxes] = useState<Record<number, { x: number; width: number }>>({});
  const placed = useRef(false);
  const [slide] = useState(() => new Animated.Value(0));
  const box = boxes[index];
  const x = box?.x;
  const boxWidth = box?.width ?? 0;

  useEffect(() => {
    if (x === undefined) return;
    if (width) scroller.current?.scrollTo({ x: x + boxWidth / 2 - width / 2 });
    // The indicator jumps to its first position, and slides only to later ones.
    const motion = Animated.timing(slide, {
      toValue: x,
      duration: placed.current ? 200 : 0,
      useNativeDriver: false,
    });
    placed.current = true;
    motion.start();
    return () => motion.stop();
  }, [slide, x, boxWidth, width]);

  const row = (
    <View role="tablist" style={styles.row}>
      {tabs.map((tab, position) => {
        const focused = position === index;
        const text = [
          styles.title,
          { color: focused ? focusedColor : disFocusedColor, fontWeight: focused ? '500' : '400' } as const,
          labelStyle,
        ];
        const counted = typeof tab.label === 'number' && tab.label >= 0;
        return (
          <PlainTouchable
            key={tab.key ?? position}
            role="tab"
            aria-selected={focused}
            style={[styles.tab, scrollEnabled ? styles.free : styles.equal, tabStyle]}
            onPress={() => onIndexChange(position, tab)}
            onLayout={({ nativeEvent: { layout } }) => setBoxes((known) => ({ ...known, [position]: layout }))}
          >
            <Text style={text} numberOfLines={1}>
              {tab.title}
            </Text>
            {counted && <Text style={[text, styles.count]}>{String(tab.label)}</Text>}
          </PlainTouchable>
        );
      })}
      {box && (
        <Animated.View style={[styles.under, { width: boxWidth, transform: [{ translateX: slide }] }]}>
          <View
            style={[
              styles.indicator,
              { width: scrollEnabled ? '40%' : 20, backgroundColor: indicatorColor },
              indicatorStyle,
            ]}
          />
        </Animated.View>
      )}
    </View>
  );
  if (!scrollEnabled) return <View style={style}>{row}</View>;
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.scroller, style]}
      contentContainerStyle={styles.wide}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {row}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 0 },
  wide: { minWidth: '100%' },
  row: { flexDirection: 'row' },
  tab: { minHeight: 44, paddingVertical: 10, alignItems: 'center', justifyContent: 'center' },
  equal: { flex: 1 },
  free: { paddingHorizontal: 12 },
  title: { height: 20, lineHeight: 20, fontSize: 16, textAlign: 'center' },
  count: { fontSize: 12 },
  under: { position: 'absolute', left: 0, bottom: 2, alignItems: 'center', pointerEvents: 'none' },
  indicator: { height: 3, borderRadius: 2 },
});
