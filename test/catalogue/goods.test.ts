import { beforeEach, expect, test } from 'vitest';
import type { SpuQuery } from '@/shell/api/app/product';
import { clock, reseed } from '../../sandbox/state';
import { activities, activityOf, priceOf } from '../../sandbox/world/catalogue/activities';
import { findSku, findSpu, returnStock, searchSpus, takeStock } from '../../sandbox/world/catalogue/goods';

beforeEach(() => reseed());

const search = (query: Partial<SpuQuery>) => searchSpus({ pageNo: 1, pageSize: 10, ...query });

test('an absent, null or empty filter lets everything through, and numbers may be texts', () => {
  const all = search({});
  const nothing = {
    name: null,
    type: null,
    types: null,
    tenantId: '',
    tag: null,
    rid: null,
    minPrice: '',
    sortKey: null,
  };
  expect(search(nothing)).toEqual(all);
  expect(search({ type: '0', tenantId: '1', minPrice: '50' })).toEqual(search({ type: 0, tenantId: 1, minPrice: 50 }));
});

test.each<[string, Partial<SpuQuery>, (spu: ReturnType<typeof search>[number]) => boolean]>([
  ['type 0 is a filter, not "none"', { type: 0 }, ({ type }) => type === 0],
  ['several types', { types: [0, 4] }, ({ type }) => type === 0 || type === 4],
  ['every word of the search', { name: '苹果 5斤' }, ({ name }) => name.includes('苹果') && name.includes('5斤')],
  ['a store', { tenantId: 2 }, ({ tenantId }) => tenantId === 2],
  ['a tag', { tag: '热卖' }, ({ tagList }) => tagList!.split(',').includes('热卖')],
  [
    'a price range with both ends',
    { minPrice: 89, maxPrice: '99' },
    ({ minPrice }) => minPrice >= 89 && minPrice <= 99,
  ],
  ['a second-level category', { frontCategoryId: 101 }, ({ categoryId }) => String(categoryId).startsWith('101')],
])('the product list filters by %s', (_, query, fits) => {
  const found = search(query);
  expect(found.length).toBeGreaterThan(0);
  expect(found).toEqual(search({}).filter(fits));
});

test('prices sort as numbers in both directions', () => {
  const prices = search({ sortKey: 'min_price', sortType: 'asc' }).map(({ minPrice }) => minPrice);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  expect(search({ sortKey: 'min_price', sortType: 'desc' })[0]!.minPrice).toBe(prices.at(-1));
});

test('a flash sale lowers the price from its start to its end, and only for its goods', () => {
  const sale = activities().flashSales.find(({ id }) => id === 3)!;
  const key = { activityType: '11', activityId: '3' };
  const sku = findSku(sale.spuIds[0]! * 100 + 1)!;
  const outside = findSku(601)!;
  expect(priceOf(sku, key)).toBe(sku.price);
  clock.advance(7 * 60 * 60 * 1000);
  expect(priceOf(sku, key)).toBeLessThan(sku.price);
  expect(priceOf(outside, key)).toBe(outside.price);
  clock.advance(8 * 60 * 60 * 1000);
  expect(priceOf(sku, key)).toBe(sku.price);
});

test('a page opened without an activity shows no sale price that its buyer would not get', () => {
  const [spuId] = activities().flashSales.find(({ id }) => id === 2)!.spuIds;
  expect(activityOf(findSpu(spuId!)!, {})?.price).toBeUndefined();
});

test('stock is taken once, never below nothing, and comes back', () => {
  const sku = findSku(201)!;
  const { stock } = sku;
  takeStock(sku.id, stock);
  expect(() => takeStock(sku.id, 1)).toThrow('库存不足');
  returnStock(sku.id, stock);
  expect(sku.stock).toBe(stock);
  expect(() => takeStock(202, 1)).toThrow('该商品已下架');
});
