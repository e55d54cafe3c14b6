import { get, post } from '../../endpoint';

export interface UserMoneyInfo {
  /** The commission balance, which can be withdrawn. */
  point?: number;
  totalWithdraw?: number;
  /** Withdrawals that are still under way. */
  processingWithdraw?: number;
  /** Commission that isn't released yet. */
  totalFreeze?: number;
}

/** All that a user has earned under one code of `DetailType`. */
export interface CommissionTotal {
  type: number;
  commission: number;
}

/** What the user's shop has taken in by one kind of sale. */
export interface OrderIncomeRow {
  /** Code of `ActivityEnum`; none for ordinary orders. */
  activityType?: number | string | null;
  /** The number of orders. */
  orderAmount?: number;
  amount?: number;
}

export const wallet = {
  getUserMoneyInfo: get<{ businessType: number }, UserMoneyInfo | null>('/user/getUserMoneyInfo'),
  getMyCommission: post<undefined, CommissionTotal[] | null>('/user/getMyCommission'),
  changePointToCardPoint: get<{ amount: string }, null>('/user/changePointToCardPoint'),
  getIncomeStatistics: post<undefined, OrderIncomeRow[] | null>('/user/getIncomeStatistics'),
};
