import { useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import allTile from '@/asset/img/app/card-all.png';
import exchangeTile from '@/asset/img/app/card-exchange.png';
import lotteryTile from '@/asset/img/app/card-lottery.png';
import orderTile from '@/asset/img/app/card-order.png';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CoinProduct } from '@/shell/api/app/coin';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CoinProductTypeEnum, CoinProductTypeList } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { ProductCardStyles } from '@/widgets/styles/ProductCardStyles';

const filters = [
  { label: '全部', tile: allTile },
  { label: '兑换', tile: exchangeTile, type: CoinProductTypeEnum.EXCHANGE },
  { label: '抽奖', tile: lotteryTile, type: CoinProductTypeEnum.LOTTERY },
];
const SEARCH_PAGE_SIZE = 10;

/** The front page of the points mall. */
export function CoinProductList() {
  const products = usePagedList(api.getCoinProductPage, { pageSize: 4 });
  const { query, reload } = products;
  const [text, setText] = useState('');
  function cancel() {
    setText('');
    void reload({ type: query.type }, SEARCH_PAGE_SIZE);
  }
  return (
    <View style={styles.page}>
      <SearchBox
        value={text}
        placeholder="请输入搜索关键词"
        style={styles.search}
        onChange={setText}
        onSubmit={(name) => reload({ name }, SEARCH_PAGE_SIZE)}
        onCancel={cancel}
      />
      <PagedList
        {...products.list}
        numColumns={2}
        paddingBottom={0}
        columnWrapperStyle={styles.line}
        renderItem={({ item }) => <ProductCard product={item} />}
        header={
          <>
            <View style={styles.tiles}>
              {filters.map(({ label, tile, type }) => (
                <Tile key={label} label={label} source={tile} onPress={() => reload({ ...query, type })} />
              ))}
              <Tile label="订单" source={orderTile} onPress={() => NavigationService.navigate('CoinOrderList')} />
            </View>
            <Text role="heading" style={styles.heading}>
              {filters.find(({ type }) => type === query.type)?.label}
            </Text>
          </>
        }
      />
    </View>
  );
}

const Tile = ({ label, source, onPress }: { label: string; source: ImageSourcePropType; onPress: () => void }) => (
  <PlainTouchable aria-label={label} style={styles.tile} onPress={onPress}>
    <Image source={source} style={styles.tilePicture} resizeMode="contain" />
  </PlainTouchable>
);

const ProductCard = ({ product: { id, type, productName, mainImage, costCoin, price } }: { product: CoinProduct }) => (
  <View style={[ProductCardStyles.item, styles.item]}>
    <PlainTouchable style={ProductCardStyles.inner} onPress={() => NavigationService.push('CoinProductDetail', { id })}>
      <Image source={{ uri: mainImage }} style={ProductCardStyles.image} />
      <View style={ProductCardStyles.content}>
        <Text style={[ProductCardStyles.title, styles.title]} numberOfLines={2}>
          <Text style={styles.chip}>{CoinProductTypeList[type]}</Text> {productName}
        </Text>
        <Text style={styles.unit}>
          <Text style={styles.cost}>{costCoin}</Text>积分
        </Text>
        <Text style={ProductCardStyles.sales}>市场价: {price}元</Text>
      </View>
    </PlainTouchable>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  search: { backgroundColor: colors.surface },
  tiles: { flexDirection: 'row', gap: 10, padding: 12 },
  tile: { flex: 1, aspectRatio: 1 },
  tilePicture: { width: '100%', height: '100%' },
  heading: { marginHorizontal: 12, marginBottom: 12, fontSize: 16, color: colors.textSecondary },
  line: { paddingHorizontal: 7 },
  item: { paddingHorizontal: 5 },
  title: { height: 40 },
  chip: {
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 12,
    fontWeight: 'bold',
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
  cost: { fontSize: 18, fontWeight: 'bold', color: palette.primary },
  unit: { color: palette.primary },
});
