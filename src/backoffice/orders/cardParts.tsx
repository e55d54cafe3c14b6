import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Avatar } from '@/widgets/media/Avatar';

/** The buyer or the shop, at the head of a card in a list. */
export const Party = ({ avatar, name }: { avatar?: string; name?: string }) => (
  <>
    <Avatar uri={avatar} size={30} />
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
  </>
);

export const Pieces = ({ count, sign = 'x ' }: { count?: number; sign?: string }) => (
  <Text style={styles.light}>
    {sign}
    {count}
  </Text>
);

/** The foot of such a card. A long amount moves to a line of its own. */
export const Totals = ({ time, count, amount }: { time: string; count?: number; amount?: number }) => (
  <View style={styles.foot}>
    <Text style={styles.time}>{time}</Text>
    <Text style={styles.total}>
      共{count}件商品 实付：<Text style={styles.amount}>¥{amount}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  light: { lineHeight: 18, color: palette.textLight },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    marginTop: 4,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  time: { fontSize: 10, lineHeight: 20, color: palette.textLight },
  total: { marginLeft: 'auto', lineHeight: 20 },
  amount: { fontSize: 14, fontWeight: 'bold', color: colors.amount },
});
