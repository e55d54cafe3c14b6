import { get, post } from '../endpoint';

export const invoice = {
  getInvoiceAccountList: get('/invoice/getInvoiceAccountList'),
  getInvoiceAccountDetail: get('/invoice/getInvoiceAccountDetail'),
  getInvoiceApplyDetail: get('/invoice/getInvoiceApplyDetail'),
  deleteInvoiceAccount: get('/invoice/deleteInvoiceAccount'),
  countInvoice: get('/invoice/countInvoice'),
  editInvoiceApply: post('/invoice/editInvoiceApply'),
  editInvoiceAccount: post('/invoice/editInvoiceAccount'),
  getInvoiceApplyPage: post('/invoice/getInvoiceApplyPage'),
};
