import { useEffect, useState } from 'react';
import { Animated, Platform, View } from 'react-native';
import { palette } from '@/shell/palette';

const dots = [0, 1, 2];

/** The quiet spinner at the end of a list. */
export function BouncingDots({ color = palette.textLighter }: { color?: string }) {
  const [phase] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Lists render no further rows during an interaction.
    const motion = { toValue: 1, duration: 1000, isInteraction: false, useNativeDriver: Platform.OS !== 'web' };
    const bounce = Animated.loop(Animated.timing(phase, motion));
    bounce.start();
    return () => bounce.stop();
  }, [phase]);
  return (
    <View style={{ flexDirection: 'row', gap: 6, padding: 12 }} role="progressbar" aria-label="加载中">
      {dots.map((dot) => {
        const at = 0.15 + dot * 0.18;
        const scale = phase.interpolate({
          inputRange: [0, at, at + 0.18, at + 0.36, 1],
          outputRange: [0.5, 0.5, 1, 0.5, 0.5],
        });
        return (
          <Animated.View
            key={dot}
            style={{ width: 9, height: 9, borderRadius: 5, backgroundColor: color, transform: [{ scale }] }}
          />
        );
      })}
    </View>
  );
}
