import { ScrollView } from 'react-native';
import { api } from '@/shell/api';
import { isSignedIn } from '@/shell/session';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Retry } from '@/widgets/loading/Retry';
import { ShopCard } from '@/widgets/merchant/ShopCard';
import { ShopInfoStyles } from '@/widgets/styles/ShopInfoStyles';
import { useShopId, useShopRows } from './useShopRows';

/** Logo, name, number and after-sale phone of the shop that the user works in. */
export function ShopInformation() {
  const shopId = useShopId();
  const load = async () => (shopId && (await isSignedIn()) ? api.getShop({ id: shopId }) : null);
  const { value: shop, failed, set, reload } = useLoad(load, [shopId]);
  function loadAnew() {
    set(null);
    void reload();
  }
  useRefreshFlag(loadAnew);

  const { logo, name, id, phone } = useShopRows(shop, loadAnew);
  return (
    <ScrollView style={ShopInfoStyles.minePage}>
      <ShopCard rows={[logo, { ...name, lines: 1, valueStyle: ShopInfoStyles.shopName }, id, phone]} />
      {failed && <Retry onPress={loadAnew} />}
    </ScrollView>
  );
}
