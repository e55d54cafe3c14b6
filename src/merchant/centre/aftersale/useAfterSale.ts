import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { useLoad } from '@/widgets/hooks';

/** One after-sale request of the shop. Without an id nothing is asked for. */
export const useAfterSale = (id?: Id) => useLoad(async () => (id ? api.mGetAfterSaleDetail({ id }) : null), [id]);
