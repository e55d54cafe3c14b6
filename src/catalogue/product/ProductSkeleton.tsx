import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gradient } from '@/widgets/Gradient';

/** The outline of a product page while it is on its way. */
export function ProductSkeleton() {
  const { width } = useWindowDimensions();
  const [x] = useState(() => new Animated.Value(-1));
  useEffect(() => {
    const pass = Animated.timing(x, {
      toValue: 1,
      duration: 1000,
      isInteraction: false,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const shimmer = Animated.loop(pass);
    shimmer.start();
    return () => shimmer.stop();
  }, [x]);
  return (
    <View style={styles.page} role="progressbar" aria-label="加载中">
      <View style={[styles.block, { height: 400 }]} />
      <View style={styles.ends}>
        <View style={[styles.block, styles.bar, { width: 60 }]} />
        <View style={[styles.block, styles.bar, { width: 40 }]} />
      </View>
      <View style={[styles.block, styles.line]} />
      <View style={[styles.block, styles.line, { width: 200 }]} />
      <View style={[styles.block, styles.inset, { height: 30 }]} />
      <View style={[styles.block, styles.inset, { height: 30 }]} />
      <View style={[styles.block, styles.inset, { height: 100, borderRadius: 10 }]} />
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: Animated.multiply(x, width) }] }]}>
        <Gradient colors={['rgba(248, 248, 248, 0)', '#f8f8f8', 'rgba(248, 248, 248, 0)']} style={styles.light} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, overflow: 'hidden', backgroundColor: '#fff' },
  block: { backgroundColor: '#eaeced' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 12 },
  bar: { height: 20, borderRadius: 4 },
  line: { height: 14, marginHorizontal: 12, borderRadius: 7 },
  inset: { marginHorizontal: 12 },
  light: { flex: 1 },
});
