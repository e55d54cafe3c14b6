import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { OrderAddress, UserAddress } from './order';
import type { SpuDetail } from './product';

/** What points are exchanged or drawn for. */
export interface CoinProduct {
  id: number;
  /** Code of `CoinProductTypeEnum`. */
  type: number;
  productName: string;
  mainImage: string;
  /** Points for each unit. */
  costCoin: number;
  /** What it would cost in yuan. */
  price?: number | null;
  sales: number;
  stock: number;
  /** Units that one user may take; 0: no limit. */
  limitCount: number;
  /** 0: closed. */
  status: number;
  deleted: number;
  startTime: string;
  endTime: string;
  description?: string | null;
}

export interface CoinGoods extends Pick<SpuDetail, 'name' | 'minPrice' | 'imageList' | 'content'> {
  salesLabel?: string | null;
  /** Nothing is sent, so no address is needed. */
  isVirtual?: number | null;
}

export interface CoinProductReply {
  coinProduct?: CoinProduct | null;
  spu?: CoinGoods | null;
  userAddress?: UserAddress | null;
  /** Units that the user has taken so far. */
  totalCount?: number | null;
}

export interface CoinProductQuery extends PageQuery {
  name?: string;
  type?: number | '';
}

/** An exchange, a draw for a product, or a claimed prize. */
export interface CoinOrder {
  id: number;
  coinProductId: number;
  /** Code of `CoinProductTypeEnum`. */
  type: number;
  /** 1: the draw has won. */
  lotteryStatus?: number | null;
  productName: string;
  mainImage: string;
  specValuesLabel?: string | null;
  price?: number | null;
  count: number;
  totalCostCoin: number;
  /** Index of `OrderStatusDescList`. */
  status: number;
  /** Code of `LogisticsStatusEnum`. */
  logisticsStatus: number;
  logisticsCompanyName?: string | null;
  logisticsNumber?: string | null;
  createdAt: string;
  /** Only with a single order. */
  coinOrderAddress?: OrderAddress | null;
}

export const coin = {
  getCoinProductDetail: get<{ id: Id }, CoinProductReply | null>('/coin/getCoinProductDetail'),
  getCoinProductPage: post<CoinProductQuery, Page<CoinProduct>>('/coin/getCoinProductPage'),
  /** For a draw, `value` tells whether it has won. */
  createCoinOrder: post<
    { coinProductId: number; userAddressId: number | null; count: number },
    { value?: boolean } | null
  >('/coin/createCoinOrder'),
  getCoinOrderPage: post<PageQuery, Page<CoinOrder>>('/coin/getCoinOrderPage'),
};
