import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GradientProps {
  colors: readonly [string, string, ...string[]];
  /** From top to bottom instead of from left to right. */
  down?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Gradient({ down = false, ...rest }: GradientProps) {
  return <LinearGradient start={{ x: 0, y: 0 }} end={down ? { x: 0, y: 1 } : { x: 1, y: 0 }} {...rest} />;
}
