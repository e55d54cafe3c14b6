import { get, post } from '../../endpoint';

export const afterSales = {
  mGetAfterSalePage: post('/merchant/getAfterSalePage'),
  mGetAfterSaleDetail: get('/merchant/getAfterSaleDetail'),
  mRejectAfterSale: post('/merchant/rejectAfterSale'),
  mAgreeRefund: post('/merchant/agreeRefund'),
  mConfirmAfterSale: post('/merchant/confirmAfterSale'),
  mEditAfterSaleLogistics: post('/merchant/editAfterSaleLogistics'),
};
