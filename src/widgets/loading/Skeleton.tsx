import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { colors } from '@/shell/colors';
import { useTapShieldAfter } from '@/shell/TapShield';
import { Gradient } from '../layout/Gradient';

/** The outline of a page that is loading, with a light that sweeps over it once a second. */
export function Skeleton({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  useTapShieldAfter();
  const { width } = useWindowDimensions();
  const [sweep] = useState(() => new Animated.Value(-1));
  useEffect(() => {
    const motion = Animated.loop(
      Animated.timing(sweep, {
        toValue: 1,
        duration: 1000,
        isInteraction: false,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    motion.start();
    return () => motion.stop();
  }, [sweep]);
  return (
    <View style={[styles.page, style]} role="progressbar" aria-label="加载中">
      {children}
      <Animated.View style={[styles.light, { transform: [{ translateX: Animated.multiply(sweep, width) }] }]}>
        <Gradient colors={['#f8f8f800', '#f8f8f8', '#f8f8f800']} style={styles.light} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.surface },
  light: StyleSheet.absoluteFill,
});
