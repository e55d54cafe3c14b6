import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { BargainActivity } from '@/shell/api/app/marketing';
import { DecimalMath } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ActivityEnum, BannerSceneEnum } from '@/widgets/enums';
import { Banners } from '@/widgets/goods/Banners';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { Countdown } from '@/widgets/indicators/Countdown';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ActivitySortBar } from './ActivitySortBar';
import { DealProgress, openDeal } from './deals';
import { DealStyles } from './DealStyles';
import { useDealPhase } from './useDealPhase';

/** The products whose price friends can cut: of the platform, or of one local shop. */
export function Bargain({ route }: ScreenProps<'Bargain'>) {
  const shopId = parseInt(String(route.params.shopId)) || undefined;
  return <Bargains key={shopId} shopId={shopId} />;
}

function Bargains({ shopId }: { shopId?: number }) {
  const banners = useLoad(() => api.getBanner({ scene: BannerSceneEnum.BARGAIN }), []).value ?? [];
  const { list, query, reload } = usePagedList(api.getBargainPage, { query: { shopId } });
  return (
    <View style={CommonStyles.page}>
      <ActivitySortBar
        sort={query}
        onSort={(sort) => reload({ ...query, ...sort })}
        onSearch={(name) => reload({ name })}
      />
      <PagedList
        {...list}
        header={<Banners banners={banners} />}
        paddingBottom={0}
        renderItem={({ item }) => <Row bargain={item} />}
      />
    </View>
  );
}

const labels = { before: '距离开始还有', running: '砍价倒计时', ended: '已结束' };

function Row({ bargain }: { bargain: BargainActivity }) {
  const { mainImage, spuName, originalPrice, minPrice, activity, bargainSku } = bargain;
  const { phase, countdown } = useDealPhase(activity);
  const sales = bargainSku?.sales ?? 0;
  const progress = 100 * DecimalMath.div(sales, DecimalMath.add(sales, bargainSku?.stock));
  const over = phase === 'ended' && styles.over;
  return (
    <Card tight onPress={() => openDeal(ActivityEnum.BARGAIN, bargain)}>
      <View style={styles.time}>
        <Text>{labels[phase]}</Text>
        <Countdown {...countdown} withDays style={over} />
      </View>
      <View style={DealStyles.row}>
        <Image source={{ uri: mainImage }} style={DealStyles.picture} />
        <View style={DealStyles.texts}>
          <View style={DealStyles.line}>
            <Text style={DealStyles.name} numberOfLines={1}>
              {spuName}
            </Text>
            <Text style={[DealStyles.tag, styles.tag]}>{activity?.helperCount ?? 0}人帮砍</Text>
          </View>
          <DealProgress progress={progress} text={`${sales}人已砍`} />
          <Text style={DealStyles.struck}>项目原价:￥{originalPrice}</Text>
          <View style={DealStyles.bottom}>
            <Text style={[DealStyles.prices, styles.price]}>
              砍成价格
              <PriceLabel price={minPrice} color={palette.primaryText} />
            </Text>
            <Text style={[DealStyles.pill, styles.pill, over]}>邀请好友砍价</Text>
          </View>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  tag: { color: '#FA632C', backgroundColor: '#FFF0E8' },
  price: { fontSize: 10 },
  pill: { paddingHorizontal: 8 },
  over: { backgroundColor: '#c8c9cc' },
});
