import { DecimalMath } from '@/shell/money';
import { CardTradeTypeEnum, OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { Refusal } from '../endpoints';
import { clock, part, timeText } from '../part';
import { accounts } from './accounts';
import { activities } from './activities';
import { moveCardPoint } from './balance';
import { dropBought } from './cart';
import { addComment } from './comments';
import { spendCoupon, usableCoupons } from './coupons';
import { demoOrders } from './demoOrders';
import { findSku, isSold, takeStock } from './goods';
import type { KeptOrder } from './orderRecord';
import { newWaybill, traceOf } from './parcels';

/** The newest first. */
export const orders = part(demoOrders);

export const ordersOf = (userId: number) => orders().filter((order) => order.userId === userId && !order.hidden);

export function findOrder(id: number | string, userId?: number): KeptOrder {
  const order = orders().find((one) => one.id === Number(id) && (userId === undefined || one.userId === userId));
  if (!order) throw new Refusal('订单不存在');
  return order;
}

export const withTrace = (order: KeptOrder): KeptOrder => ({
  ...order,
  logisticsTrace: order.shippedAt ? JSON.stringify(traceOf(order, order.shippedAt)) : null,
});

const buyerOf = ({ userId }: KeptOrder) => accounts().users.find(({ id }) => id === userId)!;

const bargainOf = ({ spends }: KeptOrder) =>
  activities().bargainRecords.find(({ id }) => id === spends.bargainRecordId);

/** An unpaid order holds nothing back: its goods and discounts may have gone in the meantime. */
export function refuseUnavailable(order: KeptOrder) {
  const { orderSkuList, spends } = order;
  for (const { skuId } of orderSkuList) {
    const sku = findSku(skuId);
    const wanted = orderSkuList.reduce((sum, line) => sum + (line.skuId === skuId ? line.count : 0), 0);
    if (!sku || !isSold(sku)) throw new Refusal('商品已下架');
    if (sku.stock < wanted) throw new Refusal('库存不足');
  }
  if (spends.coin > buyerOf(order).coin) throw new Refusal('积分不足');
  if (spends.couponId && !usableCoupons(order.userId, order.tenantId).some(({ id }) => id === spends.couponId))
    throw new Refusal('优惠券已使用或已失效');
  if (bargainOf(order)?.status) throw new Refusal('砍价已失效');
}

/** The money is there, or comes out of the exchange balance; goods, points and discounts change hands. */
export function settle(order: KeptOrder) {
  if (order.status !== OrderStatusEnum.UNPAY) throw new Refusal('订单已支付或已关闭');
  refuseUnavailable(order);
  const buyer = buyerOf(order);
  const { totalPayAmount, orderSkuList, spends } = order;
  if (order.payType === PayTypeEnum.VIP_CARD) {
    if ((buyer.cardPoint ?? 0) < totalPayAmount) throw new Refusal('兑换余额不足');
    if (totalPayAmount) moveCardPoint(buyer, CardTradeTypeEnum.PAY, -totalPayAmount, `订单${order.tradeNo}`);
  }
  buyer.coin = DecimalMath.sub(buyer.coin, spends.coin);
  if (spends.couponId) spendCoupon(order.userId, spends.couponId, order.id);
  const bargain = bargainOf(order);
  if (bargain) bargain.status = 1;
  for (const { skuId, count } of orderSkuList) takeStock(skuId, count);
  dropBought(order.userId, orderSkuList);
  order.status = OrderStatusEnum.PAID;
}

export function ship(order: KeptOrder, logisticsCompany: string, logisticsNumber: string) {
  if (order.status !== OrderStatusEnum.PAID || order.logisticsNumber) throw new Refusal('订单不能发货');
  Object.assign(order, { logisticsCompany, logisticsNumber, shippedAt: clock.now() });
}

export function receive(order: KeptOrder) {
  if (order.status !== OrderStatusEnum.PAID || !order.logisticsNumber) throw new Refusal('订单还未发货');
  order.status = OrderStatusEnum.COMMENT;
}

/** Reviews every line; the order is done with that. */
export function review(order: KeptOrder, star: number, content: string) {
  if (order.status !== OrderStatusEnum.COMMENT) throw new Refusal('订单不能评价');
  const { avatar = '', nickname = '' } = buyerOf(order);
  for (const line of order.orderSkuList) {
    line.commentId = addComment(line.spuId, { avatar, nickname, star, content, specValues: line.specValues });
  }
  order.status = OrderStatusEnum.DONE;
  order.completeTime = timeText();
}

/** What people outside the app do with an order; for demos and tests. */
export const orderHandles = {
  /** Pays an order whose buyer has asked a friend to do so. */
  friendPaid: ({ orderId }: { orderId: number }) => settle(findOrder(orderId)),
  ship: ({ orderId, company = 'SF' }: { orderId: number; company?: string }) =>
    ship(findOrder(orderId), company, newWaybill(company)),
  /** The buyer reviews every line of an order that has arrived. */
  review: ({ orderId, star = 5, content = '很满意，会再来' }: { orderId: number; star?: number; content?: string }) =>
    review(findOrder(orderId), star, content),
};
