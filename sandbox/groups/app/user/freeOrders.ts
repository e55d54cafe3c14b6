/*
 * Shows the announced free orders with the caller's voice setting, and sums, pages and counts the
 * caller's rewards by state. The voice setting is membership in the shared listeners set, which
 * editVoiceSet changes and getRewardQueue reads.
 */
import { freeOrders as endpoints } from '@/shell/api/app/user/freeOrders';
import { RewardTypeEnum } from '@/widgets/enums';
import { answer, paged } from '../../../endpoints';
import { freeOrders, rewardRecord, rewardsOf, type RewardState } from '../../../world/wallet/freeOrders';
import { sumOf } from '../../../world/sums';

export const userFreeOrders = answer(endpoints, {
  getRewardQueue(_, { visitor }) {
    const { announced, listeners } = freeOrders();
    // The queue can be read without a visitor; isVoiceOn is then empty, and otherwise 1 or 0.
    return announced.map((entry) => ({ ...entry, isVoiceOn: visitor && Number(listeners.has(visitor.id)) }));
  },
  editVoiceSet(_, { user }) {
    const { listeners } = freeOrders();
    // delete tells whether the user was in the set, so each call flips the setting: the first adds
    // the user, the next removes them.
    if (!listeners.delete(user.id)) listeners.add(user.id);
    return null;
  },
  getFreeOrderMoney({ rewardType }, { user }) {
    // Without a rewardType the sums are those of SPU rewards.
    const total = (state: RewardState) => sumOf(rewardsOf(user.id, Number(rewardType ?? RewardTypeEnum.SPU), state));
    return { freeOrderMoney: total('paid'), noFreeOrderMoney: total('waiting') };
  },
  getFreeOrderPage({ rewardType, type, ...page }, { user }) {
    // 0 selects paid and 1 waiting; with any other value no state is passed on.
    const state = type === 0 ? 'paid' : type === 1 ? 'waiting' : undefined;
    return paged(rewardsOf(user.id, rewardType, state).map(rewardRecord), page);
  },
  getMyInviteFirstBuyStatistics(_, { user }) {
    const count = (state: RewardState) => rewardsOf(user.id, RewardTypeEnum.MEMBER_INVITE, state).length;
    return { rewardCount: count('paid'), noRewardCount: count('waiting'), cancelRewardCount: count('cancelled') };
  },
});
