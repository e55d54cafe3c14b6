import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useBackKey } from '@/platform/backKey';
import { colors } from '@/shell/colors';
import { useTapShield } from '@/shell/TapShield';
import { useAppearance } from '../hooks/useAppearance';

interface Props {
  open: boolean;
  close: () => void;
  /** It grows up to this, or to the height of its content. */
  maxHeight?: number;
  /** Shown above the panel from the first moment. */
  heading?: ReactNode;
  children: ReactNode;
}

/** A panel that drops down from the top of its parent, and dims the rest of it. */
export function DropPanel({ open, close, maxHeight = 300, heading, children }: Props) {
  const { phase, mounted } = useAppearance(open, { duration: 300, useNativeDriver: false });
  // It may stay open on a screen that is no longer in front.
  const focused = useIsFocused();
  useBackKey(close, open && focused);
  useTapShield(open);
  if (!mounted) return null;
  return (
    <View style={[styles.fill, !open && styles.closing]}>
      <Animated.View style={[styles.fill, styles.dim, { opacity: Animated.multiply(phase, 0.7) }]}>
        <Pressable role="button" aria-label="关闭" style={styles.fill} onPress={close} />
      </Animated.View>
      {heading}
      <View style={styles.room}>
        <Animated.View style={[styles.panel, { maxHeight: Animated.multiply(phase, maxHeight) }]}>
          {children}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  closing: { pointerEvents: 'none' },
  dim: { backgroundColor: '#000' },
  // Leaves some backdrop to tap on low screens.
  room: { maxHeight: '80%' },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.surface,
  },
});
