import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/shell/text';
import { FormerPrice, GoodsCard, STORE_ROOM } from '@/widgets/goods/GoodsCard';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import type { FeedRow } from '@/widgets/goods/rows';
import { ProductCardStyles } from '@/widgets/styles/ProductCardStyles';

/** A card with the name first, and a link to the store. */
export const RecommendedCard = memo(function RecommendedCard({ goods, index }: { goods: FeedRow; index: number }) {
  const { id, name, advertise, minPrice, originalPrice, sales, tenantId } = goods;
  return (
    <GoodsCard goods={goods} spuId={id} index={index} storeId={tenantId}>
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
        <FormerPrice price={originalPrice} />
      </View>
      <Text style={[ProductCardStyles.sales, styles.sales]} numberOfLines={1}>
        已售:{sales}
      </Text>
    </GoodsCard>
  );
});

const styles = StyleSheet.create({ end: { marginTop: 'auto' }, sales: { marginRight: STORE_ROOM } });
