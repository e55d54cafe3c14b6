import type { CartLine, LineActivity, OrderItem } from '@/shell/api/app/order';
import type { Sku } from '@/shell/api/app/product';
import { needsBooking } from '@/widgets/data/localServices';
import { ActivityEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { lazyState } from '../../state';
import { activityOf, dealStockOf, priceOf } from '../catalogue/activities';
import { bargainRecordOf } from '../catalogue/bargains';
import { findProduct, findSku, findSpu, isSold } from '../catalogue/goods';
import { packagePriceOf } from '../catalogue/packages';
import { sellerOf } from '../catalogue/sellers';

type Item = Pick<OrderItem, 'skuId' | 'count' | 'activityType' | 'activityId'>;
interface Kept extends Item {
  userId: number;
}

/** The newest first. A variant has a line of its own for each activity that it was added under. */
const cart = lazyState((): Kept[] =>
  [101, 402, 701, 102, 4101, 4403, 202, 8501].map((skuId, index) => ({ userId: 1, skuId, count: index % 3 ? 1 : 2 })),
);

/** Absent, null and empty activities mean the same. */
const keyOf = ({ skuId, activityType, activityId }: Item) => [skuId, activityType, activityId].join('/');
const sameItem = (a: Item) => (b: Item) => keyOf(a) === keyOf(b);

/** The item names a flash sale, package or bargain that this buyer can't have at present. */
export function hasLapsed(userId: number, { skuId, activityType, activityId }: Item) {
  const type = String(activityType);
  if (type === ActivityEnum.PACKAGES) return packagePriceOf(skuId, activityId) === undefined;
  // What friends have cut holds for its day, also past the end of the activity.
  if (type === ActivityEnum.BARGAIN && bargainRecordOf(userId, skuId)) return false;
  if (type !== ActivityEnum.FLASH_SALE && type !== ActivityEnum.BARGAIN) return false;
  return !dealStockOf({ spuId: findSku(skuId)?.spuId ?? 0, activityType, activityId });
}

/** The item as it can be bought now: without a deal that has lapsed. */
export const asOffered = <Line extends Item>(userId: number, item: Line): Line =>
  hasLapsed(userId, item) ? { ...item, activityType: null, activityId: null } : item;

export function refuseUnbooked(sku: Sku, activityType: Item['activityType']) {
  if (needsBooking(sku.type, activityType)) throw new Refusal('该商品需预约购买');
}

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
  refuseUnbooked(sku, asOffered(userId, item).activityType);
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

export function dropBought(userId: number, items: Item[]) {
  const bought = items.map((item) => asOffered(userId, item));
  dropFromCart(userId, (line) => bought.some(sameItem(asOffered(userId, line))));
}
