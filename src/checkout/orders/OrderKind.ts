import type { Order } from '@/shell/api/app/order';
import type { OrderButton } from '../orders';

/** What differs between the list of orders that are sent and that of orders used at a local shop. */
export interface OrderKind {
  /** Code of `OrderListTypeEnum`. */
  orderType: number;
  /** Title of the tab for what is paid. */
  paidTab: string;
  statusList: readonly (string | undefined)[];
  detail: 'OrderDetail' | 'ShopOrderDetail';
  /** From left to right, after "看相似". */
  buttonsOf: (order: Order) => OrderButton[];
  /** Calls back when the order has been paid on the spot. */
  pay: (order: Order, onPaid: () => void) => unknown;
  buyAgain: (order: Order) => void;
}
