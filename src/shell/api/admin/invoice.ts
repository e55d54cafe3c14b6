import { get, post } from '../endpoint';

export const invoice = {
  getInvoiceApplyDetail: get('/invoice/getInvoiceApplyDetail'),
  refreshInvoiceResultStatus: get('/invoice/refreshInvoiceResultStatus'),
  againInvoiceApply: get('/invoice/againInvoiceApply'),
  getInvoiceApplyPage: post('/invoice/getInvoiceApplyPage'),
  auditInvoiceApply: post('/invoice/auditInvoiceApply'),
};
