import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Skeleton } from '@/widgets/loading/Skeleton';

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

export function HomeSkeleton() {
  const { width } = useWindowDimensions();
  const fifth = width / 5;
  return (
    <Skeleton style={styles.page}>
      <View style={[styles.shape, styles.search]} />
      <View style={styles.row}>
        {range(5).map((key) => (
          <View key={key} style={[styles.shape, styles.pill, { width: fifth - 15 }]} />
        ))}
      </View>
      <View style={[styles.shape, styles.banner]} />
      <View style={styles.row}>
        {range(10).map((key) => (
          <View key={key} style={styles.icon}>
            <View style={[styles.shape, styles.circle, { width: fifth - 25 }]} />
            <View style={[styles.shape, styles.pill, { width: fifth - 20 }]} />
          </View>
        ))}
      </View>
      <View style={[styles.shape, styles.block]} />
      <View style={styles.row}>
        {range(4).map((key) => (
          <View key={key} style={[styles.shape, styles.block, { width: width / 2 - 21 }]} />
        ))}
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  page: { padding: 14, gap: 14 },
  shape: { borderRadius: 10, backgroundColor: '#eaeced' },
  search: { height: 40, borderRadius: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
  pill: { height: 20 },
  banner: { height: 150 },
  icon: { alignItems: 'center', width: '20%', gap: 6 },
  circle: { height: 50, borderRadius: 25 },
  block: { height: 100 },
});
