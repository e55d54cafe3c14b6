import type { Amount } from '../../../money';
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';
import type { Sku, SpuDetail } from '../product';

/** A product as its merchant and the operators see it. */
export interface MerchantSpu extends SpuDetail {
  description?: string | null;
  maxPrice: number;
  /** The part of the price that an anchor earns, from 0 to 0.3. */
  anchorProportion?: number | null;
  /** 1: nothing is sent. */
  isVirtual?: number | null;
  unit?: string | null;
  freightId?: number | null;
  brandId?: number | null;
  /** Code of `AuditStatusEnum`: of the product, or of the supply prices last asked for. */
  auditStatus: number;
  auditMessage?: string | null;
  sorts?: number | null;
}
export interface MerchantSku extends Sku {
  /** The crossed-out price. */
  originalPrice: number;
  /** The supply price: what the platform pays the shop. */
  costPrice: number;
  /** The supply price that the shop has asked for. */
  changePrice?: number | null;
  unit?: string | null;
  sorts?: number | null;
}

/** A category of the tree that merchants file their goods under. */
export interface CategoryNode {
  id: number;
  title: string;
  label?: string | null;
}
export interface CategoryQuery extends PageQuery {
  /** Code of `CategoryTypeEnum`. */
  type: number;
  /** Code of `CategoryLevelEnum`. */
  level: number;
  title?: string;
  pid?: number;
}
/** Every `options` is the JSON text of a list of strings. */
export interface CategoryInfo {
  attributeList?: { id: number; name: string; options?: string | null }[] | null;
  brandList?: { id: number; name: string }[] | null;
  specList?: { name: string; options?: string | null }[] | null;
}

export interface AttributeValue {
  attributeId: number;
  attributeValue?: string;
}
export interface SpuEditDetail {
  spu: MerchantSpu;
  /** From the first level to the third. */
  categoryList?: CategoryNode[] | null;
  spuAttributeList?: AttributeValue[] | null;
  skuList?: MerchantSku[] | null;
}

/** The fields of a variant that merchants type; they are sent as typed. */
export type SkuFigure = 'price' | 'originalPrice' | 'stock' | 'weight' | 'costPrice';
export type SentSku = Partial<Omit<MerchantSku, SkuFigure>> &
  Pick<Sku, 'specNames' | 'specValues' | 'stockUnit' | 'hidden' | 'length' | 'width' | 'height'> &
  Record<SkuFigure, Amount>;
export interface SentSpu extends Omit<
  MerchantSpu,
  'id' | 'type' | 'tenantId' | 'sales' | 'auditStatus' | 'originalPrice' | 'anchorProportion'
> {
  /** Absent for a new product. */
  id?: number;
  type?: number;
  originalPrice: Amount;
  anchorProportion: Amount;
}
export interface SpuEditRequest {
  spu: SentSpu;
  skuList: SentSku[];
  spuAttributeList: AttributeValue[];
  /** The variants take the place of all stored ones. */
  isSkuChange: boolean;
}

export const editor = {
  getSpuEditDetail: get<{ id: Id }, SpuEditDetail | null>('/merchant/getSpuEditDetail'),
  editSpuAndSku: post<SpuEditRequest, null>('/merchant/editSpuAndSku'),
  getAllCategoryList: get('/merchant/getAllCategoryList'),
  getCategoryPage: post<CategoryQuery, Page<CategoryNode>>('/merchant/getCategoryPage'),
  getCategoryInfo: get<{ id: Id }, CategoryInfo | null>('/merchant/getCategoryInfo'),
  getFreightList: get<{ tenantId: Id | undefined }, { id: number; name: string }[] | null>('/merchant/getFreightList'),
  getUnitList: get<undefined, { unit: string }[] | null>('/merchant/getUnitList'),
};
