import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ShortVideo } from '@/shell/api/app/video';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { FormerPrice } from '@/widgets/goods/GoodsCard';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Icon } from '@/widgets/icons/Icon';
import { shoppingCartIcon } from '@/widgets/icons/shopping-cart';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

export function LinkedProduct({
  id,
  name,
  mainImage,
  minPrice,
  originalPrice,
}: NonNullable<ShortVideo['spuList']>[number]) {
  return (
    <Card style={styles.card} onPress={() => NavigationService.push('ProductDetail', { spuId: id })}>
      <Image source={{ uri: mainImage }} style={styles.image} />
      <View style={styles.texts}>
        <Text style={CommonStyles.productTitle} numberOfLines={1}>
          {name}
        </Text>
        <View style={CommonStyles.between}>
          <View style={styles.prices}>
            <PriceLabel size="large" price={minPrice} />
            <FormerPrice price={originalPrice} />
          </View>
          <Icon icon={shoppingCartIcon} color={palette.primaryText} />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12 },
  image: { width: 80, height: 80, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: 4 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
});
