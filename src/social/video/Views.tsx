import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { eyeIcon } from '@/widgets/icons/eye';
import { Icon } from '@/widgets/icons/Icon';

/** How often a video was watched, at the right end of its line. */
export function Views({ count }: { count: number | undefined }) {
  return (
    <View style={styles.row}>
      <Icon icon={eyeIcon} size={14} color={palette.textLight} />
      <Text style={styles.count}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  count: { color: palette.textLight },
});
