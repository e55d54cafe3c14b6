import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { DecimalMath, priceFormat } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ifKnown } from '@/widgets/data/known';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Figures } from '@/widgets/layout/Figures';
import { Gradient } from '@/widgets/layout/Gradient';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { goToWithdrawal, goToWithdrawRecords, ownMoney } from '../navigation';
import { incomeKinds } from './incomeKinds';
import { WalletIcon } from './WalletIcon';

/** What the user has earned, by kind of income. */
export function WalletAmount() {
  const funds = useLoad(async () => (await api.getUserMoneyInfo(ownMoney)) ?? {}, []);
  const { value: money, failed, reload } = funds;
  useRefreshFlag(reload);
  const totals = useLoad(() => api.getMyCommission(), []);

  const figure = (amount?: number) => `¥${ifKnown(funds, priceFormat(amount))}`;
  const noWithdrawal = Math.max(0, DecimalMath.sub(money?.point, money?.totalWithdraw));
  return (
    <ScrollView style={CommonStyles.page}>
      {(failed || totals.failed) && <RetryLine onPress={() => [reload(), totals.reload()]} />}
      <Card style={styles.table}>
        <View style={styles.head}>
          <Text style={[styles.kind, styles.title]}>收入类目</Text>
          <Text style={[styles.amount, styles.title]}>金额</Text>
        </View>
        {incomeKinds(totals.value).map(({ label, icon, amount }) => (
          <View key={label} style={styles.row}>
            <View style={[styles.kind, styles.named]}>
              <WalletIcon name={icon} size={20} />
              <Text style={styles.label}>{label}</Text>
            </View>
            <Text style={styles.amount}>¥{ifKnown(totals, priceFormat(amount))}</Text>
            <PlainTouchable style={styles.action} onPress={goToWithdrawal}>
              <Gradient colors={ControlStyles.gradientStyle.gradientColor} style={styles.button}>
                <Text style={styles.buttonText}>提现</Text>
              </Gradient>
            </PlainTouchable>
          </View>
        ))}
      </Card>
      <Figures
        small
        figures={[
          { icon: 'wallet-menu1', caption: '已提现收益', value: figure(money?.totalWithdraw) },
          { icon: 'wallet-menu2', caption: '未提现收益', value: figure(noWithdrawal) },
          { icon: 'wallet-menu3', caption: '提现明细', value: '查看', onPress: goToWithdrawRecords },
        ]}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  table: { paddingVertical: 0, paddingRight: 0 },
  head: { flexDirection: 'row', alignItems: 'center', height: 44, paddingRight: '20%' },
  title: { fontSize: 14, fontWeight: '400', color: palette.textLight },
  row: { flexDirection: 'row', alignItems: 'center', height: 56, borderTopWidth: 1, borderColor: palette.border },
  kind: { flex: 1 },
  named: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 14 },
  amount: { minWidth: '30%', fontSize: 16, fontWeight: '600', textAlign: 'right', fontVariant: ['tabular-nums'] },
  action: { width: '20%', height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  button: { paddingLeft: 16, paddingRight: 12, borderTopLeftRadius: 14, borderBottomLeftRadius: 14 },
  buttonText: { lineHeight: 28, color: palette.btnColor },
});
