import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/PlainTouchable';

/** The small buttons of the cards. The pill is lower than what a finger needs, so the touchable is higher. */
export function OutlineButton({
  text,
  color = palette.info,
  onPress,
}: {
  text: string;
  color?: string;
  onPress: () => void;
}) {
  return (
    <PlainTouchable style={styles.touch} onPress={onPress}>
      <View style={[styles.pill, { borderColor: color }]}>
        <Text style={{ color }}>{text}</Text>
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { height: 40, justifyContent: 'center' },
  pill: { height: 28, paddingHorizontal: 12, borderWidth: 1, borderRadius: 14, justifyContent: 'center' },
});
