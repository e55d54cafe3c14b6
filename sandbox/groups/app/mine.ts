/*
 * Lists the stores linked to the signed-in user and removes a link by the store's id, not the
 * row's.
 */
import { mine as endpoints } from '@/shell/api/app/mine';
import { answer, paged } from '../../endpoints';
import { drop, linkedStoresOf } from '../../world/account/personal';

export const mine = answer(endpoints, {
  getUserTenantPage: (page, { user }) => paged(linkedStoresOf(user.id), page),
  deleteUserTenant({ tenantId }, { user }) {
    drop(user.id, 'linkedStores', (row) => row.target === Number(tenantId));
    return null;
  },
});
