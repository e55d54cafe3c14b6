import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { splitTime } from '@/widgets/data';

/** A table's cell with the day of joining over its time. */
export function JoinTime({ text }: { text?: string | null }) {
  const { date, time } = splitTime(text);
  return (
    <View style={styles.cell}>
      <Text>{date || '/'}</Text>
      <Text style={styles.time}>{time || '/'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingVertical: 8, gap: 2 },
  time: { color: palette.textLighter },
});
