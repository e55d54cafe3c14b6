import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/widgets/loading/Skeleton';

export function ProductSkeleton() {
  return (
    <Skeleton style={styles.page}>
      <View style={[styles.block, { height: 400 }]} />
      <View style={styles.ends}>
        <View style={[styles.block, styles.bar, { width: 60 }]} />
        <View style={[styles.block, styles.bar, { width: 40 }]} />
      </View>
      <View style={[styles.block, styles.line]} />
      <View style={[styles.block, styles.line, { width: 200 }]} />
      <View style={[styles.block, styles.inset, { height: 30 }]} />
      <View style={[styles.block, styles.inset, { height: 30 }]} />
      <View style={[styles.block, styles.inset, { height: 100, borderRadius: 10 }]} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  block: { backgroundColor: '#eaeced' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 12 },
  bar: { height: 20, borderRadius: 4 },
  line: { height: 14, marginHorizontal: 12, borderRadius: 7 },
  inset: { marginHorizontal: 12 },
});
