import { post } from '../../endpoint';

export const indicators = {
  getHomeStatistics: post('/merchant/getHomeStatistics'),
  getShopStatisticsData: post('/merchant/getShopStatisticsData'),
  getSpuClickTrend: post('/merchant/getSpuClickTrend'),
  getSpuVisitorTrend: post('/merchant/getSpuVisitorTrend'),
  getSpuRefundCountTrend: post('/merchant/getSpuRefundCountTrend'),
  getSpuCompleteTrend: post('/merchant/getSpuCompleteTrend'),
  getSpuCustomerTrend: post('/merchant/getSpuCustomerTrend'),
};
