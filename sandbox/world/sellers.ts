import { NewShopTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../address';
import { localShops } from './catalogue';
import { findStore } from './shops';

/** Who sells a product: an online store, or a local shop. */
export function sellerOf(tenantId: number) {
  const store = findStore(tenantId);
  if (store) return { name: store.tenantNickname, avatar: store.avatar, shopType: NewShopTypeEnum.PRODUCER };
  const shop = localShops[tenantId - 101];
  return {
    name: shop?.name ?? '',
    avatar: pictureUrl(`store/${shop?.icon}.png`),
    shopType: NewShopTypeEnum.BUSINESS,
  };
}
