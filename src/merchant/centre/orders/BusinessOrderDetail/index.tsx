import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { PillButton } from '@/widgets/buttons/PillButton';
import { LogisticsStatusEnum, OrderStatusEnum, OrderTypeEnum } from '@/widgets/enums';
import { useRecord } from '@/widgets/hooks/useRecord';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { MerchantOrderDetailStyles } from '@/widgets/styles/MerchantOrderDetailStyles';
import { FactsCard, GoodsCard, Head } from './cards';
import { DeliveryCard } from './DeliveryCard';

const paid: number[] = [OrderStatusEnum.PAID, OrderStatusEnum.COMMENT, OrderStatusEnum.DONE];

/** One order of the shop; from here it is shipped. */
export function BusinessOrderDetail({ route }: ScreenProps<'BusinessOrderDetail'>) {
  const { value: order, ...state } = useRecord(route.params.orderId, ({ id }) =>
    api.getOrderDetailForShop({ orderId: id }),
  );

  if (!order) return <Pending {...state} emptyText="暂无订单信息" />;
  const shippable = paid.includes(order.status) && order.orderType === OrderTypeEnum.ONLINE_EXPRESS;
  const waits = order.logisticsStatus === LogisticsStatusEnum.UNDO;
  return (
    <View style={MerchantOrderDetailStyles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Head order={order} />
        <DeliveryCard order={order} shipped={shippable && !waits} />
        <GoodsCard order={order} />
        <FactsCard order={order} />
      </ScrollView>
      {shippable && waits && (
        <FooterBar line>
          <PillButton
            filled
            size="large"
            color="#00C781"
            text="发货"
            style={styles.button}
            onPress={() => NavigationService.navigate('BusinessSipping', { id: order.id })}
          />
        </FooterBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 }, button: { flex: 1 } });
