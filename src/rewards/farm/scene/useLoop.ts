import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/**
 * A movement that repeats every `duration` milliseconds, through values at even distances. It updates only the view
 * that it moves, and pauses behind another screen.
 */
export function useLoop<Value extends number[] | string[]>(duration: number, outputRange: Value) {
  const focused = useIsFocused();
  const [phase] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!focused) return;
    const loop = Animated.loop(
      Animated.timing(phase, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      phase.setValue(0);
    };
  }, [phase, duration, focused]);
  const inputRange = outputRange.map((_, at) => at / (outputRange.length - 1));
  return phase.interpolate({ inputRange, outputRange });
}
