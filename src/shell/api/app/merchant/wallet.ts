import { get, post, type Page, type PageQuery } from '../../endpoint';

/** A shop's money, in yuan. */
export interface TenantFundInfo {
  /** The balance. A withdrawal leaves it when it is paid out. */
  point?: number;
  withdrawProcessing?: number;
  withdrawSuccess?: number;
  /** The part of the balance whose buyers haven't received their goods yet. */
  totalFreezeAmount?: number;
}

/** A movement of a shop's balance. */
export interface TenantBalanceFlow {
  id: number;
  /** Without its sign. */
  amount: number;
  /** Position in `TradeTypeList`. */
  tradeType: number;
  /** Code of `BillEnum`. */
  type: number;
  /** The balance afterwards. */
  point: number;
  /** The order or withdrawal behind it. */
  relateId?: number | null;
  remark?: string | null;
  createdAt: string;
}
export interface TenantFlowQuery extends PageQuery {
  /** The empty string means all. */
  tradeType: number | '';
  /** The first moments of a month and of the next one. */
  startTime?: string;
  endTime?: string;
}

export interface TenantWithdraw {
  id: number;
  amount: number;
  /** Key of `BusinessWithdrawStatusList`. */
  status: number;
  createdAt: string;
  /** The balance afterwards. */
  remainingAmount?: number | null;
}

export const wallet = {
  mGetTenantFundInfo: get<undefined, TenantFundInfo | null>('/merchant/getTenantFundInfo'),
  mGetBalanceFlowPage: post<TenantFlowQuery, Page<TenantBalanceFlow>>('/merchant/getBalanceFlowPage'),
  /** `extra` is the sum of all that match. */
  mGetTenantWithdrawPage: post<PageQuery & { status?: number }, Page<TenantWithdraw> & { extra?: number | null }>(
    '/merchant/getTenantWithdrawPage',
  ),
  mCreateTenantWithdraw: post<{ amount: string }, null>('/merchant/createTenantWithdraw'),
};
