import type { MerchantSku, SkuPrice, SkuPriceChange } from '@/shell/api/app/merchant';
import { DecimalMath, type Amount } from '@/shell/money';
import { specLabel } from '@/widgets/data/records';
import { ValidationPatterns } from '@/widgets/data/validation';

/** The most that a shop may ask of the platform: the sale price less the platform's fee. Never rounded. */
export const supplyCap = (price: Amount, serviceRate: number) =>
  DecimalMath.mul(price, DecimalMath.sub(1, serviceRate));

export const isAboveCap = (supplyPrice: Amount, price: Amount, serviceRate: number) =>
  DecimalMath.sub(supplyPrice, supplyCap(price, serviceRate)) > 0;

/** `DecimalMath` reads a non-number as 0, and 0 is below every cap. */
export const isNumber = (text: string) => /^-?(\d+\.?\d*|\.\d+)$/.test(text.trim());

export function priceRange(skus: { price?: Amount }[]) {
  const prices = skus.length ? skus.map(({ price }) => Number(price) || 0) : [0];
  return { minPrice: Math.min(...prices), maxPrice: Math.max(...prices) };
}

export const shownValues = ({ specValues }: MerchantSku) => specLabel(specValues, ' - ');

/** The field that a price screen keeps within the cap: the supply price itself, or the one asked for. */
export type CappedPrice = 'costPrice' | 'changePrice';

export function loadPriceRow(sku: MerchantSku, capped: CappedPrice): SkuPriceChange {
  const row = { ...sku, specValues: shownValues(sku) };
  return capped === 'changePrice' && !(Number(sku.changePrice) > 0) ? { ...row, changePrice: sku.costPrice } : row;
}

const PRICES = ['price', 'originalPrice', 'costPrice', 'changePrice'] as const;

/** As `withPresent`: a save sends every price. */
export const withPresentPrices = (rows: SkuPriceChange[], known: SkuPriceChange[][], present: SkuPriceChange[]) =>
  rows.map((row, index) => {
    const now = present.find(({ id }) => id === row.id);
    if (!now) return row;
    const isChanged = (price: SkuPrice) => known.some((one) => String(one[index]![price]) !== String(row[price]));
    return { ...now, ...Object.fromEntries(PRICES.filter(isChanged).map((price) => [price, row[price]])) };
  });

const HIGHEST_PRICE = 100_000_000;

const decimalsOf = (amount: Amount) => String(amount).split('.')[1]?.length ?? 0;

/** The row after a keystroke; the same row when the text is no price. */
export function typePrice(row: SkuPriceChange, field: SkuPrice, text: string, serviceRate: number) {
  const value = Number(text) > HIGHEST_PRICE ? HIGHEST_PRICE : text;
  // A derived supply price may have more than two decimals, and the delete key must still work on it.
  const mostDecimals = Math.max(2, decimalsOf(row[field]));
  if (value !== '' && (!ValidationPatterns.float.test(String(value)) || decimalsOf(value) > mostDecimals)) return row;
  if (field === 'price') return { ...row, price: value, costPrice: value === '' ? '' : supplyCap(value, serviceRate) };
  if (field !== 'originalPrice' && isAboveCap(value, row.price, serviceRate)) return 'aboveCap';
  return { ...row, [field]: value };
}
