import { api } from '@/shell/api';
import type { OrderSku } from '@/shell/api/app/order';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { needsBooking } from '@/widgets/data/localServices';
import { payOrder } from '@/widgets/data/payment';
import { OrderListTypeEnum, ShopOrderStatusList } from '@/widgets/enums';
import { markRefused } from '@/widgets/hooks';
import { itemsOf, toBooking } from '@/widgets/navigation/checkout';
import { afterPayment } from '../afterPayment';
import { buttonsOf } from '../orders';
import type { OrderKind } from '../orders/OrderKind';
import { OrdersOfKind } from '../orders/OrderList';

/** An unpaid order without a booked time can be paid only while its flash sale or bargain runs. */
async function dealHasEnded(line: OrderSku) {
  if (line.appointmentTime || !line.activityType) return false;
  const quote = await api.getConfirmOrderDetail(itemsOf([line]));
  return !!quote?.skuList?.some(({ sku, activity }) => needsBooking(sku.type, activity?.activityType));
}

const visits: OrderKind = {
  orderType: OrderListTypeEnum.SHOP,
  paidTab: '待服务',
  statusList: ShopOrderStatusList,
  detail: 'ShopOrderDetail',
  buttonsOf: (order) =>
    buttonsOf(order)
      .filter((button) => button !== '开发票')
      .reverse(),
  async pay({ id, orderSkuList: [line] }, onPaid) {
    // Who leaves meanwhile is neither led on nor asked for money.
    const from = NavigationService.screen();
    const ended = line && (await dealHasEnded(line));
    if (NavigationService.screen() !== from) return;
    if (ended) return toBooking(line.spuId);
    const prepared = await api.payOrderWithWechatPay({ orderId: id }).catch(markRefused);
    if (NavigationService.screen() !== from) return;
    const paid = await payOrder(prepared, onPaid, (result) =>
      showToast({ title: result === 'cancelled' ? '已取消' : '支付失败' }),
    );
    if (paid) afterPayment();
  },
  buyAgain: ({ orderSkuList: [line] }) => line && NavigationService.navigate('ShopSpuDetail', { spuId: line.spuId }),
};

/** What the user has booked and bought at local shops. */
export const ShopOrderList = ({ route }: ScreenProps<'ShopOrderList'>) => (
  <OrdersOfKind kind={visits} status={route.params.status} />
);
