import { expect, it } from 'vitest';
import { countOf, goodsAmountOf } from '@/checkout/orders';
import { isNotDelivery, priceOrder, type Purchase } from '@/checkout/pricing';
import type { CouponItem } from '@/shell/api/app/discounts';
import type { CheckoutLine } from '@/shell/api/app/order';
import type { Sku } from '@/shell/api/app/product';
import { CouponTypeEnum } from '@/widgets/enums/marketing';
import { FreightTypeEnum } from '@/widgets/enums/order';

const BEIJING = 110000;
const XINJIANG = 650000;

/** A line of `count` pieces; freight as the first unit's and each further one's price. */
function line(id: number, price: number, count = 1, [first, further] = [0, 0], more: object = {}): CheckoutLine {
  const { sku, freight, ...rest } = more as { sku?: object; freight?: object };
  return {
    sku: { id, spuId: id * 10, price, ...sku } as Sku,
    count,
    freight: { id, type: FreightTypeEnum.COUNT, firstWeight: first!, additionalWeight: further!, ...freight },
    ...rest,
  };
}
const byWeight = { type: FreightTypeEnum.WEIGHT };
const box = { length: 300, width: 200, height: 100, weight: 0.4 };

const freights: [name: string, lines: CheckoutLine[], province: number | undefined, freight: number][] = [
  // 10 + 2 x 2, and 2 x 1 for the other line
  ['two lines by pieces', [line(1, 9, 3, [10, 2]), line(2, 9, 2, [8, 1])], BEIJING, 16],
  ['the dearest first unit in the second line', [line(1, 9, 3, [8, 2]), line(2, 9, 2, [10, 1])], BEIJING, 17],
  // 8 + 1 x 3 for the first line, 2 x 1 for the second; the other way round it would be 8 + 1 + 2 x 3
  ['equal first units: the earlier line', [line(1, 9, 2, [8, 3]), line(2, 9, 2, [8, 1])], BEIJING, 13],
  // volume 12 000 000 / 6 000 000 = 2 against 0.8 kg
  ['bulky parcels', [line(1, 9, 2, [5.5, 1.2], { sku: box, freight: byWeight })], BEIJING, 6.7],
  // 0.55 kg x 100 = 55 units, not 56 as in binary fractions: 6 + 54 x 1.5
  ['heavy parcels', [line(1, 9, 100, [6, 1.5], { sku: { weight: 0.55 }, freight: byWeight })], BEIJING, 87],
  ['a free province', [line(1, 9, 3, [10, 2], { freight: { codes: '110000,120000' } })], BEIJING, 0],
  [
    'a free line beside a charged one pays its further units',
    [line(1, 9, 3, [10, 2], { freight: { codes: '110000' } }), line(2, 9, 1, [6, 1])],
    BEIJING,
    12,
  ],
  ['a province without delivery', [line(1, 9, 1, [10, 2], { freight: { notDelivery: '650000' } })], XINJIANG, 0],
  [
    'a province with its own price',
    [line(1, 9, 2, [10, 2], { freightLists: [{ province: XINJIANG, firstWeight: 25, additionalWeight: 8 }] })],
    XINJIANG,
    33,
  ],
  [
    'the same line elsewhere',
    [line(1, 9, 2, [10, 2], { freightLists: [{ province: XINJIANG, firstWeight: 25, additionalWeight: 8 }] })],
    BEIJING,
    12,
  ],
  ['no address', [line(1, 9, 3, [10, 2])], undefined, 0],
];
it.each(freights)('charges freight: %s', (_, lines, province, freight) => {
  expect(priceOrder({ lines, province }).freightAmount).toBe(freight);
});

const coupon = (id: number, type: number, minAmount: number, discountAmount: number, spuId?: number) =>
  ({ id, type, minAmount, discountAmount, spuId }) as CouponItem;
