import { get, post } from '../endpoint';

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

export const user = {
  getUserDetail: get<undefined, UserDetail>('/user/getUserDetail'),
  getUserInfo: get('/user/getUserInfo'),
  deleteShopCollection: get('/user/deleteShopCollection'),
  deleteTourist: get('/user/deleteTourist'),
  createUserCollection: get('/user/createUserCollection'),
  getUserMoneyInfo: get('/user/getUserMoneyInfo'),
  getUserCouponDetail: get('/user/getUserCouponDetail'),
  getCouponByShareCode: get('/user/getCouponByShareCode'),
  updateAvatar: get('/user/updateAvatar'),
  updateUserNickname: get('/user/updateUserNickname'),
  updateUserPhone: get('/user/updateUserPhone'),
  getUserAddress: get('/user/getUserAddress'),
  getUserMessageEvent: get('/user/getUserMessageEvent'),
  getCouponById: get('/user/getCouponById'),
  getCouponDetail: get('/user/getCouponDetail'),
  createWantTravel: get('/user/createWantTravel'),
  closeUser: get('/user/closeUser'),
  getMainUserAddress: get('/user/getMainUserAddress'),
  getUserAddressList: get('/user/getUserAddressList'),
  deleteUserAddress: get('/user/deleteUserAddress'),
  createTracks: get('/user/createTracks'),
  deleteTracks: get('/user/deleteTracks'),
  getMineStatistics: get('/user/getMineStatistics'),
  createCollection: get('/user/createCollection'),
  deleteCollection: get('/user/deleteCollection'),
  getCollection: get('/user/getCollection'),
  getSearchHistory: get('/user/getSearchHistory'),
  clearSearchHistory: get('/user/clearSearchHistory'),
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
  addShopCollection: post('/user/addShopCollection'),
  updateUserIdCardAndRealName: post('/user/updateUserIdCardAndRealName'),
  getUserCollectionPage: post('/user/getUserCollectionPage'),
  getInviteQrcode: post('/user/getInviteQrcode'),
  getUserCouponPage: post('/user/getUserCouponPage'),
  rebindWechat: post('/user/rebindWechat'),
  editUserAddress: post('/user/editUserAddress'),
  getUserSubordinatePage: post('/user/getUserSubordinatePage'),
  createSearchHistory: post('/user/createSearchHistory'),
  getCollectionPage: post('/user/getCollectionPage'),
  getTracksPage: post('/user/getTracksPage'),
  createReservation: post('/user/createReservation'),
  getCommissionPage: post('/user/getCommissionPage'),
  getMyCommission: post('/user/getMyCommission'),
  getBalanceFlowCountAndMoney: post('/user/getBalanceFlowCountAndMoney'),
  getBalanceFlowCount: post('/user/getBalanceFlowCount'),
  getFreeOrderPage: post('/user/getFreeOrderPage'),
  getUserGroupMemberByMemberType: post('/user/getUserGroupMemberByMemberType'),
  getStaffCode: post('/user/getStaffCode'),
  editShopApply: post('/user/editShopApply'),
  getCardFlowStatistics: post('/user/getCardFlowStatistics'),
  getShopCollectionPage: post('/user/getShopCollectionPage'),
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
