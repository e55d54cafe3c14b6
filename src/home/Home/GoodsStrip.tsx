import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';

interface Goods {
  id: number;
  image: string;
  price: number;
  name?: string;
}
interface Props<Row extends Goods> {
  title: string;
  /** Beside the title, such as a countdown. */
  children?: ReactNode;
  goods: Row[];
  onMore: () => void;
  onPress: (goods: Row) => void;
}

/** A card whose goods scroll sideways: a flash sale, a zone. */
export function GoodsStrip<Row extends Goods>({ title, children, goods, onMore, onPress }: Props<Row>) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <Image source={art('flashSaleIcon')} style={styles.mark} resizeMode="contain" />
        {children}
        <PlainTouchable style={styles.more} onPress={onMore}>
          <Text style={styles.moreText}>更多</Text>
          <Icon icon={caretRightIcon} size={12} color={palette.textLight} />
        </PlainTouchable>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {goods.map((row) => (
          <PlainTouchable key={row.id} style={styles.goods} aria-label={row.name} onPress={() => onPress(row)}>
            <Image source={{ uri: row.image }} style={styles.image} />
            <Text style={styles.price} numberOfLines={1}>
              ￥{row.price}
            </Text>
          </PlainTouchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 14,
    marginVertical: 7,
    borderRadius: 10,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.05)',
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingLeft: 12 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  // Takes only the room that title and countdown leave.
  mark: { flex: 1, maxWidth: 84, height: 16 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 44, marginLeft: 'auto', paddingHorizontal: 12 },
  moreText: { color: palette.textLight },
  row: { paddingHorizontal: 12, paddingBottom: 12, gap: 8 },
  goods: { width: 90, gap: 6 },
  image: { width: 90, height: 90, borderRadius: 6, backgroundColor: palette.bgContent },
  price: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: palette.primaryText },
});
