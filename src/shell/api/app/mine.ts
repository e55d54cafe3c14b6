import { get, post } from '../endpoint';

export const mine = {
  createUserTenant: get('/mine/createUserTenant'),
  deleteUserTenant: get('/mine/deleteUserTenant'),
  getUserTenantPage: post('/mine/getUserTenantPage'),
};
