import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Spu } from '@/shell/api/app/product';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import type { feedRow } from '@/widgets/goods/rows';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { PriceLabel } from '@/widgets/PriceLabel';
import { ProductCardStyles } from '@/widgets/styles/ProductCardStyles';

export type Recommended = ReturnType<typeof feedRow<Spu>>;

/** One of two cards side by side, with a way into the store. */
export const RecommendedCard = memo(function RecommendedCard({ goods, right }: { goods: Recommended; right: boolean }) {
  const { id, name, mainImage, advertise, minPrice, originalPrice, sales, tenantId } = goods;
  return (
    <View style={[ProductCardStyles.item, right ? styles.right : styles.left]}>
      <PlainTouchable
        style={ProductCardStyles.inner}
        onPress={() => NavigationService.push('ProductDetail', { spuId: id })}
      >
        <Image source={{ uri: mainImage }} style={ProductCardStyles.image} />
        <View style={[ProductCardStyles.content, styles.content]}>
          <Text style={ProductCardStyles.title} numberOfLines={1}>
            {name}
          </Text>
          {!!advertise && (
            <Text style={ProductCardStyles.desc} numberOfLines={2}>
              {advertise}
            </Text>
          )}
          <View style={[ProductCardStyles.bottom, styles.end]}>
            <PriceLabel price={minPrice} />
            {!!originalPrice && (
              <Text style={ProductCardStyles.originalPrice} numberOfLines={1}>
                ￥{originalPrice}
              </Text>
            )}
          </View>
          <Text style={[ProductCardStyles.sales, styles.sales]} numberOfLines={1}>
            已售:{sales}
          </Text>
        </View>
      </PlainTouchable>
      <PlainTouchable
        style={[styles.store, right && styles.storeRight]}
        onPress={() => NavigationService.navigate('Store', { id: tenantId })}
      >
        <Text style={styles.storeText}>进店 &gt;</Text>
      </PlainTouchable>
    </View>
  );
});

const styles = StyleSheet.create({
  left: { paddingLeft: 12, paddingRight: 5 },
  right: { paddingLeft: 5, paddingRight: 12 },
  content: { flexGrow: 1 },
  end: { marginTop: 'auto' },
  sales: { marginRight: 48 },
  store: { position: 'absolute', right: 5, bottom: 2, height: 40, paddingHorizontal: 8, justifyContent: 'center' },
  storeRight: { right: 12 },
  storeText: { fontSize: 12, color: palette.primary },
});
