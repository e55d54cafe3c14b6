import { get, post, type Page, type PageQuery } from '../../endpoint';

/** A subsidy for free-order goods, or the reward for a newcomer's first purchase. */
export interface FreeOrderRewardRecord {
  shopId?: number;
  shopName?: string;
  spuName?: string;
  /** Code of `RewardTypeEnum`. */
  rewardType: number;
  /** 1 once it is paid. */
  rewardStatus: number;
  /** 2 when it is cancelled. */
  queueStatus: number;
  amount?: number;
  freeTime?: string;
  /** Its place in the queue. */
  currentQueue?: number | null;
}

export interface RewardQuery extends PageQuery {
  rewardType: number;
  /** 0 paid, 1 waiting, null all. */
  type: number | null;
}

/** A subsidy that somebody has just been paid. */
export interface RewardQueueEntry {
  /** Only those of 0 are announced. */
  userType: number;
  userNickname: string;
  userAvatar: string;
  amount: number;
  audioUrl?: string | null;
  /** The viewer's setting: 1 on, 0 off. */
  isVoiceOn?: number | null;
}

export interface RewardTotals {
  /** Paid so far. */
  freeOrderMoney?: number;
  /** Still waiting. */
  noFreeOrderMoney?: number;
}

/** The invited newcomers who have bought, by the state of their reward. */
export interface InviteRewardCounts {
  rewardCount?: number;
  noRewardCount?: number;
  cancelRewardCount?: number;
}

export const freeOrders = {
  getRewardQueue: get<undefined, RewardQueueEntry[] | null>('/user/getRewardQueue'),
  getFreeOrderMoney: get<{ rewardType?: number } | undefined, RewardTotals | null>('/user/getFreeOrderMoney'),
  getFreeOrderPage: post<RewardQuery, Page<FreeOrderRewardRecord>>('/user/getFreeOrderPage'),
  /** Flips the user's setting. */
  editVoiceSet: get<undefined, null>('/user/editVoiceSet'),
  getMyInviteFirstBuyStatistics: get<undefined, InviteRewardCounts | null>('/user/getMyInviteFirstBuyStatistics'),
};
