import { ScrollView, StyleSheet, View } from 'react-native';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { splitList } from '@/widgets/data';
import { useRefreshFlag } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { Retry } from '@/widgets/loading/Retry';
import { Avatar } from '@/widgets/media/Avatar';
import { ShopCard } from '@/widgets/merchant/ShopCard';
import { ShopInfoStyles } from '@/widgets/styles/ShopInfoStyles';
import { useHomeShop, useShopRows } from './useShopRows';

const icon = (name: string) => art(`manage-${name}`);

/** The shop's settings under a head with its logo. No screen leads here: it opens by its URL. */
export function SoreManagement() {
  const { value: shop, failed, reload } = useHomeShop();
  useRefreshFlag(reload);
  const { logo, name, id, phone } = useShopRows(shop, reload);
  return (
    <ScrollView style={ShopInfoStyles.minePage}>
      <Card style={styles.head}>
        <Avatar uri={splitList(shop?.avatar)[0]} size={72} resizeMode="stretch" />
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={2}>
            {shop?.shopName}
          </Text>
          <Text style={styles.number}>店铺编号：{shop?.id}</Text>
        </View>
        <Icon icon={caretRightIcon} size={16} color={palette.info} />
      </Card>
      <ShopCard
        rows={[
          { icon: icon('shop'), label: '我的店铺', onPress: logo.onPress },
          { icon: icon('business'), label: '经营信息', arrow: true },
        ]}
      />
      <ShopCard
        rows={[
          { ...logo, icon: icon('logo') },
          { ...name, icon: icon('name') },
          { ...id, icon: icon('id'), arrow: true },
          { ...phone, icon: icon('phone'), value: phone.value || '未添加' },
        ]}
      />
      {failed && !shop && <Retry onPress={reload} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 20, lineHeight: 28, fontWeight: '600' },
  number: { fontSize: 14, color: palette.info },
});
