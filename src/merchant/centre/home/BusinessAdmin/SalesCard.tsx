import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SaleStatistics } from '@/shell/api/app/merchant';
import { humanizedNum } from '@/shell/format';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { UNKNOWN } from '@/widgets/data/known';
import { formatTime } from '@/widgets/data/time';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const tabs = [{ title: '全部' }, { title: '七天' }];
export const ALL_TIME = 0;

const figures: { label: string; field: keyof SaleStatistics; onPress?: () => void }[] = [
  { label: '访问者', field: 'visitCount' },
  { label: '关注店铺', field: 'collectionCount' },
  { label: '订单数', field: 'orderCount' },
  { label: '销售额', field: 'saleAmount', onPress: () => NavigationService.navigate('SalesVolume') },
];

function lastWeek() {
  const today = new Date();
  const first = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 7);
  return ` ${formatTime(first, 'yyyy/MM/dd')} ～ ${formatTime(today, 'yyyy/MM/dd')}`;
}

interface Props {
  tab: number;
  onTab: (tab: number) => void;
  sales: SaleStatistics | null | undefined;
  /** `sales` are still those of the other tab. */
  waiting: boolean;
}

export function SalesCard({ tab, onTab, sales, waiting }: Props) {
  const [week] = useState(lastWeek);
  return (
    <Card style={styles.card}>
      <View style={CommonStyles.between}>
        <TopTabStrip tabs={tabs} index={tab} onIndexChange={onTab} scrollEnabled focusedColor="#005bef" />
        {tab !== ALL_TIME && <Text style={[styles.label, styles.week]}>{week}</Text>}
      </View>
      <View style={styles.figures}>
        {figures.map(({ label, field, onPress }, index) => {
          const Figure = onPress ? PlainTouchable : View;
          return (
            <Figure key={label} style={[styles.figure, index > 0 && styles.divided]} onPress={onPress}>
              <Text style={styles.number}>{waiting ? UNKNOWN : humanizedNum(sales?.[field])}</Text>
              <Text style={styles.label}>{label}</Text>
            </Figure>
          );
        })}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 4, paddingTop: 4 },
  week: { marginRight: 8 },
  figures: { flexDirection: 'row', marginTop: 12 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  divided: { borderLeftWidth: 1, borderColor: palette.border },
  number: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
  label: { lineHeight: 16, color: palette.textLight },
});
