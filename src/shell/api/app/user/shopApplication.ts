import { get, post, type Id } from '../../endpoint';

type Words = string | null;

/** A user's one application for a shop. It is saved whole: what a save leaves out is cleared. */
export interface ShopApply {
  id?: Id | null;
  /** Code of `ApplyShopType`; the first save settles it. */
  shopType?: number | null;
  /** Code of `ShopApplyAuditEnum`. */
  auditStatus?: number | null;
  /** Why it was refused. */
  auditMessage?: Words;

  /** Of the contact person. */
  name?: Words;
  phone?: Words;
  /** Of the shop or the company. */
  tenantName?: Words;
  industryFirstId?: Id | null;
  industrySecondId?: Id | null;
  /** The names of both levels, joined by a comma. */
  industryName?: Words;
  /** A business category of the third level, and the names of all three joined by commas. */
  typeId?: Id | null;
  typeName?: Words;

  /** Card number, bank, branch and holder. */
  account?: Words;
  bank?: Words;
  openBank?: Words;
  openName?: Words;

  frontImage?: Words;
  /** Joined by commas, like `permitImage`. */
  environmentImage?: Words;
  licenseImage?: Words;
  permitImage?: Words;
  idCardPositive?: Words;
  idCardBack?: Words;

  province?: Id | null;
  city?: Id | null;
  area?: Id | null;
  areaValue?: (Id | null | undefined)[];
  /** The names of the three areas, joined by blanks. */
  mergerName?: Words;
  /** The street address as typed; `address` is the name of the place on the map. */
  location?: Words;
  address?: Words;
  latitude?: number | '' | null;
  longitude?: number | '' | null;

  /** 1 once the agreement is signed. */
  isRead?: number | null;
}

/** An industry or a business category. */
export interface Branch {
  id: Id;
  name: string;
  /** The one above it, and the topmost one above it. */
  pid?: Id | null;
  rid?: Id | null;
}

export const shopApplication = {
  getShopApply: get<undefined, ShopApply | null>('/user/getShopApply'),
  editShopApply: post<ShopApply, null>('/user/editShopApply'),
  getCatalogList: get<undefined, Branch[] | null>('/user/getCatalogList'),
};
