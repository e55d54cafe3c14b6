import { StyleSheet } from 'react-native';
import type { FlashSaleReply } from '@/shell/api/app/product';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ActivityEnum } from '@/widgets/enums';
import { usePhase } from '@/widgets/hooks/usePhase';
import { Countdown } from '@/widgets/indicators/Countdown';
import { GoodsStrip } from './GoodsStrip';

/** Counts down to the start of the sale, then to its end. */
export function FlashSaleStrip({ sale }: { sale: FlashSaleReply | null | undefined }) {
  const { activity, spuList } = sale ?? {};
  const { phase, countdown } = usePhase(activity);
  if (!activity || !spuList?.data?.length) return null;

  return (
    <GoodsStrip
      title="限时秒杀"
      goods={spuList.data.map(({ mainImage, minPrice, spuName, ...row }) => ({
        ...row,
        image: mainImage,
        price: minPrice,
        name: spuName,
      }))}
      onMore={() => NavigationService.navigate('FlashSale', { id: activity.id })}
      onPress={({ spuId, activityId }) =>
        NavigationService.navigate('ProductDetail', { spuId, activityId, activityType: ActivityEnum.FLASH_SALE })
      }
    >
      <Countdown {...countdown} withDays={phase !== 'ended'} />
      {phase === 'ended' && <Text style={styles.ended}>已结束</Text>}
    </GoodsStrip>
  );
}

const styles = StyleSheet.create({ ended: { flexShrink: 0, color: palette.textLight } });
