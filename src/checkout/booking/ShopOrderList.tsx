import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { payOrder } from '@/widgets/data/payment';
import { OrderListTypeEnum, ShopOrderStatusList } from '@/widgets/enums';
import { afterPayment } from '../afterPayment';
import { buttonsOf } from '../orders';
import type { OrderKind } from '../orders/OrderKind';
import { OrdersOfKind } from '../orders/OrderList';

const visits: OrderKind = {
  orderType: OrderListTypeEnum.SHOP,
  paidTab: '待服务',
  statusList: ShopOrderStatusList,
  detail: 'ShopOrderDetail',
  buttonsOf: (order) =>
    buttonsOf(order)
      .filter((button) => button !== '开发票')
      .reverse(),
  async pay({ id }, onPaid) {
    const prepared = await api.payOrderWithWechatPay({ orderId: id });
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
