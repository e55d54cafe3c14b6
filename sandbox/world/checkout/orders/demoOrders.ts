/*
 * Turns a compact table of purchases into full orders for user 1, dated backwards from the current
 * clock. Every row goes through `lineOf` and `makeOrder`, so its prices come from the same rules
 * as a live order, and then the status, payment, parcel and closing fields are laid over the
 * unpaid result. Complaints and reviews are attached to the finished orders while these still
 * stand in table order; the sort by date has to come last.
 */
import { LogisticsStatusEnum, OrderStatusEnum, PayTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { clock, HOUR, newId, timeText } from '../../../state';
import { addressesOf } from '../../account/addresses';
import { coupons } from '../../rewards/coupons';
import { complain, complaints } from '../aftersale/demoAfterSales';
import { reviewSome } from '../review/demoReviews';
import { lineOf, makeOrder, type KeptOrder } from './orderRecord';
import { newWaybill } from './parcels';

const { UNPAY, CANCEL, PAID, COMMENT, DONE, CLOSE } = OrderStatusEnum;

/**
 * The last element is spread over the finished order after everything else, so it wins over
 * derived fields. No courier means no parcel fields at all.
 */
type Plan = [status: number, hoursAgo: number, skuIds: number[], courier?: string | null, more?: Partial<KeptOrder>];

/** What the first demo user has bought, the newest first. Parcels leave 20 hours after their order. */
const plans: Plan[] = [
  [UNPAY, 0.4, [301]],
  [UNPAY, 3, [4101, 4201]],
  [PAID, 5, [8501], null, { userMessage: '送小朋友的，请帮忙包装一下' }],
  [PAID, 9, [20301]],
  [PAID, 15, [5101, 5301]],
  [PAID, 23, [103], 'SF'],
  [PAID, 44, [401, 701, 1001], 'SF'],
  [PAID, 49, [12201], 'ZTO'],
  [PAID, 53, [7301], 'OTHER'],
  [PAID, 60, [4401, 4501], 'YTO'],
  [CANCEL, 70, [8901]],
  [COMMENT, 90, [1701], 'SF'],
  [COMMENT, 120, [6701, 6801], 'YD'],
  [COMMENT, 150, [21501], 'SF'],
  [COMMENT, 190, [10101], 'STO'],
  [DONE, 240, [3801, 4101], 'ZTO'],
  [CLOSE, 300, [9201], null, { closeReason: 4 }],
  [DONE, 340, [401], 'SF'],
  [DONE, 420, [23101], 'JD'],
  [DONE, 500, [5001], 'EMS'],
  [CANCEL, 640, [2701]],
  [DONE, 700, [11601], 'DBL'],
  [CLOSE, 820, [7701], 'YTO', { closeReason: 2 }],
  [DONE, 990, [1301, 1401], 'SF'],
  [DONE, 1300, [5701], 'DBL'],
  [DONE, 1420, [4201], 'YTO'],
  [DONE, 1580, [7301], 'STO'],
  [DONE, 1750, [1701], 'SF'],
];
/** Between them lie the orders that ended in an after-sale. */
const complained = complaints.map(([skuId], index): Plan => [
  DONE,
  251.3 + index * index * 4.1 + index * 7,
  [skuId],
  'ZTO',
]);

export function demoOrders(): KeptOrder[] {
  const address = addressesOf(1)[0]!;
  // Goes only to orders whose index divides by 3; the others are priced without discounts. Coupons
  // bound to one shop are filtered out.
  const discounts = {
    couponList: coupons().offered.filter(({ tenantId }) => !tenantId),
    coinSettingList: [{ id: 1, minAmount: 50, coinAmount: 200 }],
    coin: 200,
    useCoin: true,
  };
  const made = [...plans, ...complained].map(([status, hoursAgo, skuIds, courier, more], index): KeptOrder => {
    // Time at `hours` after the order was placed. For an order 23 hours old, `at(20)` is 3 hours
    // ago, so its parcel has just left.
    const at = (hours: number) => clock.now() - (hoursAgo - hours) * HOUR;
    const id = newId();
    // Two pieces where index plus line position divides by 3, else one: order 4 gets 1 of its
    // first item (4 % 3 = 1) and 1 of its second (5 % 3 = 2).
    const lines = skuIds.map((skuId, line) => lineOf({ skuId, count: 1 + ((index + line) % 3 ? 0 : 1) }));
    // The first line decides for the whole order. Orders paid by card also feed the card history
    // seeded in `orders.ts`.
    const payType = lines[0]!.sku.type === SpuTypeEnum.EXCHANGE ? PayTypeEnum.VIP_CARD : PayTypeEnum.APP_WECHAT;
    // Passed as the `old` order, because `makeOrder` would otherwise stamp the number and creation
    // time with the present.
    const known = { id, tradeNo: `${timeText(at(0)).replace(/\D/g, '')}${id}`, createdAt: timeText(at(0)) };
    return {
      ...makeOrder({ userId: 1, lines, address, payType, discounts: index % 3 ? {} : discounts }, known),
      status,
      ...(status >= PAID && { payTime: timeText(at(0.01)) }),
      ...(courier && {
        logisticsStatus: status === PAID ? LogisticsStatusEnum.DONE : LogisticsStatusEnum.RECEIVED,
        logisticsCompany: courier,
        logisticsNumber: newWaybill(courier),
        shippedAt: at(20),
      }),
      ...(status === DONE && { completeTime: timeText(at(160)) }),
      ...(status === CLOSE && { closeTime: timeText(at(100)) }),
      ...more,
    };
  });
  // Complained orders were appended in the order of `complaints`, so complaint `index` belongs to
  // `plans.length + index`. Sorting earlier would pin complaints on the wrong orders.
  complaints.forEach(([, ...grievance], index) => complain(made[plans.length + index]!, grievance));
  reviewSome(made);
  return made.sort((a, b) => b.createdAt.localeCompare(a.createdAt));
}
