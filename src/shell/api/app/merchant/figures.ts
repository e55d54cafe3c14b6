import { get, post, type Id, type Page } from '../../endpoint';

/** What one product has done in a period; amounts in yuan. */
export interface SpuStatistics {
  /** Its visitors, and how often they opened its page. */
  uv?: number | null;
  pv?: number | null;
  orderCount?: number | null;
  payAmount?: number | null;
  /** What has been settled to the shop. */
  tenantAmount?: number | null;
  refundCount?: number | null;
  refundAmount?: number | null;
}

export interface ShopAmountRow {
  id: number;
  shopName: string;
  shopAvatar?: string;
  industryFirstName?: string | null;
  industrySecondName?: string | null;
  amount?: number | null;
}
/** The best first, all in one page. `extra` is about the merchant's own shop. */
export interface ShopRanking extends Page<ShopAmountRow> {
  extra?: { rank?: number | null; amount?: number | null } | null;
}

export const figures = {
  getSpuStatistics: post<{ spuId: Id; startTime: string; endTime: string }, SpuStatistics | null>(
    '/merchant/getSpuStatistics',
  ),
  getShopAmountPage: post<{ industryFirstId: Id | null }, ShopRanking | null>('/merchant/getShopAmountPage'),
  /** `yearAmnout` is how the server spells it. */
  getOrderStatisticsByYear: get<{ year: number }, { yearAmnout?: number | null } | null>(
    '/merchant/getOrderStatisticsByYear',
  ),
};
