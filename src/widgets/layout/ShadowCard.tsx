import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/shell/colors';

interface Props {
  /** "#rrggbb" */
  shadowColor?: string;
  shadowWidth?: number;
  shadowRadius?: number;
  shadowOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ShadowCard({
  shadowColor,
  shadowWidth = 6,
  shadowRadius = 2,
  shadowOpacity = 0.1,
  style,
  children,
}: Props) {
  const alpha = Math.round(shadowOpacity * 255)
    .toString(16)
    .padStart(2, '0');
  const color = (shadowColor || '#000000') + alpha;
  // Android draws a band around the box, the others a soft edge under a round card.
  const look = Platform.select({
    android: { justifyContent: 'center', borderRadius: shadowRadius, boxShadow: `0 0 ${shadowWidth}px ${color}` },
    default: { borderRadius: 10, boxShadow: `0 1px ${2 * shadowRadius}px ${color}` },
  } as const);
  return <View style={[styles.card, look, style]}>{children}</View>;
}

const styles = StyleSheet.create({ card: { backgroundColor: colors.surface } });
