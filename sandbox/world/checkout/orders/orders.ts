import type { OrderSku } from '@/shell/api/app/order';
import { parseTime } from '@/widgets/data/time';
import { CardTradeTypeEnum, LogisticsStatusEnum, OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, lazyState, timeText } from '../../../state';
import { findUser } from '../../account/accounts';
import { dealStockOf } from '../../catalogue/activities';
import { findBargain } from '../../catalogue/bargains';
import { findSku, isSold, takeStock } from '../../catalogue/goods';
import { refuseOverLimit } from '../../catalogue/packages';
import { grantLevels } from '../../membership/levels';
import { demoShopOrders } from '../../merchant/centre/demoShopOrders';
import { moveOrderMoney } from '../../merchant/centre/shopMoney';
import { spendCoupon, usableCoupons } from '../../rewards/coupons';
import { movePoints } from '../../rewards/points';
import { moveCardPoint, seedCardFlows } from '../../wallet/balance';
import { queueFreeGoods } from '../../wallet/freeOrders';
import { refuseTakenHour } from '../booking/bookedHours';
import { demoBookings } from '../booking/demoBookings';
import { findVoucher, issueVouchers } from '../booking/vouchers';
import { dropBought, hasLapsed } from '../cart';
import { demoOrders } from './demoOrders';
import { newHashId, type KeptOrder } from './orderRecord';
import { newWaybill, traceOf } from './parcels';

/** The newest first. */
export const orders = lazyState(() => [...demoOrders(), ...demoBookings(), ...demoShopOrders()]);

seedCardFlows(() =>
  orders()
    .filter(({ payType, status }) => payType === PayTypeEnum.VIP_CARD && status >= OrderStatusEnum.PAID)
    .map(({ userId, totalPayAmount, tradeNo, createdAt }) => ({
      userId,
      tradeType: CardTradeTypeEnum.PAY,
      amount: -totalPayAmount,
      remark: `订单${tradeNo}`,
      time: Number(parseTime(createdAt)),
    })),
);

export const ordersOf = (userId: number) => orders().filter((order) => order.userId === userId && !order.hidden);

export function findOrder(id: number | string, userId?: number): KeptOrder {
  const order = orders().find((one) => one.id === Number(id) && (userId === undefined || one.userId === userId));
  if (!order) throw new Refusal('订单不存在');
  return order;
}

export function findLine(id: number | string, userId?: number) {
  for (const order of orders()) {
    const line = order.orderSkuList.find((one) => one.id === Number(id));
    if (line && (userId === undefined || order.userId === userId)) return { order, line };
  }
  throw new Refusal('订单不存在');
}

export const withTrace = (order: KeptOrder): KeptOrder => ({
  ...order,
  logisticsTrace: order.shippedAt ? JSON.stringify(traceOf(order, order.shippedAt)) : null,
});

export const buyerOf = ({ userId }: KeptOrder) => findUser(userId)!;

export const bargainOf = ({ spends }: KeptOrder) =>
  spends.bargainRecordId ? findBargain(spends.bargainRecordId) : undefined;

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

export function ship(order: KeptOrder, logisticsCompany: string, logisticsNumber: string) {
  const paid = order.status >= OrderStatusEnum.PAID && order.status <= OrderStatusEnum.DONE;
  if (!paid || !order.orderAddress) throw new Refusal('订单不能发货');
  if (order.logisticsNumber) throw new Refusal('订单已发货');
  if (!logisticsCompany || !logisticsNumber) throw new Refusal('请填写快递公司和单号');
  order.logisticsStatus = LogisticsStatusEnum.DONE;
  Object.assign(order, { logisticsCompany, logisticsNumber, shippedAt: clock.now() });
}

export function receive(order: KeptOrder) {
  if (order.status !== OrderStatusEnum.PAID || !order.logisticsNumber) throw new Refusal('订单还未发货');
  order.status = OrderStatusEnum.COMMENT;
  order.logisticsStatus = LogisticsStatusEnum.RECEIVED;
}

/** What people outside the app do with an order; for demos and tests. */
export const orderHandles = {
  /** Pays an order whose buyer has asked a friend to do so. */
  friendPaid: ({ orderId }: { orderId: number }) => settle(findOrder(orderId)),
  ship: ({ orderId, company = 'SF' }: { orderId: number; company?: string }) =>
    ship(findOrder(orderId), company, newWaybill(company)),
};
