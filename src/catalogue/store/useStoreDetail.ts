import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { markChanged, useLoad } from '@/widgets/hooks';

export const useStoreDetail = (tenantId: Id) => useLoad(() => api.getStoreDetail({ tenantId }), [tenantId]);

export async function setFollowing(shopId: Id, following: boolean) {
  await (following ? api.addShopCollection({ shopId }) : api.deleteShopCollection({ shopId }));
  // The list of followed shops may be earlier in the stack.
  markChanged();
}
