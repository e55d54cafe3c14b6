import type { MerchantOrder } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';

/** Plain parameters end up in the browser's URL and history; a record, with the buyer's name in it, doesn't. */
export const openRemark = (order: MerchantOrder) =>
  NavigationService.navigate('OrderRemark', { id: order.id, remark: order.remark, flag: order.flag, order });
