import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ShopDetailReply } from '@/shell/api/app/shop';
import { DecimalMath } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ActivityEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { openDeal } from '../../activities/deals';
import { DealStyles } from '../../activities/DealStyles';

export function BargainBlock({ detail }: { detail: ShopDetailReply }) {
  const activities = detail.bargainActivityList ?? [];
  const products = detail.bargainSpuList ?? [];
  if (!products.some(({ activityId }) => activityId === activities[0]?.id)) return null;
  return (
    <Card tight style={styles.card}>
      <SectionTitle title="砍价专区" />
      <Text style={DealStyles.light}>
        砍价规则：用户分享邀请好友来砍价，邀请越多砍得越多，砍到最低价即可按最低进买单，快去邀请吧！
      </Text>
      <View style={styles.grid}>
        {products.map((spu) => {
          const cut = activities.find(({ id }) => id === spu.activityId)?.bargainAmount;
          return (
            <PlainTouchable key={spu.id} style={styles.item} onPress={() => openDeal(ActivityEnum.BARGAIN, spu)}>
              <Image source={{ uri: spu.mainImage }} style={styles.picture} />
              <Text numberOfLines={1}>{spu.spuName}</Text>
              <View style={DealStyles.wrapping}>
                <PriceLabel price={DecimalMath.sub(spu.minPrice, cut)} color="#E92D2D" />
                <Text style={DealStyles.struck}>¥{spu.minPrice}</Text>
              </View>
              <Text style={[DealStyles.pill, styles.pill]}>邀请好友砍价</Text>
            </PlainTouchable>
          );
        })}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 4, paddingBottom: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  item: { width: '33.33%', gap: 4, paddingHorizontal: 4, paddingTop: 12 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 6, backgroundColor: palette.bgContent },
  pill: { marginTop: 'auto', paddingHorizontal: 0 },
});
