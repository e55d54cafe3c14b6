import type { CouponItem } from '@/shell/api/app/discounts';
import type { BargainRecord, CheckoutLine, CoinSetting, LineActivity } from '@/shell/api/app/order';
import type { FreightRule, ProvinceFreight, Sku } from '@/shell/api/app/product';
import { DecimalMath } from '@/shell/money';
import { couponFits } from '@/widgets/coupons/couponFits';
import { FreightTypeEnum } from '@/widgets/enums/order';

/** What a price depends on. The checkout shows it and the server charges it, both by these rules. */
export interface Purchase {
  lines: CheckoutLine[];
  /** Of the delivery address; absent without one. */
  province?: number;
  couponList?: CouponItem[] | null;
  /** The buyer's own choice, `null` for no coupon. Absent: the coupon with the highest threshold. */
  coupon?: CouponItem | null;
  coinSettingList?: CoinSetting[] | null;
  /** The points that the buyer holds, and whether they go into this order. */
  coin?: number;
  useCoin?: boolean;
  bargainRecord?: BargainRecord | null;
}

/** The activity's price, unless that is empty or 0. */
export const unitPrice = (line: { sku: Pick<Sku, 'price'>; activity?: LineActivity | null }): number =>
  Number(line.activity?.price) || line.sku.price;

export const linesTotal = (lines: { sku: Pick<Sku, 'price'>; activity?: LineActivity | null; count: number }[]) =>
  lines.reduce((sum, line) => DecimalMath.add(sum, DecimalMath.mul(line.count, unitPrice(line))), 0);

/** Whether a list of codes contains the province. True without one, so freight is 0 until there is an address. */
const listsProvince = (codes: string | null | undefined, province?: number) =>
  (codes ?? '').includes(String(province ?? ''));

export const isNotDelivery = ({ freight }: Pick<CheckoutLine, 'freight'>, province?: number) =>
  province !== undefined && listsProvince(freight.notDelivery, province);

function units({ sku, count, freight }: CheckoutLine): number {
  if (freight.type !== FreightTypeEnum.WEIGHT) return count;
  const { length = 0, width = 0, height = 0, weight = 0 } = sku;
  const volume = DecimalMath.div(length * width * height * count, 6_000_000);
  return Math.max(Math.ceil(volume), Math.ceil(DecimalMath.mul(weight, count)));
}

/**
 * The line with the dearest first unit pays it; every other line pays all its units as further ones, even where it
 * would ship free on its own.
 */
function freightOf(lines: CheckoutLine[], province?: number): number {
  const ruleOf = (line: CheckoutLine): ProvinceFreight | FreightRule =>
    line.freightLists?.find((rule) => rule.province === province) ?? line.freight;

  let base: CheckoutLine | undefined;
  let first = 0;
  for (const line of lines) {
    if (listsProvince(line.freight.notDelivery, province) || listsProvince(line.freight.codes, province)) continue;
    if (ruleOf(line).firstWeight <= first) continue;
    base = line;
    first = ruleOf(line).firstWeight;
  }
  if (!base) return 0;

  const further = (line: CheckoutLine, count: number) => DecimalMath.mul(count, ruleOf(line).additionalWeight);
  const own = DecimalMath.add(first, further(base, Math.max(units(base) - 1, 0)));
  return lines
    .filter((line) => line.sku.id !== base.sku.id)
    .reduce((sum, line) => DecimalMath.add(sum, further(line, units(line))), own);
}

/** The last one with the highest `minAmount`; how much it takes off plays no part. */
const highest = <Row extends { minAmount: number }>(rows: Row[]): Row | undefined =>
  rows.reduce<Row | undefined>((best, row) => (best && row.minAmount < best.minAmount ? best : row), undefined);

function bargainDiscountOf(record: BargainRecord | null | undefined, lines: CheckoutLine[]): number {
  const applies = record?.id && lines.some(({ sku, count }) => sku.id === record.skuId && count >= record.count);
  return applies ? record.bargainAmount : 0;
}

export function priceOrder(purchase: Purchase) {
  const { lines, province, coin = 0 } = purchase;
  const spuPayAmountMap: Record<string, number> = {};
  for (const line of lines)
    spuPayAmountMap[line.sku.spuId] = DecimalMath.add(spuPayAmountMap[line.sku.spuId], linesTotal([line]));
  const priceAmount = linesTotal(lines);
  const freightAmount = freightOf(lines, province);

  const useCoinSetting = highest((purchase.coinSettingList ?? []).filter(({ minAmount }) => minAmount <= priceAmount));
  const coinDiscount = purchase.useCoin ? Math.min(useCoinSetting?.coinAmount ?? 0, coin) : 0;

  const goods = { priceAmount, spuPayAmountMap };
  const fitting = (purchase.couponList ?? []).filter((coupon) => couponFits(coupon, goods));
  const useCoupon = purchase.coupon === undefined ? highest(fitting) : (purchase.coupon ?? undefined);

  const coinAmount = DecimalMath.div(coinDiscount, 100);
  const bargainDiscount = bargainDiscountOf(purchase.bargainRecord, lines);
  const totalDiscount = [useCoupon?.discountAmount, coinAmount, bargainDiscount].reduce<number>(DecimalMath.add, 0);
  const finalTotalPrice = DecimalMath.sub(DecimalMath.add(priceAmount, freightAmount), totalDiscount);
  return {
    priceAmount,
    spuPayAmountMap,
    freightAmount,
    useCoinSetting,
    /** In points, and in yuan. */
    coinDiscount,
    coinAmount,
    useCoupon,
    bargainDiscount,
    totalDiscount,
    /** What there is to pay, never below 0. */
    finalTotalPrice: Math.max(finalTotalPrice, 0),
  };
}
