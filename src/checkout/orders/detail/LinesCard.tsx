import { StyleSheet, View } from 'react-native';
import type { Order, OrderSku } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { dispatch, OrderActions } from '@/shell/store';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { OrderStatusEnum } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { storefrontIcon } from '@/widgets/icons/storefront';
import { Card } from '@/widgets/layout/Card';
import { openStore } from '@/widgets/navigation/openStore';
import { OrderLine } from '@/widgets/orders/OrderLine';
import { buttonStatus } from '../../orders';

const { CANCEL, COMMENT, DONE } = OrderStatusEnum;

export const LinesCard = ({ order }: { order: Order }) => (
  <Card tight>
    <PlainTouchable
      style={styles.store}
      onPress={() => openStore({ type: order.orderSkuList[0]?.spuType, tenantId: order.tenantId })}
    >
      <Icon icon={storefrontIcon} />
      <Text style={styles.name} numberOfLines={1}>
        {order.tenantNickname}
      </Text>
      <Icon icon={caretRightIcon} size={16} color={palette.info} />
    </PlainTouchable>
    {order.orderSkuList.map((line, index) => (
      <View key={line.id} style={index > 0 && styles.rule}>
        <OrderLine line={line} onPress={() => NavigationService.navigate('ProductDetail', { spuId: line.spuId })} />
        <LineButtons order={order} line={line} />
      </View>
    ))}
  </Card>
);

function LineButtons({ order, line }: { order: Order; line: OrderSku }) {
  const { totalFreight, orderAddress } = order;
  const status = buttonStatus(order);
  const openAfterSale = () => {
    dispatch(OrderActions.updateOrderSku({ ...line, totalFreight }));
    dispatch(OrderActions.updateOrderAddress(orderAddress ?? {}));
    if (line.afterSaleId) NavigationService.navigate('AfterSale', { id: line.afterSaleId });
    else NavigationService.navigate('AfterSaleSelect', { orderSkuId: line.id });
  };
  const openReview = () => {
    dispatch(OrderActions.updateOrderSku(line));
    NavigationService.navigate('Comment', { id: line.id });
  };
  if (status <= CANCEL) return null;
  return (
    <View style={styles.buttons}>
      {(status === COMMENT || status === DONE) && (
        <PillButton text={line.commentId ? '查看评价' : '去评价'} onPress={openReview} />
      )}
      <PillButton text={line.afterSaleId ? '查看售后' : '申请售后'} onPress={openAfterSale} />
    </View>
  );
}

const styles = StyleSheet.create({
  store: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  rule: { borderTopWidth: 1, borderColor: palette.border },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingBottom: 4 },
});
