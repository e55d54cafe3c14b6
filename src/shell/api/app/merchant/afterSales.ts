import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';
import type { AfterSaleRecord, AfterSaleRow } from '../afterPurchase';
import type { MerchantOrder, OrderAddress, OrderSku } from '../order';

export interface MerchantAfterSaleRow extends AfterSaleRow {
  /** The buyer. */
  userId: number;
}
/** A request with all that it is about. */
export interface MerchantAfterSaleDetail {
  afterSale?: (AfterSaleRecord & { shopId?: number }) | null;
  sku?: Pick<OrderSku, 'id' | 'image' | 'specValues'> | null;
  spu?: { id: number; name: string } | null;
  orderSku?: Pick<OrderSku, 'id' | 'price'> | null;
  orders?: MerchantOrder | null;
  orderAddress?: OrderAddress | null;
  userAvatar?: string;
  userNickname?: string;
  tenantAvatar?: string;
  tenantName?: string;
}
/** A decision of the shop, with its reason. */
export interface MerchantAfterSaleAction {
  id: Id;
  dealRemark?: string;
}
export interface ExchangeDelivery extends MerchantAfterSaleAction {
  /** The courier's code. */
  deliveryLogisticsCompany: string;
  deliveryLogisticsNumber: string;
}

export const afterSales = {
  mGetAfterSalePage: post<PageQuery & { orderType: number; type?: number }, Page<MerchantAfterSaleRow>>(
    '/merchant/getAfterSalePage',
  ),
  mGetAfterSaleDetail: get<{ id: Id }, MerchantAfterSaleDetail | null>('/merchant/getAfterSaleDetail'),
  mRejectAfterSale: post<MerchantAfterSaleAction, void>('/merchant/rejectAfterSale'),
  mAgreeRefund: post<MerchantAfterSaleAction & { refundAmount: string }, void>('/merchant/agreeRefund'),
  mConfirmAfterSale: post<MerchantAfterSaleAction, void>('/merchant/confirmAfterSale'),
  mEditAfterSaleLogistics: post<ExchangeDelivery, void>('/merchant/editAfterSaleLogistics'),
};
