import type { BalanceFlowRecord } from '@/shell/api/app/user';
import type { PastMovement } from './history';

/** Where a commission comes from. */
export interface Origin {
  /** The user who has bought or joined. */
  fromId?: number;
  /** The recommended shop that has sold. */
  shopId?: number;
  orderAmount?: number;
  remark?: string;
}

export interface PointFlow extends BalanceFlowRecord, Origin {
  userId: number;
}

/** A movement of a commission balance from before the demo began. */
export interface PastCommission extends PastMovement, Origin {
  userId: number;
  /** Code of `DetailType`. */
  tradeType: number;
  /** Of a withdrawal that wasn't paid out. */
  withdrawStatus?: number;
}