const { ALL, SPU } = CouponTypeEnum;
const coupons = [coupon(1, ALL, 100, 10), coupon(2, ALL, 100, 5), coupon(3, SPU, 50, 30, 20)];
const tiers = [
  { id: 1, minAmount: 0, coinAmount: 50 },
  { id: 2, minAmount: 100, coinAmount: 200 },
];
const bargain = { id: 7, skuId: 1, count: 2, bargainAmount: 12.34 };
const two = [line(1, 70), line(2, 80)];
const activity = (price: number) => ({ activity: { activityId: 1, activityType: '11', price } });

const totals: [name: string, purchase: Purchase, discount: number, toPay: number][] = [
  ['cents add up', { lines: [line(1, 9.9, 2), line(2, 0.1)] }, 0, 19.9],
  ['the activity price counts', { lines: [line(1, 19.9, 3, [0, 0], activity(9.9))] }, 0, 29.7],
  ['an activity price of 0 does not', { lines: [line(1, 19.9, 3, [0, 0], activity(0))] }, 0, 59.7],
  ['the last coupon with the highest threshold', { lines: two, couponList: coupons }, 5, 145],
  ["only a product's own lines reach its threshold", { lines: [line(2, 49), line(1, 49)], couponList: coupons }, 0, 98],
  ["a product's coupon", { lines: [line(2, 50), line(1, 49)], couponList: coupons }, 30, 69],
  ["the buyer's choice", { lines: two, couponList: coupons, coupon: coupons[2] }, 30, 120],
  ['no coupon by choice', { lines: two, couponList: coupons, coupon: null }, 0, 150],
  ['points of the upper tier', { lines: [line(1, 120)], coinSettingList: tiers, coin: 150, useCoin: true }, 1.5, 118.5],
  ['points of the lower tier', { lines: [line(1, 90)], coinSettingList: tiers, coin: 150, useCoin: true }, 0.5, 89.5],
  ['points switched off', { lines: [line(1, 120)], coinSettingList: tiers, coin: 150 }, 0, 120],
  ['no tier', { lines: [line(1, 90)], coinSettingList: [tiers[1]!], coin: 150, useCoin: true }, 0, 90],
  [
    'exactly at the thresholds',
    { lines: [line(1, 100)], couponList: coupons, coinSettingList: tiers, coin: 150, useCoin: true },
    6.5,
    93.5,
  ],
  ['a bargain', { lines: [line(1, 50, 2)], bargainRecord: bargain }, 12.34, 87.66],
  ['a bargain for more pieces', { lines: [line(1, 50)], bargainRecord: bargain }, 0, 50],
  [
    // 3 x 33.33 + 6.5 - 10 - 0.5 - 12.34
    'everything at once',
    {
      lines: [line(1, 33.33, 3, [6.5, 0])],
      province: BEIJING,
      couponList: [coupon(4, ALL, 99, 10)],
      coinSettingList: tiers,
      coin: 2680,
      useCoin: true,
      bargainRecord: bargain,
    },
    22.84,
    83.65,
  ],
  ['discounts above the price', { lines: [line(1, 5)], coupon: coupon(5, ALL, 0, 20) }, 20, 0],
];
it.each(totals)('prices an order: %s', (_, purchase, discount, toPay) => {
  const { totalDiscount, finalTotalPrice } = priceOrder(purchase);
  expect([totalDiscount, finalTotalPrice]).toEqual([discount, toPay]);
});

it('finds lines that are not delivered to a province', () => {
  const far = line(1, 9, 1, [0, 0], { freight: { notDelivery: '540000,650000' } });
  expect([XINJIANG, BEIJING, undefined].map((province) => isNotDelivery(far, province))).toEqual([true, false, false]);
});

it('adds up the pieces and the goods of a placed order', () => {
  const lines = [
    { count: 3, price: 19.9 },
    { count: 2, price: 0.1 },
  ];
  expect([countOf(lines), goodsAmountOf(lines)]).toEqual([5, 59.9]);
});
