import { useNavigation } from '@react-navigation/native';
import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AppointmentItem } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { formatTime, jpegUrl } from '@/widgets/data';
import { ShopSpuTypeEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { useLoad } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { unitPrice } from '../../pricing';
import { CodeDialog } from './CodeDialog';
import { PayWays } from './PayWays';
import { useCashier } from './useCashier';

const PosterPanel = lazy(async () => ({ default: (await import('@/widgets/sharing/PosterPanel')).PosterPanel }));

const isWhole = (booking: Partial<AppointmentItem>): booking is AppointmentItem =>
  !!booking.spu && !!booking.date && !!booking.skuList?.length;

/** Where a booking is paid. The product's page has left it in the state store; a reload loses it. */
export function AppointmentConfirmOrder() {
  const booking = useStore((state) => state.order.appointmentItem);
  if (!isWhole(booking)) return renderEmptyState(false, { text: '没有待支付的预约，请重新选择时间' });
  return <Cashier booking={booking} />;
}

function Cashier({ booking }: { booking: AppointmentItem }) {
  const { spu, date, active } = booking;
  const navigation = useNavigation();
  const user = useStore((state) => state.user);
  const [orderId, setOrderId] = useState<number>();
  const [showsPoster, setShowsPoster] = useState(false);
  const cashier = useCashier(booking, setOrderId);
  const shareCode = useLoad(() => api.createProductShareQrcode({ spuId: spu.id }), [spu.id]).value;
  const line = cashier.quote.value?.skuList?.[0];
  const isEvent = spu.shopSpuType === ShopSpuTypeEnum.ACTIVITY;

  /** The order list takes the cashier's place, so that nobody comes back and pays again. */
  function toOrders() {
    setShowsPoster(false);
    if (!navigation.isFocused()) return;
    NavigationService.goBack();
    NavigationService.navigate('ShopOrderList');
  }
  function afterCode() {
    setOrderId(undefined);
    if (isEvent) setShowsPoster(true);
    else toOrders();
  }

  return (
    <View style={CommonStyles.page}>
      <ScrollView>
        <View style={styles.head}>
          <PriceLabel price={line?.sku ? unitPrice(line) : spu.minPrice} size="large" style={styles.price} />
          <Text style={styles.what} numberOfLines={2}>
            {spu.name}
          </Text>
          <Text style={styles.when}>{`${formatTime(date, 'M月d日')} ${active}:00`}</Text>
        </View>
        <PayWays {...cashier} />
      </ScrollView>
      <FooterBar>
        <GradientButton
          text="立即支付"
          disabled={cashier.blocked}
          disabledGradientStart={palette.gradientStart}
          disabledGradientEnd={palette.gradientEnd}
          style={styles.pay}
          onPress={cashier.pay}
        />
      </FooterBar>
      <CodeDialog orderId={orderId} onDone={afterCode} />
      {isEvent && (
        <Suspense>
          <PosterPanel
            visible={showsPoster}
            handleClose={toOrders}
            user={user}
            qrCode={jpegUrl(shareCode)}
            image={spu.imageList[0] ?? ''}
            title={spu.name}
            price={spu.minPrice}
            textTwo="免单直播裂变，颠覆传统"
          />
        </Suspense>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingTop: 32, paddingBottom: 20, paddingHorizontal: 24 },
  price: { fontSize: 36, lineHeight: 44 },
  what: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  when: { lineHeight: 18, color: palette.textLight },
  pay: { flex: 1 },
});
