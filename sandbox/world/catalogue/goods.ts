import type { Sku, Spu, SpuDetail, SpuQuery } from '@/shell/api/app/product';
import { soldCount } from '@/widgets/data/records';
import { DeletedEnum, HiddenEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { lazyState } from '../../state';
import { secondLevelOf } from '../merchant/goods/backCategories';
import { demoProducts } from './demoProducts';
import type { Product } from './productRecord';

export const products = lazyState(demoProducts);

export const findProduct = (id: number | string) => products().get(Number(id));
export const findSpu = (id: number | string) => findProduct(id)?.spu;

export const skusById = lazyState(
  () => new Map([...products().values()].flatMap(({ skus }) => skus.map((sku) => [sku.id, sku] as const))),
);

/** Also finds variants that are no longer sold: carts and orders still show them. */
export const findSku = (id: number | string) => skusById().get(Number(id));

const onShelf = (one?: Pick<Spu, 'hidden' | 'deleted'>) =>
  one?.hidden === HiddenEnum.SHELVES && one.deleted === DeletedEnum.BEING;
export const isSold = (sku: Sku) => onShelf(sku) && onShelf(findSpu(sku.spuId));
export const isOnSale = (spuId: number) => !!findProduct(spuId)?.skus.some(isSold);

/** Refuses when there isn't enough; counts what is sold. */
export function takeStock(skuId: number, count: number) {
  const sku = findSku(skuId);
  if (!sku || !isSold(sku)) throw new Refusal('该商品已下架');
  if (sku.stock < count) throw new Refusal('库存不足');
  sku.stock -= count;
  findSpu(sku.spuId)!.sales += count;
}

export function returnStock(skuId: number, count: number) {
  const sku = findSku(skuId);
  if (!sku) return;
  sku.stock += count;
  findSpu(sku.spuId)!.sales -= count;
}

/** A product without what only its own page shows. */
export function rowOf({ imageList: _, content: __, video: ___, ...row }: SpuDetail): Spu {
  return row;
}

/** What the operators have given a higher sort value comes first. */
export const bySorts = (a: { sorts?: number | null }, b: { sorts?: number | null }) => (b.sorts ?? 0) - (a.sorts ?? 0);

/** Mixes the categories, as the platform does where nobody asks for an order. */
const rank = ({ spu: { id } }: Product) => (id * 116) % 307;
const given = (value: unknown): value is string | number => value !== undefined && value !== null && value !== '';

/** People leave words out: "降噪耳机" finds "降噪蓝牙耳机" too. */
const finds = (word: string, name: string) =>
  name.includes(word) || (word.length > 3 && name.includes(word.slice(0, 2)) && name.includes(word.slice(2)));

const sortValues = { sales: soldCount, min_price: ({ minPrice }: Spu) => minPrice };

export function searchSpus(query: SpuQuery): Spu[] {
  const { name, type, types, tenantId, frontCategoryId, rid, backCategoryId, tag, minPrice, maxPrice } = query;
  const words = (name ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const is = (wanted: unknown, value: number) => !given(wanted) || Number(wanted) === value;

  const found = [...products().values()].filter(
    ({ spu, skus, frontCategories }) =>
      skus.some(isSold) &&
      words.every((word) => finds(word, spu.name.toLowerCase())) &&
      is(type, spu.type) &&
      (!types?.length || types.map(Number).includes(spu.type)) &&
      is(tenantId, spu.tenantId) &&
      // A third level holds too few goods to offer as similar ones, so its neighbours count too.
      (!given(backCategoryId) || secondLevelOf(Number(backCategoryId)) === secondLevelOf(spu.categoryId)) &&
      [frontCategoryId, rid].every((id) => !given(id) || frontCategories.includes(Number(id))) &&
      (!tag || (spu.tagList ?? '').split(',').includes(tag)) &&
      (!given(minPrice) || spu.minPrice >= Number(minPrice)) &&
      (!given(maxPrice) || spu.minPrice <= Number(maxPrice)),
  );
  const value = query.sortKey && query.sortKey !== 'default' && sortValues[query.sortKey];
  const direction = query.sortType === 'asc' ? 1 : -1;
  found.sort(
    (a, b) => (value ? direction * (value(a.spu) - value(b.spu)) : 0) || bySorts(a.spu, b.spu) || rank(a) - rank(b),
  );
  return found.map(({ spu }) => ({ ...rowOf(spu), ...(query.wantPv && { pv: soldCount(spu) * 7 + spu.id }) }));
}
