/*
 * Works out a shop's statistics from its orders, its books and an invented flow of visitors.
 * Orders and refunds are turned into events, from which `counting` makes a function that sums the
 * money and counts distinct subjects for a day or an hour; `visiting` offers the same kind of
 * function for visits. `trendOf` and `dailyFigures` can therefore treat all kinds alike. Days are
 * given as a number of days ago, with 0 for today.
 */
import type {
  DailyFigures,
  HourStatistics,
  IndicatorTrend,
  SaleStatistics,
  SpuStatistics,
} from '@/shell/api/app/merchant';
import { DetailTime, OrderStatusEnum } from '@/widgets/enums';
import { clock, timeText } from '../../../state';
import { personal } from '../../account/personal';
import { isDemoShop } from '../../catalogue/shops/shops';
import { earlierFans } from '../../catalogue/storePages';
import { refundable } from '../../checkout/aftersale/afterSaleRecord';
import { startOf } from '../../periods';
import { sumOf } from '../../sums';
import { booksOf, ordersOfShop } from './shopMoney';
import { isSale, paidAt, ShopTrade } from './shopMovement';

/** Something that has happened at a shop. Events with the same `subject` count as one. */
interface Event {
  subject: number;
  amount: number;
  time: string;
}

/** The orders that were paid, also those that were refunded later. */
export const dealsOf = (shopId: number) =>
  ordersOfShop(shopId).flatMap((order) => {
    const time = paidAt(order);
    return time ? { subject: order.id, amount: order.totalPayAmount, time, order } : [];
  });

/**
 * The books hold amounts without a sign, so refunds add up to positive sums. Two refunds of one
 * order share a subject and count once.
 */
const refundsOf = (shopId: number): Event[] =>
  booksOf(shopId).flows.flatMap(({ tradeType, relateId, amount, createdAt }) =>
    tradeType === ShopTrade.REFUND ? { subject: relateId!, amount, time: createdAt } : [],
  );

const buyersOf = (shopId: number): Event[] => dealsOf(shopId).map((deal) => ({ ...deal, subject: deal.order.userId }));

/** The first moment of the day some days ago. */
const dayStart = (daysAgo: number) => startOf(DetailTime.DAY_DETAIL, clock.now(), -daysAgo);
/**
 * The running hour is included: at 14:20 today has 15 hours.
 */
const hoursSoFar = (daysAgo: number) => (daysAgo ? 24 : new Date(clock.now()).getHours() + 1);

/** The figures of one day, or of one of its hours. */
type Counter = (daysAgo: number, hour?: number) => Required<Omit<HourStatistics, 'date'>>;

const counting =
  (events: Event[]): Counter =>
  (daysAgo, hour) => {
    const day = timeText(dayStart(daysAgo)).slice(0, 11);
    // The padding matters, as times are matched by their beginning: a bare `1` would also take in
    // the hours 10 to 19.
    const start = hour === undefined ? day : day + String(hour).padStart(2, '0');
    const found = events.filter(({ time }) => time.startsWith(start));
    // Two orders of 30 and 50 from one buyer give 80 in money, and the number 1 in `buyers` but 2
    // in `deals`.
    return { statisticsMoney: sumOf(found), statisticsNumber: new Set(found.map(({ subject }) => subject)).size };
  };

/** Visitors in each hour of a usual day. */
const usualDay = [6, 3, 1, 1, 1, 2, 5, 11, 18, 24, 29, 27, 33, 28, 22, 21, 24, 26, 29, 36, 42, 39, 27, 14];

/** Nobody counts real visits: they sway around the usual day, alike whenever they are asked for. */
const visiting =
  (shopId: number, share: number, subject = shopId): Counter =>
  (daysAgo, hour) => {
    if (!isDemoShop(shopId)) return { statisticsMoney: 0, statisticsNumber: 0 };
    const date = new Date(dayStart(daysAgo)).getDate();
    // The factor runs from 0.75 to 1.25 and depends only on the day of the month, the hour and the
    // subject. For shop 3 on the 4th at hour 9 with a share of 1, `50 % 11` is 6, so 24 * 1.05
    // rounds to 25.
    const at = (one: number) =>
      Math.round(usualDay[one]! * share * (0.75 + ((date * 5 + one * 3 + subject) % 11) / 20));
    // A day is the sum of its rounded hours, so it agrees with the hourly figures.
    const hours = hour === undefined ? [...Array(hoursSoFar(daysAgo)).keys()] : [hour];
    return { statisticsMoney: 0, statisticsNumber: hours.reduce((sum, one) => sum + at(one), 0) };
  };

