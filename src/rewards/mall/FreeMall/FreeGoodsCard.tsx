import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { humanizedNum } from '@/shell/format';
import { Text } from '@/shell/text';
import { SpuTypeEnum } from '@/widgets/enums';
import { GoodsCard, STORE_ROOM } from '@/widgets/goods/GoodsCard';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { typeTag, type FeedRow } from '@/widgets/goods/rows';
import { ProductCardStyles } from '@/widgets/styles/ProductCardStyles';

export const FreeGoodsCard = memo(function FreeGoodsCard({ goods, index }: { goods: FeedRow; index: number }) {
  const { id, name, type, minPrice, sales, pv, tenantId } = goods;
  return (
    <GoodsCard goods={goods} spuId={id} index={index} storeId={tenantId}>
      <Text style={ProductCardStyles.title} numberOfLines={1}>
        {name}
      </Text>
      {type === SpuTypeEnum.NORMAL && <Image source={{ uri: typeTag(type) }} style={styles.tag} />}
      <View style={[ProductCardStyles.bottom, styles.priceRow]}>
        <PriceLabel price={minPrice} />
        <Text style={[ProductCardStyles.sales, styles.sales]} numberOfLines={1}>
          {sales}人已付款
        </Text>
      </View>
      <Text style={[ProductCardStyles.desc, styles.views]} numberOfLines={1}>
        {humanizedNum(pv ?? 0)}人已看过
      </Text>
    </GoodsCard>
  );
});

const styles = StyleSheet.create({
  tag: { width: 32, height: 16 },
  priceRow: { marginTop: 'auto', justifyContent: 'space-between' },
  sales: { flexShrink: 1, fontSize: 10 },
  views: { marginRight: STORE_ROOM },
});
