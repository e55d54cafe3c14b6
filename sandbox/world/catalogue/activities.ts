import type { ActivityFilters, FlashSaleSpu, ProductActivity, Sku, SpuDetail } from '@/shell/api/app/product';
import { activityPhase } from '@/widgets/data/time';
import { ActivityEnum } from '@/widgets/enums';
import { clock, HOUR, lazyState, timeText } from '../../state';
import { goods } from './demoGoods';
import { findProduct, isOnSale } from './goods';
import { neatPrice } from './productRecord';
import { packagePriceOf } from './packages';

interface Period {
  id: number;
  startTime: string;
  endTime: string;
}
export interface FlashSale extends Period {
  /** What is left of the price. */
  rate: number;
  spuIds: number[];
  limitCount: number;
}
export interface BargainActivity extends Period {
  /** How many friends may help, and which part of the price they can take off together. */
  helperCount: number;
  maxRate: number;
  spuIds: number[];
}

/** A period in hours from now. */
const period = (id: number, from: number, to: number): Period => ({
  id,
  startTime: timeText(clock.now() + from * HOUR),
  endTime: timeText(clock.now() + to * HOUR),
});
const some = (count: number, from: number, step: number) =>
  Array.from({ length: count }, (_, index) => ((from + index * step) % goods.length) + 1);

export const activities = lazyState(() => ({
  flashSales: [
    { ...period(1, -26, -2), rate: 0.6, spuIds: some(12, 3, 11), limitCount: 2 },
    { ...period(2, -1.5, 6), rate: 0.7, spuIds: [...some(16, 0, 11), 402, 404, 410], limitCount: 2 },
    { ...period(3, 6, 14), rate: 0.65, spuIds: [...some(14, 4, 10), 403, 416], limitCount: 1 },
    { ...period(4, 24, 32), rate: 0.5, spuIds: some(11, 6, 13), limitCount: 1 },
  ] as FlashSale[],
  bargains: [
    { ...period(11, -90, -3), helperCount: 8, maxRate: 0.5, spuIds: some(3, 21, 17) },
    { ...period(12, -20, 75), helperCount: 5, maxRate: 0.4, spuIds: [...some(13, 1, 9), 403, 405] },
    { ...period(13, 9, 100), helperCount: 10, maxRate: 0.7, spuIds: some(4, 22, 19) },
    { ...period(14, -60, 140), helperCount: 12, maxRate: 0.5, spuIds: [401, 406, 408, 412, 421] },
  ] as BargainActivity[],
}));

/** As orders and pages name an activity; texts and numbers mean the same. */
interface ActivityKey {
  activityType?: string | number | null;
  activityId?: string | number | null;
}

export const isRunning = ({ startTime, endTime }: Period) =>
  activityPhase(startTime, endTime, clock.now()) === 'running';
const byId = <Row extends Period>(rows: Row[], id: ActivityKey['activityId']) =>
  rows.find((row) => row.id === Number(id));

/** What a variant costs under an activity: its own price when that isn't running or doesn't hold it. */
export function priceOf(sku: Sku, { activityType, activityId }: ActivityKey = {}): number {
  if (String(activityType) === ActivityEnum.FLASH_SALE) {
    const sale = byId(activities().flashSales, activityId);
    if (sale?.spuIds.includes(sku.spuId) && isRunning(sale)) return neatPrice(sku.price * sale.rate);
  }
  if (String(activityType) === ActivityEnum.PACKAGES) return packagePriceOf(sku.id, activityId) ?? sku.price;
  return sku.price;
}

/** What is sold and what is left of the goods set aside for flash sales and bargains, by activity and product. */
const setAside = lazyState(() => new Map<string, { sales: number; left: number }>());

