/*
 * Declares the calls under `/user/` as one flat object, with the shapes that they send and
 * receive. Each entry binds a path to `get` or `post`; where type arguments are given, the first
 * is the request and the second the reply. A request of `undefined` means that there is nothing to
 * send, and a reply of `null` that no data comes back. Entries without type arguments leave both
 * to the declarations in `endpoint`.
 */
import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { AddressFeature, UserAddress } from './order';

/**
 * Just `coin` and `chatToken` are required. The other fields may be absent, so code that shows a
 * nickname or compares a level needs a fallback.
 */
export interface UserDetail {
  id?: number;
  /** The sign-in name, a phone number; the store adds the masked `phone`. */
  username?: string;
  /**
   * Masked, so it can't stand in where the full number is needed; `username` holds that.
   */
  phone?: string;
  nickname?: string;
  avatar?: string;
  /** Code of `UserLevelEnum`. */
  level?: number;
  /** Code of `AllIdentityTypeEnum`. */
  currentIdentity?: number | null;
  inviteCode?: string;
  /**
   * Objects rather than bare strings: a role check compares `name`, and has to cope with an absent
   * list.
   */
  roles?: { name: string }[];
  /** Points, exchange balance and commission balance. */
  coin: number;
  /**
   * The exchange balance, the quantity that `CardFlowRecord.cardPoint` reports after a movement.
   */
  cardPoint?: number;
  /**
   * The commission balance, despite the name; the points are in `coin`.
   */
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
  /**
   * Optional because this type describes the reply of `getUserInfo`. When the data is sent,
   * `updateUserIdCardAndRealName` wraps it in `Required`, so both fields must be there.
   */
  realName?: string;
  idCard?: string;
}

/** How many there are of each; an absent one counts as 0. */
export interface MineCounters {
  /**
   * A reply of `{ paid: 2 }` leaves this undefined, and `undefined + 2` is NaN, so apply the
   * fallback of 0 before adding counts up.
   */
  unpay?: number;
  paid?: number;
  comment?: number;
  afterSale?: number;
  /**
   * The four counts with the prefix `shop` are separate from the four above; neither set can serve
   * as a fallback for the other.
   */
  shopUnpay?: number;
  shopPaid?: number;
  shopComment?: number;
  shopAfterSale?: number;
  collection?: number;
  tracks?: number;
  voucherCount?: number;
  /** What the wallet holds, in yuan. */
  userPoint?: number;
}
/**
 * Each field may be absent or null, so even an empty object is a valid reply. A check with `!=
 * null` covers both cases at once.
 */
export interface MineStatistics {
  /** Chat messages. */
  unreadNum?: number | null;
  /** Who brought the user here. */
  superior?: { id: number; nickname: string } | null;
  /** Waits in the queue of free orders. */
  rewardQueueAmount?: number | null;
  /** Of the latest parcel; `logisticsTrace` is the JSON text of a `CourierTrace`. */
  logisticsCompany?: string | null;
  /**
   * It has to go through `JSON.parse` before use. Check for a value first: `JSON.parse(undefined)`
   * throws, while `JSON.parse(null)` gives null, which fails later when a field is read.
   */
  logisticsTrace?: string | null;
  productImage?: string | null;
  /**
   * The object may be missing as well as its fields, so a count needs both guards, as in
   * `mineStatisticsVO?.paid ?? 0`.
   */
  mineStatisticsVO?: MineCounters | null;
}

/**
 * A row of `getCollectionPage`. `createCollection` takes a `spuId` and replies with an `id`, and
 * `deleteCollection` takes an `id`, so code that toggles a favourite has to keep that reply to be
 * able to undo it.
 */
export interface CollectedProduct {
  /** The favourite, not the product. */
  id: number;
  /**
   * The product. It is a number just like `id`, so the compiler won't notice when the two are
   * mixed up.
   */
  spuId: number;
  mainImage: string;
  name: string;
  /**
   * None of the three prices is guaranteed, so display code needs an order of preference and a
   * case for no price at all.
   */
  minPrice?: number;
  price?: number;
  originalPrice?: number;
  advertise?: string;
  sales?: number;
}
/**
 * A row of `getTracksPage`. Unlike a favourite it has a single price, and that one is required.
 */
export interface FootprintRecord {
  id: number;
  spuId: number;
  /** The product's back-office category. */
  categoryId: number;
  mainImage: string;
  name: string;
  minPrice: number;
  createdAt: string;
}
/**
 * A row of `getShopCollectionPage`. Following and unfollowing both go by `shopId`, not by the
 * row's own `id`, which differs from how a favourite is deleted.
 */
