import { Animated, Pressable, ScrollView, StyleSheet } from 'react-native';
import { useBackKey } from '@/platform/backKey';
import { palette } from '@/shell/palette';
import { useTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { useAppearance } from '../hooks/useAppearance';
import { checkIcon } from '../icons/check';
import { Icon } from '../icons/Icon';

interface Props<Value> {
  options: readonly { label: string; value: Value }[];
  value: Value;
  /** Called at every choice, also of the chosen one; `close` follows. */
  onChange: (value: Value) => void;
  open: boolean;
  close: () => void;
  color?: string;
}

const ROW = 52;

/**
 * A panel that drops down over the list below a tab strip, and dims it. It fills the element that it is put into: that
 * one holds the list too, but not the strip.
 */
export function StatusMenu<Value>({ options, value, onChange, open, close, color = palette.primary }: Props<Value>) {
  const { phase, drawn } = useAppearance(open, { duration: 300, useNativeDriver: false });
  useBackKey(close, open);
  useTapShield(open);
  if (!drawn) return null;
  const height = phase.interpolate({ inputRange: [0, 1], outputRange: [0, options.length * ROW] });
  return (
    <Animated.View style={[styles.fill, !open && styles.closing]}>
      <Animated.View style={[styles.fill, styles.dim, { opacity: phase }]}>
        <Pressable role="button" aria-label="关闭" style={styles.fill} onPress={close} />
      </Animated.View>
      <Animated.View style={[styles.panel, { height }]}>
        <ScrollView>
          {options.map((option) => {
            const on = option.value === value;
            return (
              <PlainTouchable
                key={option.label}
                role="option"
                aria-selected={on}
                style={styles.row}
                onPress={() => {
                  onChange(option.value);
                  close();
                }}
              >
                <Text style={[styles.label, on && { color }]}>{option.label}</Text>
                {on && <Icon icon={checkIcon} size={18} color={color} />}
              </PlainTouchable>
            );
          })}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  closing: { pointerEvents: 'none' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  panel: {
    maxHeight: '80%',
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#fff',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  label: { flex: 1, fontSize: 14 },
});
