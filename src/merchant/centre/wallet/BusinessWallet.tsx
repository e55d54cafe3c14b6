import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { OrderIncomeRow } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ifKnown } from '@/widgets/data/known';
import { inYuan } from '@/widgets/data/replies';
import { ActivityList } from '@/widgets/enums';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { ColumnTable, type Column } from '@/widgets/lists/ColumnTable';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { notWithdrawnOf } from './fund';

const { navigate } = NavigationService;

const columns: Column<OrderIncomeRow>[] = [
  {
    title: '类别',
    width: 35,
    align: 'flex-start',
    render: (row) => ActivityList[row.activityType ?? ''] ?? '商品下单',
  },
  { title: '订单', width: 25, render: (row) => `${row.orderAmount ?? 0}单` },
  { title: '收入', width: 40, align: 'flex-end', render: (row) => inYuan(row.amount) },
];

/** The shop's money, and what each kind of sale has brought in. */
export function BusinessWallet() {
  const funds = useLoad(() => api.mGetTenantFundInfo(), []);
  const { value: fund, failed, reload } = funds;
  const incomes = useLoad(() => api.getIncomeStatistics(), []);
  useRefreshFlag(reload);
  const figures = [
    { label: '已提现金额', icon: 'wallet-menu1', amount: fund?.withdrawSuccess },
    { label: '提现中金额', icon: 'wallet-menu2', amount: fund?.withdrawProcessing },
    { label: '未提现余额', icon: 'wallet-menu2', amount: notWithdrawnOf(fund) },
  ];
  return (
    <ScrollView style={CommonStyles.page}>
      {(failed || incomes.failed) && <RetryLine onPress={() => [reload(), incomes.reload()]} />}
      <BalanceCard balance={ifKnown(funds, fund?.point)} />
      <Card style={styles.figures}>
        {figures.map(({ label, icon, amount }) => (
          <View key={label} style={styles.figure}>
            <View style={styles.figureHead}>
              <Image source={art(icon)} style={styles.icon} />
              <Text style={CommonStyles.homeColor2}>{label}</Text>
            </View>
            <Text style={styles.amount}>¥{ifKnown(funds, amount ?? 0)}</Text>
          </View>
        ))}
      </Card>
      <View style={styles.section}>
        <SectionTitle title="订单收入" />
      </View>
      <Card spacing={0} style={styles.table}>
        <ColumnTable columns={columns} rows={Array.isArray(incomes.value) ? incomes.value : []} empty="" />
      </Card>
      <Text style={styles.footer}>本服务由禾悦提供</Text>
    </ScrollView>
  );
}

function BalanceCard({ balance }: { balance: number | string | undefined }) {
  return (
    <View style={styles.balanceCard}>
      {/* Behind the buttons, not around them: a button can't hold others. */}
      <PlainTouchable
        aria-label="钱包总金额"
        style={StyleSheet.absoluteFill}
        onPress={() => navigate('WalletAmount')}
      />
      <View style={styles.through}>
        <Text style={styles.caption}>¥余额</Text>
      </View>
      <View style={styles.line}>
        <View style={[styles.through, styles.wide]}>
          <Text style={styles.balance}>{balance}</Text>
        </View>
        <GradientButton
          {...ControlStyles.gradientStyle}
          text="提现"
          style={styles.withdraw}
          onPress={() => navigate('BusinessWithdrawal')}
        />
      </View>
      <View style={styles.line}>
        <PillButton text="账单明细" size="small" onPress={() => navigate('BusinessBill')} />
        <PillButton text="提现明细" size="small" onPress={() => navigate('BusinessIncomeDetail')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  balanceCard: { gap: 8, padding: 24, paddingBottom: 16, backgroundColor: colors.surface },
  caption: { fontSize: 14, lineHeight: 20, color: colors.textSecondary },
  // On Android only a view can let a tap through, not a text.
  through: { pointerEvents: 'none' },
  wide: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  balance: { fontSize: 32, lineHeight: 40, fontWeight: '600' },
  withdraw: { width: 80 },
  figures: { flexDirection: 'row', paddingHorizontal: 4 },
  figure: { flex: 1, alignItems: 'center', gap: 8 },
  figureHead: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  amount: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  section: { marginTop: 8, marginHorizontal: 16 },
  table: { padding: 12 },
  footer: { paddingVertical: 24, textAlign: 'center', color: palette.textLight },
});
