/*
 * Invents the order history of two demo shops. The same pattern of 64 moments and statuses, newest
 * first, serves both, each with its own stretch of the crowd as buyers; one shop's sales become
 * parcel orders, the other's bookings or activity deals. An order is first made as a new one and
 * then moved into the past by `backdate`, which also settles payment, completion and refund. The
 * sale's index picks products, notes and complaints, so adding to the status lists shifts which
 * sale gets what.
 */
import {
  ActivityEnum,
  AfterSaleStatusEnum,
  AfterSaleTypeEnum,
  LogisticsStatusEnum,
  OrderStatusEnum,
  OrderTypeEnum,
  PayTypeEnum,
  SpuTypeEnum,
  VerifyStatusEnum,
} from '@/widgets/enums';
import { clock, DAY, HOUR, timeText } from '../../../state';
import { crowd } from '../../account/crowd';
import { addAfterSale, bookRefund } from '../../checkout/aftersale/afterSaleRecord';
import { complain, type Grievance } from '../../checkout/aftersale/demoAfterSales';
import { firstHour } from '../../checkout/booking/demoBookings';
import { lineOf, makeBooking, makeOrder, newHashId, type KeptOrder } from '../../checkout/orders/orderRecord';
import { newWaybill } from '../../checkout/orders/parcels';

const { UNPAY, CANCEL, PAID, COMMENT, DONE, CLOSE } = OrderStatusEnum;
const { PROCESSING, REFUNDED, REJECT, CONFIRM } = AfterSaleStatusEnum;
const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;

const inTurn = <Item>(items: readonly Item[], index: number) => items[index % items.length]!;

interface Sale {
  /** 0 is the shop's newest. */
  index: number;
  status: number;
  at: number;
  buyer: ReturnType<typeof crowd>[number];
}

/**
 * These take the indexes 0 to 6, `yesterday` 7 to 12, and the older sales 13 to 63.
 */
const today = [PAID, UNPAY, PAID, PAID, CLOSE, PAID, CANCEL];
const yesterday = [PAID, PAID, CLOSE, PAID, PAID, CANCEL];
const lately = [COMMENT, COMMENT, DONE, COMMENT, DONE];
const longAgo = [DONE, DONE, DONE, CLOSE, DONE, DONE, DONE, DONE, CANCEL, DONE, DONE];

/** From today back into last year, ever farther apart. */
function sales(firstBuyer: number): Sale[] {
  const now = clock.now();
  const midnight = new Date(now).setHours(0, 0, 0, 0);
  // Today's sales lie at 7 to 57 percent of the time since midnight, so at any hour they are past
  // and still today. Yesterday's reach back at most 15.92 hours from midnight. The cubic term
  // spreads the old ones: 3.13 days back for the first, about 424 for the last.
  const moments = [
    ...today.map((status, at) => ({ status, at: now - (now - midnight) * (0.07 + at * 0.083) })),
    ...yesterday.map((status, at) => ({ status, at: midnight - (2.37 + at * 2.71) * HOUR })),
    ...Array.from({ length: 51 }, (_, at) => ({
      status: inTurn(at < 10 ? lately : longAgo, at),
      at: now - (3.13 + at * 0.41 + at ** 3 * 0.0032) * DAY,
    })),
  ];
  // The square makes some of them regulars.
  return moments.map((sale, index) => ({ ...sale, index, buyer: crowd()[firstBuyer + ((index ** 2 + index) % 47)]! }));
}

const payTypes = [8, 0, 8, 8, 7, 0, 1, 8, 2, 8, 3, 0, 5, 8, 6];
const notes: Record<number, Pick<KeptOrder, 'remark' | 'flag'>> = {
  2: { remark: '老顾客，多送一份小礼品', flag: 0 },
  8: { remark: '顾客白天上班不方便接电话，有事请在晚上七点以后联系', flag: 3 },
};

/** Moves a new order back to its time, and through its payment. */
function backdate(order: KeptOrder, { index, status, at }: Sale): KeptOrder {
  const createdAt = timeText(at);
  // `Object.assign` skips the `undefined` of a sale without a note. The order's id at the end
  // keeps trade numbers apart when two orders share a second.
  Object.assign(order, notes[index], { status, createdAt, tradeNo: `${createdAt.replace(/\D/g, '')}${order.id}` });
  // The cap keeps a sale made within the last 40 seconds from being paid in the future.
  if (status >= PAID) order.payTime = timeText(Math.min(at + 40_000, clock.now()));
  // The newest `DONE` sale is almost four days old, so completion after three never lies ahead.
  if (status === DONE) order.completeTime = timeText(at + 3 * DAY);
  if (status === CLOSE) refundAtOnce(order, timeText(Math.min(at + HOUR / 3, clock.now())));
  return order;
}

function refundAtOnce(order: KeptOrder, time: string) {
  // Only the first line gets the after-sale, yet the whole payment is refunded on it;
  // `parcelOrder` therefore cuts a `CLOSE` basket to one product.
  const line = order.orderSkuList[0]!;
  const record = addAfterSale(order, line, {
    type: ONLY_REFUND,
    status: REFUNDED,
    count: line.count,
    applyAmount: order.totalPayAmount,
    refundReason: 99,
    productStatus: 0,
    customerRemark: '拍错了，麻烦退一下',
    createdAt: time,
    dealTime: time,
  });
  bookRefund(order, record, order.totalPayAmount, time);
}

