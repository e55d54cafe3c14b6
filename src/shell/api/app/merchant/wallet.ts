import { get, post } from '../../endpoint';

export const wallet = {
  mGetTenantFundInfo: get('/merchant/getTenantFundInfo'),
  mGetBalanceFlowPage: post('/merchant/getBalanceFlowPage'),
  mGetTenantWithdrawPage: post('/merchant/getTenantWithdrawPage'),
  mCreateTenantWithdraw: post('/merchant/createTenantWithdraw'),
};
