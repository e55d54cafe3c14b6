import type { AfterSaleRow } from '../app/afterPurchase';
import type { MerchantAfterSaleDetail } from '../app/merchant';
import type { OrderAddress } from '../app/order';
import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { Contact } from './order';

export interface AdminAfterSaleRow extends AfterSaleRow {
  /** The shop, and what it was paid for these pieces. */
  tenantName?: string;
  tenantAvatar?: string;
  tenantAmount?: number;
}
export interface AdminAfterSaleDetail extends Omit<MerchantAfterSaleDetail, 'orderAddress'> {
  orderAddress?: (Partial<Pick<OrderAddress, 'mergerName' | 'address'>> & Contact) | null;
}

export const afterSale = {
  getAfterSaleDetail: get<{ id: Id }, AdminAfterSaleDetail | null>('/after-sale/getAfterSaleDetail'),
  getAfterSalePage: post<PageQuery & { type?: number }, Page<AdminAfterSaleRow>>('/after-sale/getAfterSalePage'),
  editAfterSaleLogistics: post('/after-sale/editAfterSaleLogistics'),
  rejectAfterSale: post('/after-sale/rejectAfterSale'),
  confirmAfterSale: post('/after-sale/confirmAfterSale'),
  agreeRefund: post('/after-sale/agreeRefund'),
};
