import type { Sku } from '@/shell/api/app/product';
import { splitList } from '@/widgets/data';

interface SpecCell {
  value: string;
  /** "inactive": with the other chosen values it names nothing that is in stock. */
  status: 'active' | 'default' | 'inactive';
  /** What a tap chooses. It takes other specifications along where goods in stock could else never be bought. */
  leadsTo?: string[];
}

export const valuesOf = (sku: Sku) => splitList(sku.specValues, '@');

/** What the sheet opens with. */
export const preselected = (skuList: Sku[]) => skuList.find(({ isDefault }) => isDefault === 1) ?? skuList[0];

export const findChosen = (skuList: Sku[], chosen: string[]) =>
  skuList.find(({ specValues }) => specValues === chosen.join('@'));

const differences = (one: string[], other: string[]) => one.filter((value, at) => value !== other[at]).length;

/** The variants that can't be reached by changing one value at a time. */
function outOfReach(variants: string[][], chosen: string[]) {
  // The next after the chosen one comes first: in a fixed order some would never get their turn.
  const next = variants.findIndex((variant) => !differences(chosen, variant)) + 1;
  const left = new Set([...variants.slice(next), ...variants.slice(0, next)]);
  const reached = [chosen];
  for (const from of reached)
    for (const variant of left)
      if (differences(from, variant) <= 1) {
        left.delete(variant);
        reached.push(variant);
      }
  return [...left];
}

/** For each specification its values, in the order in which the variants name them. */
export function specMatrix(skuList: Sku[], chosen: string[]): SpecCell[][] {
  const variants = new Map(skuList.map((sku) => [sku.specValues, sku]));
  const inStock = (values: string[]) => Number(variants.get(values.join('@'))?.stock) > 0;
  const apart = outOfReach([...variants.values()].map(valuesOf).filter(inStock), chosen);
  return chosen.map((current, position) =>
    [...new Set(skuList.map((sku) => valuesOf(sku)[position] ?? ''))].map((value): SpecCell => {
      if (value === current) return { value, status: inStock(chosen) ? 'active' : 'inactive' };
      const beside = chosen.map((other, at) => (at === position ? value : other));
      const leadsTo = inStock(beside) ? beside : apart.find((variant) => variant[position] === value);
      return { value, status: leadsTo ? 'default' : 'inactive', leadsTo };
    }),
  );
}
