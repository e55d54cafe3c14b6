import type { CartLine, LineActivity, OrderItem } from '@/shell/api/app/order';
import type { Sku } from '@/shell/api/app/product';
import { Refusal } from '../../endpoints';
import { part } from '../../part';
import { activityOf, priceOf } from '../catalogue/activities';
import { findProduct, findSku, findSpu, isSold } from '../catalogue/goods';
import { sellerOf } from '../catalogue/sellers';

type Item = Pick<OrderItem, 'skuId' | 'count' | 'activityType' | 'activityId'>;
interface Kept extends Item {
  userId: number;
}

/** The newest first. A variant has a line of its own for each activity that it was added under. */
export const cart = part((): Kept[] =>
  [101, 402, 701, 102, 4101, 4403, 202, 8501].map((skuId, index) => ({ userId: 1, skuId, count: index % 3 ? 1 : 2 })),
);

/** Absent, null and empty activities mean the same. */
const keyOf = ({ skuId, activityType, activityId }: Item) => [skuId, activityType, activityId].join('/');
const sameItem = (a: Item) => (b: Item) => keyOf(a) === keyOf(b);

/** What a variant costs under an activity, and how many of it one person gets. */
export function lineActivity(sku: Sku, key: Pick<Item, 'activityType' | 'activityId'>): LineActivity {
  if (!key.activityType) return {};
  const limit = activityOf(findSpu(sku.spuId)!, key)?.limitCount || Infinity;
  return { ...key, price: priceOf(sku, key), stock: Math.min(sku.stock, limit) };
}

export const cartOf = (userId: number): CartLine[] =>
  cart().flatMap((item) => {
    const sku = item.userId === userId && findSku(item.skuId);
    if (!sku) return [];
    const { tenantId } = sku;
    const hidden = findSpu(sku.spuId)!.hidden || sku.hidden;
    const activity = lineActivity(sku, { activityType: item.activityType, activityId: item.activityId });
    return { tenantId, tenantNickname: sellerOf(tenantId).name, count: item.count, sku: { ...sku, hidden }, activity };
  });

/** Lists add a product without naming a variant. */
export function addToCart(userId: number, { skuId, spuId, count, activityType, activityId }: Partial<OrderItem>) {
  const sku = skuId ? findSku(skuId) : findProduct(spuId ?? 0)?.skus.find((one) => isSold(one) && one.stock > 0);
  if (!sku || !isSold(sku)) throw new Refusal('该商品已下架');
  const item = { userId, skuId: sku.id, count: Number(count) || 1, activityType, activityId };
  const known = cart().find((line) => line.userId === userId && sameItem(item)(line));
  const total = item.count + (known?.count ?? 0);
  if (total > sku.stock) throw new Refusal('库存不足');
  if (known) known.count = total;
  else cart().unshift(item);
}

/** Takes lines out of a user's cart. */
export function dropFromCart(userId: number, matches: (item: Item) => boolean) {
  const kept = cart().filter((line) => line.userId !== userId || !matches(line));
  cart().splice(0, Infinity, ...kept);
}

export const dropBought = (userId: number, items: Item[]) => dropFromCart(userId, (line) => items.some(sameItem(line)));
