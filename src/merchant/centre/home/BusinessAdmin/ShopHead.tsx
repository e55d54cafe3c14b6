import { StyleSheet, View } from 'react-native';
import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { NewShopTypeEnum } from '@/widgets/enums';
import { Icon } from '@/widgets/icons/Icon';
import { starFillIcon } from '@/widgets/icons/star-fill';
import { Card } from '@/widgets/layout/Card';
import { Avatar } from '@/widgets/media/Avatar';
import { previewShop } from './previewShop';
import { ShareShop } from './ShareShop';

const ORANGE = '#FFA349';

export function ShopHead({ home }: { home: MerchantHomeStatistics }) {
  const { shop, shopType } = home;
  const stars = shop?.overallStar ?? 0;
  const ratings = {
    品质: shop?.valueStar,
    服务: shop?.serviceStar,
    [shopType === NewShopTypeEnum.BUSINESS ? '环境' : '物流']: shop?.environmentStar,
  };
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <Avatar uri={shop?.avatar} size={60} />
        <View style={styles.fill}>
          <Text style={styles.name} numberOfLines={2}>
            {shop?.shopName}
          </Text>
          <Text style={styles.grey}>店铺编号：{shop?.id}</Text>
          <PlainTouchable style={styles.level} onPress={() => NavigationService.navigate('StoreLevel')}>
            <Text style={styles.grey}>店铺等级：</Text>
            {[1, 2, 3, 4, 5].map((star) => (
              <Icon key={star} icon={starFillIcon} size={13} color={stars >= star ? ORANGE : '#EBEBEB'} />
            ))}
            <Text style={styles.stars}> {stars}星</Text>
          </PlainTouchable>
          <View style={styles.ratings}>
            {Object.entries(ratings).map(([label, rating]) => (
              <Text key={label} style={styles.grey}>
                {label} <Text style={styles.rating}>{rating}</Text>
              </Text>
            ))}
          </View>
        </View>
        <ShareShop home={home} />
      </View>
      <View style={styles.buttons}>
        <PillButton text="预览店铺" style={styles.fill} onPress={() => previewShop(home)} />
        <PillButton text="编辑店铺" style={styles.fill} onPress={() => NavigationService.navigate('ShopInformation')} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 12 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  fill: { flex: 1 },
  name: { marginBottom: 4, fontSize: 18, lineHeight: 24, fontWeight: '600' },
  grey: { lineHeight: 20, color: palette.textLight },
  // Takes a finger's height without moving the lines apart.
  level: { flexDirection: 'row', alignItems: 'center', height: 40, marginVertical: -10, zIndex: 1 },
  stars: { lineHeight: 20, color: ORANGE },
  ratings: { flexDirection: 'row', gap: 12 },
  rating: { color: '#FF174B' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
});
