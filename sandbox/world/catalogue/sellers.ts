import { NewShopTypeEnum } from '@/widgets/enums';
import { findShop } from './shops/shops';

/** Who sells a product: an online store, or a local shop. */
export function sellerOf(tenantId: number) {
  const { shopName = '', avatar = '', type = NewShopTypeEnum.BUSINESS } = findShop(tenantId) ?? {};
  return { name: shopName, avatar, shopType: type };
}
