import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** An online store that the platform has tied to the user's account. */
export interface LinkedStore {
  id: number;
  tenantId: number;
  avatar: string;
  tenantNickname: string;
  description: string;
  createdAt: string;
}

export const mine = {
  createUserTenant: get('/mine/createUserTenant'),
  deleteUserTenant: get<{ tenantId: Id }, null>('/mine/deleteUserTenant'),
  getUserTenantPage: post<PageQuery, Page<LinkedStore>>('/mine/getUserTenantPage'),
};
