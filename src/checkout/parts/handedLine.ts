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
 * Uses the line that the previous screen left in the store if it is the one asked for; after a link, a push or a reload
 * it is fetched. A stored line has its address only if it has `totalFreight`; else `withOrder` fetches it.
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
