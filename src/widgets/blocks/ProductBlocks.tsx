import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Spu } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { GoodsRow } from '../goods/GoodsRow';
import { PriceLabel } from '../goods/PriceLabel';

const Sold = ({ sales }: Spu) => (sales > 0 ? <Text style={styles.sold}>已售 {sales}</Text> : null);

export function WideProduct({ spu }: { spu: Spu }) {
  return (
    <View style={styles.wide}>
      <GoodsRow goods={spu} spuId={spu.id}>
        <Sold {...spu} />
      </GoodsRow>
    </View>
  );
}

export function TallProduct({ spu }: { spu: Spu }) {
  return (
    <PlainTouchable style={styles.tall} onPress={() => NavigationService.push('ProductDetail', { spuId: spu.id })}>
      <Image source={{ uri: spu.mainImage }} style={styles.image} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {spu.name}
        </Text>
        <PriceLabel price={spu.minPrice} />
        <Sold {...spu} />
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  wide: {
    marginHorizontal: 14,
    marginVertical: 7,
    borderRadius: 10,
    borderTopWidth: 1,
    borderColor: palette.border,
    overflow: 'hidden',
  },
  tall: { flexGrow: 1, margin: 8, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.surface },
  image: { width: '100%', aspectRatio: 1, backgroundColor: palette.bgContent },
  texts: { padding: 8, paddingBottom: 12, gap: 6 },
  name: { fontSize: 14, lineHeight: 20, color: palette.textDark },
  sold: { marginTop: 4, color: palette.textLight },
});
