import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ShopDetailReply } from '@/shell/api/app/shop';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ActivityEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Countdown } from '@/widgets/indicators/Countdown';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { DealProgress, openDeal } from '../../activities/deals';
import { DealStyles } from '../../activities/DealStyles';
import { useDealPhase } from '../../activities/useDealPhase';

const labels = { before: '后开始', running: '后结束', ended: '已结束' };

export function FlashSaleBlock({ detail: { flashSpu: spu, flashSaleActivity: sale } }: { detail: ShopDetailReply }) {
  const { phase, countdown } = useDealPhase(sale);
  if (!spu?.id || !sale?.id) return null;
  return (
    <Card tight>
      <View style={styles.head}>
        <View style={styles.title}>
          <SectionTitle title="限时秒杀" />
        </View>
        <Countdown {...countdown} withDays style={styles.tile} />
        <Text style={DealStyles.light}>{labels[phase]}</Text>
      </View>
      <Text>
        {sale.name} <Text style={DealStyles.light}>{sale.description}</Text>
      </Text>
      <PlainTouchable
        style={DealStyles.row}
        onPress={() => openDeal(ActivityEnum.FLASH_SALE, { spuId: spu.id, activityId: sale.id })}
      >
        <Image source={{ uri: spu.mainImage }} style={DealStyles.picture} />
        <View style={DealStyles.texts}>
          <View style={DealStyles.line}>
            <Text style={DealStyles.tag}>热</Text>
            <Text style={DealStyles.name} numberOfLines={1}>
              {spu.name}
            </Text>
          </View>
          <DealProgress progress={spu.progress} text={`已售：${spu.sorts ?? 0}`} />
          <View style={DealStyles.bottom}>
            <Text style={DealStyles.prices}>
              <PriceLabel price={spu.minPrice} color="#E92D2D" />{' '}
              <Text style={DealStyles.struck}>¥{spu.originalPrice}</Text>
            </Text>
            <Text style={DealStyles.pill}>马上抢购</Text>
          </View>
        </View>
      </PlainTouchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
  title: { flex: 1 },
  tile: { backgroundColor: '#FA632C' },
});
