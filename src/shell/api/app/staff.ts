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

/** An entry of a shop's customer book. The merchant writes its amounts down by hand. */
export interface CustomerRemark {
  id: number;
  name: string;
  phone: string;
  /** Position in `ClassificationList`. */
  type: number;
  consumptionAmount: number | string;
  yearConsumptionAmount: number | string;
  monthConsumptionAmount: number | string;
}
/** Without `id` it adds a customer. */
export interface CustomerRequest extends Pick<CustomerRemark, 'name' | 'phone' | 'type'> {
  id?: Id;
  consumptionAmount: string;
  yearConsumptionAmount: string;
  monthConsumptionAmount: string;
}
export interface CustomerQuery extends PageQuery {
  shopId?: number;
  /** Null stands for every class. */
  type: number | null;
}

export const staff = {
  /** `hashId` is the text of the person's identity code. */
  addClerk: get<{ hashId: string }, null>('/staff/addClerk'),
  addSeller: get('/staff/addSeller'),
  removeClerk: get<{ id: Id }, null>('/staff/removeClerk'),
  removeSeller: get('/staff/removeSeller'),
  getCustomerRemarkDetail: get<{ id: Id }, CustomerRemark | null>('/staff/getCustomerRemarkDetail'),
  deleteCustomerRemark: get<{ id: Id }, null>('/staff/deleteCustomerRemark'),
  toggleCustomService: get<{ userRoleId: Id; status: 0 | 1 }, null>('/staff/toggleCustomService'),
  getShopUserRolePage: post<ClerkQuery, Page<ClerkItem>>('/staff/getShopUserRolePage'),
  getCustomerPage: post<CustomerQuery, Page<CustomerRemark>>('/staff/getCustomerPage'),
  editCustomerRemark: post<CustomerRequest, null>('/staff/editCustomerRemark'),
};
