import { api } from '@/shell/api';
import type { Order } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions } from '@/shell/store';
import { markChanged, markRefused, useSubmit } from '@/widgets/hooks';

export function openTrace({ id, orderSkuList }: Pick<Order, 'id' | 'orderSkuList'>) {
  dispatch(OrderActions.updateOrderSku({ ...orderSkuList[0], kind: orderSkuList.length }));
  NavigationService.navigate('LogisticsTrace', { orderId: id });
}

/** Asks whether the goods have arrived, and tells the server. */
export function useReceipt(onReceived?: () => void) {
  const [receive] = useSubmit(async (orderId: Id) => {
    await api.confirmOrder({ orderId }).catch(markRefused);
    showToast({ title: '已确认收货', icon: 'success' });
    markChanged();
    onReceived?.();
  }, '');
  return async (orderId: Id) => (await confirmed('确认收货吗？')) && receive(orderId);
}
