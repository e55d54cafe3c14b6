import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Skeleton } from '@/widgets/loading/Skeleton';

export function StoreSkeleton() {
  return (
    <Skeleton>
      <View style={styles.head} />
      {[0, 1].map((row) => (
        <View key={row} style={styles.row}>
          <View style={styles.card} />
          <View style={styles.card} />
        </View>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  head: { height: 200, backgroundColor: palette.bgContent },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 12, paddingHorizontal: 10 },
  card: { flexShrink: 1, width: 180, height: 240, borderRadius: 10, backgroundColor: palette.bgContent },
});
