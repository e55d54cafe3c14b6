import type { FlashSaleQuery, FlashSaleSpu, ProductActivity, Sku, SpuDetail } from '@/shell/api/app/product';
import { activityPhase } from '@/widgets/data/time';
import { ActivityEnum } from '@/widgets/enums';
import { clock, HOUR, newId, part, timeText } from '../part';
import { goods } from './catalogue';
import { findProduct, findSku, findSpu, neatPrice } from './goods';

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
interface BargainActivity extends Period {
  /** How many friends may help, and which part of the price they can take off together. */
  helperCount: number;
  maxRate: number;
  spuIds: number[];
}
interface ComboPackage extends Period {
  name: string;
  description: string;
  mainImage: string;
  tenantId: number;
  limitCount: number;
  content: string;
  items: { skuId: number; count: number; activityPrice: number }[];
}

/** A period in hours from now. */
const period = (id: number, from: number, to: number): Period => ({
  id,
  startTime: timeText(clock.now() + from * HOUR),
  endTime: timeText(clock.now() + to * HOUR),
});
const some = (count: number, from: number, step: number) =>
  Array.from({ length: count }, (_, index) => ((from + index * step) % goods.length) + 1);

const combos: [name: string, description: string, spuIds: number[]][] = [
  ['一家人的水果箱', '早餐、下午茶和饭后，一周都不用再买', [1, 5, 7]],
  ['周末露营三件套', '帐篷、登山鞋和手竿，装上车就走', [123, 125, 124]],
  ['居家办公静音组合', '键盘、鼠标、耳机，开会也不打扰家人', [91, 92, 93]],
  ['厨房开火礼包', '搬新家的第一顿饭，从这口锅开始', [51, 55, 54]],
];

export const activities = part(() => ({
  flashSales: [
    { ...period(1, -26, -2), rate: 0.6, spuIds: some(12, 3, 11), limitCount: 2 },
    { ...period(2, -1.5, 6), rate: 0.7, spuIds: some(16, 0, 11), limitCount: 2 },
    { ...period(3, 6, 14), rate: 0.65, spuIds: some(14, 4, 10), limitCount: 1 },
    { ...period(4, 24, 32), rate: 0.5, spuIds: some(11, 6, 13), limitCount: 1 },
  ] as FlashSale[],
  bargains: [
    { ...period(11, -90, -3), helperCount: 8, maxRate: 0.5, spuIds: some(3, 21, 17) },
    { ...period(12, -20, 75), helperCount: 5, maxRate: 0.4, spuIds: some(13, 1, 9) },
    { ...period(13, 9, 100), helperCount: 10, maxRate: 0.7, spuIds: some(4, 22, 19) },
  ] as BargainActivity[],
  packages: combos.map(([name, description, spuIds], index): ComboPackage => {
    const skus = spuIds.map((id) => findSku(id * 100 + 1)!);
    return {
      ...period(21 + index, -200, 24 * (20 + index * 9)),
      name,
      description,
      mainImage: findSpu(spuIds[0]!)!.imageList.split(',')[2]!,
      tenantId: skus[0]!.tenantId,
      limitCount: index % 2 ? 99 : 3,
      content: skus.map(({ spuId }) => findSpu(spuId)!.content.split(',')[0]).join(),
      items: skus.map(({ id, price }) => ({ skuId: id, count: 1, activityPrice: neatPrice(price * 0.8) })),
    };
  }),
  bargainRecords: [] as BargainRecord[],
}));

/** As orders and pages name an activity; texts and numbers mean the same. */
interface ActivityKey {
  activityType?: string | number | null;
  activityId?: string | number | null;
}

const isRunning = ({ startTime, endTime }: Period) => activityPhase(startTime, endTime, clock.now()) === 'running';
const byId = <Row extends Period>(rows: Row[], id: ActivityKey['activityId']) =>
  rows.find((row) => row.id === Number(id));

/** What a variant costs under an activity: its own price when that isn't running or doesn't hold it. */
export function priceOf(sku: Sku, { activityType, activityId }: ActivityKey = {}): number {
  if (String(activityType) === ActivityEnum.FLASH_SALE) {
    const sale = byId(activities().flashSales, activityId);
    if (sale?.spuIds.includes(sku.spuId) && isRunning(sale)) return neatPrice(sku.price * sale.rate);
  }
  if (String(activityType) === ActivityEnum.PACKAGES) {
    const combo = byId(activities().packages, activityId);
    const item = combo?.items.find(({ skuId }) => skuId === sku.id);
    if (item && isRunning(combo!)) return item.activityPrice;
  }
  return sku.price;
}

const flashPrice = (spu: SpuDetail, sale: FlashSale) => neatPrice(spu.minPrice * sale.rate);

/** By their start, but what is over stands last. */
export function flashSlots(): FlashSale[] {
  const isOver = ({ startTime, endTime }: Period) => activityPhase(startTime, endTime, clock.now()) === 'ended';
  return activities().flashSales.toSorted(
    (a, b) => Number(isOver(a)) - Number(isOver(b)) || a.startTime.localeCompare(b.startTime),
  );
}

const flashValues = {
  min_price: ({ minPrice }: FlashSaleSpu) => minPrice,
  min_discount: ({ minDiscount }: FlashSaleSpu) => minDiscount,
};

export function flashRows(sale: FlashSale, { shopId, name, sortKey, sortType }: FlashSaleQuery): FlashSaleSpu[] {
  const rows = sale.spuIds
    .map((id) => findProduct(id)!)
    .filter(({ spu }) => (!shopId || spu.tenantId === Number(shopId)) && spu.name.includes(name ?? ''))
    .map(({ spu, skus: [sku] }): FlashSaleSpu => {
      const minPrice = flashPrice(spu, sale);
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
        flashSaleSku: { sales: Math.round((sku!.stock * ((spu.id % 8) + 1)) / 10), stock: sku!.stock },
      };
    });
  const value = sortKey && sortKey !== 'default' && flashValues[sortKey];
  return value ? rows.sort((a, b) => (sortType === 'desc' ? -1 : 1) * (value(a) - value(b))) : rows;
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

/** One buyer's attempt to have a price cut. */
export interface BargainRecord {
  id: number;
  userId: number;
  spuId: number;
  skuId: number;
  activityId: number;
  count: number;
  /** Taken off so far, and at most. */
  bargainAmount: number;
  maxBargainAmount: number;
  maxHelperCount: number;
  /** 0 until an order has used it. */
  status: number;
  createdAt: string;
  /** Milliseconds. */
  validTime: number;
}

const isOpen = ({ status, createdAt, validTime }: BargainRecord) =>
  !status && new Date(createdAt.replace(' ', 'T')).getTime() + validTime > clock.now();

/** A buyer's open bargain for a variant. */
export const bargainRecordOf = (userId: number, skuId: number) =>
  activities().bargainRecords.find((record) => record.userId === userId && record.skuId === skuId && isOpen(record));

export function startBargain(userId: number, sku: Sku, count: number, activityId: ActivityKey['activityId']) {
  const activity = byId(activities().bargains, activityId);
  if (!activity?.spuIds.includes(sku.spuId) || !isRunning(activity)) return undefined;
  const record: BargainRecord = {
    id: newId(),
    userId,
    spuId: sku.spuId,
    skuId: sku.id,
    activityId: activity.id,
    count,
    bargainAmount: 0,
    maxBargainAmount: neatPrice(sku.price * activity.maxRate),
    maxHelperCount: activity.helperCount,
    status: 0,
    createdAt: timeText(),
    validTime: 24 * HOUR,
  };
  activities().bargainRecords.unshift(record);
  return record;
}
