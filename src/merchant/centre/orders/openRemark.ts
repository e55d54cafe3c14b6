import type { MerchantOrder } from '@/shell/api/app/merchant';
import { NavigationService } from '@/shell/navigation/service';

/** Parameters end up in the browser's address and history, so the rest of the order stays behind. */
export const openRemark = ({ id, remark, flag }: MerchantOrder) =>
  NavigationService.navigate('OrderRemark', { id, remark, flag });
