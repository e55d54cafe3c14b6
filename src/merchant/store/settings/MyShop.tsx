import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { splitList } from '@/widgets/data';
import { Icon } from '@/widgets/icons/Icon';
import { starFillIcon } from '@/widgets/icons/star-fill';
import { Card } from '@/widgets/layout/Card';
import { ListRow } from '@/widgets/lists/ListRow';
import { Avatar } from '@/widgets/media/Avatar';
import { MerchantTabBar, TAB_BAR_ROOM } from '@/widgets/merchant/MerchantTabBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Group } from '../parts/formParts';
import { useHomeShop } from './useShopRows';

const entries = [
  { title: '我的钱包', icon: 'manage-wallet', route: 'BusinessWallet' },
  { title: '设置', icon: 'manage-settings', route: 'ShopInformation' },
] as const;

/** The merchant's own page, the third of the merchant's tab bar. */
export function MyShop() {
  const { value: shop } = useHomeShop();
  const stars = Math.floor(Number(shop?.overallStar) || 0);
  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={art('shop-bac')} resizeMode="stretch" style={styles.backdrop} />
        <Card spacing={80} style={styles.card}>
          <Avatar uri={splitList(shop?.avatar)[0]} size={90} style={styles.logo} />
          <View style={styles.nameLine}>
            <Text style={styles.name} numberOfLines={1}>
              {shop?.shopName}
            </Text>
            <View aria-label={`评分${stars}`} style={styles.badge}>
              <View style={styles.dot}>
                <Icon icon={starFillIcon} size={10} color="#FFA349" />
              </View>
              <Text style={styles.stars}>{stars}</Text>
            </View>
          </View>
          <Text style={styles.number}>店铺编号：{shop?.id}</Text>
        </Card>
        <Group>
          {entries.map(({ title, icon, route }, index) => (
            <ListRow
              key={route}
              title={title}
              icon={<Image source={art(icon)} style={styles.icon} />}
              last={index === entries.length - 1}
              onPress={() => NavigationService.navigate(route)}
            />
          ))}
        </Group>
      </ScrollView>
      <MerchantTabBar active={2} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: TAB_BAR_ROOM },
  backdrop: { position: 'absolute', width: '100%', height: 200 },
  card: { height: 150, alignItems: 'center', paddingTop: 0 },
  logo: { marginTop: -45, borderWidth: 3, borderColor: colors.inverse },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%', height: 34, marginTop: 16 },
  name: { flexShrink: 1, fontSize: 24, lineHeight: 34, fontWeight: '600' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 2,
    paddingRight: 8,
    borderRadius: 10,
    backgroundColor: '#8ACA00',
  },
  dot: { ...CommonStyles.center, width: 14, height: 14, borderRadius: 7, backgroundColor: '#5d961e' },
  stars: { fontSize: 10, lineHeight: 14, fontWeight: '600', color: colors.inverse },
  number: { marginTop: 8, fontSize: 14, color: palette.info },
  icon: { width: 22, height: 22 },
});
