import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';

/** The red count at the upper right of a picture; hidden at 0. */
export function Badge({ count, size = 20 }: { count?: number | string; size?: number }) {
  if (!count) return null;
  return (
    <View style={[styles.badge, { minWidth: size, height: size, borderRadius: size / 2 }]}>
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: '70%',
    top: -8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF4A4A',
  },
  count: { fontSize: 10, fontWeight: '500', color: colors.inverse },
});
