import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../PlainTouchable';
import { PriceLabel } from '../PriceLabel';
import { ProductCardStyles } from '../styles/ProductCardStyles';

export interface CardGoods {
  mainImage?: string | null;
  name?: string | null;
  minPrice?: number | null;
  /** Shown when there is no `minPrice`. */
  price?: number | null;
  originalPrice?: number | null;
  advertise?: string | null;
  /** A count, or its short form; 0 draws no line. */
  sales?: number | string | null;
}

interface Props {
  goods: CardGoods;
  spuId: Id;
  /** Its place in the list: the even ones stand in the left column. */
  index: number;
  /** Address of the mark of a mall. */
  tag?: string;
}

/** One of two cards side by side. Its row stretches the lower one, so that both end level. */
export const GoodsCard = memo(function GoodsCard({ goods, spuId, index, tag }: Props) {
  const { mainImage, name, minPrice, price, originalPrice, advertise, sales } = goods;
  return (
    <PlainTouchable
      style={[ProductCardStyles.item, index % 2 ? styles.right : styles.left]}
      onPress={() => NavigationService.push('ProductDetail', { spuId })}
    >
      <View style={ProductCardStyles.inner}>
        <Image source={{ uri: mainImage ?? undefined }} style={ProductCardStyles.image} resizeMode="stretch" />
        <View style={ProductCardStyles.content}>
          <View style={ProductCardStyles.bottom}>
            <PriceLabel price={minPrice || price} color="#222" />
            {!!originalPrice && (
              <Text style={ProductCardStyles.originalPrice} numberOfLines={1}>
                ￥{originalPrice}
              </Text>
            )}
          </View>
          {!!tag && <Image source={{ uri: tag }} style={styles.tag} />}
          {!!advertise && (
            <Text style={ProductCardStyles.desc} numberOfLines={1}>
              {advertise}
            </Text>
          )}
          <Text style={ProductCardStyles.title} numberOfLines={1}>
            {name}
          </Text>
          {!!sales && (
            <Text style={ProductCardStyles.sales} numberOfLines={1}>
              已售:{sales}
            </Text>
          )}
        </View>
      </View>
    </PlainTouchable>
  );
});

const styles = StyleSheet.create({
  left: { paddingLeft: 10, paddingRight: 5 },
  right: { paddingLeft: 5, paddingRight: 10 },
  tag: { width: 32, height: 16 },
});
