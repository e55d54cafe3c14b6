import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { DayDividendRecord, IdentityMonthIncome } from '@/shell/api/app/user';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { ifKnown, isUnknown } from '@/widgets/data/known';
import { rowsOf } from '@/widgets/data/replies';
import { CommissionTypeList, Regional } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { IncomeTrendBoxes } from '@/widgets/ledger/IncomeTrendBoxes';
import type { Column } from '@/widgets/lists/ColumnTable';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelName, levelOn, type LevelLine } from '../../levels';
import { IncomeCard } from '../../parts/IncomeCard';
import { LevelTabs } from '../../parts/LevelTabs';
import { LineTabs } from '../../parts/LineTabs';
import { Section } from '../../parts/Section';
import { ShortTable } from '../../parts/ShortTable';
import { dayTabsOf, poolsFor } from './pools';
import { PoolTables } from './PoolTables';

const monthColumns: Column<IdentityMonthIncome>[] = [
  { title: '晋级身份叠加收入', width: 50, render: (row) => levelName(row.incomeType) },
  { title: '月分红收入', width: 50, render: (row) => `¥${priceFormat(row.monthIncome)}` },
];
const dayColumns: Column<DayDividendRecord>[] = [
  { title: '身份', width: 27, render: (row) => CommissionTypeList[row.type] },
  { title: '日期', width: 25, render: (row) => row.date },
  { title: '收入', width: 24, render: (row) => `¥ ${row.commission || 0}` },
  { title: '合伙人订单', width: 24, render: (row) => `${row.orderCount || 0}单` },
];

async function loadPools() {
  const rates = rowsOf(await api.getPromotionIdentityValue());
  return { rates, stats: rowsOf(await api.getAvgPromotionIncome()) };
}

/** The dividend type of a line's day tab. The first one also stands for the whole line in the ledger. */
const typeOf = (line: LevelLine, tab = 0) =>
  dayTabsOf(line)
    .slice(0, tab + 1)
    .at(-1)!.type;

/** The user's share in the national performance of the two lines. */
export function Dividend() {
  const { level = 0, currentIdentity, identity } = useStore((state) => state.user.detail);
  const [line, setLine] = useState<LevelLine>(currentIdentity === Regional.PARTNER ? Regional.PARTNER : Regional.VIP);
  const [tab, setTab] = useState(0);

  const totals = useLoad(() => api.getPromotionIncomeAndTotalAmount({ promotionType: line }), [line]);
  const trends = useLoad(() => api.getPromotionIncomeChange(), []);
  const months = rowsOf(useLoad(() => api.getPromotionIncomeStatistics(), []).value);
  const { rates = [], stats = [] } = useLoad(loadPools, []).value ?? {};
  const days = usePagedList(api.getDayCommissionPage, { query: { type: typeOf(line) }, pageSize: 5 });

  const total = rowsOf(totals.value).find(({ promotionType }) => promotionType === line);
  const lineLevel = levelOn(line, identity);
  const dayTabs = dayTabsOf(line).filter((day) => day.level <= lineLevel);

  function choose(line: LevelLine, tab: number) {
    setLine(line);
    setTab(tab);
    void days.reload({ type: typeOf(line, tab) });
  }

  return (
    <ScrollView style={CommonStyles.page}>
      <IncomeCard title="分红收入" amount={ifKnown(totals, priceFormat(total?.promotionIncome))} />
      <LineTabs line={line} onChange={(line) => choose(line, 0)} />
      <Section title={`全国总业绩：¥${ifKnown(totals, priceFormat(total?.totalAmount))}`} />
      {months.length > 0 && <ShortTable columns={monthColumns} rows={months} />}
      <PoolTables
        {...poolsFor(rates, stats, { line, tab, lineLevel, overallLevel: level })}
        tab={tab}
        onTab={(tab) => choose(line, tab)}
      />
      <Section
        title="日分红记录"
        link="查看明细"
        onPress={() => NavigationService.navigate('Bill', { type: typeOf(line) })}
      />
      <ShortTable
        head={
          <LevelTabs
            tabs={dayTabs}
            index={dayTabs.findIndex(({ type }) => type === days.query.type)}
            onChange={(_, { type }) => days.reload({ type })}
          />
        }
        columns={dayColumns}
        rows={days.rows}
        loading={days.loading}
        onRetry={days.list.failed && !days.hasMore && days.list.onRefresh}
        onMore={days.hasMore && days.next}
      />
      <View style={styles.trend}>
        <IncomeTrendBoxes unknown={isUnknown(trends)} trend={rowsOf(trends.value).find(({ type }) => type === line)} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ trend: { margin: 12, marginBottom: 40 } });
