import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { FlashSaleSlot, FlashSaleSpu } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { DecimalMath } from '@/shell/money';
import { Text } from '@/shell/text';
import { specLabel } from '@/widgets/data';
import { ActivityEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Countdown } from '@/widgets/indicators/Countdown';
import { Card } from '@/widgets/layout/Card';
import { DealProgress, openDeal } from '../deals';
import { DealStyles } from '../DealStyles';
import { useDealPhase } from '../useDealPhase';

const ACCENT = '#FF2840';
const labels = { before: '未开始', running: '秒杀中', ended: '已结束' };

export function FlashSaleRow({ spu, activity }: { spu: FlashSaleSpu; activity?: FlashSaleSlot | null }) {
  const { phase, countdown } = useDealPhase(activity);
  const { sales, stock } = spu.flashSaleSku ?? {};
  const rate = DecimalMath.format(DecimalMath.mul(DecimalMath.div(sales, stock), 100), 0);
  const coming = phase === 'before';
  return (
    <Card tight style={DealStyles.row} onPress={() => openDeal(ActivityEnum.FLASH_SALE, spu)}>
      <Image source={{ uri: spu.mainImage }} style={[DealStyles.picture, styles.picture]} />
      <View style={DealStyles.texts}>
        <View style={DealStyles.line}>
          {!!activity && <Text style={DealStyles.tag}>{labels[phase]}</Text>}
          <Text style={DealStyles.name} numberOfLines={1}>
            {spu.spuName}
          </Text>
        </View>
        <Text style={DealStyles.light} numberOfLines={1}>
          {specLabel(spu.specValues, '、')}
        </Text>
        <DealProgress progress={rate} text={`已抢${rate}%`} />
        <View style={DealStyles.bottom}>
          <View style={styles.prices}>
            <View style={DealStyles.wrapping}>
              <Text style={styles.price}>秒杀价</Text>
              <PriceLabel price={spu.minPrice} type="short" size="large" color={ACCENT} />
            </View>
            <Text style={DealStyles.struck}>￥{spu.originalPrice}</Text>
          </View>
          <View style={styles.side}>
            <View style={[styles.pill, coming && styles.outlined]}>
              {!coming && <Image source={art('flash-cart')} style={styles.cart} />}
              <Text style={[styles.pillText, coming && { color: ACCENT }]}>{coming ? '即将开抢' : '马上抢'}</Text>
            </View>
            {phase !== 'ended' && <Countdown {...countdown} style={styles.tile} colon={ACCENT} />}
          </View>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
  prices: { flexShrink: 1 },
  price: { fontSize: 10, color: ACCENT },
  side: { alignItems: 'center', gap: 4 },
  pill: {
    width: 74,
    height: 28,
    borderWidth: 1,
    borderColor: ACCENT,
    borderRadius: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: ACCENT,
  },
  outlined: { backgroundColor: colors.surface },
  pillText: { fontWeight: '500', color: colors.inverse },
  cart: { width: 14, height: 14 },
  tile: { color: ACCENT, backgroundColor: '#FFE9EB' },
});
