import { StyleSheet, View } from 'react-native';
import type { CoinGoods, CoinProduct } from '@/shell/api/app/coin';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { usePhase } from '@/widgets/hooks/usePhase';
import { Countdown } from '@/widgets/indicators/Countdown';
import { Gradient } from '@/widgets/layout/Gradient';
import { isExchange, typeLabel } from './rules';

/** What the product costs, until when, and what it is. */
export function Summary({ product, spu }: { product: CoinProduct; spu: CoinGoods | null | undefined }) {
  const { costCoin, price, description, sales, limitCount } = product;
  const lines = [
    `市场价 ${price || (spu?.minPrice ?? 0)}元`,
    description,
    `当前已${typeLabel(product)}数量：${sales ?? 0}`,
    limitCount > 0 && !isExchange(product) && `每人仅限抽奖次数：${limitCount}`,
    limitCount > 0 && `每人限制兑换数量：${limitCount}`,
    spu?.salesLabel && `近期销量：${spu.salesLabel}`,
  ].filter(Boolean);
  return (
    <>
      <View style={styles.bar}>
        <Gradient colors={[palette.primaryText, '#FF6B66']} style={styles.cost}>
          <Text style={styles.costText} numberOfLines={1}>
            <Text style={styles.coins}>{costCoin}</Text>积分 限时{typeLabel(product)}
          </Text>
        </Gradient>
        <TimeLeft product={product} />
      </View>
      <View style={styles.card}>
        <Text role="heading" style={styles.name}>
          {spu?.name}
        </Text>
        {lines.map((line, index) => (
          <Text key={index} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
    </>
  );
}

function TimeLeft({ product }: { product: CoinProduct }) {
  const { phase, countdown } = usePhase(product);
  return (
    <View style={styles.time}>
      {phase === 'ended' ? (
        <Text style={styles.ended}>已结束</Text>
      ) : (
        <>
          <Text style={styles.timeLabel}>{phase === 'before' ? '离开始还剩' : '距结束还剩'}</Text>
          <Countdown {...countdown} withDays />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 50 },
  cost: { width: '70%', paddingHorizontal: 16, justifyContent: 'center' },
  costText: { fontSize: 14, color: colors.inverse },
  coins: { fontSize: 24, fontWeight: 'bold', color: colors.inverse },
  time: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, backgroundColor: '#FFEDEB' },
  timeLabel: { color: palette.primaryText },
  ended: { fontSize: 18, color: palette.primaryText },
  card: {
    gap: 4,
    padding: 16,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.surface,
  },
  name: { marginBottom: 4, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  line: { fontSize: 14, lineHeight: 20, color: palette.textLight },
});
