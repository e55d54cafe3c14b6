import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { ifKnown } from '@/widgets/data/known';
import { rowsOf } from '@/widgets/data/replies';
import { dayStartText } from '@/widgets/data/time';
import { BillEnum, CardTradeTypeList, DetailTime } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { DateTabPicker } from '@/widgets/pickers/DateTabPicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Section } from '../parts/Section';
import { NoRows } from './NoRows';

const labels = { [BillEnum.INCOME]: '收入', [BillEnum.SPENDING]: '支出' };
type Direction = keyof typeof labels;

/** What has left the exchange balance or come into it, by kind of trade. */
export function BalanceSubsidiary() {
  const [type, setType] = useState<Direction>(BillEnum.SPENDING);
  const [period, setPeriod] = useState<number>(DetailTime.ALL);
  const [day, setDay] = useState(() => new Date());

  const date = dayStartText(day);
  const timeType = period === DetailTime.ALL ? undefined : period;
  // The totals are those of all times, so they stay displayed while another day or period loads.
  const statistics = useLoad(() => api.getCardFlowStatistics({ type }), [type]);
  const ranking = useLoad(() => api.getCardFlowRecordRank({ type, date, timeType }), [type, date, timeType]);
  // The platform has this page ask for the month too; nothing shows the reply yet.
  useLoad(() => api.getCardFlowCurrentMonth({ type }), [type]);
  const { count, total } = statistics.value?.totalStatisticsVO ?? {};
  const rows = rowsOf(ranking.value);

  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      <View style={CommonStyles.bg}>
        <DateTabPicker
          date={day}
          active={period}
          onDateChange={([year, month, ofMonth]) => {
            setDay(new Date(year, month - 1, ofMonth));
            void statistics.reload();
          }}
          menuChange={(position) => {
            setPeriod(position);
            void statistics.reload();
          }}
        />
        <View style={[CommonStyles.between, styles.totals]}>
          <View>
            <Text style={styles.grey}>{`共${labels[type]}${ifKnown(statistics, count || 0)}笔，合计`}</Text>
            <Text style={styles.total}>¥{ifKnown(statistics, priceFormat(total))}</Text>
          </View>
          <PillButton size="small" text="交易明细" onPress={() => NavigationService.navigate('Balance')} />
        </View>
        <View style={styles.directions}>
          {[BillEnum.SPENDING, BillEnum.INCOME].map((one) => (
            <PillButton
              key={one}
              text={labels[one]}
              filled={one === type}
              style={styles.pill}
              onPress={() => setType(one)}
            />
          ))}
        </View>
      </View>
      <Section title={`${labels[type]}排行`} />
      <Card tight spacing={0}>
        {rows.map(({ tradeType, amount }, at) => (
          <View key={at} style={[CommonStyles.between, styles.row, at > 0 && styles.line]}>
            <Text style={styles.kind}>{CardTradeTypeList[tradeType]}</Text>
            <Text style={styles.grey}>¥{priceFormat(amount)}</Text>
          </View>
        ))}
        {rows.length === 0 && <NoRows state={ranking} text="暂无信息" />}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  totals: { paddingHorizontal: 16, paddingTop: 16 },
  total: { marginTop: 4, fontSize: 28, lineHeight: 40, fontWeight: '600' },
  directions: { flexDirection: 'row', padding: 16, paddingTop: 8, gap: 12 },
  pill: { width: 80 },
  row: { height: 52, gap: 12 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  kind: { flexShrink: 1, fontSize: 14 },
  grey: { fontSize: 14, color: palette.textLight },
});