export interface FollowedShop {
  id: number;
  /** The tenant id of an online store, or the id of a local shop. */
  shopId: number;
  shopName: string;
  shopAvatar: string;
  /** Code of `NewShopTypeEnum`. */
  shopType: number;
  createdAt: string;
}

/** A movement of the exchange balance. */
export interface CardFlowRecord {
  id: number;
  /** Code of `CardTradeTypeEnum`. */
  tradeType: number;
  /** Code of `BillEnum`. */
  type: number;
  /**
   * Of this movement alone. `cardPoint` already includes it, so adding the two would count it
   * twice.
   */
  amount: number;
  /** The balance afterwards. */
  cardPoint: number;
  remark: string;
  createdAt: string;
}

/**
 * The `get` entries come first and the `post` entries after them, so calls on one subject can
 * stand far apart: addresses are read and deleted in the first part but saved by `editUserAddress`
 * in the second. That call drops the required `id` of `UserAddress` and adds it back as optional,
 * so it accepts an address with or without one. `get` also serves calls that change data, such as
 * `closeUser` and `updateAvatar`, so don't take an entry for a harmless read because of its
 * method. Several lists may come back as null and need a fallback before they are looped over.
 */
export const user = {
  getUserDetail: get<undefined, UserDetail>('/user/getUserDetail'),
  getUserInfo: get<undefined, RealNameInfo>('/user/getUserInfo'),
  deleteShopCollection: get<{ shopId: Id }, null>('/user/deleteShopCollection'),
  deleteTourist: get('/user/deleteTourist'),
  createUserCollection: get('/user/createUserCollection'),
  getUserMoneyInfo: get('/user/getUserMoneyInfo'),
  getUserCouponDetail: get('/user/getUserCouponDetail'),
  getCouponByShareCode: get('/user/getCouponByShareCode'),
  updateAvatar: get<{ avatar: string }, null>('/user/updateAvatar'),
  updateUserNickname: get<{ nickname: string }, null>('/user/updateUserNickname'),
  updateUserPhone: get<{ phone: string; code: string }, null>('/user/updateUserPhone'),
  getUserAddress: get<{ id: Id }, UserAddress>('/user/getUserAddress'),
  getUserMessageEvent: get('/user/getUserMessageEvent'),
  getCouponById: get('/user/getCouponById'),
  getCouponDetail: get('/user/getCouponDetail'),
  createWantTravel: get('/user/createWantTravel'),
  closeUser: get<undefined, null>('/user/closeUser'),
  getMainUserAddress: get<undefined, UserAddress | null>('/user/getMainUserAddress'),
  getUserAddressList: get<undefined, UserAddress[] | null>('/user/getUserAddressList'),
  deleteUserAddress: get<{ id: Id }, null>('/user/deleteUserAddress'),
  createTracks: get('/user/createTracks'),
  deleteTracks: get<{ id: Id }, null>('/user/deleteTracks'),
  getMineStatistics: get<undefined, MineStatistics>('/user/getMineStatistics'),
  createCollection: get<{ spuId: Id }, { id: number }>('/user/createCollection'),
  deleteCollection: get<{ id: Id }, null>('/user/deleteCollection'),
  getCollection: get('/user/getCollection'),
  getSearchHistory: get<undefined, { content: string }[] | null>('/user/getSearchHistory'),
  clearSearchHistory: get<undefined, null>('/user/clearSearchHistory'),
  deleteTrack: get('/user/deleteTrack'),
  getLastReservation: get('/user/getLastReservation'),
  cancelReservation: get('/user/cancelReservation'),
  getRewardQueue: get('/user/getRewardQueue'),
  getFreeOrderMoney: get('/user/getFreeOrderMoney'),
  getTotalUserCommission: get('/user/getTotalUserCommission'),
  getUserGroupByIdentityType: get('/user/getUserGroupByIdentityType'),
  getUserDirectPushNumberStatistics: get('/user/getUserDirectPushNumberStatistics'),
  getUserCommission: get('/user/getUserCommission'),
  getPromotionIncomeAndTotalAmount: get('/user/getPromotionIncomeAndTotalAmount'),
  getAvgPromotionIncome: get('/user/getAvgPromotionIncome'),
  getPromotionIncomeChange: get('/user/getPromotionIncomeChange'),
  getPromotionIncomeStatistics: get('/user/getPromotionIncomeStatistics'),
  getPromotionIdentityValue: get('/user/getPromotionIdentityValue'),
  getHistoryAward: get('/user/getHistoryAward'),
  getRewardQueueLately: get('/user/getRewardQueueLately'),
  getPromotionAwardDetail: get('/user/getPromotionAwardDetail'),
  editVoiceSet: get('/user/editVoiceSet'),
  getShopApply: get('/user/getShopApply'),
  getCatalogList: get('/user/getCatalogList'),
  getCardFlowCurrentMonth: get('/user/getCardFlowCurrentMonth'),
  getUserCommissionRank: get('/user/getUserCommissionRank'),
  getChampionByRankType: get('/user/getChampionByRankType'),
  getMyBusinessCard: get('/user/getMyBusinessCard'),
  getTotalUserAgentCommission: get('/user/getTotalUserAgentCommission'),
  isBossOrOwner: get('/user/isBossOrOwner'),
  getAreaApplyList: get('/user/getAreaApplyList'),
  cancelAreaApply: get('/user/cancelAreaApply'),
  getAreaApplyDetail: get('/user/getAreaApplyDetail'),
  deleteAreaApply: get('/user/deleteAreaApply'),
  getAreaHomeStatistics: get('/user/getAreaHomeStatistics'),
  getUserIdentity: get('/user/getUserIdentity'),
  getRankByType: get('/user/getRankByType'),
  getMyGroupStatistics: get('/user/getMyGroupStatistics'),
  switchIdentity: get('/user/switchIdentity'),
  changeBossRelationship: get('/user/changeBossRelationship'),
  changePointToCardPoint: get('/user/changePointToCardPoint'),
  getMyInviteFirstBuyStatistics: get('/user/getMyInviteFirstBuyStatistics'),
  getCardFlowPage: post('/user/getCardFlowPage'),
  addShopCollection: post<{ shopId: Id }, null>('/user/addShopCollection'),
  updateUserIdCardAndRealName: post<Required<RealNameInfo>, null>('/user/updateUserIdCardAndRealName'),
  getUserCollectionPage: post('/user/getUserCollectionPage'),
  /** The base64 text of a JPEG, as all QR pictures of the server. */
  getInviteQrcode: post<undefined, string | null>('/user/getInviteQrcode'),
  getUserCouponPage: post('/user/getUserCouponPage'),
  rebindWechat: post('/user/rebindWechat'),
  editUserAddress: post<Omit<UserAddress, 'id'> & AddressFeature & { id?: number }, null>('/user/editUserAddress'),
  getUserSubordinatePage: post('/user/getUserSubordinatePage'),
  createSearchHistory: post<{ content: string }, null>('/user/createSearchHistory'),
  getCollectionPage: post<PageQuery, Page<CollectedProduct>>('/user/getCollectionPage'),
  getTracksPage: post<PageQuery, Page<FootprintRecord>>('/user/getTracksPage'),
  createReservation: post('/user/createReservation'),
  getCommissionPage: post('/user/getCommissionPage'),
  getMyCommission: post('/user/getMyCommission'),
  getBalanceFlowCountAndMoney: post('/user/getBalanceFlowCountAndMoney'),
  getBalanceFlowCount: post('/user/getBalanceFlowCount'),
  getFreeOrderPage: post('/user/getFreeOrderPage'),
  getUserGroupMemberByMemberType: post('/user/getUserGroupMemberByMemberType'),
  getStaffCode: post<undefined, string>('/user/getStaffCode'),
  editShopApply: post('/user/editShopApply'),
  getCardFlowStatistics: post('/user/getCardFlowStatistics'),
  getShopCollectionPage: post<PageQuery & { name?: string }, Page<FollowedShop>>('/user/getShopCollectionPage'),
  getCardFlowRecordRank: post('/user/getCardFlowRecordRank'),
  editBusinessCard: post('/user/editBusinessCard'),
  getBalanceFlowPage: post('/user/getBalanceFlowPage'),
  getIncomeStatistics: post('/user/getIncomeStatistics'),
  getAgentCommissionDetailByTimeType: post('/user/getAgentCommissionDetailByTimeType'),
  getAreaApplyPage: post('/user/getAreaApplyPage'),
  editAreaApply: post('/user/editAreaApply'),
  getDayCommissionPage: post('/user/getDayCommissionPage'),
  getAreaPartnerPage: post('/user/getAreaPartnerPage'),
  getShareholderDetail: post('/user/getShareholderDetail'),
  getUserGroupPage: post('/user/getUserGroupPage'),
  getMemberAndPartnerIncome: post('/user/getMemberAndPartnerIncome'),
  getBossInviteQrcode: post('/user/getBossInviteQrcode'),
};
