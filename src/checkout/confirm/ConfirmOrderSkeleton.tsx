import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The outline of the checkout while its goods are priced. */
export function ConfirmOrderSkeleton() {
  const [strength] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(strength, { toValue, duration: 400, useNativeDriver: Platform.OS !== 'web' });
    const shimmer = Animated.loop(Animated.sequence([fade(0.35), fade(1)]));
    shimmer.start();
    return () => shimmer.stop();
  }, [strength]);

  const goods = (
    <View style={styles.goods}>
      <View style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.text} />
        <View style={[styles.text, styles.short]} />
      </View>
    </View>
  );
  return (
    <View style={[CommonStyles.bg, styles.page]} role="progressbar" aria-label="加载中">
      <Animated.View style={{ opacity: strength }}>
        <View style={styles.address} />
        {goods}
        {goods}
        <View style={styles.button} />
      </Animated.View>
    </View>
  );
}

const PLACEHOLDER = '#eaeced';
const styles = StyleSheet.create({
  page: { flex: 1, padding: 12 },
  address: { height: 80, borderRadius: 10, backgroundColor: PLACEHOLDER },
  goods: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 140 },
  picture: { width: 100, height: 100, borderRadius: 6, backgroundColor: PLACEHOLDER },
  texts: { flex: 1, gap: 16 },
  text: { height: 16, borderRadius: 6, backgroundColor: PLACEHOLDER },
  short: { width: '60%' },
  button: { height: 50, borderRadius: 25, backgroundColor: PLACEHOLDER },
});
