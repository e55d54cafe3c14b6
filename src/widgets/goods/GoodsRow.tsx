import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { PriceLabel } from './PriceLabel';

interface Props {
  goods: { mainImage?: string | null; name?: string | null; minPrice?: number | null };
  spuId: Id;
  /** Shown under the price. */
  children?: ReactNode;
}

/** One product across the page, 150 high: the picture, and what there is to say beside it. */
export function GoodsRow({ goods, spuId, children }: Props) {
  return (
    <PlainTouchable style={styles.row} onPress={() => NavigationService.push('ProductDetail', { spuId })}>
      <Image source={{ uri: goods.mainImage ?? undefined }} style={styles.image} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {goods.name}
        </Text>
        <PriceLabel price={goods.minPrice} />
        {children}
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 150, padding: 14, gap: 12, backgroundColor: colors.surface },
  image: { width: 120, height: 120, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 6, justifyContent: 'center' },
  name: { fontSize: 16, lineHeight: 22, color: palette.textDark },
});
