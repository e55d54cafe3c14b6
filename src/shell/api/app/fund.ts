import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** The one card to which a user's withdrawals are paid. */
export interface BankAccount {
  id?: Id;
  /** The holder. */
  name?: string | null;
  /** The card's number. */
  account?: string | null;
  bank?: string | null;
  /** The branch. */
  openBank?: string | null;
}

export interface WithdrawRequest {
  withdraw: { amount: string; payPassword: string; businessType: number };
  /** The security password once more. */
  verifyToken: string;
}

export interface WithdrawRecord {
  id: number;
  account: string;
  /** Key of `IncomeTypeEnum`. */
  type: string;
  amount: number;
  /** Position in `WithdrawStatusList`. */
  status: number;
  createdAt: string;
  /** The balance afterwards. */
  remainingAmount?: number | null;
  shopId?: Id | null;
  /** What is left of the amount after tax and service fee. */
  finalAmount?: number;
  taxRate?: number | string;
  tax?: number;
  serviceRate?: number | string;
  service?: number;
  /** The sum of all records that match the request, not only of this page. */
  amountTotal?: number;
}

export interface WithdrawQuery extends PageQuery {
  date: string;
  /** Code of `BusinessTypeEnum`. */
  businessType: number;
  /** Code of `DetailTime`: the day, week, month or year around `date`. Absent for all times. */
  timeType?: number;
}

export const fund = {
  getAlipayAccount: get('/fund/getAlipayAccount'),
  getBankAccount: get<undefined, BankAccount | null>('/fund/getBankAccount'),
  editAlipayAccount: post('/fund/editAlipayAccount'),
  withdrawToAccount: post<WithdrawRequest, null>('/fund/withdrawToAccount'),
  editBankAccount: post<BankAccount, null>('/fund/editBankAccount'),
  getWithdrawPage: post<WithdrawQuery, Page<WithdrawRecord>>('/fund/getWithdrawPage'),
};
