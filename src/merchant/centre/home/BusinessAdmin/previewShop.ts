import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import { NavigationService } from '@/shell/navigation/service';
import { NewShopTypeEnum } from '@/widgets/enums';

/** Opens the shop as buyers see it. */
export function previewShop({ shop, shopType }: MerchantHomeStatistics) {
  if (shop && shopType === NewShopTypeEnum.BUSINESS) NavigationService.navigate('ShopDetail', { id: shop.id });
  else NavigationService.navigate('Store', { id: shop?.id });
}
