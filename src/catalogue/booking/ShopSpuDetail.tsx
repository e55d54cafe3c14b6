import { useDeferredValue, useReducer, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ProductDetailReply, ProductQuery } from '@/shell/api/app/product';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { PillButton } from '@/widgets/buttons/PillButton';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { ActivityEnum, ShopSpuTypeEnum } from '@/widgets/enums';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { headsetIcon } from '@/widgets/icons/headset';
import { storefrontIcon } from '@/widgets/icons/storefront';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { RowErrorBoundary } from '@/widgets/loading/RowErrorBoundary';
import { contactStore } from '@/widgets/navigation/contact';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ActivityStrip } from '../product/ActivityStrip';
import { BarButton } from '../product/BarButton';
import { Details, Divider } from '../product/Details';
import { Gallery } from '../product/Gallery';
import { RecommendProductList } from '../product/ProductCards';
import { ProductShare } from '../product/ProductShare';
import { ProductSkeleton } from '../product/ProductSkeleton';
import { BookingSheet } from './BookingSheet';
import { PriceCard } from './PriceCard';
import { SellerCard } from './SellerCard';
import { useBooking } from './useBooking';

/** The page of a service, trial or event of a local shop, from where it is booked. */
export function ShopSpuDetail({ route }: ScreenProps<'ShopSpuDetail'>) {
  const { spuId, activityType, activityId } = route.params;
  const { value, ...state } = useLoad(() => api.getProductDetail(route.params), [spuId, activityType, activityId]);
  return (
    <View style={CommonStyles.page}>
      {value?.spu ? (
        <BookingPage detail={value} query={route.params} />
      ) : (
        <Pending {...state} skeleton={<ProductSkeleton />} emptyText="暂无商品信息" />
      )}
      <RoundBackButton />
    </View>
  );
}

function BookingPage({ detail, query }: { detail: ProductDetailReply; query: ProductQuery }) {
  const { spu, activity } = detail;
  const booking = useBooking(detail, query);
  const { open: preview, previewer } = usePreviewer();
  const [sharing, setSharing] = useState(false);
  const [contact] = useSubmit(() => contactStore(spu.tenantId));
  const openShop = () => NavigationService.navigate('ShopDetail', { id: spu.tenantId });
  // When a flash sale starts or ends, price and label change.
  const [, turn] = useReducer((turns: number) => turns + 1, 0);
  // What is below the fold renders afterwards.
  const below = useDeferredValue(true, false);
  const similar = (detail.likeSpuList ?? []).filter(({ id }) => id !== spu.id);
  return (
    <>
      <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
        <Gallery spu={spu} preview={preview} />
        {activity?.activityType === ActivityEnum.FLASH_SALE && (
          <ActivityStrip spu={spu} activity={activity} onTurn={turn} />
        )}
        <PriceCard detail={detail} onShare={() => setSharing(true)} />
        {below && (
          <RowErrorBoundary record={detail}>
            <SellerCard detail={detail} onPress={openShop} />
            <Details detail={detail} preview={preview} />
            {similar.length > 0 && <Divider title="看了又看" />}
            <RecommendProductList productList={similar} />
          </RowErrorBoundary>
        )}
      </ScrollView>
      <FooterBar line padding={0} style={styles.bar}>
        <BarButton icon={storefrontIcon} text="店铺" onPress={openShop} />
        <BarButton icon={headsetIcon} text="客服" onPress={contact} />
        <PillButton
          filled
          size="large"
          color={palette.textDark}
          text="立即预约"
          style={styles.book}
          onPress={booking.open}
        />
      </FooterBar>
      <BookingSheet booking={booking} button={spu.shopSpuType === ShopSpuTypeEnum.ACTIVITY ? '立即报名' : '立即预约'} />
      {below && <ProductShare spu={spu} visible={sharing} close={() => setSharing(false)} />}
      {previewer}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  bar: { gap: 0, paddingLeft: 8 },
  book: { flex: 4, marginLeft: 8 },
});
