import { pickCropped } from '@/platform/pictures';
import { api } from '@/shell/api';
import type { ShopSettings } from '@/shell/api/app/shop';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { uploadFile } from '@/shell/upload';
import { useLoad, useSubmit } from '@/widgets/hooks';
import type { ShopRow } from '@/widgets/merchant/ShopCard';

const LOGO_SIDE = 750;

/** Of the shop that the user works in. */
export const useShopId = () => useStore(({ user }) => user.detail.shopId);

/** The current shop, as the merchant's home tells of it. */
export const useHomeShop = () => useLoad(async () => (await api.getHomeStatistics({ isTotal: true }))?.shop, []);

/** The four rows by which a shop is shown and changed. */
export function useShopRows(shop: ShopSettings | null | undefined, onNewLogo: () => void) {
  const shopId = useShopId();
  const [changeLogo] = useSubmit(async () => {
    const file = await pickCropped(LOGO_SIDE, LOGO_SIDE);
    const avatar = file && (await uploadFile({ uri: file.uri, name: 'avatar.png' }));
    if (!avatar) return;
    await api.editShopAvatar({ id: shopId, avatar });
    onNewLogo();
  });

  // Before the shop has loaded the editors would open empty.
  const editors = shop && {
    name: () => NavigationService.navigate('ShopName', { shopName: shop.shopName, id: shop.id }),
    phone: () =>
      NavigationService.navigate('BasicInformation', { afterSalePhone: shop.afterSalePhone ?? '', id: shop.id }),
  };
  return {
    logo: { icon: 'logo', label: '店铺logo', logo: shop?.avatar ?? null, onPress: changeLogo },
    name: { icon: 'name', label: '店铺名称', value: shop?.shopName, arrow: true, onPress: editors?.name },
    id: { icon: 'id', label: '店铺编号', value: shop?.id },
    phone: { icon: 'phone', label: '售后电话', value: shop?.afterSalePhone, arrow: true, onPress: editors?.phone },
  } satisfies Record<string, ShopRow>;
}
