import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { feedRow, type FeedRow } from '@/widgets/goods/rows';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { Retry } from '@/widgets/loading/Retry';
import { itemsOf, toCheckout } from '@/widgets/navigation/checkout';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { countOf } from '../orders';
import { linesTotal } from '../pricing';
import { chosenLines, storesOf } from './cart';
import { RecommendedCard } from './RecommendedCard';
import { StoreCard } from './StoreCard';
import { useCart } from './useCart';

const renderGoods = ({ item, index }: { item: FeedRow; index: number }) => (
  <RecommendedCard goods={item} index={index} />
);

/** The cart tab, with goods below it that one may like too. */
export function Shop() {
  const { cart, loading, failed, reload, ...actions } = useCart();
  const goods = usePagedList(api.getSpuPage, { prepare: (page) => page.map(feedRow) });
  const stores = storesOf(cart);
  const chosen = chosenLines(cart);
  const selectTotal = countOf(chosen);

  // The page has one pull to refresh. It renews what the finger came down on.
  const pulled = useRef<'cart' | 'goods'>('goods');
  const touched = (part: 'cart' | 'goods') => () => {
    pulled.current = part;
    return false;
  };
  return (
    <View style={styles.page} onStartShouldSetResponderCapture={touched('goods')}>
      <PagedList
        {...goods.list}
        onRefresh={() => void (pulled.current === 'cart' ? reload() : goods.reload())}
        numColumns={2}
        columnWrapperStyle={styles.pair}
        automaticallyAdjustKeyboardInsets
        renderItem={renderGoods}
        paddingBottom={0}
        marginBottom={BAR}
        header={
          <>
            <View onStartShouldSetResponderCapture={touched('cart')}>
              {stores.map((store) => (
                <StoreCard key={store.tenantId} store={store} actions={actions} />
              ))}
              {stores.length === 0 && (
                <View style={styles.empty}>{failed ? <Retry onPress={reload} /> : renderEmptyState(loading)}</View>
              )}
            </View>
            <Text role="heading" style={styles.heading}>
              相关推荐
            </Text>
          </>
        }
      />
      <View style={styles.bar}>
        <Text style={styles.sum}>合计：</Text>
        <PriceLabel size="large" price={linesTotal(chosen)} color={palette.primaryText} />
        {selectTotal > 0 && (
          <GradientButton
            {...ControlStyles.gradientStyle}
            text={`结算(${selectTotal})`}
            style={styles.settle}
            onPress={() =>
              toCheckout(itemsOf(chosen.map(({ sku, count, activity }) => ({ skuId: sku.id, count, ...activity }))))
            }
          />
        )}
      </View>
    </View>
  );
}

const BAR = 56;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  // Keeps the goods below it in view.
  empty: { marginTop: -64 },
  // Level with the stores' cards.
  pair: { paddingHorizontal: 2 },
  heading: { paddingVertical: 16, fontSize: 16, lineHeight: 24, fontWeight: 'bold', textAlign: 'center' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: palette.border,
    backgroundColor: colors.surface,
  },
  sum: { fontSize: 14, lineHeight: 20 },
  settle: { minWidth: 120, marginLeft: 'auto' },
});
