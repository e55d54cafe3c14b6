import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { PackageSku } from '@/shell/api/app/product';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { Carousel } from '@/widgets/media/Carousel';
import { ORANGE } from '../Tag';

const ON_A_PAGE = 6;

/** What a package holds, in pages of two rows. */
export function Contents({ skus }: { skus: PackageSku[] }) {
  const pages = Array.from({ length: Math.ceil(skus.length / ON_A_PAGE) }, (_, page) => (
    <View key={page} style={styles.page}>
      {skus.slice(page * ON_A_PAGE, (page + 1) * ON_A_PAGE).map((sku) => (
        <Item key={sku.id} sku={sku} />
      ))}
    </View>
  ));
  return (
    <Card tight>
      <SectionTitle title="套餐内包含商品" />
      <View style={styles.pages}>
        <Carousel pages={pages} loop />
      </View>
    </Card>
  );
}

const Item = ({ sku }: { sku: PackageSku }) => (
  <PlainTouchable style={styles.item} onPress={() => NavigationService.navigate('ProductDetail', { spuId: sku.spuId })}>
    <Image source={{ uri: sku.image }} style={styles.picture} />
    <Text style={styles.name} numberOfLines={2}>
      {sku.name}
    </Text>
    <View style={styles.amount}>
      <PriceLabel price={sku.activityPrice} size="small" type="short" color={ORANGE} />
      <Text>x{sku.count}</Text>
    </View>
    <Text style={styles.before}>￥{sku.price}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  pages: { marginHorizontal: -4 },
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '33.33%', paddingHorizontal: 4, paddingBottom: 12 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 6, backgroundColor: palette.bgContent },
  name: { height: 32, marginVertical: 4, lineHeight: 16 },
  amount: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  before: { fontSize: 10, color: palette.textLight, textDecorationLine: 'line-through' },
});
