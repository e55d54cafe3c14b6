import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** A saved recipient of invoices. */
export interface InvoiceAccount {
  id: number;
  /** Position in `InvoiceTypeList`. */
  invoiceType: number;
  /** Position in `TitleTypeList`. */
  titleType: number;
  title: string;
  taxNumber?: string | null;
  address?: string | null;
  phone?: string | null;
  openBank?: string | null;
  bankAccount?: string | null;
  email?: string | null;
}

export interface InvoiceApplication {
  id: number;
  orderId: number;
  tradeNo: string;
  /** 0: the invoice lists the goods, 1: their categories. */
  contentType: number;
  invoiceAccountId: number;
  /** 0 pending, 1 handled by customer service. */
  status: number;
  /** Position in `InvoiceResultStatusList`. */
  resultStatus: number;
  fileUrl?: string | null;
}
export type InvoiceRow = InvoiceApplication & Pick<InvoiceAccount, 'title' | 'invoiceType' | 'titleType'>;

export interface InvoiceRequest extends Pick<InvoiceApplication, 'contentType' | 'invoiceAccountId'> {
  id: number | null;
  orderId: Id;
  tradeNo?: string;
}

export const invoice = {
  getInvoiceAccountList: get<undefined, InvoiceAccount[] | null>('/invoice/getInvoiceAccountList'),
  getInvoiceAccountDetail: get<{ id: Id }, InvoiceAccount | null>('/invoice/getInvoiceAccountDetail'),
  getInvoiceApplyDetail: get<
    { orderId: Id },
    { invoiceApply?: InvoiceApplication | null; invoiceAccount?: InvoiceAccount | null } | null
  >('/invoice/getInvoiceApplyDetail'),
  deleteInvoiceAccount: get<{ id: Id }, null>('/invoice/deleteInvoiceAccount'),
  countInvoice: get<undefined, { count?: number; totalAmount?: number } | null>('/invoice/countInvoice'),
  editInvoiceApply: post<InvoiceRequest, null>('/invoice/editInvoiceApply'),
  editInvoiceAccount: post<Omit<InvoiceAccount, 'id'> & { id?: number }, null>('/invoice/editInvoiceAccount'),
  getInvoiceApplyPage: post<PageQuery, Page<InvoiceRow>>('/invoice/getInvoiceApplyPage'),
};
