import { api } from '@/shell/api';
import type { HomeInfo } from '@/shell/api/app/home';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { DeletedEnum, HiddenEnum, OrderTypeEnum, Regional } from '../enums';
import { toCheckout } from '../navigation/checkout';

const levels = [
  { level: Regional.VIP, title: '会员', field: 'memberSpu' },
  { level: Regional.PARTNER, title: '合伙人', field: 'partnerSpu' },
  { level: Regional.SHAREHOLDER, title: '运营中心', field: 'shareholderSpu' },
] as const;

/** The goods that make their buyer a member, a partner or an operations centre. */
export const packagesOnSale = (info: HomeInfo | undefined) =>
  levels.flatMap(({ level, title, field }) => {
    const spu = info?.[field];
    const onSale = spu?.id && spu.hidden === HiddenEnum.SHELVES && spu.deleted === DeletedEnum.BEING;
    return onSale ? { level, title, spuId: spu.id, price: spu.minPrice ?? 0 } : [];
  });

/** `level` is a code of `Regional`. */
export const packageOf = (info: HomeInfo | undefined, level: number | undefined) =>
  packagesOnSale(info).find((one) => one.level === level);

/** Takes the first variant of the chosen level's package to the checkout, and returns whether it got there. */
export async function buyLevelPackage(info: HomeInfo | undefined, level: number | undefined): Promise<boolean> {
  if (!store.getState().user.detail.id) {
    NavigationService.navigate('Login');
    return false;
  }
  if (level === undefined) return false;

  const from = NavigationService.screen();
  const spuId = packageOf(info, level)?.spuId;
  const sku = spuId && (await api.getSkuList({ spuId }).catch(() => null))?.[0];
  // The buyer has gone elsewhere meanwhile.
  if (NavigationService.screen() !== from) return false;
  if (sku) toCheckout([{ spuId, skuId: sku.id, count: 1, orderType: OrderTypeEnum.ONLINE_EXPRESS }]);
  else showToast({ title: '该商品已下架' });
  return !!sku;
}
