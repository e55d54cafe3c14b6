import { api } from '@/shell/api';
import type { OrderAddress, OrderSku } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { store } from '@/shell/store';

/** An order line, as far as after-sales and reviews go by it. */
export type Line = Pick<
  OrderSku,
  'id' | 'orderId' | 'image' | 'productName' | 'specValues' | 'price' | 'count' | 'totalFreight'
>;
export interface Bought {
  line: Line;
  address: Partial<OrderAddress>;
}

/**
 * The line that the screen before has left in the store counts only if it is the one asked for: after a link, a push or
 * a reload the server is asked. Only those who hand on the freight also hand on the address.
 */
export async function loadLine(orderSkuId: Id | undefined, { withOrder = false } = {}): Promise<Bought | undefined> {
  if (!orderSkuId) return undefined;
  const { orderSku, orderAddress } = store.getState().order;
  if (orderSku.id === Number(orderSkuId) && (!withOrder || orderSku.totalFreight !== undefined))
    return { line: orderSku as Line, address: orderAddress };
  const reply = await api.getOrderSkuAndOrderAddress({ orderSkuId });
  if (!reply?.orderSku) return undefined;
  return { line: { ...reply.orderSku, totalFreight: reply.totalFreight ?? 0 }, address: reply.orderAddress ?? {} };
}
