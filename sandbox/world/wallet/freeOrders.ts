import type { FreeOrderRewardRecord, RewardQueueEntry } from '@/shell/api/app/user';
import { DecimalMath } from '@/shell/money';
import { DetailType, RewardTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { pictureUrl, soundUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { clock, daysAgo, lazyState, timeText } from '../../state';
import { findUser } from '../account/accounts';
import { products } from '../catalogue/goods';
import { sellerOf } from '../catalogue/sellers';
import { paidFor } from '../checkout/aftersale/afterSaleRecord';
import type { KeptOrder } from '../checkout/orders/orderRecord';
import { movePoint, seedCommission } from './commission';

export type RewardState = 'waiting' | 'paid' | 'cancelled';

interface Reward {
  userId: number;
  /** Code of `RewardTypeEnum`. */
  rewardType: number;
  state: RewardState;
  amount: number;
  /** When it joined the queue or, once it is paid, when that was. */
  time: number;
  goods?: { orderSkuId?: number; tenantId: number; name: string };
}

function demoRewards(): Reward[] {
  const free = [...products().values()].filter(({ spu }) => spu.type === SpuTypeEnum.NORMAL && spu.minPrice < 200);
  const stateOf = (index: number) => (index < 3 ? 'waiting' : index === 5 ? 'cancelled' : 'paid');
  const subsidies = free.slice(0, 12).map(({ spu, skus }, index): Reward => {
    const goods = { tenantId: spu.tenantId, name: spu.name };
    const time = daysAgo(2.3 + index * 6.1);
    return { userId: 1, rewardType: RewardTypeEnum.SPU, state: stateOf(index), amount: skus[0]!.price, time, goods };
  });
  const invitations = Array.from({ length: 6 }, (_, index): Reward => {
    const time = daysAgo(4.7 + index * 9.2);
    return { userId: 1, rewardType: RewardTypeEnum.MEMBER_INVITE, state: stateOf(index + 1), amount: 8.8, time };
  });
  return [...subsidies, ...invitations];
}

const tradeTypeOf = ({ rewardType }: Reward) =>
  rewardType === RewardTypeEnum.SPU ? DetailType.REWARD_QUEUE_COMMISSION : DetailType.MEMBER_INVITE_COMMISSION;

seedCommission(() =>
  demoRewards()
    .filter(({ state }) => state === 'paid')
    .map((one) => ({ userId: one.userId, tradeType: tradeTypeOf(one), amount: one.amount, time: one.time })),
);

const paidLately: [nickname: string, amount: number][] = [
  ['暖阳', 59.9],
  ['柚子妈妈', 128],
  ['山野清风', 35.9],
  ['一颗小橙子', 89],
  ['老周', 46.8],
  ['南方有乔木', 199],
];

export const freeOrders = lazyState(() => ({
  /** The newest first. */
  rewards: demoRewards(),
  announced: paidLately.map(([userNickname, amount], index): RewardQueueEntry => ({
    userType: index === 4 ? 1 : 0,
    userNickname,
    userAvatar: pictureUrl(`avatar/${11 + index}.png`),
    amount,
    audioUrl: index === 2 ? null : soundUrl(index),
  })),
  /** The users who have turned the voice on. */
  listeners: new Set<number>(),
}));

export const rewardsOf = (userId: number, rewardType: number, state?: RewardState) =>
  freeOrders().rewards.filter(
    (one) => one.userId === userId && one.rewardType === rewardType && (!state || one.state === state),
  );

/** The next to be paid first. */
const queueOf = (rewardType: number) =>
  freeOrders()
    .rewards.filter((one) => one.rewardType === rewardType && one.state === 'waiting')
    .reverse();

export function rewardRecord(reward: Reward): FreeOrderRewardRecord {
  const { rewardType, state, amount, time, goods } = reward;
  return {
    ...(goods && { shopId: goods.tenantId, shopName: sellerOf(goods.tenantId).name, spuName: goods.name }),
    rewardType,
    rewardStatus: state === 'paid' ? 1 : 0,
    queueStatus: state === 'cancelled' ? 2 : 1,
    amount,
    freeTime: timeText(time),
    currentQueue: queueOf(rewardType).indexOf(reward) + 1,
  };
}

/** The free-order goods of an order that has been paid join the queue. */
export function queueFreeGoods(order: KeptOrder) {
  const { userId, tenantId, orderSkuList } = order;
  for (const line of orderSkuList) {
    const amount = paidFor(order, line);
    if (line.spuType !== SpuTypeEnum.NORMAL || !amount) continue;
    freeOrders().rewards.unshift({
      userId,
      rewardType: RewardTypeEnum.SPU,
      state: 'waiting',
      amount,
      time: clock.now(),
      goods: { orderSkuId: line.id, tenantId, name: line.productName },
    });
  }
}

const queuedGoods = (orderSkuId: number) =>
  queueOf(RewardTypeEnum.SPU).find(({ goods }) => goods?.orderSkuId === orderSkuId);

/** Goods that are refunded leave the queue. */
export function cancelFreeGoods(orderSkuId: number) {
  const reward = queuedGoods(orderSkuId);
  if (reward) reward.state = 'cancelled';
}

/** Nobody is subsidised for what they have got back already. */
export function lowerFreeGoods(orderSkuId: number, refunded: number) {
  const reward = queuedGoods(orderSkuId);
  if (reward) reward.amount = DecimalMath.sub(reward.amount, refunded);
}

export const freeOrderHandles = {
  /** Pays the subsidy that is next in the queue, and announces it. */
  payFreeOrder() {
    const [reward] = queueOf(RewardTypeEnum.SPU);
    if (!reward) throw new Refusal('没有等待免单的记录');
    const user = findUser(reward.userId)!;
    movePoint(user, tradeTypeOf(reward), reward.amount, { remark: reward.goods?.name });
    Object.assign(reward, { state: 'paid', time: clock.now() });
    const { announced } = freeOrders();
    const { nickname: userNickname = '', avatar: userAvatar = '' } = user;
    announced.push({
      userType: 0,
      userNickname,
      userAvatar,
      amount: reward.amount,
      audioUrl: soundUrl(announced.length),
    });
  },
};
