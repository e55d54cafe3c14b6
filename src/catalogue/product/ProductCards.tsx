import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Spu } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';

interface Props {
  productList: Pick<Spu, 'id' | 'name' | 'mainImage' | 'minPrice'>[];
}

interface CardProps {
  spu: Props['productList'][number];
  large?: boolean;
}
const ProductCard = memo(function ProductCard({ spu, large = false }: CardProps) {
  return (
    <PlainTouchable
      style={[styles.place, large && styles.half]}
      onPress={() => NavigationService.push('ProductDetail', { spuId: spu.id })}
    >
      <View style={large && styles.card}>
        <Image source={{ uri: spu.mainImage }} style={[styles.image, large && styles.top]} />
        <View style={[styles.texts, large && styles.inset]}>
          <Text style={styles.name} numberOfLines={2}>
            {spu.name}
          </Text>
          <PriceLabel price={spu.minPrice} color={palette.primaryText} />
        </View>
      </View>
    </PlainTouchable>
  );
});

/** Three small cards to a line. */
export const ProductCardGrid = ({ productList }: Props) => (
  <View style={styles.grid}>
    {productList.map((spu) => (
      <ProductCard key={spu.id} spu={spu} />
    ))}
  </View>
);

/** Two large cards to a line. */
export const RecommendProductList = ({ productList }: Props) => (
  <View style={[styles.grid, styles.wide]}>
    {productList.map((spu) => (
      <ProductCard key={spu.id} spu={spu} large />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, marginHorizontal: -4 },
  wide: { marginHorizontal: 8 },
  place: { width: '33.33%', paddingHorizontal: 4 },
  half: { width: '50%' },
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.surface },
  image: { width: '100%', aspectRatio: 1, borderRadius: 6, backgroundColor: palette.bgContent },
  top: { borderRadius: 0 },
  texts: { paddingVertical: 8, gap: 4 },
  inset: { paddingHorizontal: 8 },
  name: { height: 36, fontSize: 12, lineHeight: 18 },
});
