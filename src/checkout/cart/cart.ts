import type { CartLine } from '@/shell/api/app/order';

export interface Line extends CartLine {
  /** Its place in the server's cart: two lines may hold the same variant. */
  key: number;
  select: boolean;
  /** On its way out; it comes back when the server refuses. */
  leaving: boolean;
}
interface Cart {
  lines: Line[];
  /** The one store whose lines can be chosen at present. */
  tenantId?: number;
}

/** The goods are no longer sold. */
export const isInvalid = ({ sku }: CartLine) => !!sku.hidden || !!sku.deleted;

/** Chooses all that can be bought of one store, and nothing of the others. */
const chooseAll = (lines: Line[], tenantId?: number): Cart => ({
  tenantId,
  lines: lines.map((line) => ({ ...line, select: line.tenantId === tenantId && !isInvalid(line) })),
});

export function openCart(reply: CartLine[] | null | undefined): Cart {
  // A line without its variant can neither be bought nor deleted.
  const lines = (reply ?? [])
    .filter((line) => line?.sku)
    .map((line, key) => ({ ...line, count: Number(line.count) || 1, key, select: false, leaving: false }));
  return chooseAll(lines, lines[0]?.tenantId);
}

/** The stores in the order in which they appear. */
export function storesOf({ lines, tenantId: chosen }: Cart) {
  const stores = new Map<number, Line[]>();
  for (const line of lines) if (!line.leaving) stores.set(line.tenantId, [...(stores.get(line.tenantId) ?? []), line]);
  return [...stores].map(([tenantId, own]) => ({
    tenantId,
    name: own[0]!.tenantNickname,
    select: own.some(({ select }) => select) || (tenantId === chosen && own.every(isInvalid)),
    lines: own,
  }));
}
export type Store = ReturnType<typeof storesOf>[number];

export const chosenLines = ({ lines }: Cart) => lines.filter(({ select, leaving }) => select && !leaving);

export const toggleStore = ({ lines }: Cart, { tenantId, select }: Store) =>
  chooseAll(lines, select ? undefined : tenantId);

export const toggleLine = ({ lines }: Cart, { tenantId, key }: Line): Cart => ({
  tenantId,
  lines: lines.map((line) => ({
    ...line,
    select: line.tenantId === tenantId && line.select !== (line.key === key),
  })),
});

export const changeLine = (cart: Cart, { key }: Line, change: Partial<Line>): Cart => ({
  ...cart,
  lines: cart.lines.map((line) => (line.key === key ? { ...line, ...change } : line)),
});
