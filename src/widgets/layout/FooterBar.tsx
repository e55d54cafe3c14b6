import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';

interface Props {
  /** A thin line sets it off from the content. */
  line?: boolean;
  /** Above and below its content. The phone's safe area comes on top of it. */
  padding?: number;
  style?: StyleProp<ViewStyle>;
  /** Laid out in a row: give `flex: 1` to those that fill it. */
  children: ReactNode;
}

/** The white bar at the foot of a page. It follows the scrolling content and so covers none of it. */
export function FooterBar({ line = false, padding = 8, style, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, line && styles.line, { paddingTop: padding, paddingBottom: padding + bottom }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, backgroundColor: colors.surface },
  line: { borderTopWidth: 1, borderColor: palette.border },
});
