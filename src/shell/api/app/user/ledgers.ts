import { get, post } from '../../endpoint';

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

export const ledgers = {
  getBalanceFlowPage: post('/user/getBalanceFlowPage'),
  getBalanceFlowCount: post('/user/getBalanceFlowCount'),
  getBalanceFlowCountAndMoney: post('/user/getBalanceFlowCountAndMoney'),
  getCommissionPage: post('/user/getCommissionPage'),
  getUserCommission: get('/user/getUserCommission'),
  getTotalUserCommission: get('/user/getTotalUserCommission'),
  getCardFlowPage: post('/user/getCardFlowPage'),
  getCardFlowCurrentMonth: get('/user/getCardFlowCurrentMonth'),
  getCardFlowStatistics: post('/user/getCardFlowStatistics'),
  getCardFlowRecordRank: post('/user/getCardFlowRecordRank'),
};
