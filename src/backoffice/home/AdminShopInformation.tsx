import { ScrollView } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { isSignedIn } from '@/shell/session';
import { useRecord } from '@/widgets/hooks/useRecord';
import { Retry } from '@/widgets/loading/Retry';
import { ShopCard } from '@/widgets/merchant/ShopCard';
import { ShopInfoStyles } from '@/widgets/styles/ShopInfoStyles';

const loadShop: typeof api.getShop = async (query) => ((await isSignedIn()) ? api.getShop(query) : null);

/** How to reach a shop. The one screen of the back office that asks as the app's user, and only if there is one. */
export function AdminShopInformation({ route }: ScreenProps<'AdminShopInformation'>) {
  const { value: shop, failed, reload } = useRecord(route.params.shopId, loadShop);
  if (failed && !shop) return <Retry onPress={reload} />;
  return (
    <ScrollView style={ShopInfoStyles.minePage}>
      <ShopCard
        rows={[
          { icon: 'logo', label: '店铺logo', logo: shop?.avatar ?? null },
          { icon: 'name', label: '店铺名称', value: shop?.shopName },
          { icon: 'id', label: '店铺地址', value: shop?.address, lines: 2, valueStyle: { width: 120 } },
          { icon: 'phone', label: '电话', value: shop?.phone },
        ]}
      />
    </ScrollView>
  );
}
