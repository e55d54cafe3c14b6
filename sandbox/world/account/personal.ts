import { randomUUID } from 'node:crypto';
import type { LinkedStore } from '@/shell/api/app/mine';
import type { CollectedProduct, FollowedShop, FootprintRecord } from '@/shell/api/app/user';
import { clock, HOUR, newId, lazyState, timeText } from '../../state';
import { findSpu } from '../catalogue/goods';
import { sellerOf } from '../catalogue/sellers';
import { findStore } from '../catalogue/shops/shops';

/** Something that a user has kept, with its time. `target` is the id of the product or shop. */
interface Kept {
  id: number;
  userId: number;
  target: number;
  createdAt: string;
}

/** A row for each target, the newest first. */
const demo = (targets: number[], hoursBetween: number): Kept[] =>
  targets.map((target, index) => ({
    id: newId(),
    userId: 1,
    target,
    createdAt: timeText(clock.now() - (index + 0.4) * hoursBetween * HOUR),
  }));
const every = (count: number, step: number, from = 1) => Array.from({ length: count }, (_, i) => from + i * step);

export const personal = lazyState(() => ({
  favourites: demo(every(23, 6), 31),
  footprints: demo(every(28, 5, 2), 3),
  follows: demo(
    [...every(12, 1), ...every(8, 1, 101)].sort((a, b) => (a % 100) - (b % 100)),
    90,
  ),
  linkedStores: demo(every(12, 1), 200),
  /** Identity codes with whom they stand for and until when. */
  staffCodes: new Map<string, { userId: number; expires: number }>(),
}));

type List = Exclude<keyof ReturnType<typeof personal>, 'staffCodes'>;

export const keptBy = (userId: number, list: List) => personal()[list].filter((row) => row.userId === userId);

/** Keeps it once; `again` brings an old one to the front. */
export function keep(userId: number, list: List, target: number, again = false): Kept {
  const known = keptBy(userId, list).find((row) => row.target === target);
  if (known && !again) return known;
  const rows = personal()[list];
  if (known) rows.splice(rows.indexOf(known), 1);
  const row = { id: newId(), userId, target, createdAt: timeText() };
  rows.unshift(row);
  return row;
}

export function drop(userId: number, list: List, matches: (row: Kept) => boolean) {
  const world = personal();
  world[list] = world[list].filter((row) => row.userId !== userId || !matches(row));
}

const CODE_LIFE = 5 * 60 * 1000;

export function newStaffCode(userId: number): string {
  const code = randomUUID();
  personal().staffCodes.set(code, { userId, expires: clock.now() + CODE_LIFE });
  return code;
}

/** The server writes a footprint whenever a signed-in user opens a product, and keeps the newest 30. */
export function leaveFootprint(userId: number, spuId: number) {
  keep(userId, 'footprints', spuId, true);
  const kept = new Set(keptBy(userId, 'footprints').slice(0, 30));
  drop(userId, 'footprints', (row) => !kept.has(row));
}

/** A product as lists show it. */
function productOf(spuId: number) {
  const spu = findSpu(spuId);
  if (!spu) return undefined;
  const { categoryId, mainImage, name, minPrice, originalPrice, advertise, sales } = spu;
  return { categoryId, mainImage, name, minPrice, originalPrice, advertise: advertise ?? '', sales };
}

/** Rows of things that have left the platform stay out. */
const rowsOf = <Thing, Row>(
  userId: number,
  list: List,
  find: (target: number) => Thing | undefined,
  row: (kept: Kept, thing: Thing) => Row,
) =>
  keptBy(userId, list).flatMap((kept) => {
    const thing = find(kept.target);
    return thing ? [row(kept, thing)] : [];
  });

export const favouritesOf = (userId: number): CollectedProduct[] =>
  rowsOf(userId, 'favourites', productOf, ({ id, target }, product) => ({ id, spuId: target, ...product }));

export const footprintsOf = (userId: number): FootprintRecord[] =>
  rowsOf(userId, 'footprints', productOf, ({ id, target, createdAt }, product) => ({
    id,
    spuId: target,
    createdAt,
    ...product,
  }));

/** Online stores and local shops are followed through one endpoint, so their ids never meet. */
export const followedShopsOf = (userId: number, name = ''): FollowedShop[] =>
  rowsOf(userId, 'follows', sellerOf, ({ id, target, createdAt }, seller) => ({
    id,
    shopId: target,
    shopName: seller.name,
    shopAvatar: seller.avatar,
    shopType: seller.shopType,
    createdAt,
  })).filter(({ shopName }) => shopName.includes(name));

export const linkedStoresOf = (userId: number): LinkedStore[] =>
  rowsOf(userId, 'linkedStores', findStore, ({ id, target, createdAt }, { avatar, tenantNickname, description }) => ({
    id,
    tenantId: target,
    avatar,
    tenantNickname,
    description: description ?? '',
    createdAt,
  }));
