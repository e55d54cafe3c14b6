import { get, post } from '../../endpoint';

export const orders = {
  mGetLogisticsTrace: get('/merchant/getLogisticsTrace'),
  mEditOrderLogistics: post('/merchant/editOrderLogistics'),
  editOrderRemark: post('/merchant/editOrderRemark'),
};
