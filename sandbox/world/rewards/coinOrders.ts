import type { CoinOrder } from '@/shell/api/app/coin';
import type { UserAddress } from '@/shell/api/app/order';
import { activityPhase } from '@/widgets/data/time';
import { CoinProductTypeEnum, LogisticsStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { clock, HOUR, newId, lazyState, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { addressesOf, findAddress } from '../account/addresses';
import { couriers, newWaybill } from '../checkout/orders/parcels';
import { findCoinProduct, type KeptCoinProduct } from './coinProducts';
import { movePoints } from './points';

interface KeptCoinOrder extends CoinOrder {
  userId: number;
}

/** Positions in `OrderStatusDescList`. */
const Status = { CONFIRMED: 2, SENT: 3, RECEIVED: 4, CLOSED: 5 };

/** The order for some units of a product. It keeps a copy of the address. */
export function coinOrderFor(userId: number, product: KeptCoinProduct, count: number, address?: UserAddress) {
  const { type, productName, mainImage, price, wins } = product;
  const order: KeptCoinOrder = {
    id: newId(),
    userId,
    coinProductId: product.id,
    type,
    lotteryStatus: wins ? 1 : 0,
    productName,
    mainImage,
    specValuesLabel: '标准装',
    price,
    count,
    totalCostCoin: product.costCoin * count,
    status: wins === false ? Status.CLOSED : Status.CONFIRMED,
    logisticsStatus: LogisticsStatusEnum.UNDO,
    createdAt: timeText(),
    coinOrderAddress: address && { ...address },
  };
  return order;
}

function send(order: CoinOrder, company = 'SF') {
  if (order.status !== Status.CONFIRMED) throw new Refusal('订单不能发货');
  order.status = Status.SENT;
  order.logisticsStatus = LogisticsStatusEnum.DONE;
  order.logisticsCompanyName = couriers.find(({ code }) => code === company)?.name ?? company;
  order.logisticsNumber = newWaybill(company);
}

function deliver(order: CoinOrder) {
  if (order.status !== Status.SENT) throw new Refusal('订单还未发货');
  order.status = Status.RECEIVED;
  order.logisticsStatus = LogisticsStatusEnum.RECEIVED;
}

/** The newest first. */
export const coinOrders = lazyState(() =>
  [7, 4, 2, 5, 4, 7, 13, 4, 6, 4, 7, 12].map((productId, index) => {
    const order = coinOrderFor(1, findCoinProduct(productId), 1, addressesOf(1)[0]);
    order.createdAt = timeText(clock.now() - (index * 71.3 + 5) * HOUR);
    if (index > 0 && order.status === Status.CONFIRMED) send(order, index % 2 ? 'ZTO' : 'SF');
    if (index > 2 && order.status === Status.SENT) deliver(order);
    return order;
  }),
);

export const coinOrdersOf = (userId: number) => coinOrders().filter((order) => order.userId === userId);

export function findCoinOrder(id: number | string, userId?: number): CoinOrder {
  const order = (userId === undefined ? coinOrders() : coinOrdersOf(userId)).find((one) => one.id === Number(id));
  if (!order) throw new Refusal('订单不存在');
  return order;
}

/** The units of a product that a user has taken. Its prizes from the lottery don't count. */
export const takenBy = (userId: number, { id, type }: KeptCoinProduct) =>
  coinOrdersOf(userId)
    .filter((order) => order.coinProductId === id && order.type === type)
    .reduce((sum, { count }) => sum + count, 0);

export function placeCoinOrder(user: User, product: KeptCoinProduct, count: number, addressId: number | null) {
  const { type, limitCount, spu } = product;
  const exchange = type === CoinProductTypeEnum.EXCHANGE;
  const phase = activityPhase(product.startTime, product.endTime, clock.now());
  if (!Number.isInteger(count) || count < 1) throw new Refusal('数量不正确');
  if (!product.status || product.deleted) throw new Refusal('活动已关闭');
  if (phase !== 'running') throw new Refusal(phase === 'before' ? '活动还未开始' : '活动已结束');
  if (exchange && product.stock < count) throw new Refusal('库存不足');
  if (limitCount && takenBy(user.id, product) + count > limitCount) throw new Refusal(`每人限${limitCount}份`);
  if (!spu.isVirtual && !addressId) throw new Refusal('请填写收货地址');

  const order = coinOrderFor(user.id, product, count, spu.isVirtual ? undefined : findAddress(user.id, addressId));
  movePoints(user, -order.totalCostCoin);
  if (exchange) product.stock -= count;
  product.sales += count;
  coinOrders().unshift(order);
}

/** What the platform's warehouse and the courier do with a points or prize order. */
export const coinOrderHandles = {
  sendCoinOrder: ({ orderId, company }: { orderId: number; company?: string }) => send(findCoinOrder(orderId), company),
  deliverCoinOrder: ({ orderId }: { orderId: number }) => deliver(findCoinOrder(orderId)),
};
