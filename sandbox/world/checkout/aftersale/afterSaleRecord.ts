import { goodsAmountOf } from '@/checkout/orders';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import type { OrderSku } from '@/shell/api/app/order';
import { DecimalMath } from '@/shell/money';
import { AfterSaleStatusEnum, AfterSaleTypeEnum, OrderStatusEnum } from '@/widgets/enums';
import { newId, timeText } from '../../../state';
import type { KeptOrder } from '../orders/orderRecord';

type Fields = Pick<AfterSaleRecord, 'type' | 'count' | 'applyAmount' | 'productStatus'> & Partial<AfterSaleRecord>;

/** Writes a request into its order and links the line to it. */
export function addAfterSale(order: KeptOrder, line: OrderSku, fields: Fields): AfterSaleRecord {
  const id = newId();
  const { createdAt = timeText() } = fields;
  const record: AfterSaleRecord = {
    id,
    tradeNo: `SH${createdAt.replace(/\D/g, '')}${id}`,
    orderId: order.id,
    orderSkuId: line.id,
    tenantId: order.tenantId,
    status: AfterSaleStatusEnum.PROCESSING,
    refundReason: null,
    exchangeReason: null,
    createdAt,
    updatedAt: createdAt,
    ...fields,
  };
  (order.afterSales ??= []).push(record);
  line.afterSaleId = id;
  return record;
}

/** What has been paid for an order and not given back yet. */
export const refundable = (order: KeptOrder) => DecimalMath.sub(order.totalPayAmount, order.totalRefundAmount);

/** A line's share of what was paid for the goods: after discounts, without the postage, and rounded down to a fen. */
export function paidFor({ orderSkuList, totalPayAmount, totalFreight }: KeptOrder, line: OrderSku) {
  const { div, mul, sub } = DecimalMath;
  const fen = mul(Math.max(0, sub(totalPayAmount, totalFreight)), 100);
  return div(Math.floor(div(mul(fen, goodsAmountOf([line])), goodsAmountOf(orderSkuList))), 100);
}

/** What a request has given back for its goods. Code 2 is the postage, which may be dearer than they are. */
export const refundedGoods = ({ refundReason, refundAmount }: AfterSaleRecord) =>
  refundReason === 2 ? 0 : (refundAmount ?? 0);

/** All its pieces came back, or all its money did. After a smaller refund, such as the postage, it is still bought. */
export function isRefunded(order: KeptOrder, line: OrderSku) {
  const record = order.afterSales?.find(({ orderSkuId }) => orderSkuId === line.id);
  if (!record || !refundedGoods(record)) return false;
  // What was never sent can't come back, whatever the buyer has chosen.
  const returned = record.type === AfterSaleTypeEnum.RETURN_REFUND && !!order.logisticsNumber;
  return (returned && record.count === line.count) || refundedGoods(record) >= paidFor(order, line);
}

/** Writes a refund down; it moves no money. An order of which no money or no line is left is closed. */
export function bookRefund(order: KeptOrder, record: AfterSaleRecord, amount: number, time = timeText()) {
  record.refundAmount = amount;
  order.totalRefundAmount = DecimalMath.add(order.totalRefundAmount, amount);
  if (refundable(order) > 0 && !order.orderSkuList.every((line) => isRefunded(order, line))) return;
  order.status = OrderStatusEnum.CLOSE;
  order.closeTime = time;
  order.closeReason = record.type === AfterSaleTypeEnum.RETURN_REFUND ? 2 : 3;
}
