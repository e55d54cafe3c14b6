import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { humanizedNum } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { formatTime } from '@/widgets/data';
import { ifKnown } from '@/widgets/data/known';
import { useTabFigures } from '@/widgets/hooks/useTabFigures';
import { caretDownFillIcon } from '@/widgets/icons/caret-down-fill';
import { Icon } from '@/widgets/icons/Icon';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { DatePicker } from '@/widgets/pickers/DatePicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { boundsOf, currentPeriod, pickerRange, tabs, type Period } from './periods';
import { SalesHead, SalesRows } from './SalesRows';

/** A period is displayed only with all of its figures. */
async function loadSales(period: Period) {
  const [year, firstPage] = await Promise.all([
    period.tab.mode === 'year' ? api.getOrderStatisticsByYear({ year: period.date.getFullYear() }) : null,
    api.getShopOrderPage({ pageNo: 1, pageSize: 10, ...boundsOf(period) }),
  ]);
  return { firstPage, yearAmount: year?.yearAmnout };
}

/** What the shop has sold, and its orders of a day, a month or a year. */
export function SalesVolume() {
  const { chosen: period, choose, figures, loading, failed } = useTabFigures(currentPeriod(tabs[0]), loadSales);
  const { tab, date } = period;
  const sales = loading ? undefined : figures;
  const refresh = () => choose(currentPeriod(tab));
  return (
    <View style={CommonStyles.page}>
      <View style={styles.band}>
        <Text style={styles.caption}>累计销售总额</Text>
        <Text style={styles.total}>
          ¥{ifKnown({ value: figures, loading, failed }, figures?.firstPage?.extra ?? 0)}
        </Text>
      </View>
      <View style={styles.sales}>
        <Text role="heading" style={styles.title}>
          销售数据
        </Text>
        <TopTabStrip
          scrollEnabled
          tabs={tabs}
          index={tabs.indexOf(tab)}
          style={styles.tabs}
          onIndexChange={(_, next) => choose(currentPeriod(next))}
        />
        <View style={[CommonStyles.between, styles.choice]}>
          <DatePicker
            title="选择日期"
            mode={tab.mode}
            {...pickerRange()}
            style={styles.date}
            onChange={(picked) => choose({ tab, date: picked })}
          >
            <Text style={styles.text}>{formatTime(date, tab.pattern)}</Text>
            <Icon icon={caretDownFillIcon} size={12} color={palette.textLight} />
          </DatePicker>
          {tab.mode === 'year' && sales && <Text style={styles.text}>销售额：¥{humanizedNum(sales.yearAmount)}</Text>}
        </View>
        <SalesHead tab={tab} />
        {sales ? (
          <SalesRows period={period} firstPage={sales.firstPage} onRefresh={refresh} />
        ) : (
          <PagedList loading={loading} failed={failed} onRefresh={refresh} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 4, padding: 16, backgroundColor: colors.surface },
  caption: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  total: { fontSize: 28, lineHeight: 36, fontWeight: 'bold' },
  sales: { flex: 1, marginTop: 12, backgroundColor: colors.surface },
  title: { marginTop: 16, marginHorizontal: 16, fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  tabs: { paddingHorizontal: 4 },
  choice: { paddingHorizontal: 16 },
  date: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingRight: 16 },
  text: { fontSize: 14, fontWeight: '500' },
});
