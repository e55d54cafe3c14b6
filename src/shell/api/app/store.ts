import { get, type Id } from '../endpoint';
import type { MsgUser } from './common';

export const store = {
  getStoreDetail: get('/store/getStoreDetail'),
  getStoreMsgUser: get<{ tenantId: Id; msgUserId?: Id }, MsgUser | null>('/store/getStoreMsgUser'),
  getTenantConfig: get('/store/getTenantConfig'),
};
