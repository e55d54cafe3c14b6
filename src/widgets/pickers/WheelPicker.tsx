import { useEffect, useRef, useState } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Gradient } from '../layout/Gradient';

interface WheelOption {
  label: string;
  value: string | number;
}

interface Props {
  columns: WheelOption[][];
  /** One value for each column. A column whose value isn't among its options shows its first one. */
  value: WheelOption['value'][];
  onChange: (value: WheelOption['value'][]) => void;
}

const ROW = 44;
const HEIGHT = 5 * ROW;

const indexOf = (options: WheelOption[], value: WheelOption['value'] | undefined) =>
  Math.max(
    0,
    options.findIndex((option) => String(option.value) === String(value)),
  );

/** Scrolling columns with the chosen row in the middle. `onChange` gets what all columns show. */
export function WheelPicker({ columns, value, onChange }: Props) {
  const indexes = columns.map((options, column) => indexOf(options, value[column]));

  const turn = (column: number, index: number) =>
    onChange(columns.flatMap((options, at) => options[at === column ? index : indexes[at]!]?.value ?? []));
  return (
    <View style={styles.picker}>
      <View style={styles.band} />
      {columns.map((options, column) => (
        // A column that is replaced starts over: nothing that the old one was still turning to may count.
        <Wheel
          key={`${column}:${options.map((option) => option.value).join()}`}
          name={`第${column + 1}列`}
          options={options}
          index={indexes[column]!}
          onTurn={(index) => turn(column, index)}
        />
      ))}
      <Gradient down colors={['#fff', '#ffffff66']} style={[styles.fade, { top: 0 }]} />
      <Gradient down colors={['#ffffff66', '#fff']} style={[styles.fade, { bottom: 0 }]} />
    </View>
  );
}

interface WheelProps {
  name: string;
  options: WheelOption[];
  index: number;
  onTurn: (index: number) => void;
}

function Wheel({ name, options, index, onTurn }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const last = useRef(-1);
  const shown = useRef(-1);
  const settle = useRef(rest);

  const [start] = useState({ x: 0, y: index * ROW });

  const show = (animated: boolean) => scroller.current?.scrollTo({ y: index * ROW, animated });
  useEffect(() => {
    if (shown.current !== index) show(shown.current >= 0);
    shown.current = index;
    // Another column may have been turned while this one came to rest: the change must not undo that.
    settle.current = rest;
  });
  useEffect(() => () => clearTimeout(resting.current), []);

  function choose(next: number) {
    // A scroll that has just come to rest must not take the choice back.
    clearTimeout(resting.current);
    const target = Math.min(options.length - 1, Math.max(0, next));
    if (target !== index) onTurn(target);
  }
  function rest(y: number) {
    const target = Math.min(options.length - 1, Math.max(0, Math.round(y / ROW)));
    if (target === index) return;
    shown.current = target;
    onTurn(target);
  }
  const keys: Record<string, number> = {
    ArrowUp: index - 1,
    ArrowDown: index + 1,
    PageUp: index - 5,
    PageDown: index + 5,
    Home: 0,
    End: options.length - 1,
  };
  const inBrowsers = {
    role: 'listbox',
    tabIndex: 0,
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const next = keys[event.key];
      if (next === undefined) return;
      event.preventDefault();
      choose(next);
    },
  };
  return (
    <ScrollView
      ref={scroller}
      aria-label={name}
      {...(Platform.OS === 'web' && (inBrowsers as object))}
      style={styles.wheel}
      contentContainerStyle={styles.options}
      contentOffset={start}
      onLayout={() => show(false)}
      snapToInterval={ROW}
      decelerationRate="fast"
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const { y } = nativeEvent.contentOffset;
        // Browsers are told of the last scroll once more a little later, maybe when the column is gone.
        if (y === last.current || !scroller.current) return;
        last.current = y;
        clearTimeout(resting.current);
        resting.current = setTimeout(() => settle.current(y), 100);
      }}
    >
      {options.map((option, at) => (
        <Pressable
          key={option.value}
          role="option"
          aria-selected={at === index}
          tabIndex={-1}
          style={styles.option}
          onPress={() => choose(at)}
        >
          <Text style={styles.label} numberOfLines={1}>
            {option.label}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  picker: { flexDirection: 'row', height: HEIGHT, paddingHorizontal: 12, backgroundColor: colors.surface },
  band: {
    position: 'absolute',
    top: 2 * ROW,
    left: 12,
    right: 12,
    height: ROW,
    borderRadius: 10,
    backgroundColor: palette.bgContent,
  },
  // The browser's way to say snapToInterval.
  wheel: {
    flex: 1,
    height: HEIGHT,
    ...Platform.select<object>({ web: { scrollSnapType: 'y mandatory', outlineStyle: 'none' } }),
  },
  options: { paddingVertical: 2 * ROW },
  option: { height: ROW, paddingHorizontal: 4, justifyContent: 'center', scrollSnapAlign: 'center' } as object,
  label: { fontSize: 16, textAlign: 'center' },
  fade: { position: 'absolute', left: 0, right: 0, height: 2 * ROW, pointerEvents: 'none' },
});
