import { get, post } from '../endpoint';

export const fund = {
  issueCommissionDirect: get('/fund/issueCommissionDirect'),
  issueCoinDirect: get('/fund/issueCoinDirect'),
  getCommissionSum: post('/fund/getCommissionSum'),
  getBalanceFlowPage: post('/fund/getBalanceFlowPage'),
  getCoinFlowPage: post('/fund/getCoinFlowPage'),
  getCommissionRecordPage: post('/fund/getCommissionRecordPage'),
  getTenantFlowPage: post('/fund/getTenantFlowPage'),
  getAllTenantWithdrawPage: post('/fund/getAllTenantWithdrawPage'),
  auditTenantWithdraw: post('/fund/auditTenantWithdraw'),
};
