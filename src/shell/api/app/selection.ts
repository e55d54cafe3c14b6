import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** A supplier's request to have goods taken into the platform's selection. */
export interface SelectionApply {
  id: number;
  shopName?: string | null;
  company: string;
  /** The contact person. */
  name: string;
  phone: string;
  /** Where samples are sent back to. */
  returnAddress: string;
  /** Code of `ProductApplyEnum`. */
  auditStatus: number;
  /** The platform's reply. */
  remark?: string | null;
  updatedAt?: string;
}
/** Without `id` it files a new one. */
export type SelectionApplyRequest = Omit<SelectionApply, 'id' | 'updatedAt'> & { id?: number };

/** One product offered in an application. */
export interface SelectionProduct {
  id: number;
  selectionApplyId: number;
  title?: string | null;
  /** Joined by commas. */
  imageList: string;
  supplyPrice: number;
  stock: number;
  otherPlatformPrices?: number | null;
  /** Key of `ProductApplyDetailList`. */
  status: number;
  /** The platform's reply. */
  remark?: string | null;
  description?: string | null;
  video?: string | null;
}
/** A product as it was typed. */
export interface SelectionOffer extends Pick<SelectionProduct, 'title' | 'imageList' | 'remark' | 'description'> {
  selectionApplyId?: Id;
  supplyPrice: string;
  stock: string;
  otherPlatformPrices?: string;
  video?: string;
}

/** The part of the server's product group that serves the selection. */
export const selection = {
  /** The user's current application. */
  getSelectionApplyDetail: get<undefined, SelectionApply | null>('/product/getSelectionApplyDetail'),
  getMySelectionApplyPage: post<PageQuery, Page<SelectionApply>>('/product/getMySelectionApplyPage'),
  editSelectionApply: post<SelectionApplyRequest, null>('/product/editSelectionApply'),
  deleteSelectionApply: get<{ id: Id }, null>('/product/deleteSelectionApply'),

  getMySelectionList: get<{ selectionApplyId: Id }, SelectionProduct[] | null>('/product/getMySelectionList'),
  getMySelectionPage: post('/product/getMySelectionPage'),
  getSelectionDetail: get<{ id: Id; selectionApplyId?: Id }, SelectionProduct | null>('/product/getSelectionDetail'),
  uploadSelection: post<{ list: SelectionOffer[] }, null>('/product/uploadSelection'),
  editSelection: post<SelectionOffer & { id?: Id }, null>('/product/editSelection'),
  deleteSelection: get('/product/deleteSelection'),
};
