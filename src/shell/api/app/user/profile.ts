import { get, post, type Id } from '../../endpoint';
import type { UserIdentity } from './team';

export interface UserDetail {
  id?: number;
  /** The sign-in name, a phone number; the store adds the masked `phone`. */
  username?: string;
  phone?: string;
  nickname?: string;
  avatar?: string;
  /** Code of `UserLevelEnum`. */
  level?: number;
  /** Code of `AllIdentityTypeEnum`. */
  currentIdentity?: number | null;
  identity?: UserIdentity | null;
  inviteCode?: string;
  roles?: { name: string }[];
  /** Points, exchange balance and commission balance. */
  coin: number;
  cardPoint?: number;
  point?: number;
  chatToken: string;
  /** The user's id in the chat service. */
  msgUserId?: number;
  /** The shop that the user manages at present. */
  shopId?: number;
  userAddress?: string;
}

/** The legal name and the ID number, given once; without an `idCard` they haven't been given yet. */
export interface RealNameInfo {
  realName?: string;
  idCard?: string;
}

/** How many there are of each; an absent one counts as 0. */
export interface MineCounters {
  unpay?: number;
  paid?: number;
  comment?: number;
  afterSale?: number;
  shopUnpay?: number;
  shopPaid?: number;
  shopComment?: number;
  shopAfterSale?: number;
  collection?: number;
  tracks?: number;
  voucherCount?: number;
  shopPoint?: number;
  /** What the wallet holds, in yuan. */
  userPoint?: number;
}

export interface MineStatistics {
  /** Chat messages. */
  unreadNum?: number | null;
  /** Who brought the user here. */
  superior?: { id: number; nickname: string } | null;
  /** Waits in the queue of free orders. */
  rewardQueueAmount?: number | null;
  /** Of the latest parcel; `logisticsTrace` is the JSON text of a `CourierTrace`. */
  logisticsCompany?: string | null;
  logisticsTrace?: string | null;
  productImage?: string | null;
  mineStatisticsVO?: MineCounters | null;
}

export const profile = {
  getUserDetail: get<undefined, UserDetail>('/user/getUserDetail'),
  getUserInfo: get<undefined, RealNameInfo>('/user/getUserInfo'),
  updateAvatar: get<{ avatar: string }, null>('/user/updateAvatar'),
  updateUserNickname: get<{ nickname: string }, null>('/user/updateUserNickname'),
  updateUserPhone: get<{ phone: string; code: string }, null>('/user/updateUserPhone'),
  updateUserIdCardAndRealName: post<Required<RealNameInfo>, null>('/user/updateUserIdCardAndRealName'),
  rebindWechat: post('/user/rebindWechat'),
  closeUser: get<undefined, null>('/user/closeUser'),
  deleteTourist: get('/user/deleteTourist'),
  getMineStatistics: get<undefined, MineStatistics>('/user/getMineStatistics'),
  getUserMessageEvent: get('/user/getUserMessageEvent'),
  getStaffCode: post<undefined, string>('/user/getStaffCode'),
  /** `type` is a code of `AllIdentityTypeEnum`. */
  switchIdentity: get<{ type: Id | undefined }, null>('/user/switchIdentity'),
  isBossOrOwner: get<undefined, boolean | null>('/user/isBossOrOwner'),
};
