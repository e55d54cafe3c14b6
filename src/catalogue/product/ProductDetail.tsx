import { useDeferredValue, useReducer, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import type { ProductDetailReply, ProductQuery } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useLoad } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { Pending } from '@/widgets/loading/Pending';
import { RowErrorBoundary } from '@/widgets/loading/RowErrorBoundary';
import { ActivityStrip } from './ActivityStrip';
import { BottomBar } from './BottomBar';
import { Details, Divider } from './Details';
import { Gallery } from './Gallery';
import { HeaderCard } from './HeaderCard';
import { RecommendProductList } from './ProductCards';
import { ProductShare } from './ProductShare';
import { ProductSkeleton } from './ProductSkeleton';
import { ReviewsCard } from './ReviewsCard';
import { isPromoted } from './rules';
import { ServicePanel } from './ServicePanel';
import { SkuSheet } from './SkuSheet';
import { StoreCard } from './StoreCard';
import { TopBar } from './TopBar';
import { usePurchase } from './usePurchase';

/** The page of one product, from where it is bought. */
export function ProductDetail({ route }: ScreenProps<'ProductDetail'>) {
  const { spuId, activityType, activityId } = route.params;
  const { value, ...state } = useLoad(() => api.getProductDetail(route.params), [spuId, activityType, activityId]);
  const province = useProvince();
  if (value?.spu) return <ProductPage detail={value} query={route.params} province={province} />;
  return (
    <>
      <Pending {...state} skeleton={<ProductSkeleton />} emptyText="暂无商品信息" />
      <RoundBackButton />
    </>
  );
}

/** The signed-in buyer's main address decides about the delivery. */
function useProvince() {
  const userId = useStore((state) => state.user.detail.id);
  return useLoad(async () => (userId ? api.getMainUserAddress() : null), [userId]).value?.province;
}

// The top bar covers the place that a tab leads to.
const BAR = 90;

interface Props {
  detail: ProductDetailReply;
  query: ProductQuery;
  province?: Id;
}
function ProductPage({ detail, query, province }: Props) {
  const { spu, activity } = detail;
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const purchase = usePurchase(detail, query);
  const { open: preview, previewer } = usePreviewer();
  const [sharing, setSharing] = useState(false);
  const share = () => setSharing(true);
  // When an activity starts or ends, prices and labels change.
  const [, turn] = useReducer((turns: number) => turns + 1, 0);
  // What is below the fold renders afterwards.
  const below = useDeferredValue(true, false);

  const similar = (detail.likeSpuList ?? []).filter(({ id }) => id !== spu.id);
  const tabs = ['宝贝', '评价', '详情', ...(similar.length ? ['推荐'] : [])].map((title) => ({ title }));
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const sections = useRef<(View | null)[]>([]);
  const [past, setPast] = useState(false);
  const [tab, setTab] = useState(0);
  const section = (index: number) => (view: View | null) => void (sections.current[index] = view);
  // Measured at the tap: pictures that have loaded since have moved what is below them.
  const goTo = (index: number) => {
    setTab(index);
    sections.current[index]?.measureLayout(content.current!, (_, y) =>
      scroller.current?.scrollTo({ y: y - top - BAR }),
    );
  };
  return (
    <View style={styles.page}>
      <ScrollView
        ref={scroller}
        style={styles.scroller}
        contentContainerStyle={styles.content}
        scrollEventThrottle={300}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // Covered while still scrolling, a browser's page reports no height and offset 0, though it hasn't moved.
          if (layoutMeasurement.height > 0) setPast(contentOffset.y > width - top - 100);
        }}
      >
        <View ref={content}>
          <Gallery spu={spu} preview={preview} />
          {isPromoted(activity) && <ActivityStrip spu={spu} activity={activity} onTurn={turn} />}
          <View ref={section(0)}>
            <HeaderCard detail={detail} onShare={share} />
          </View>
          <ServicePanel detail={detail} province={province} onChoose={() => purchase.open({ toCart: false })} />
          {below && (
            <>
              <View ref={section(1)}>
                <RowErrorBoundary record={detail}>
                  <ReviewsCard detail={detail} preview={preview} />
                </RowErrorBoundary>
              </View>
              <RowErrorBoundary record={detail}>
                <StoreCard detail={detail} />
              </RowErrorBoundary>
              <View ref={section(2)}>
                <RowErrorBoundary record={detail}>
                  <Details detail={detail} preview={preview} />
                </RowErrorBoundary>
              </View>
              {similar.length > 0 && (
                <View ref={section(3)}>
                  <Divider title="看了又看" />
                  <RecommendProductList productList={similar} />
                </View>
              )}
            </>
          )}
        </View>
      </ScrollView>
      {past ? <TopBar tabs={tabs} index={tab} onIndexChange={goTo} onShare={share} /> : <RoundBackButton />}
      <BottomBar spu={spu} activityType={query.activityType} buy={purchase.open} />
      <SkuSheet purchase={purchase} mainImage={spu.mainImage} preview={preview} />
      {below && <ProductShare spu={spu} visible={sharing} close={() => setSharing(false)} />}
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  scroller: { flex: 1 },
  content: { paddingBottom: 16 },
});
