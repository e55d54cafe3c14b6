import type { TenantBalanceFlow } from '@/shell/api/app/merchant';
import { OrderStatusEnum } from '@/widgets/enums';
import type { KeptOrder } from '../../checkout/orders/orderRecord';

const { CANCEL, PAID, COMMENT, DONE } = OrderStatusEnum;

/** Positions in `TradeTypeList`. */
export const ShopTrade = { SALE: 0, REFUND: 1, WITHDRAW: 2, GRANT: 3, DEDUCTION: 4 } as const;

/** Keys of `BusinessWithdrawStatusList`. */
export const ShopWithdrawStatus = { WAITING: 0, PAID: 1, REFUSED: 2 } as const;

export interface ShopMovement extends Pick<TenantBalanceFlow, 'tradeType' | 'relateId' | 'remark'> {
  /** Negative for what leaves the balance. */
  amount: number;
  /** Now, when absent. */
  createdAt?: string;
}

/** Neither cancelled nor closed. */
export const isSale = ({ status }: KeptOrder) => status === PAID || status === COMMENT || status === DONE;

/** When an order was paid, if it ever was. A seeded one that doesn't say so was paid at once. */
export function paidAt(order: KeptOrder): string | undefined {
  const paid = isSale(order) || order.totalRefundAmount || (order.status === CANCEL && order.hashId);
  return order.payTime ?? (paid ? order.createdAt : undefined);
}
