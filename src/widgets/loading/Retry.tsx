import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';

/** Shown where nothing could be loaded. */
export const Retry = ({ onPress, style }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) => (
  <PlainTouchable style={[styles.box, style]} onPress={onPress}>
    <Text style={styles.text}>加载失败，点击重试</Text>
  </PlainTouchable>
);

/** For a page that is of use without what couldn't be loaded: takes one line of it. */
export const RetryLine = ({ onPress }: { onPress: () => void }) => <Retry onPress={onPress} style={styles.line} />;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 160, paddingBottom: 40 },
  line: { paddingTop: 12, paddingBottom: 12 },
  text: { fontSize: 14, lineHeight: 20, color: palette.textLight },
});
