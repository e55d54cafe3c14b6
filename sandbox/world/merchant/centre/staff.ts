import { Refusal } from '../../../endpoints';
import { clock, daysAgo, newId, lazyState, timeText } from '../../../state';
import type { User } from '../../account/accountRecord';
import { personal } from '../../account/personal';
import { DEMO_LOCAL_SHOP, DEMO_STORE, findShop, shops, type KeptShop } from '../../catalogue/shops/shops';

interface Clerk {
  id: number;
  shopId: number;
  userId: number;
  isCustomService: boolean;
  createdAt: string;
}

/** The third demo user stands at the counter of the local shop. */
const demo = {
  [DEMO_LOCAL_SHOP]: [3, 171, 172],
  [DEMO_STORE]: Array.from({ length: 13 }, (_, index) => 141 + index),
};

/** Each shop's newest first. */
const clerks = lazyState(() =>
  Object.entries(demo).flatMap(([shopId, userIds]) =>
    userIds.map((userId, index): Clerk => ({
      id: Number(shopId) * 100 + index,
      shopId: Number(shopId),
      userId,
      isCustomService: index % 6 === 1,
      createdAt: timeText(daysAgo(1.13 + index * 1.71)),
    })),
  ),
);

export const clerksOf = (shopId: number) => clerks().filter((clerk) => clerk.shopId === shopId);

export const shopsOfBoss = (user: User) => shops().filter(({ bossId }) => bossId === user.id);

/** As its boss, or as a clerk. */
export const worksFor = (user: User, shopId: number) => workplacesOf(user).some(({ id }) => id === shopId);

function workplacesOf(user: User): KeptShop[] {
  const employers = clerks().flatMap(({ userId, shopId }) => (userId === user.id ? findShop(shopId)! : []));
  return [...shopsOfBoss(user), ...employers];
}

/** The shop that a user's merchant replies are about: the chosen one, else their own, else the last they joined. */
export function findCurrentShop(user: User): KeptShop | undefined {
  const workplaces = workplacesOf(user);
  return workplaces.find(({ id }) => id === user.shopId) ?? workplaces[0];
}

/** Refuses people without a shop. */
export function currentShop(user: User): KeptShop {
  const shop = findCurrentShop(user);
  if (!shop) throw new Refusal('您还没有店铺');
  return shop;
}

export const isBoss = (user: User) => findCurrentShop(user)?.bossId === user.id;

/** The current shop, for what clerks may not do. */
export function ownShop(user: User): KeptShop {
  const shop = currentShop(user);
  if (shop.bossId !== user.id) throw new Refusal('只有店主可以进行此操作');
  return shop;
}

/** What the user's detail tells of all this. */
export const shopFieldsOf = (user: User) => ({
  shopId: findCurrentShop(user)?.id,
  roles: [
    ...(user.roles ?? []),
    ...(shopsOfBoss(user).length ? [{ name: 'ROLE_SHOP' }] : []),
    ...(clerks().some(({ userId }) => userId === user.id) ? [{ name: 'ROLE_CLERK' }] : []),
  ],
});

/** Takes in the person who shows this identity code. It is good once. */
export function addClerk(shop: KeptShop, code: string) {
  const { staffCodes } = personal();
  const { userId, expires = 0 } = staffCodes.get(code) ?? {};
  if (!userId || expires <= clock.now()) throw new Refusal('二维码无效或已过期');
  if (userId === shop.bossId) throw new Refusal('不能添加自己为店员');
  if (clerksOf(shop.id).some((clerk) => clerk.userId === userId)) throw new Refusal('该用户已是本店店员');
  staffCodes.delete(code);
  clerks().unshift({ id: newId(), shopId: shop.id, userId, isCustomService: false, createdAt: timeText() });
}

export function findClerk(shop: KeptShop, id: string): Clerk {
  const clerk = clerksOf(shop.id).find((one) => one.id === Number(id));
  if (!clerk) throw new Refusal('店员不存在');
  return clerk;
}

export const removeClerk = (clerk: Clerk) => void clerks().splice(clerks().indexOf(clerk), 1);