const places: [province: number, mergerName: string, address: string][] = [
  [330000, '浙江省,杭州市,西湖区,', '文三路398号东信大厦5楼'],
  [310000, '上海市,上海市,浦东新区,', '碧波路690号8幢302室'],
  [440000, '广东省,深圳市,南山区,', '科苑南路2666号华润城润府3栋1802'],
  [320000, '江苏省,南京市,鼓楼区,', '中山北路200号2单元601'],
  [510000, '四川省,成都市,武侯区,', '天府三街69号新希望国际B座'],
];
/** Products of the online store; the goods of one mall are ordered by themselves. */
const baskets = [[2], [4, 7], [201], [17], [203], [11, 13, 14, 15, 16], [205], [21], [18, 9], [210], [1], [20], [6, 8]];
/**
 * By sale index. These sales all have the status `COMMENT` or `DONE`, so the complaints concern
 * goods that have arrived.
 */
const grievances: Record<number, Grievance> = {
  17: [RETURN_REFUND, PROCESSING, 4, '到手已经不新鲜了，想退回去'],
  18: [EXCHANGE, PROCESSING, 6, '箱子压坏了，请重新发一份'],
  19: [ONLY_REFUND, PROCESSING, 5, '分量不够，少了差不多一斤'],
  21: [RETURN_REFUND, CONFIRM, 3, '个头比页面上写的小很多'],
  22: [EXCHANGE, CONFIRM, 1, '规格发错了'],
  25: [ONLY_REFUND, REJECT, 99, '没有想象中好吃'],
  26: [EXCHANGE, REFUNDED, 4, '冰袋全化了'],
  31: [RETURN_REFUND, REFUNDED, 4, '有一半不能吃'],
};

function parcelOrder(sale: Sale): KeptOrder {
  const { index, status, at, buyer } = sale;
  const spuIds = inTurn(baskets, index).slice(0, status === CLOSE ? 1 : undefined);
  // Product 17 becomes sku 1701. At index 1 the basket `[4, 7]` gets the counts 2 and 1.
  const lines = spuIds.map((spuId, line) => lineOf({ skuId: spuId * 100 + 1, count: inTurn([1, 2, 1], index + line) }));
  // Chosen by buyer and not by sale, so a regular has the same address on each order.
  const [province, mergerName, street] = inTurn(places, buyer.id);
  const address = { id: 0, name: buyer.nickname!, phone: buyer.username, province, mergerName, address: street };
  // The first line decides for the whole basket, so products of this type must not be mixed with
  // others in `baskets`.
  const payType = lines[0]!.sku.type === SpuTypeEnum.EXCHANGE ? PayTypeEnum.VIP_CARD : inTurn(payTypes, index);
  const order = backdate(makeOrder({ userId: buyer.id, lines, address, payType, discounts: {} }), sale);

  const arrived = status === COMMENT || status === DONE;
  // Index 7, yesterday's newest, is paid but not yet sent, as the test is `>`; the paid sales 8,
  // 10 and 11 have a waybill.
  if (arrived || (status === PAID && index > today.length)) {
    const courier = inTurn(['SF', 'ZTO', 'JD', 'YTO'], index);
    order.logisticsCompany = courier;
    order.logisticsNumber = newWaybill(courier);
    order.logisticsStatus = arrived ? LogisticsStatusEnum.RECEIVED : LogisticsStatusEnum.DONE;
    order.shippedAt = at + 2 * HOUR;
  }
  if (grievances[index]) complain(order, grievances[index]);
  return order;
}

const { PROJECT, EXPERIENCE, FLASH_SALE, BARGAIN, APPLY } = ActivityEnum;
const offers: [spuId: number, activityType: string, activityId?: number][] = [
  [401, PROJECT],
  [402, PROJECT],
  [451, EXPERIENCE],
  [402, FLASH_SALE, 2],
  [403, PROJECT],
  [401, BARGAIN, 14],
  [402, PROJECT],
];
/** By their sales' index: those who have signed up for the shop's coming event. */
const signUps: Record<number, (typeof offers)[number]> = { 7: [472, APPLY], 11: [472, APPLY] };

function visitOrder(sale: Sale): KeptOrder {
  const { index, status, at, buyer } = sale;
  const [spuId, activityType, dealId] = signUps[index] ?? inTurn(offers, index);
  const item = { skuId: spuId * 100 + 1, activityType, activityId: dealId ?? spuId };
  const payType = inTurn(payTypes, index);
  // Offers with a deal id are bought without an appointment and return here; the steps below serve
  // bookings only.
  if (dealId) {
    const lines = [lineOf({ ...item, count: 1 })];
    const deal = makeOrder({ userId: buyer.id, lines, payType, discounts: {}, orderType: OrderTypeEnum.ONLINE_SELF });
    return backdate(deal, sale);
  }
  // The coming week stays free for those who book in the demo.
  const daysLater = status === PAID && !signUps[index] ? 10 + index : 1;
  const visit = firstHour(spuId, at + daysLater * DAY);
  const order = backdate({ ...makeBooking(buyer.id, item, visit), payType }, sale);
  if (status >= PAID) order.hashId = newHashId();
  if (status === COMMENT || status === DONE) {
    const visited = { verifyStatus: VerifyStatusEnum.VERIFIED, verifyTime: timeText(visit), verifyNickname: '阿满' };
    Object.assign(order.orderSkuList[0]!, visited);
  }
  return order;
}

/** What people of the crowd have bought from the two shops of the second demo user. */
export const demoShopOrders = () => [...sales(29).map(parcelOrder), ...sales(33).map(visitOrder)];