export function dealStock(activityId: number, spuId: number) {
  const key = `${activityId}/${spuId}`;
  if (!setAside().has(key)) {
    const all = [50, 80, 100][spuId % 3]!;
    const { flashSales, bargains } = activities();
    const { startTime } = byId<Period>([...flashSales, ...bargains], activityId)!;
    const sales = startTime > timeText() ? 0 : (all * ((spuId % 8) + 1)) / 10;
    setAside().set(key, { sales, left: all - sales });
  }
  return setAside().get(key)!;
}

/** The stock that a line comes out of, if it is bought in a running flash sale or bargain. */
export function dealStockOf({ spuId, activityType, activityId }: ActivityKey & { spuId: number }) {
  const { flashSales, bargains } = activities();
  const deals = { [ActivityEnum.FLASH_SALE]: flashSales, [ActivityEnum.BARGAIN]: bargains }[String(activityType)];
  const deal = byId<FlashSale | BargainActivity>(deals ?? [], activityId);
  return deal?.spuIds.includes(spuId) && isRunning(deal) ? dealStock(deal.id, spuId) : undefined;
}

const flashPrice = (spu: SpuDetail, sale: FlashSale) => neatPrice(spu.minPrice * sale.rate);

/** By their start, but what is over stands last. */
export function flashSlots(): FlashSale[] {
  const isOver = ({ startTime, endTime }: Period) => activityPhase(startTime, endTime, clock.now()) === 'ended';
  return activities().flashSales.toSorted(
    (a, b) => Number(isOver(a)) - Number(isOver(b)) || a.startTime.localeCompare(b.startTime),
  );
}

/** The products of an activity that a list asks for, as far as they are still sold. */
export const dealProducts = (spuIds: number[], { shopId, name }: ActivityFilters) =>
  spuIds
    .filter(isOnSale)
    .flatMap((id) => findProduct(id) ?? [])
    .filter(({ spu }) => (!shopId || spu.tenantId === Number(shopId)) && spu.name.includes(name ?? ''));

export function sortDeals<Row extends { minPrice: number; minDiscount: number }>(rows: Row[], by: ActivityFilters) {
  if (!by.sortKey || by.sortKey === 'default') return rows;
  const field = by.sortKey === 'min_price' ? 'minPrice' : 'minDiscount';
  return rows.sort((a, b) => (by.sortType === 'desc' ? -1 : 1) * (a[field] - b[field]));
}

export function flashRows(sale: FlashSale, filters: ActivityFilters): FlashSaleSpu[] {
  const rows = dealProducts(sale.spuIds, filters).map(({ spu, skus: [sku] }): FlashSaleSpu => {
    const minPrice = flashPrice(spu, sale);
    const { sales, left } = dealStock(sale.id, spu.id);
    return {
      id: sale.id * 1000 + spu.id,
      spuId: spu.id,
      activityId: sale.id,
      spuName: spu.name,
      mainImage: spu.mainImage,
      specValues: sku!.specValues,
      minPrice,
      originalPrice: spu.minPrice,
      minDiscount: minPrice / spu.minPrice,
      flashSaleSku: { sales, stock: sales + left },
    };
  });
  return sortDeals(rows, filters);
}

/** The activity with which a product's page was opened, else the bargain that the product takes part in at present. */
export function activityOf(spu: SpuDetail, { activityType, activityId }: ActivityKey): ProductActivity | null {
  const { flashSales, bargains } = activities();
  const told = ({ id, startTime, endTime }: Period, type: string) => ({
    activityId: id,
    activityType: type,
    startTime,
    endTime,
  });
  const sale = String(activityType) === ActivityEnum.FLASH_SALE ? byId(flashSales, activityId) : undefined;
  if (sale?.spuIds.includes(spu.id))
    return { ...told(sale, ActivityEnum.FLASH_SALE), price: flashPrice(spu, sale), limitCount: sale.limitCount };

  const held = bargains.filter(({ spuIds }) => spuIds.includes(spu.id));
  const bargain = String(activityType) === ActivityEnum.BARGAIN ? byId(held, activityId) : held.find(isRunning);
  return bargain ? told(bargain, ActivityEnum.BARGAIN) : null;
}
