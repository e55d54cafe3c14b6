import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Spu } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Gradient } from '@/widgets/layout/Gradient';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const ACCENT = palette['primary-info'];
/** Leaves the first line's start to the badge, while the second runs under it. */
const INDENT = '\u3000\u3000\u3000\u00a0';

/** Takes no taps, and its sales and commission are samples: the server can't add goods to a window yet. */
export const Offer = memo(function Offer({ mainImage, name, minPrice }: Pick<Spu, 'mainImage' | 'name' | 'minPrice'>) {
  return (
    <View style={styles.row}>
      <Image source={{ uri: mainImage }} resizeMode="stretch" style={styles.image} />
      <View style={styles.texts}>
        <View>
          <Gradient colors={['#ff9928', '#ff7623']} style={styles.badge}>
            <Text style={styles.badgeText}>安心购</Text>
          </Gradient>
          <Text style={CommonStyles.productTitle} numberOfLines={2}>
            {INDENT}
            {name}
          </Text>
        </View>
        <Text style={styles.sold}>月售443434</Text>
        <View style={styles.line}>
          <Text style={styles.earn}>
            赚<PriceLabel price={minPrice} color={ACCENT} />
          </Text>
          <View style={styles.chat}>
            <Image source={{ uri: picture('2022-01-17/chat.png') }} style={styles.chatIcon} />
          </View>
          <Text style={styles.add}>加橱窗</Text>
        </View>
        <Text style={styles.terms}>售价¥9.9 佣金率48%</Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 12 },
  image: { width: 120, height: 120, borderRadius: 4, backgroundColor: palette.bgContent },
  texts: { flex: 1, justifyContent: 'space-between' },
  badge: { ...CommonStyles.center, position: 'absolute', width: 40, height: 20, borderRadius: 2 },
  badgeText: { fontSize: 10, color: colors.inverse },
  sold: {
    width: 80,
    borderWidth: 1,
    borderColor: ACCENT,
    borderRadius: 2,
    lineHeight: 16,
    textAlign: 'center',
    color: ACCENT,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  earn: { flex: 1, color: ACCENT },
  chat: { ...CommonStyles.center, width: 20, height: 20, borderRadius: 4, backgroundColor: '#ffe9ea' },
  chatIcon: { width: 15, height: 15 },
  add: {
    width: 60,
    borderRadius: 4,
    overflow: 'hidden',
    lineHeight: 20,
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: ACCENT,
  },
  terms: { color: colors.textHint },
});
