import type { Sku } from '@/shell/api/app/product';
import { splitList } from '@/widgets/data';

interface SpecCell {
  value: string;
  /** "inactive": with the other chosen values it names nothing that is in stock. */
  status: 'active' | 'default' | 'inactive';
}

export const valuesOf = (sku: Sku) => splitList(sku.specValues, '@');

/** What the sheet opens with. */
export const preselected = (skuList: Sku[]) => skuList.find(({ isDefault }) => isDefault === 1) ?? skuList[0];

export const findChosen = (skuList: Sku[], chosen: string[]) =>
  skuList.find(({ specValues }) => specValues === chosen.join('@'));

/** For each specification its values, in the order in which the variants name them. */
export function specMatrix(skuList: Sku[], chosen: string[]): SpecCell[][] {
  const stocks = new Map(skuList.map(({ specValues, stock }) => [specValues, stock]));
  return chosen.map((current, position) =>
    [...new Set(skuList.map((sku) => valuesOf(sku)[position] ?? ''))].map((value) => {
      const beside = chosen.map((other, at) => (at === position ? value : other)).join('@');
      const inStock = Number(stocks.get(beside)) > 0;
      return { value, status: !inStock ? 'inactive' : value === current ? 'active' : 'default' };
    }),
  );
}
