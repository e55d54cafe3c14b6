/*
 * Declares three GET calls that read a store, with the shape of its detail page. Each request
 * requires `tenantId`.
 */
import { get, type Id } from '../endpoint';
import type { MsgUser } from './common';
import type { TenantInfo } from './product';
import type { CustomPageDetail } from './web';

export interface StoreDetail {
  /**
   * Both null and absent are allowed, so a reader has to cover either before reaching into the
   * tenant's fields.
   */
  tenantInfoVO?: TenantInfo | null;
  hasFollowed?: boolean;
  fansCount?: number;
  /** The store's rank among its peers. */
  rankRemark?: string | null;
  recommendCustomPage?: CustomPageDetail | null;
}

export const store = {
  getStoreDetail: get<{ tenantId: Id }, StoreDetail>('/store/getStoreDetail'),
  getStoreMsgUser: get<{ tenantId: Id; msgUserId?: Id }, MsgUser | null>('/store/getStoreMsgUser'),
  getTenantConfig: get<{ tenantId: Id; name: string }, { value?: string | null } | null>('/store/getTenantConfig'),
};
