import { ScrollView, View } from 'react-native';
import { adminApi } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { CloseReasonOption, OrderStatusEnum, PayTypeList } from '@/widgets/enums';
import { markChanged, markRefused, useSubmit } from '@/widgets/hooks';
import { useRecord } from '@/widgets/hooks/useRecord';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { OrderGoods } from '@/widgets/orders/OrderGoods';
import { modeOfOrder } from '@/widgets/orders/orderModes';
import { signed } from '@/widgets/orders/OrderRows';
import { ChoicePicker } from '@/widgets/pickers/ChoicePicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Pieces } from './cardParts';
import { ContactShop, DetailStyles, Facts, Receiver, RedBar } from './detailParts';
import { ShippingDeadline } from './ShippingDeadline';

/** One order in full. While it is unpaid or only paid, the operator can close it. */
export function AdminBusinessOrderDetail({ route }: ScreenProps<'AdminBusinessOrderDetail'>) {
  const { value: order, ...state } = useRecord(route.params.orderId, adminApi.getOrderDetail);
  const [close] = useSubmit(async (id: number, closeReason: number) => {
    await adminApi.closeOrder({ id, closeReason }).catch(markRefused);
    showToast({ title: '操作成功', icon: 'success' });
    markChanged();
  }, '');
  if (!order?.id) return <Pending {...state} />;

  const { verifyTime, verifyNickname } = order.orderSkuList?.[0] ?? {};
  return (
    <ScrollView style={CommonStyles.page}>
      <Card style={[DetailStyles.head, CommonStyles.between]}>
        <Text style={DetailStyles.headline}>{modeOfOrder(order.orderType)?.labels[order.status]}</Text>
        <ShippingDeadline order={order} />
      </Card>
      <Receiver place={order.orderAddress} contact={order} />
      <OrderGoods order={order} figures={({ count }) => <Pieces sign="x" count={count} />} />
      <Facts
        rows={[
          ['商品金额', signed('¥', order.totalProductAmount)],
          ['运费', signed('¥', order.totalFreight)],
          ['实付金额', signed('¥', order.totalPayAmount)],
        ]}
      />
      <Facts
        rows={[
          ['订单编号', order.tradeNo],
          ['下单时间', order.createdAt],
          ['支付方式', PayTypeList[order.payType]],
          !!verifyTime && ['订单状态', verifyTime],
          !!verifyNickname && ['核销员', verifyNickname],
        ]}
      />
      <View style={DetailStyles.buttons}>
        {(order.status === OrderStatusEnum.UNPAY || order.status === OrderStatusEnum.PAID) && (
          <ChoicePicker title="关闭订单理由" options={CloseReasonOption} onChange={(reason) => close(order.id, reason)}>
            <RedBar text="关闭订单" />
          </ChoicePicker>
        )}
        <ContactShop shopId={order.shopId} />
      </View>
    </ScrollView>
  );
}
