import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from './PlainTouchable';

/** Stands where nothing could be loaded. */
export const Retry = ({ onPress, style }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) => (
  <PlainTouchable style={[styles.box, style]} onPress={onPress}>
    <Text style={styles.text}>加载失败，点击重试</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: 160, paddingBottom: 40 },
  text: { fontSize: 14, lineHeight: 20, color: palette.textLight },
});
