import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ShopTypeEnum } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const { navigate } = NavigationService;

/** The ways into the goods and deals of one local shop, or of all. */
export function Shortcuts({ shopId }: { shopId?: number }) {
  const shop = shopId ? { shopId } : undefined;
  const goods = (shopSpuType: number) => () => navigate('GoodsList', { shopSpuType, ...shop });
  const ways = [
    ['行业分类', 'services', goods(ShopTypeEnum.GOODS)],
    ['秒杀', 'flash-sale', () => navigate('FlashSale', shop)],
    ['砍价', 'bargain', () => navigate('Bargain', shop)],
    ['体验价', 'trial', goods(ShopTypeEnum.EXPERIENCE)],
    ['活动报名', 'events', goods(ShopTypeEnum.APPLY)],
  ] as const;
  return (
    <Card tight style={styles.row}>
      {ways.map(([label, icon, open]) => (
        <PlainTouchable key={icon} style={styles.way} onPress={open}>
          <Image source={art(`shop-${icon}`)} style={styles.icon} />
          <Text style={CommonStyles.menuLabel}>{label}</Text>
        </PlainTouchable>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 4 },
  way: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  icon: { width: 44, height: 44 },
});
