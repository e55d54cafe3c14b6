import type { Amount } from '../../../money';
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';
import type { MerchantSku, MerchantSpu } from './editor';

export interface MerchantSpuRow extends MerchantSpu {
  /** Of all its variants together. */
  totalStock: number;
}
export interface MerchantSpuQuery extends PageQuery {
  /** Code of `AuditStatusEnum`. */
  auditStatus?: number | '';
  /** Code of `SpuTypeEnum`. */
  type?: Id;
  name?: string;
}
export interface AuditCounts {
  totalCount: number;
  waitAuditCount: number;
  passCount: number;
  refuseCount: number;
}

export type SkuPrice = 'price' | 'originalPrice' | 'costPrice' | 'changePrice';
/** A stored variant with its prices as typed, and its `specValues` as they are shown. */
export type SkuPriceChange = Omit<MerchantSku, SkuPrice> & Partial<Record<SkuPrice, Amount>> & { skuId?: number };

export type MediaField = 'imageList' | 'content' | 'video';

export const goods = {
  getMerchantSpuPage: post<MerchantSpuQuery, Page<MerchantSpuRow> & { extra?: AuditCounts | null }>(
    '/merchant/getSpuPage',
  ),
  /** Takes a product off the shelf, or puts it back. */
  editProductHidden: get<{ id: Id }, null>('/merchant/editProductHidden'),
  deleteProduct: get<{ id: Id }, null>('/merchant/deleteProduct'),
  editSpuField: post<{ spuId: Id; field: MediaField; value?: string }, null>('/merchant/editSpuField'),
  editSkuStock: post('/merchant/editSkuStock'),
  editSingleSkuStock: get<{ skuId: Id; stock: string }, null>('/merchant/editSingleSkuStock'),
  editSkuPrice: post<{ list: SkuPriceChange[] }, null>('/merchant/editSkuPrice'),
  editChangePrice: post<{ spuId: Id; skuList: SkuPriceChange[] }, null>('/merchant/editChangePrice'),
};
