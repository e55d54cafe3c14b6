import { api } from '@/shell/api';
import type { OrderItem } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { showAlert } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch, OrderActions } from '@/shell/store';
import { needsBooking } from '../data/localServices';

/** Buys these goods, or pays for the unpaid order that they are in. The items reach the server as they are. */
export function toCheckout(items: OrderItem[], unpaidOrderId?: Id) {
  dispatch(OrderActions.updateOrderItemList(items));
  NavigationService.navigate('ConfirmOrder', unpaidOrderId ? { unpaidOrderId } : undefined);
}

/** The lines of an order or of the cart, without what the checkout finds out by itself. */
export const itemsOf = (lines: OrderItem[]): OrderItem[] =>
  lines.map(({ skuId, count, activityType, activityId }) => ({
    skuId,
    count,
    activityType: activityType || null,
    activityId: activityId || null,
  }));

/** Pushed: another service's page may be earlier in the stack, and back must lead to where the buyer was. */
export const toBooking = (spuId: Id) => NavigationService.push('ShopSpuDetail', { spuId });

/** One piece, from a place that offers no choice of variants: the server picks one. */
export async function addToCart(spuId: Id) {
  const from = NavigationService.screen();
  // The rows of posts and live rooms don't include their type.
  const spu = await api.getSpu({ id: spuId });
  if (needsBooking(spu?.type)) {
    if (NavigationService.screen() === from) toBooking(spuId);
    return;
  }
  await api.addToShoppingCart({ spuId, count: 1 });
  dispatch(AppActions.updateShoppingCartRefresh(true));
  showAlert('成功添加购物车');
}
