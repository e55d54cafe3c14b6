import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Motion = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** For animating in and out: `phase` moves between 0 and 1, and `mounted` stays true until it is back at 0. */
export function useAppearance(visible: boolean, { duration, easing, useNativeDriver }: Motion) {
  const [phase] = useState(() => new Animated.Value(0));
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);

  useEffect(() => {
    const motion = Animated.timing(phase, {
      toValue: visible ? 1 : 0,
      duration,
      easing,
      // Lists render no further rows during an interaction.
      isInteraction: false,
      useNativeDriver,
    });
    motion.start(({ finished }) => finished && !visible && setMounted(false));
    return () => motion.stop();
  }, [phase, visible, duration, easing, useNativeDriver]);
  return { phase, mounted };
}
