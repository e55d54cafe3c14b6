import type { Amount } from '../../../money';
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';

/** A movement of the exchange balance. */
export interface CardFlowRecord {
  id: number;
  /** Code of `CardTradeTypeEnum`. */
  tradeType: number;
  /** Code of `BillEnum`. */
  type: number;
  amount: number;
  /** The balance afterwards. */
  cardPoint: number;
  remark: string;
  createdAt: string;
}

export interface CardFlowStatistics {
  totalStatisticsVO?: { count?: number; total?: number } | null;
}
export interface CardFlowRankQuery {
  /** Code of `BillEnum`. */
  type: number;
  /** A day of the period, whose length is a code of `DetailTime`; without that, all times. */
  date: string;
  timeType?: number;
}
export interface CardFlowRank {
  tradeType: number;
  amount?: number;
}

/** A movement of the commission balance. */
export interface BalanceFlowRecord {
  id: number;
  /** Code of `DetailType`. */
  tradeType: number;
  /** Code of `BillEnum`. */
  type: number;
  amount: number;
  /** The balance afterwards. */
  point: number;
  createdAt: string;
}

export interface BalanceFlowFilter {
  /** The first moment of a month. */
  date: string;
  /** Codes of `DetailType`; all of them when there is none. */
  types?: number[];
}
export interface BalanceFlowTotals {
  inAmount?: number;
  outAmount?: number;
}

export interface CommissionRecord {
  id: number;
  /** Code of `DetailType`. */
  type: number;
  /** Position in `CommissionStatusList`. */
  status: number;
  commission: Amount;
  /** Of the order on which it was earned. */
  amount?: Amount;
  /** Whom it came from. */
  subordinateNickname?: string;
  subordinateAvatar?: string;
  remark?: string;
  createdAt: string;
}

export const ledgers = {
  getBalanceFlowPage: post<PageQuery & BalanceFlowFilter & { timeType: number }, Page<BalanceFlowRecord>>(
    '/user/getBalanceFlowPage',
  ),
  /** With `date` of the user's own ledger; without, of their shop's, whose trade type is `type`. */
  getBalanceFlowCount: post<Partial<BalanceFlowFilter> & { type?: number | '' }, BalanceFlowTotals | null>(
    '/user/getBalanceFlowCount',
  ),
  getBalanceFlowCountAndMoney: post('/user/getBalanceFlowCountAndMoney'),
  getCommissionPage: post<PageQuery & { type?: number; types?: number[] }, Page<CommissionRecord>>(
    '/user/getCommissionPage',
  ),
  getUserCommission: get('/user/getUserCommission'),
  /** The commission from the user's direct referrals. */
  getTotalUserCommission: get<undefined, { income?: number } | null>('/user/getTotalUserCommission'),
  /** `now` is the first moment of the month. */
  getCardFlowPage: post<PageQuery & { now: string; tradeType?: Id }, Page<CardFlowRecord>>('/user/getCardFlowPage'),
  getCardFlowCurrentMonth: get<{ type: number }, unknown[] | null>('/user/getCardFlowCurrentMonth'),
  getCardFlowStatistics: post<{ type: number }, CardFlowStatistics | null>('/user/getCardFlowStatistics'),
  getCardFlowRecordRank: post<CardFlowRankQuery, CardFlowRank[] | null>('/user/getCardFlowRecordRank'),
};
