import { get, post } from '../endpoint';

export const afterSale = {
  getAfterSaleDetail: get('/after-sale/getAfterSaleDetail'),
  getAfterSalePage: post('/after-sale/getAfterSalePage'),
  editAfterSaleLogistics: post('/after-sale/editAfterSaleLogistics'),
  rejectAfterSale: post('/after-sale/rejectAfterSale'),
  confirmAfterSale: post('/after-sale/confirmAfterSale'),
  agreeRefund: post('/after-sale/agreeRefund'),
};
