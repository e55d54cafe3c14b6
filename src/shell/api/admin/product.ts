import type { MerchantSpuRow, SpuEditDetail } from '../app/merchant';
import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

export interface AdminSpuRow extends MerchantSpuRow {
  shopId: number;
}
export interface AdminSpuQuery extends PageQuery {
  /** Code of `AuditStatusEnum`. */
  auditStatus?: number;
  /** Code of `ProductType`. */
  type?: Id;
  name?: string;
  tenantId?: Id;
}
export interface PriceDecision {
  spuId: Id;
  /** Code of `PriceAuditEnum`. */
  type: number;
  /** Why it is refused. */
  message?: string;
}

export const product = {
  deleteBrand: get('/brand/deleteBrand'),
  auditProduct: get<PriceDecision, null>('/product/auditProduct'),
  getBrandDetail: get('/brand/getBrandDetail'),
  deleteSpec: get('/product/deleteSpec'),
  getBrandList: get('/brand/getBrandList'),
  getSpecList: get('/product/getSpecList'),
  deleteUnit: get('/product/deleteUnit'),
  getUnitList: get('/product/getUnitList'),
  getFreightDetail: get('/product/getFreightDetail'),
  deleteFreight: get('/product/deleteFreight'),
  getFreightList: get('/product/getFreightList'),
  getSpuEditDetail: get<{ id: Id }, SpuEditDetail | null>('/product/getSpuEditDetail'),
  deleteProduct: get('/product/deleteProduct'),
  deleteSkuCommission: get('/product/deleteSkuCommission'),
  getSpuCourierAmount: get('/product/getSpuCourierAmount'),
  deleteZone: get('/product/deleteZone'),
  getZoneSpuDetail: get('/product/getZoneSpuDetail'),
  resetSorts: get('/product/resetSorts'),
  getSpuPage: post<AdminSpuQuery, Page<AdminSpuRow>>('/product/getSpuPage'),
  getBrandPage: post('/brand/getBrandPage'),
  editBrand: post('/brand/editBrand'),
  getSpecPage: post('/product/getSpecPage'),
  editSpec: post('/product/editSpec'),
  getUnitPage: post('/product/getUnitPage'),
  editUnit: post('/product/editUnit'),
  getFreightPage: post('/product/getFreightPage'),
  editFreight: post('/product/editFreight'),
  editSpuAndSku: post('/product/editSpuAndSku'),
  getProductPage: post('/product/getProductPage'),
  editSpuCommission: post('/product/editSpuCommission'),
  getSkuAndSkuCommissionPage: post('/product/getSkuAndSkuCommissionPage'),
  editSkuCommission: post('/product/editSkuCommission'),
  editSpuCourierAmount: post('/product/editSpuCourierAmount'),
  getZonePage: post('/product/getZonePage'),
  editZone: post('/product/editZone'),
  editSpuSort: post<{ id: Id; sorts?: number | string | null }, null>('/product/editSpuSort'),
  batchOfflineProduct: post<{ spuIds: Id[]; hidden: number }, null>('/product/batchOfflineProduct'),
};
