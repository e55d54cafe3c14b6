import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import type { MerchantAfterSaleDetail } from '@/shell/api/app/merchant';
import type { MerchantOrder, MerchantOrderQuery } from '@/shell/api/app/order';
import { DecimalMath } from '@/shell/money';
import { timeText } from '../../../state';
import type { KeptOrder } from '../../checkout/orders/orderRecord';
import { buyerOf, findLine, orders, withTrace } from '../../checkout/orders/orders';
import { paidAt } from './shopMovement';

const kindOf = ({ orderSkuList }: KeptOrder) => orderSkuList[0]!.spuType;

/** Without the code of a booking, which only its guest can show. */
export function merchantOrder(order: KeptOrder): MerchantOrder {
  const { spends: _, afterSales: _a, reviews: _r, hashId: _h, hidden: _d, shippedAt, ...shown } = order;
  const { nickname, avatar } = buyerOf(order);
  const amounts = order.orderSkuList.map(({ price, count }) => DecimalMath.mul(price, count));
  return {
    ...shown,
    userNickname: nickname,
    userAvatar: avatar,
    orderKind: kindOf(order),
    totalProductAmount: amounts.reduce((sum, amount) => DecimalMath.add(sum, amount), 0),
    payTime: paidAt(order),
    deliveryTime: shippedAt ? timeText(shippedAt) : null,
  };
}

export const merchantOrderDetail = (order: KeptOrder) => merchantOrder(withTrace(order));

/** The newest first; of all shops without a `tenantId`. They stay when the buyer deletes them. */
export function searchOrders(query: Partial<MerchantOrderQuery> & { tenantId?: number | string }): KeptOrder[] {
  const { tenantId, orderType, status, userId, payType, king, activityType, tradeNo = '', startTime, endTime } = query;
  const is = (wanted: unknown, value: unknown) => wanted == null || Number(wanted) === Number(value);
  return orders()
    .filter(
      (order) =>
        is(tenantId, order.tenantId) &&
        is(orderType, order.orderType) &&
        is(status, order.status) &&
        is(userId, order.userId) &&
        is(payType, order.payType) &&
        is(king, kindOf(order)) &&
        order.orderSkuList.some((line) => is(activityType, line.activityType)) &&
        order.tradeNo.includes(tradeNo.trim()) &&
        (!startTime || order.createdAt >= startTime) &&
        (!endTime || order.createdAt <= endTime),
    )
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt) || b.id - a.id);
}

export function afterSaleDetail(record: AfterSaleRecord): MerchantAfterSaleDetail {
  const { order, line } = findLine(record.orderSkuId);
  const shown = merchantOrder(order);
  return {
    afterSale: { ...record, shopId: order.tenantId },
    sku: { id: line.skuId, image: line.image, specValues: line.specValues },
    spu: { id: line.spuId, name: line.productName },
    orderSku: { id: line.id, price: line.price },
    orders: shown,
    orderAddress: order.orderAddress,
    userAvatar: shown.userAvatar,
    userNickname: shown.userNickname,
    tenantAvatar: order.shopAvatar,
    tenantName: order.shopName,
  };
}
