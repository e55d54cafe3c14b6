import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { priceCompare, type Amount, type PeriodAmounts } from '@/shell/money';
import { Text } from '@/shell/text';
import { UNKNOWN } from '../data/known';
import { inYuan } from '../data/replies';
import { fittingSize } from '../lists/columnFit';

interface Props {
  trend?: PeriodAmounts | null;
  unknown?: boolean;
}

/** The income of today, this week and this month, each against the period before. */
export function IncomeTrendBoxes({ trend, unknown }: Props) {
  const amounts = priceCompare(trend ?? {});
  const figures = (amount: Amount, change: number) => (unknown ? { amount: UNKNOWN } : { amount, change });
  return (
    <View style={styles.row}>
      <Box title="今日累计收益" before="较昨日" {...figures(amounts.todayAmount, amounts.compareYesterday)} />
      <Box title="本周累计收益" before="较上周" {...figures(amounts.weekAmount, amounts.compareLastWeek)} />
      <Box title="本月累计收益" before="较上月" {...figures(amounts.monthAmount, amounts.compareLastMonth)} />
    </View>
  );
}

interface BoxProps {
  title: string;
  amount: Amount;
  before: string;
  change?: number;
}

function Box({ title, amount, before, change }: BoxProps) {
  const { width } = useWindowDimensions();
  const figure = inYuan(amount);
  const up = !!change && change > 0;
  const tone = up ? styles.up : styles.down;
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.amount, { fontSize: fittingSize([figure], width / 3 - 24, 16) }]}>{figure}</Text>
      <Text style={[styles.change, tone]}>{before}</Text>
      <View style={styles.figure}>
        {change !== undefined && <Image source={art(`${up ? 'up' : 'down'}-arrow%402x`)} style={styles.arrow} />}
        <Text style={[styles.change, tone]}>{change ?? UNKNOWN}%</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    paddingHorizontal: 4,
    paddingVertical: 16,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: colors.surface,
    boxShadow: '0 1px 10px rgba(0, 0, 0, 0.08)',
  },
  title: { fontSize: 12, lineHeight: 16, color: colors.textSecondary },
  amount: { marginTop: 8, marginBottom: 8, lineHeight: 22, fontWeight: '600', textAlign: 'center' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  arrow: { width: 10, height: 10 },
  change: { fontSize: 12, lineHeight: 18 },
  up: { color: '#F20C0C' },
  down: { color: '#63E175' },
});
