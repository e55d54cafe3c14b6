import type { Amount, PeriodAmounts } from '../../../money';
import { get, post, type Page, type PageQuery } from '../../endpoint';

// Lines are codes of `Regional`, dividend types codes of `DetailType`, levels codes of `UserLevelEnum`.

/** The share of a line's performance that goes to one level, as a fraction; `name` is that of the setting. */
export interface IdentityDividendRate {
  name?: string;
  value?: Amount;
}

/** The national pool of one level. */
export interface IdentityDividendStat {
  /** The dividend type. */
  incomeIdentityType: number;
  level: number;
  totalCount?: number;
  amount?: number;
  /** How many people hold the level. */
  number?: number;
  avgIncome?: number;
}

export interface IdentityMonthIncome {
  /** The level. */
  incomeType?: number;
  monthIncome?: number;
}

export interface DividendTotals {
  /** The line. */
  promotionType: number;
  /** The user's dividends, and the whole country's performance. */
  promotionIncome?: number;
  totalAmount?: number;
}

export interface IncomeTrend extends PeriodAmounts {
  /** The line. */
  type: number;
}

export interface DayDividendRecord {
  /** The dividend type. */
  type: number;
  date?: string;
  commission?: Amount;
  orderCount?: number;
}

export interface PromotionAwardSummary {
  awardIncome?: number;
  /** The whole country's orders so far. */
  bonusCount?: number;
  /** The user's place in the queue. */
  queueNumber?: number;
}

export interface AwardHistoryEntry {
  userNickname?: string;
  award?: number;
  date?: string;
}

export interface AwardQueueEntry {
  /** 0 waits, 1 has had its turn. */
  queueStatus?: number;
  /** 0 not yet taken, 1 taken. */
  rewardStatus?: number;
  /** When the user was promoted. */
  createdAt?: string;
}

export interface LecturerRankEntry {
  nickname?: string;
  performanceAmount?: number;
}

interface OfLine {
  type: number;
}

export const dividends = {
  getPromotionIncomeAndTotalAmount: get<{ promotionType: number }, DividendTotals[] | null>(
    '/user/getPromotionIncomeAndTotalAmount',
  ),
  getAvgPromotionIncome: get<undefined, IdentityDividendStat[] | null>('/user/getAvgPromotionIncome'),
  getPromotionIncomeChange: get<undefined, IncomeTrend[] | null>('/user/getPromotionIncomeChange'),
  getPromotionIncomeStatistics: get<undefined, IdentityMonthIncome[] | null>('/user/getPromotionIncomeStatistics'),
  getPromotionIdentityValue: get<undefined, IdentityDividendRate[] | null>('/user/getPromotionIdentityValue'),
  /** `type` is a dividend type. */
  getDayCommissionPage: post<PageQuery & { type: number }, Page<DayDividendRecord>>('/user/getDayCommissionPage'),
  getShareholderDetail: post('/user/getShareholderDetail'),
  /** All of them in one reply, which may be thousands. */
  getHistoryAward: get<OfLine, AwardHistoryEntry[] | null>('/user/getHistoryAward'),
  getRewardQueueLately: get<OfLine, AwardQueueEntry[] | null>('/user/getRewardQueueLately'),
  getPromotionAwardDetail: get<OfLine, PromotionAwardSummary | null>('/user/getPromotionAwardDetail'),
  /** `month`: 0 is this one, -1 the one before. */
  getRankByType: get<{ month: number }, LecturerRankEntry[] | null>('/user/getRankByType'),
  getUserCommissionRank: get('/user/getUserCommissionRank'),
  getChampionByRankType: get('/user/getChampionByRankType'),
};
