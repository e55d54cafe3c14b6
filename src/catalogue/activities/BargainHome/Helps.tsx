import { StyleSheet, View } from 'react-native';
import type { BargainHelp } from '@/shell/api/app/marketing';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Avatar } from '@/widgets/media/Avatar';

const brown = '#A13D01';

// One box to the eye, but its rows are those of the page's list.

export const HelpsHead = ({ count }: { count: number }) => (
  <View style={[styles.box, styles.head, !count && styles.last]}>
    <Text role="heading" style={styles.title}>
      砍价记录
    </Text>
    <Text style={styles.light}>已有{count}名好友帮砍</Text>
  </View>
);

export const HelpRow = ({ help, last }: { help: BargainHelp; last: boolean }) => (
  <View style={[styles.box, styles.row, last && styles.last]}>
    <Avatar uri={help.avatar} size={40} />
    <View style={styles.friend}>
      <Text style={styles.name} numberOfLines={1}>
        {help.nickname}
      </Text>
      <Text style={styles.light}>狂砍一刀</Text>
    </View>
    <Text style={{ color: brown }}>
      砍掉
      <PriceLabel price={help.bargainAmount} size="large" color={brown} />
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { marginHorizontal: 12, paddingHorizontal: 16, backgroundColor: '#FFF9F0' },
  head: {
    marginTop: 12,
    paddingVertical: 12,
    alignItems: 'center',
    gap: 4,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  last: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: brown },
  light: { lineHeight: 16, color: palette.textLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 60 },
  friend: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20 },
});
