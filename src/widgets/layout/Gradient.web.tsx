import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './Gradient';

// Browsers have gradients of their own; the package would add to the start bundle.
export function Gradient({ colors, down, style, children }: GradientProps) {
  const backgroundImage = `linear-gradient(to ${down ? 'bottom' : 'right'}, ${colors.join(', ')})`;
  return <View style={[{ backgroundImage } as ViewStyle, style]}>{children}</View>;
}
