import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { SpuStatistics } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { recentDays } from '@/widgets/data';
import { ifKnown } from '@/widgets/data/known';
import { useTabFigures } from '@/widgets/hooks/useTabFigures';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const periods = ['今日', '昨日', '近7天', '近30天'];

const cells: [field: keyof SpuStatistics, label: string, sign?: string][] = [
  ['uv', '访客数'],
  ['pv', '浏览量'],
  ['orderCount', '付款订单数'],
  ['payAmount', '付款金额', '¥ '],
  ['tenantAmount', '结算金额', '¥ '],
  ['refundCount', '退款订单数'],
  ['refundAmount', '退款金额', '¥ '],
];

/** Visits, orders and refunds of one product. */
export const PromotionData = ({ route: { params } }: ScreenProps<'PromotionData'>) => (
  <Statistics key={params?.id} spuId={params?.id} />
);

function Statistics({ spuId }: { spuId?: Id }) {
  const { chosen, choose, figures, ...state } = useTabFigures<number, SpuStatistics>(0, async (period) =>
    spuId ? api.getSpuStatistics({ ...recentDays(period), spuId }) : {},
  );
  return (
    <ScrollView style={CommonStyles.page}>
      <Card tight>
        <View role="tablist" style={styles.periods}>
          {periods.map((title, index) => (
            <PlainTouchable
              key={title}
              role="tab"
              aria-selected={index === chosen}
              style={styles.period}
              onPress={() => choose(index)}
            >
              <Text style={[styles.periodText, index === chosen && styles.chosen]}>{title}</Text>
            </PlainTouchable>
          ))}
        </View>
        <View style={styles.cells}>
          {cells.map(([field, label, sign = ''], index) => {
            const figure = sign + ifKnown({ ...state, value: figures }, figures?.[field] || 0);
            return (
              <View key={field} role="group" aria-label={label} style={[styles.cell, index % 3 < 2 && styles.line]}>
                <Text style={[styles.figure, figure.length > 9 && styles.long]}>{figure}</Text>
                <Text style={styles.label}>{label}</Text>
              </View>
            );
          })}
        </View>
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  periods: { flexDirection: 'row', gap: 8, paddingVertical: 8, borderBottomWidth: 1, borderColor: palette.border },
  period: { flex: 1, height: 40, justifyContent: 'center' },
  periodText: {
    borderRadius: 16,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 32,
    textAlign: 'center',
    color: '#999999',
  },
  chosen: { fontWeight: '500', color: palette.primaryText, backgroundColor: '#ffeef4' },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, paddingVertical: 24 },
  cell: { width: '33.33%', alignItems: 'center', gap: 4 },
  line: { borderRightWidth: 1, borderColor: palette.border },
  figure: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center' },
  long: { fontSize: 14 },
  label: { color: palette.textLight },
});
