import type { FarmTask } from '@/shell/api/app/farm';
import type { Id } from '@/shell/api/endpoint';
import { config } from '@/shell/config';
import { formatTime } from '@/widgets/data/time';
import { OrderStatusEnum, SpuTypeEnum } from '@/widgets/enums';
import { FarmTaskKindEnum as Kind, FarmTypeEnum } from '@/widgets/enums/farm';
import { pictureUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { clock, lazyState } from '../../../state';
import { inviteesOf } from '../../account/people';
import { orders } from '../../checkout/orders/orders';
import { link } from '../../home/pages';
import { hasSignedInToday, signInsOf } from '../signIns';
import { mailReward, moveSupply, playerOf, supplyOf, Trade } from './players';

interface KeptTask extends FarmTask {
  type: number;
}
interface Claim {
  userId: number;
  task: KeptTask;
  /** What the user had done of it before: that doesn't count. */
  before: number;
  finishedOn?: string;
}

const SIGN_INS_IN_ALL = 3;
const page = (url: string) => ({ feature: JSON.stringify({ url }) });

type Row = [kind: number, icon: string, name: string, description: string, reward: number, more?: Partial<FarmTask>];
const rows = (): Row[] => [
  [Kind.SIGN_IN, 'spiral-calendar', '每日签到', '每天签到一次即可完成', 1],
  [Kind.VIEW_URL, 'high-voltage', '逛逛限时秒杀', '看看今天的秒杀好物', 1, page(link('home/flashSale'))],
  [Kind.ALL_FREE_SPU, 'party-popper', '免单商城下一单', '购买任意免单商品', 5],
  [Kind.INVITE, 'red-envelope', '邀请1位好友', '好友注册成功即可完成', 8, { limitCount: 10 }],
  [
    Kind.TARGET_FREE_SPU,
    'shopping-bags',
    '购买今日推荐',
    '购买指定的免单商品',
    10,
    { relateId: 201, stock: 32, limitCount: 1 },
  ],
  [Kind.SIGN_IN_CUMULATIVE, 'alarm-clock', `累计签到${SIGN_INS_IN_ALL}天`, '领取任务后开始计算', 3, { limitCount: 4 }],
  [Kind.ALL_SHOP_SPU, 'convenience-store', '到店消费一次', '在附近商家任意下单', 5],
  [
    Kind.TARGET_SHOP_SPU,
    'hot-beverage',
    '体验到店好物',
    '购买指定的到店商品',
    6,
    { relateId: 401, stock: 18, limitCount: 2 },
  ],
  [Kind.POSTER, 'framed-picture', '分享邀请海报', '把你的专属海报发给好友', 2],
  [Kind.VIEW_URL, 'admission-tickets', '去领券中心看看', '好券天天有，先领再买', 1, page(link('home/couponList'))],
  [
    Kind.VIEW_URL,
    'couch-and-lamp',
    '浏览好物系列',
    '发现让家变温柔的好物',
    0.5,
    page(link('customPage', { id: config.goodsCustom })),
  ],
];

/** Both games offer the same. */
const tasks = lazyState(() =>
  Object.values(FarmTypeEnum).flatMap((type) =>
    rows().map(([kind, icon, name, description, reward, more], index): KeptTask => {
      const counts = { stock: 9000, sales: 168, limitCount: 365 };
      const mainImage = pictureUrl(`icon/${icon}.png`);
      return { id: type * 100 + index + 1, type, kind, name, description, reward, mainImage, ...counts, ...more };
    }),
  ),
);
const claims = lazyState((): Claim[] => []);

const today = () => formatTime(clock.now(), 'yyyyMMdd');
const claimsOf = (userId: number) => claims().filter((claim) => claim.userId === userId);

/** A finished task is offered again on the next day, until the user's limit is reached. */
function standingClaim(userId: number, task: KeptTask) {
  const made = claimsOf(userId).filter((claim) => claim.task === task);
  const last = made.at(-1);
  return !last?.finishedOn || last.finishedOn === today() || made.length >= task.limitCount ? last : undefined;
}

const paid: number[] = [OrderStatusEnum.PAID, OrderStatusEnum.COMMENT, OrderStatusEnum.DONE];
const purchases = (userId: number, spuType: number, spuId?: number) =>
  orders()
    .filter((order) => order.userId === userId && paid.includes(order.status))
    .flatMap(({ orderSkuList }) => orderSkuList)
    .filter((line) => (spuId ? line.spuId === spuId : line.spuType === spuType)).length;

/** How often the user has done what a task asks for, as far as the server sees it by itself. */
function deeds(userId: number, { kind, relateId }: KeptTask): number {
  switch (kind) {
    case Kind.INVITE:
      return inviteesOf(userId).length;
    case Kind.ALL_FREE_SPU:
    case Kind.TARGET_FREE_SPU:
      return purchases(userId, SpuTypeEnum.NORMAL, relateId);
    case Kind.ALL_SHOP_SPU:
    case Kind.TARGET_SHOP_SPU:
      return purchases(userId, SpuTypeEnum.SHOP, relateId);
    case Kind.SIGN_IN:
    case Kind.SIGN_IN_CUMULATIVE:
      return signInsOf(userId).length;
    default:
      return 0;
  }
}

function finish(claim: Claim) {
  const { userId, task } = claim;
  claim.finishedOn = today();
  moveSupply(playerOf(userId), supplyOf(task.type), Trade.REWARD, task.reward);
  mailReward(playerOf(userId), task.type, task.name, task.reward);
  task.stock = Math.max(0, task.stock - 1);
  task.sales++;
}

/** The user's record, after the tasks that were done meanwhile have been paid. */
export function rewardedPlayer(userId: number) {
  for (const claim of claimsOf(userId).filter(({ finishedOn }) => !finishedOn)) {
    const needed = claim.task.kind === Kind.SIGN_IN_CUMULATIVE ? SIGN_INS_IN_ALL : 1;
    if (deeds(userId, claim.task) - claim.before >= needed) finish(claim);
  }
  return playerOf(userId);
}

export function tasksOf(userId: number, type: number): FarmTask[] {
  rewardedPlayer(userId);
  return tasks()
    .filter((task) => task.type === type)
    .map((task) => {
      const claim = standingClaim(userId, task);
      return { ...task, userTask: claim ? { status: claim.finishedOn ? 1 : 0 } : null };
    });
}

export function claimTask(userId: number, taskId: Id) {
  const task = tasks().find(({ id }) => id === Number(taskId));
  if (!task) throw new Refusal('任务不存在');
  if (standingClaim(userId, task)) throw new Refusal('任务已领取');
  if (task.stock <= 0) throw new Refusal('任务已被领完');
  // Today's sign-in can't be repeated, so it counts.
  const counted = task.kind === Kind.SIGN_IN && hasSignedInToday(userId) ? 1 : 0;
  claims().push({ userId, task, before: deeds(userId, task) - counted });
}

function openClaim(userId: number, taskId: Id) {
  const claim = claimsOf(userId).find(({ task, finishedOn }) => task.id === Number(taskId) && !finishedOn);
  if (!claim) throw new Refusal('任务未领取或已完成');
  return claim;
}

/** The app's word is taken only for opened links. */
export function reportOpenedLink(userId: number, taskId: Id) {
  const claim = openClaim(userId, taskId);
  if (claim.task.kind !== Kind.VIEW_URL) throw new Refusal('任务还未完成');
  finish(claim);
}

export const farmTaskHandles = {
  /** Finishes a claimed task of any kind, such as sharing a poster. */
  finishFarmTask: ({ userId = 1, taskId }: { userId?: number; taskId: number }) => finish(openClaim(userId, taskId)),
};
