import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { ApplyShopType } from '@/widgets/enums';

export const openShopCard = (shopId: Id | undefined) => NavigationService.navigate('AdminShopInformation', { shopId });

export const openOrdersOfShop = (tenantId: Id) =>
  NavigationService.navigate('AdminBusinessOrderList', { shopType: ApplyShopType.PRODUCER, tenantId });
