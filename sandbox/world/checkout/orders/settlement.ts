import type { OrderSku } from '@/shell/api/app/order';
import { CardTradeTypeEnum, OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { timeText } from '../../../state';
import { dealStockOf } from '../../catalogue/activities';
import { findSku, isSold, returnStock, takeStock } from '../../catalogue/goods';
import { refuseOverLimit } from '../../catalogue/packages';
import { grantLevels } from '../../membership/levels';
import { moveOrderMoney } from '../../merchant/centre/shopMoney';
import { returnCoupon, spendCoupon, usableCoupons } from '../../rewards/coupons';
import { movePoints } from '../../rewards/points';
import { moveCardPoint } from '../../wallet/balance';
import { queueFreeGoods } from '../../wallet/freeOrders';
import { refuseTakenHour } from '../booking/bookedHours';
import { findVoucher, issueVouchers } from '../booking/vouchers';
import { dropBought, hasLapsed } from '../cart';
import { prepay } from '../payments';
import { newHashId, type KeptOrder } from './orderRecord';
import { bargainOf, buyerOf, findOrder, orders, ship } from './orders';
import { newWaybill } from './parcels';

const linesBoughtBy = (buyerId: number) =>
  orders()
    .filter(
      ({ userId, status }) => userId === buyerId && status >= OrderStatusEnum.PAID && status !== OrderStatusEnum.CLOSE,
    )
    .flatMap(({ orderSkuList }) => orderSkuList);

/** No payment starts under a deal that is over: the buyer has seen the deal's price. */
export function refuseLapsed({ userId, orderSkuList }: KeptOrder) {
  if (orderSkuList.some((line) => hasLapsed(userId, line))) throw new Refusal('活动已结束');
}

/** An unpaid order holds nothing back: its goods and discounts may have gone in the meantime. */
export function refuseUnavailable(order: KeptOrder) {
  const { orderSkuList, spends } = order;
  for (const { skuId } of orderSkuList) {
    const sku = findSku(skuId);
    const wanted = orderSkuList.reduce((sum, line) => sum + (line.skuId === skuId ? line.count : 0), 0);
    if (!sku || !isSold(sku)) throw new Refusal('商品已下架');
    if (sku.stock < wanted && !spends.voucherId) throw new Refusal('库存不足');
  }
  if (spends.coin > buyerOf(order).coin) throw new Refusal('积分不足');
  if (spends.couponId && !usableCoupons(order.userId, order.tenantId).some(({ id }) => id === spends.couponId))
    throw new Refusal('优惠券已使用或已失效');
  if (bargainOf(order)?.status) throw new Refusal('砍价已失效');
  if (orderSkuList.some((line) => line.count > (dealStockOf(line)?.left ?? Infinity)))
    throw new Refusal('活动商品已抢光');
  refuseOverLimit(orderSkuList, linesBoughtBy(order.userId));
  refuseTakenHour(orders(), order);
}

/**
 * For an order that is paid as it stands, with no checkout to bring it up to date: once its deal or a discount has gone,
 * every further try would be refused too. The refusal ends it, and the goods can be bought anew.
 */
export function closeUnlessPayable(order: KeptOrder) {
  try {
    refuseUnavailable(order);
    refuseLapsed(order);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    Object.assign(order, { status: OrderStatusEnum.CLOSE, closeTime: timeText(), closeReason: 5 });
    throw new Refusal(`${error.message}，订单已关闭`);
  }
}

function sell(line: OrderSku) {
  takeStock(line.skuId, line.count);
  const deal = dealStockOf(line);
  if (deal) Object.assign(deal, { sales: deal.sales + line.count, left: deal.left - line.count });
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
  movePoints(buyer, -spends.coin);
  if (spends.couponId) spendCoupon(order.userId, spends.couponId, order.id);
  const bargain = bargainOf(order);
  if (bargain) bargain.status = 1;
  const voucher = findVoucher(spends.voucherId);
  // The piece that a voucher stands for left the stock when that was bought.
  if (voucher) voucher.status = 1;
  else for (const line of orderSkuList) sell(line);
  issueVouchers(order);
  if (orderSkuList[0]?.appointmentTime) order.hashId = newHashId();
  dropBought(order.userId, orderSkuList);
  queueFreeGoods(order);
  grantLevels(buyer, orderSkuList);
  moveOrderMoney(order, totalPayAmount);
  order.status = OrderStatusEnum.PAID;
  order.payTime = timeText();
}

/** Through WeChat. It may end late, and then pays the order as it is by then, if that costs the same. */
export const startPayment = ({ id, totalPayAmount }: KeptOrder) =>
  prepay(() => {
    const order = findOrder(id);
    if (order.totalPayAmount !== totalPayAmount) throw new Refusal('订单金额有变化');
    settle(order);
  });

function restock(line: OrderSku) {
  returnStock(line.skuId, line.count);
  const deal = dealStockOf(line);
  if (deal) Object.assign(deal, { sales: deal.sales - line.count, left: deal.left + line.count });
}

/** An order ends before anything was used: all but the money is as it was before the payment. */
export function returnSpends(order: KeptOrder) {
  const { orderSkuList, spends } = order;
  movePoints(buyerOf(order), spends.coin);
  returnCoupon(order.id);
  const bargain = bargainOf(order);
  if (bargain) bargain.status = 0;
  const voucher = findVoucher(spends.voucherId);
  if (voucher) voucher.status = 0;
  else orderSkuList.forEach(restock);
}

/** What people outside the app do with an order; for demos and tests. */
export const orderHandles = {
  /** Pays an order whose buyer has asked a friend to do so. */
  friendPaid: ({ orderId }: { orderId: number }) => settle(findOrder(orderId)),
  ship: ({ orderId, company = 'SF' }: { orderId: number; company?: string }) =>
    ship(findOrder(orderId), company, newWaybill(company)),
};
