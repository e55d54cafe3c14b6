import { NavigationService } from '@/shell/navigation/service';
import { ApplyShopType, ProductType } from '@/widgets/enums';
import type { Entry } from '@/widgets/layout/EntryCard';

/** `type` is the position of the tab to open. */
export const openOrders = (type?: number) =>
  NavigationService.navigate('AdminBusinessOrderList', { shopType: ApplyShopType.PRODUCER, ...(type && { type }) });
export const openAfterSales = () => NavigationService.navigate('AdminBusinessAfterSaleList');
export const openShops = () => NavigationService.navigate('AdminShopList');
const openGoods = (type: number) => NavigationService.navigate('AdminGoodsManagement', { type });

export const TO_SHIP = 2;

const sized = (size: number) => (entry: Entry) => ({ ...entry, width: size, height: size });

export const orderEntries = [
  { label: '全部', icon: 'office-all.png', onPress: () => openOrders() },
  { label: '待付款', icon: 'office-unpaid.png', onPress: () => openOrders(1) },
  { label: '待发货', icon: 'office-to-ship.png', onPress: () => openOrders(TO_SHIP) },
  { label: '已发货', icon: 'office-shipped.png', onPress: () => openOrders(3) },
  { label: '已完成', icon: 'office-done.png', onPress: () => openOrders(4) },
  { label: '已关闭', icon: 'office-closed.png', onPress: () => openOrders(5) },
].map(sized(45));

export const toolEntries = [
  { label: '店铺管理', icon: 'office-shops.png', onPress: openShops },
  { label: '商品管理', icon: 'office-goods.png', onPress: () => openGoods(ProductType.ORDINARY) },
  { label: '兑换商城', icon: 'office-exchange.png', onPress: () => openGoods(ProductType.EXCHANGE) },
  { label: '免单商城', icon: 'office-free.png', onPress: () => openGoods(ProductType.FREE) },
  { label: '退货管理', icon: 'office-returns.png', onPress: openAfterSales },
  { label: '分销配置', icon: 'office-settings.png', onPress: () => NavigationService.navigate('AdminKivoConfig') },
].map(sized(32));
