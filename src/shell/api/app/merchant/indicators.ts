import { post } from '../../endpoint';
import type { ShopSettings } from '../shop';
import type { TenantFundInfo } from './wallet';

export interface SaleStatistics {
  visitCount?: number;
  collectionCount?: number;
  orderCount?: number;
  saleAmount?: number;
}

/** `Uv` counts the visitors of the shop's goods, `Pv` the people who clicked them. */
export type DailyFigure = 'Amount' | 'Order' | 'RefundCount' | 'CustomerCount' | 'Uv' | 'Pv';
export type DailyFigures = Partial<Record<`${'today' | 'yesterday'}${DailyFigure}`, number>>;

export interface MerchantHomeStatistics extends DailyFigures {
  shop?: ShopSettings | null;
  /** Code of `NewShopTypeEnum`. */
  shopType?: number;
  tenantFundVO?: TenantFundInfo | null;
  tenantSaleStatistics?: SaleStatistics | null;
  /** Its place by sales among all shops, and among those of its industry. */
  totalRank?: number;
  sameTotalRank?: number;
}

export interface HourStatistics {
  /** The hour of the day. */
  date: number;
  statisticsMoney?: number;
  statisticsNumber?: number;
}
export interface IndicatorTrend {
  todayStatistics?: HourStatistics[] | null;
  yesterdayStatistics?: HourStatistics[] | null;
}

/** Asked for with the first and the last second of today, the year in two digits. */
const trend = post<{ startTime: string; endTime: string }, IndicatorTrend | null>;

export const indicators = {
  /** The sale statistics cover all time, or else seven days. Empty for people without a shop. */
  getHomeStatistics: post<{ isTotal: boolean }, MerchantHomeStatistics | null>('/merchant/getHomeStatistics'),
  getShopStatisticsData: post('/merchant/getShopStatisticsData'),
  getSpuClickTrend: trend('/merchant/getSpuClickTrend'),
  getSpuVisitorTrend: trend('/merchant/getSpuVisitorTrend'),
  getSpuRefundCountTrend: trend('/merchant/getSpuRefundCountTrend'),
  getSpuCompleteTrend: trend('/merchant/getSpuCompleteTrend'),
  getSpuCustomerTrend: trend('/merchant/getSpuCustomerTrend'),
};