const counters = {
  deals: (shopId: number) => counting(dealsOf(shopId)),
  refunds: (shopId: number) => counting(refundsOf(shopId)),
  buyers: (shopId: number) => counting(buyersOf(shopId)),
  visitors: (shopId: number) => visiting(shopId, 1),
  clicks: (shopId: number) => visiting(shopId, 0.6),
};

/** Both days from midnight to the present hour. */
export function trendOf(shopId: number, kind: keyof typeof counters): IndicatorTrend {
  const count = counters[kind](shopId);
  const day = (daysAgo: number) =>
    Array.from({ length: hoursSoFar(0) }, (_, date) => ({ date, ...count(daysAgo, date) }));
  return { todayStatistics: day(0), yesterdayStatistics: day(1) };
}

/**
 * Yesterday is counted whole here, whereas `trendOf` stops it at the present hour, so the two can
 * differ.
 */
export function dailyFigures(shopId: number): DailyFigures {
  const of = (day: 'today' | 'yesterday', daysAgo: number) => {
    const figures = (kind: keyof typeof counters) => counters[kind](shopId)(daysAgo);
    return {
      [`${day}Amount`]: figures('deals').statisticsMoney,
      [`${day}Order`]: figures('deals').statisticsNumber,
      [`${day}RefundCount`]: figures('refunds').statisticsNumber,
      [`${day}CustomerCount`]: figures('buyers').statisticsNumber,
      [`${day}Uv`]: figures('visitors').statisticsNumber,
      [`${day}Pv`]: figures('clicks').statisticsNumber,
    };
  };
  return { ...of('today', 0), ...of('yesterday', 1) };
}

/** Over the shop's whole life, or from the day a week ago. */
export function saleStatistics(shopId: number, isTotal: boolean): SaleStatistics {
  const from = isTotal ? '' : timeText(dayStart(7));
  const deals = dealsOf(shopId).filter(({ time }) => time >= from);
  const visits = counters.visitors(shopId);
  // The time since the first moment seven days ago touches 8 calendar days, today among them. For
  // the whole life, visits are counted over 90 days.
  const days = [...Array(isTotal ? 90 : 8).keys()];
  const follows = personal().follows.filter(({ target, createdAt }) => target === shopId && createdAt >= from);
  return {
    visitCount: days.reduce((sum, daysAgo) => sum + visits(daysAgo).statisticsNumber, 0),
    collectionCount: Math.round(earlierFans(shopId) * (isTotal ? 1 : 0.015)) + follows.length,
    orderCount: deals.length,
    saleAmount: sumOf(deals),
  };
}

/** Of the orders that hold a product, each counted whole. Its visits reach as far back as the shop's. */
export function productFigures(shopId: number, spuId: number, inPeriod: (time: string) => boolean): SpuStatistics {
  // Not yet limited to the period, because a refund within it may belong to an order that was paid
  // before it.
  const deals = dealsOf(shopId).filter(({ order }) => order.orderSkuList.some((line) => line.spuId === spuId));
  const paid = deals.filter(({ time }) => inPeriod(time));
  // While an order is `PAID` its money is still frozen, so it does not count towards
  // `tenantAmount`.
  const freed = paid.filter(({ order }) => isSale(order) && order.status !== OrderStatusEnum.PAID);
  const refunds = refundsOf(shopId).filter(
    ({ subject, time }) => inPeriod(time) && deals.some((deal) => deal.subject === subject),
  );
  // A day is in or out by its first moment, so a period that begins at noon leaves out that day's
  // visits.
  const days = [...Array(90).keys()].filter((daysAgo) => inPeriod(timeText(dayStart(daysAgo))));
  // The product's id takes the shop's place in the sway, so products of one shop can differ in
  // their visits.
  const visits = (share: number) =>
    days.reduce((sum, daysAgo) => sum + visiting(shopId, share, spuId)(daysAgo).statisticsNumber, 0);
  return {
    uv: visits(0.12),
    pv: visits(0.31),
    orderCount: paid.length,
    payAmount: sumOf(paid),
    tenantAmount: sumOf(freed.map(({ order }) => ({ amount: refundable(order) }))),
    refundCount: new Set(refunds.map(({ subject }) => subject)).size,
    refundAmount: sumOf(refunds),
  };
}
