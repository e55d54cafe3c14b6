import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

export interface ClerkItem {
  /** Of the clerk's role in the shop, not of the user. */
  id: number;
  nickname?: string;
  avatar?: string;
  createdAt?: string;
  isCustomService?: boolean;
}
export interface ClerkQuery extends PageQuery {
  phone?: string;
  nickname?: string;
}

export const staff = {
  /** `hashId` is the text of the person's identity code. */
  addClerk: get<{ hashId: string }, null>('/staff/addClerk'),
  addSeller: get('/staff/addSeller'),
  removeClerk: get<{ id: Id }, null>('/staff/removeClerk'),
  removeSeller: get('/staff/removeSeller'),
  getCustomerRemarkDetail: get('/staff/getCustomerRemarkDetail'),
  deleteCustomerRemark: get('/staff/deleteCustomerRemark'),
  toggleCustomService: get<{ userRoleId: Id; status: 0 | 1 }, null>('/staff/toggleCustomService'),
  getShopUserRolePage: post<ClerkQuery, Page<ClerkItem>>('/staff/getShopUserRolePage'),
  getCustomerPage: post('/staff/getCustomerPage'),
  editCustomerRemark: post('/staff/editCustomerRemark'),
};
