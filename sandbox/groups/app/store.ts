/*
 * Answers a store's detail page, passing the visitor's id along if there is one.
 */
import { store as endpoints } from '@/shell/api/app/store';
import { answer } from '../../endpoints';
import { storeDetail } from '../../world/catalogue/storePages';

export const store = answer(endpoints, {
  getStoreDetail: ({ tenantId }, { visitor }) => storeDetail(Number(tenantId), visitor?.id),
});
