import { StyleSheet, View, type ViewProps } from 'react-native';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { CommonStyles } from '../styles/CommonStyles';

interface Props extends Pick<ViewProps, 'style' | 'children' | 'role' | 'aria-label'> {
  /** For rows that bring their own height: 12 at the sides and nothing above and below, instead of 16 all round. */
  tight?: boolean;
  /** The room above it, where that isn't 12. */
  spacing?: number;
  onPress?: () => void;
}

/** One subject of a page, white on its light background, with margins at the sides and above. */
export function Card({ tight = false, spacing, style, onPress, ...rest }: Props) {
  const look = [CommonStyles.card, tight && styles.tight, spacing !== undefined && { marginTop: spacing }, style];
  return onPress ? <PlainTouchable {...rest} style={look} onPress={onPress} /> : <View {...rest} style={look} />;
}

const styles = StyleSheet.create({ tight: { paddingHorizontal: 12, paddingVertical: 0 } });
