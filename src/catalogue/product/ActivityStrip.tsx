import { StyleSheet, View } from 'react-native';
import type { ProductActivity, SpuDetail } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ActivityEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { usePhase } from '@/widgets/hooks/usePhase';
import { Countdown } from '@/widgets/indicators/Countdown';
import { Gradient } from '@/widgets/layout/Gradient';

interface Props {
  spu: SpuDetail;
  activity: ProductActivity;
  /** The countdown has run out. */
  onTurn: () => void;
}

/** The flash sale or bargain that a product takes part in, and how long there is left. */
export function ActivityStrip({ spu, activity, onTurn }: Props) {
  const { phase, countdown } = usePhase(activity);
  return (
    <View style={styles.strip}>
      <Gradient colors={phase === 'ended' ? ['#c8c9cc', '#ababab'] : ['#FF7E80', '#FF2A41']} style={styles.price}>
        <PriceLabel price={activity.price || spu.minPrice} size="large" type="short" color={colors.inverse} />
        <Text style={styles.kind}>{activity.activityType === ActivityEnum.FLASH_SALE ? '限时秒杀' : '砍价'}</Text>
      </Gradient>
      <View style={[styles.time, phase === 'ended' && styles.over]}>
        {phase === 'ended' ? (
          <Text style={[styles.label, styles.overText]}>已结束</Text>
        ) : (
          <>
            <Text style={styles.label}>{phase === 'before' ? '离开始还剩' : '距结束还剩'}</Text>
            <Countdown key={phase} end={countdown.end} onEnd={onTurn} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', height: 56 },
  price: { width: '70%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  kind: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.inverse,
    borderRadius: 6,
    fontSize: 12,
    lineHeight: 20,
    color: colors.inverse,
  },
  time: { width: '30%', alignItems: 'center', justifyContent: 'center', gap: 4, backgroundColor: '#FFE9EB' },
  label: { fontSize: 12, lineHeight: 16, color: palette.primaryText },
  over: { backgroundColor: palette.bgContent },
  overText: { fontSize: 14, color: palette.info },
});
