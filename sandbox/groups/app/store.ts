import { store as endpoints } from '@/shell/api/app/store';
import { answer } from '../../endpoints';
import { sellerOf } from '../../world/sellers';
import { storeDetail } from '../../world/storePages';

export const store = answer(endpoints, {
  getStoreDetail: ({ tenantId }, { visitor }) => storeDetail(Number(tenantId), visitor?.id),
  getStoreMsgUser({ tenantId }) {
    const id = Number(tenantId);
    const { name, avatar } = sellerOf(id);
    // One store has nobody on duty.
    return name && id !== 9 ? { id: 9500 + id, nickname: name, serviceName: '小助手', tenantId: id, avatar } : null;
  },
});
