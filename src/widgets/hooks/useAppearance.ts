import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Motion = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** For animating in and out: `phase` moves between 0 and 1, and `drawn` stays true until it is back at 0. */
export function useAppearance(visible: boolean, { duration, easing, useNativeDriver }: Motion) {
  const [phase] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);

  useEffect(() => {
    const motion = Animated.timing(phase, {
      toValue: visible ? 1 : 0,
      duration,
      easing,
      // Lists render no further rows during an interaction.
      isInteraction: false,
      useNativeDriver,
    });
    motion.start(({ finished }) => finished && !visible && setDrawn(false));
    return () => motion.stop();
  }, [phase, visible, duration, easing, useNativeDriver]);
  return { phase, drawn };
}
