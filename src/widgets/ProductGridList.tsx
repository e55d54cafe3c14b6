import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
import type { Id } from '@/shell/api/endpoint';
import { BouncingDots } from './BouncingDots';
import { GoodsCard, type CardGoods } from './goods/GoodsCard';
import { renderEmptyState } from './renderEmptyState';
import { ProductCardStyles } from './styles/ProductCardStyles';

interface Product extends CardGoods {
  id: Id;
}

interface Props extends Pick<FlatListProps<Product>, 'onScroll' | 'contentContainerStyle'> {
  productList?: Product[];
  header?: ReactElement | null;
  loading?: boolean;
  /** Draws no empty state. */
  hideFooterList?: boolean;
  onRefresh: () => void;
  onEndReached?: () => void;
}

/** The two-column product grid. Without products it serves as the refreshable frame of its header. */
export function ProductGridList({
  productList = [],
  header,
  loading = false,
  hideFooterList = false,
  onRefresh,
  onEndReached,
  onScroll,
  contentContainerStyle,
}: Props) {
  return (
    <FlatList
      style={ProductCardStyles.productList}
      contentContainerStyle={contentContainerStyle}
      data={productList}
      numColumns={2}
      keyExtractor={(product) => String(product.id)}
      renderItem={({ item, index }) => <GoodsCard goods={item} spuId={item.id} index={index} />}
      ListHeaderComponent={header}
      ListEmptyComponent={hideFooterList ? null : renderEmptyState(loading)}
      ListFooterComponent={
        loading ? (
          <View style={styles.footer}>
            <BouncingDots />
          </View>
        ) : null
      }
      refreshControl={
        <RefreshControl
          refreshing={false}
          onRefresh={onRefresh}
          title="下拉刷新"
          colors={['rgb(255, 176, 0)', '#ffb100']}
        />
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      onScroll={onScroll}
      scrollEventThrottle={16}
    />
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center' },
});
