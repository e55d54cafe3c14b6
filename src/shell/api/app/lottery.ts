import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { CoinOrder } from './coin';

export interface Lottery {
  id: number;
  /** Draws for each user; 0: no limit. */
  limitCount: number;
  costCoin: number;
  /** JSON text of a list of `LotteryPrize`. */
  setting?: string | null;
}

export interface LotteryPrize {
  /** Identifies the prize within its lottery. */
  index: number;
  /** Its position on the board. */
  sorts: number;
  prizeName: string;
  prizeImage: string;
  /** Code of `PrizeTypeEnum`. */
  prizeType: number;
}

export interface LotteryRecord extends Pick<LotteryPrize, 'prizeName' | 'prizeImage' | 'prizeType'> {
  id: number;
  name: string;
  /** Code of `CoinProductTypeEnum`. */
  type: number;
  costCoin: number;
  createdAt: string;
  /** 1 once the goods won have an address, and so an order. */
  addressStatus?: number | null;
  coinOrderId?: number | null;
}

export const lottery = {
  /** Returns the id of the prize's order. */
  createCoinOrderWithAddress: get<{ addressId: Id; lotteryRecordId: Id }, number>(
    '/lottery/createCoinOrderWithAddress',
  ),
  /** `count`: the draws that the user has made. */
  getLotteryByType: get<{ type: number }, { lottery?: Lottery | null; count?: number | null } | null>(
    '/lottery/getLotteryByType',
  ),
  getCoinOrderDetail: get<{ id: Id }, CoinOrder | null>('/coin/getCoinOrderDetail'),
  createLotteryRecord: post<{ lotteryId: number }, LotteryPrize | null>('/lottery/createLotteryRecord'),
  getLotteryRecordPage: post<PageQuery, Page<LotteryRecord>>('/lottery/getLotteryRecordPage'),
};
