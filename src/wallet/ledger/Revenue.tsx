import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { CommissionRecord } from '@/shell/api/app/user';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { ifKnown } from '@/widgets/data/known';
import { inYuan } from '@/widgets/data/replies';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { IncomeTrendBoxes } from '@/widgets/ledger/IncomeTrendBoxes';
import { ColumnTable, type Column } from '@/widgets/lists/ColumnTable';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AmountCard } from '../parts/AmountCard';
import { directPushTypes } from './directPush';

const columns: Column<CommissionRecord>[] = [
  { title: '昵称', width: 20, align: 'flex-start', render: (row) => row.subordinateNickname },
  { title: '订单', width: 40, render: ({ remark }) => (/^\d+$/.test(remark ?? '') ? `${remark}人` : remark) },
  { title: '日期', width: 20, render: (row) => row.createdAt?.slice(5, 10) },
  { title: '佣金', width: 20, align: 'flex-end', render: (row) => inYuan(row.commission) },
];

/** What the user's direct referrals (直推) have earned, with the latest ten of them. */
export function Revenue() {
  const total = useLoad(() => api.getTotalUserCommission(), []);
  const latest = useLoad(() => api.getCommissionPage({ pageNo: 1, pageSize: 10, types: directPushTypes }), []);
  const rows = latest.value?.data ?? [];
  return (
    <ScrollView style={CommonStyles.page}>
      {(total.failed || latest.failed) && <RetryLine onPress={() => [total.reload(), latest.reload()]} />}
      <AmountCard caption="¥直推佣金收入" amount={ifKnown(total, priceFormat(total.value?.income))} />
      <Card style={styles.table}>
        <SectionTitle title="直推团队" />
        <ColumnTable columns={columns} rows={rows} empty="" />
        {rows.length > 0 && (
          <GradientButton
            text="查看全部明细"
            gradientStart={palette.gradientStart2}
            gradientEnd={palette.gradientEnd2}
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={() => NavigationService.navigate('DirectCommission')}
          />
        )}
      </Card>
      <View style={styles.trend}>
        {/* No endpoint has the direct referrals by period yet. */}
        <IncomeTrendBoxes />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  table: { paddingTop: 4, paddingHorizontal: 12 },
  button: { alignSelf: 'center', marginTop: 8 },
  buttonText: { fontSize: 12 },
  trend: { margin: 12 },
});
