import { ScrollView, StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { ifKnown } from '@/widgets/data/known';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Figures } from '@/widgets/layout/Figures';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { goToCommission, goToWithdrawal, goToWithdrawRecords, ownMoney } from '../navigation';
import { AmountCard } from '../parts/AmountCard';
import { IncomeMenu } from './IncomeMenu';

/** The commission balance, and the ways to everything that fills or empties it. */
export function Wallet() {
  const funds = useLoad(async () => (await api.getUserMoneyInfo(ownMoney)) ?? {}, []);
  const { value: money, failed, reload } = funds;
  useRefreshFlag(reload);
  const { value: identity } = useLoad(async () => money && api.getUserIdentity(), [money]);

  const figure = (amount?: number) => `¥${ifKnown(funds, priceFormat(amount))}`;
  return (
    <ScrollView style={CommonStyles.page}>
      {failed && <RetryLine onPress={reload} />}
      <AmountCard
        caption="余额"
        amount={`¥ ${ifKnown(funds, priceFormat(money?.point))}`}
        details={{ label: '钱包总金额', onPress: () => NavigationService.navigate('WalletAmount') }}
        button={{ text: '提现', onPress: goToWithdrawal }}
      >
        <PillButton text="账单明细" size="small" onPress={() => NavigationService.navigate('Bill')} />
        <PillButton text="佣金明细" size="small" onPress={goToCommission} />
        <PillButton text="提现明细" size="small" onPress={goToWithdrawRecords} />
      </AmountCard>
      <Figures
        small
        figures={[
          {
            icon: 'wallet-menu1',
            caption: '已提现金额',
            value: figure(money?.totalWithdraw),
            onPress: goToWithdrawRecords,
          },
          {
            icon: 'wallet-menu2',
            caption: '提现中金额',
            value: figure(money?.processingWithdraw),
            onPress: goToWithdrawRecords,
          },
          { icon: 'wallet-menu2', caption: '未提现余额', value: figure(money?.totalFreeze), onPress: goToCommission },
        ]}
      />
      <IncomeMenu identity={identity} />
      <Text style={styles.footer}>本服务由禾悦提供</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  footer: { paddingVertical: 24, textAlign: 'center', color: palette.textLighter },
});
