import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { SpuTypeEnum } from '../enums';

/** Opens the seller of goods of this type. `Store` lists nothing for a local shop, which has a page of its own. */
export function openStore({ type, tenantId }: { type?: number; tenantId: Id }, active?: 'product') {
  if (type === SpuTypeEnum.SHOP) NavigationService.navigate('ShopDetail', { id: tenantId });
  else NavigationService.navigate('Store', { id: tenantId, ...(active && { active }) });
}
