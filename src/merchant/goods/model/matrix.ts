import type { MerchantSku, SentSku, SkuFigure } from '@/shell/api/app/merchant';
import { splitList } from '@/widgets/data/records';
import { isAboveCap, isNumber, supplyCap } from './prices';

/** A specification of the category, such as the colour. */
export interface SpecItem {
  name: string;
  /** What is on offer; `active` is the mark in the picker's sheet. */
  options: { value: string; active: boolean }[];
  /** The values that the product is sold in. */
  option: string[];
}

export type Figures = Record<SkuFigure, string>;

/** One variant, with its figures as typed. */
export interface SkuRow extends Figures {
  sku: { name: string; value: string }[];
  /** Marked for batch setting. */
  select: boolean;
  hidden: boolean;
  /** Absent in a row that the picker has built. */
  stored?: MerchantSku;
}

const FIGURES = ['price', 'originalPrice', 'stock', 'weight', 'costPrice'] as const;
const figures = <Value>(of: (figure: SkuFigure) => Value) =>
  Object.fromEntries(FIGURES.map((figure) => [figure, of(figure)])) as Record<SkuFigure, Value>;
export const noFigures: Figures = figures(() => '');

/** "@" separates the stored values, so a typed one becomes its full-width twin. */
export const safeSpecValue = (text: string) => text.replaceAll('@', '＠');

export const chosenSpecs = (specs: SpecItem[]) => specs.filter(({ option }) => option.length > 0);

/** One empty row for each combination of the chosen values; the first specification varies fastest. */
export function buildMatrix(specs: SpecItem[]): SkuRow[] {
  const taken = chosenSpecs(specs);
  if (!taken.length) return [];
  return taken
    .reduce<SkuRow['sku'][]>(
      (built, { name, option }) => option.flatMap((value) => built.map((sku) => [...sku, { name, value }])),
      [[]],
    )
    .map((sku) => ({ sku, select: false, hidden: false, ...noFigures }));
}

/** A stored 0 asks to be filled in, except where it can't be changed. */
export const loadMatrix = (skuList: MerchantSku[], locked: boolean): SkuRow[] =>
  skuList.map((stored) => {
    const values = splitList(stored.specValues, '@');
    return {
      sku: splitList(stored.specNames, '@').map((name, index) => ({ name, value: values[index] ?? '' })),
      select: false,
      hidden: !!stored.hidden,
      stored,
      ...figures((figure) => String(locked ? (stored[figure] ?? '') : stored[figure] || '')),
    };
  });

/** The values that the rows have of one specification, in the order first met. */
export const valuesOf = (rows: SkuRow[], spec: string) => [
  ...new Set(rows.flatMap(({ sku }) => sku.filter(({ name }) => name === spec).map(({ value }) => value))),
];

/** Empty figures leave what the marked rows have. */
export function setInBatch(rows: SkuRow[], batch: Figures): SkuRow[] {
  return rows.map((row) => (row.select ? { ...row, ...figures((figure) => batch[figure] || row[figure]) } : row));
}

export const fillSupplyPrices = (rows: SkuRow[], serviceRate: number) =>
  rows.map((row) => (isNumber(row.price) ? { ...row, costPrice: String(supplyCap(row.price, serviceRate)) } : row));

/**
 * As `withPresent`. A save writes every figure, and one that the merchant hasn't changed must not undo what happened since
 * it was loaded: a sale, a clerk's new price, a supply price that the platform has passed.
 */
export const withPresentFigures = (rows: SkuRow[], tried: SkuRow[], present: MerchantSku[]) =>
  rows.map((row) => {
    const { stored } = row;
    const now = present.find(({ id }) => id === stored?.id);
    if (!stored || !now) return row;
    const known = [stored, ...tried.filter((one) => one.stored?.id === stored.id)];
    const isChanged = (figure: SkuFigure) => known.some((one) => Number(one[figure]) !== Number(row[figure]));
    return {
      ...row,
      ...figures((figure) => (isChanged(figure) ? row[figure] : String(now[figure] ?? row[figure]))),
      hidden: known.some((one) => !!one.hidden !== row.hidden) ? row.hidden : !!now.hidden,
      stored: now,
    };
  });

export const hasEmptyFigure = (row: SkuRow) => FIGURES.some((figure) => row[figure] === '');

export const hasBadSupplyPrice = ({ price, costPrice }: SkuRow, serviceRate: number) =>
  [price, costPrice].some((text) => text !== '' && !isNumber(text)) || isAboveCap(costPrice, price, serviceRate);

export function sentSku(row: SkuRow, product: { unit: string; type?: number; locked: boolean }): SentSku {
  const { stored } = row;
  return {
    ...stored,
    ...figures((figure) => (product.locked ? stored?.[figure] : row[figure])),
    specNames: row.sku.map(({ name }) => name).join('@'),
    specValues: row.sku.map(({ value }) => value).join('@'),
    stockUnit: product.unit,
    unit: product.unit,
    hidden: row.hidden ? 1 : 0,
    type: product.type,
    height: stored?.height || 1,
    width: stored?.width || 1,
    length: stored?.length || 1,
    image: stored?.image ?? '',
    sorts: stored?.sorts ?? 0,
  };
}
