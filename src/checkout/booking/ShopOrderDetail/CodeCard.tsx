import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Order, OrderSku } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions } from '@/shell/store';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { orderCode } from '@/widgets/data';
import { OrderStatusEnum, ProductType } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Card } from '@/widgets/layout/Card';
import { OrderLine } from '@/widgets/orders/OrderLine';
import { QrCode } from '@/widgets/sharing/QrCode';
import { MerchantOrderDetailStyles as look } from '@/widgets/styles/MerchantOrderDetailStyles';
import { bookingState } from '../bookings';

function openReview(line: OrderSku) {
  dispatch(OrderActions.updateOrderSku(line));
  NavigationService.navigate('Comment', { id: line.id, type: ProductType.BUSINESS });
}

/** The code, and what it stands for. */
export function CodeCard({ order }: { order: Order }) {
  const { hashId, status, commentId } = order;
  const lines = order.orderSkuList ?? [];
  const { hasCode, writtenOff } = bookingState(order);
  const reviewed = (status === OrderStatusEnum.COMMENT || status === OrderStatusEnum.DONE) && lines[0];
  return (
    <Card tight style={styles.card}>
      {hasCode && !!hashId && (
        <View style={look.codeBox}>
          <QrCode value={orderCode(hashId)} size={100} color={writtenOff ? '#eeeeee' : '#000'} />
          {writtenOff && <Image aria-label="已核销" source={art('written-off')} style={styles.stamp} />}
        </View>
      )}
      {lines.map((line) => (
        <OrderLine
          key={line.id}
          line={line}
          onPress={() => NavigationService.navigate('ShopSpuDetail', { spuId: line.spuId })}
        >
          <PriceLabel price={line.price || line.minPrice} color={colors.textSecondary} />
          <Text style={look.skuCount}>x{line.count}</Text>
        </OrderLine>
      ))}
      {!!reviewed && (
        <PillButton
          filled={!commentId}
          text={commentId ? '查看评价' : '去评价'}
          style={styles.review}
          onPress={() => openReview(reviewed)}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  stamp: { position: 'absolute', top: 24, width: 100, height: 100 },
  review: { alignSelf: 'flex-end' },
});
