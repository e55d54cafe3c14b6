import { get, post } from '../endpoint';

export const staff = {
  addClerk: get('/staff/addClerk'),
  addSeller: get('/staff/addSeller'),
  removeClerk: get('/staff/removeClerk'),
  removeSeller: get('/staff/removeSeller'),
  getCustomerRemarkDetail: get('/staff/getCustomerRemarkDetail'),
  deleteCustomerRemark: get('/staff/deleteCustomerRemark'),
  toggleCustomService: get('/staff/toggleCustomService'),
  getShopUserRolePage: post('/staff/getShopUserRolePage'),
  getCustomerPage: post('/staff/getCustomerPage'),
  editCustomerRemark: post('/staff/editCustomerRemark'),
};
