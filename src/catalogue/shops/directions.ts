import type { LocalShop } from '@/shell/api/app/shop';
import { chooseAction, showNotice } from '@/shell/dialogs';
import { DecimalMath } from '@/shell/money';
import { addressLabel } from '@/widgets/data';
import { turn2MapApp } from '@/widgets/places/turn2MapApp';

/** From the city on. */
export const addressOf = ({ mergerName, address }: LocalShop) => addressLabel(mergerName, address, 2);

export function distanceLabel(metres: number | null | undefined): string {
  if (!metres && metres !== 0) return '';
  return metres > 1000 ? `${DecimalMath.format(DecimalMath.div(metres, 1000), 1).toFixed(1)}km` : `${metres}m`;
}

/** Asks which map app shall show the way to a shop. */
export async function showTheWay(shop: LocalShop) {
  const app = ['baidu', 'gaode'][await chooseAction(['百度地图', '高德地图'], '请选择导航地图')];
  if (!app) return;
  if (!shop.latitude) return showNotice('该商店还没有定位信息');
  await turn2MapApp(shop.longitude ?? 0, shop.latitude, app, shop.addressLabel || addressOf(shop) || undefined);
}
