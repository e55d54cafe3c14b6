import { get, post } from '../../endpoint';

export const dividends = {
  getPromotionIncomeAndTotalAmount: get('/user/getPromotionIncomeAndTotalAmount'),
  getAvgPromotionIncome: get('/user/getAvgPromotionIncome'),
  getPromotionIncomeChange: get('/user/getPromotionIncomeChange'),
  getPromotionIncomeStatistics: get('/user/getPromotionIncomeStatistics'),
  getPromotionIdentityValue: get('/user/getPromotionIdentityValue'),
  getDayCommissionPage: post('/user/getDayCommissionPage'),
  getShareholderDetail: post('/user/getShareholderDetail'),
  getHistoryAward: get('/user/getHistoryAward'),
  getRewardQueueLately: get('/user/getRewardQueueLately'),
  getPromotionAwardDetail: get('/user/getPromotionAwardDetail'),
  getRankByType: get('/user/getRankByType'),
  getUserCommissionRank: get('/user/getUserCommissionRank'),
  getChampionByRankType: get('/user/getChampionByRankType'),
};
