import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gradient } from '@/widgets/Gradient';

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The outline of the home tab, with a light that sweeps over it once a second. */
export function HomeSkeleton() {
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

  const fifth = width / 5;
  return (
    <View style={styles.page} role="progressbar" aria-label="加载中">
      <View style={[styles.shape, styles.search]} />
      <View style={styles.row}>
        {range(5).map((key) => (
          <View key={key} style={[styles.shape, styles.pill, { width: fifth - 15 }]} />
        ))}
      </View>
      <View style={[styles.shape, styles.banner]} />
      <View style={styles.row}>
        {range(10).map((key) => (
          <View key={key} style={styles.icon}>
            <View style={[styles.shape, styles.circle, { width: fifth - 25 }]} />
            <View style={[styles.shape, styles.pill, { width: fifth - 20 }]} />
          </View>
        ))}
      </View>
      <View style={[styles.shape, styles.block]} />
      <View style={styles.row}>
        {range(4).map((key) => (
          <View key={key} style={[styles.shape, styles.block, { width: width / 2 - 21 }]} />
        ))}
      </View>
      <Animated.View style={[styles.light, { transform: [{ translateX: Animated.multiply(sweep, width) }] }]}>
        <Gradient colors={['#f8f8f800', '#f8f8f8', '#f8f8f800']} style={styles.light} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 14, gap: 14, overflow: 'hidden', backgroundColor: '#fff' },
  shape: { borderRadius: 10, backgroundColor: '#eaeced' },
  search: { height: 40, borderRadius: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  pill: { height: 20 },
  banner: { height: 150 },
  icon: { alignItems: 'center', width: '20%', gap: 6 },
  circle: { height: 50, borderRadius: 25 },
  block: { height: 100 },
  light: StyleSheet.absoluteFill,
});
