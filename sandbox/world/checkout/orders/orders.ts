/*
 * Holds the sandbox's orders in one lazily built list and offers the lookups and the delivery
 * steps on it. The finders hand out the records themselves, not copies, so what `ship` and
 * `receive` change is seen by later lookups. A delivered order passes through `ship` first and
 * `receive` second; the latter opens it for reviews.
 */
import { parseTime } from '@/widgets/data/time';
import { CardTradeTypeEnum, LogisticsStatusEnum, OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, lazyState } from '../../../state';
import { findUser } from '../../account/accounts';
import { findBargain } from '../../catalogue/bargains';
import { demoShopOrders } from '../../merchant/centre/demoShopOrders';
import { seedCardFlows } from '../../wallet/balance';
import { demoBookings } from '../booking/demoBookings';
import { demoOrders } from './demoOrders';
import type { KeptOrder } from './orderRecord';
import { traceOf } from './parcels';

/** The newest first. */
export const orders = lazyState(() => [...demoOrders(), ...demoBookings(), ...demoShopOrders()]);

// Card payments of the seeded orders get the same negative amount and remark as `settle` writes
// for a live one, so both read alike in the history.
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

/**
 * Hidden orders drop out here only; `findOrder` and `findLine` still reach them.
 */
export const ordersOf = (userId: number) => orders().filter((order) => order.userId === userId && !order.hidden);

/**
 * With a `userId`, someone else's order is refused just like one that doesn't exist. Without it,
 * any order is found.
 */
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

/**
 * Works on a copy, since the trace depends on the clock and would go stale if stored. Before
 * shipping it is null.
 */
export const withTrace = (order: KeptOrder): KeptOrder => ({
  ...order,
  logisticsTrace: order.shippedAt ? JSON.stringify(traceOf(order, order.shippedAt)) : null,
});

export const buyerOf = ({ userId }: KeptOrder) => findUser(userId)!;

export const bargainOf = ({ spends }: KeptOrder) =>
  spends.bargainRecordId ? findBargain(spends.bargainRecordId) : undefined;

export function ship(order: KeptOrder, logisticsCompany: string, logisticsNumber: string) {
  // A range check, so it leans on the numeric order of the status codes. Orders without an
  // address, such as bookings, have nowhere to be sent.
  const paid = order.status >= OrderStatusEnum.PAID && order.status <= OrderStatusEnum.DONE;
  if (!paid || !order.orderAddress) throw new Refusal('订单不能发货');
  if (order.logisticsNumber) throw new Refusal('订单已发货');
  if (!logisticsCompany || !logisticsNumber) throw new Refusal('请填写快递公司和单号');
  order.logisticsStatus = LogisticsStatusEnum.DONE;
  // The status stays as it was: only `receive` moves a paid order on. The time kept here is the
  // start from which `traceOf` counts.
  Object.assign(order, { logisticsCompany, logisticsNumber, shippedAt: clock.now() });
}

export function receive(order: KeptOrder) {
  // A second call is refused as well, because the first has already left `PAID`.
  if (order.status !== OrderStatusEnum.PAID || !order.logisticsNumber) throw new Refusal('订单还未发货');
  order.status = OrderStatusEnum.COMMENT;
  order.logisticsStatus = LogisticsStatusEnum.RECEIVED;
}
