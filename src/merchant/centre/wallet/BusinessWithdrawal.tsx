import { useState } from 'react';
import { api } from '@/shell/api';
import { confirmed, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { ifKnown } from '@/widgets/data/known';
import { passes } from '@/widgets/data/validation';
import { markChanged, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { amountCheck, minimumCheck } from '@/widgets/ledger/amountChecks';
import { MoneyForm } from '@/widgets/ledger/MoneyForm';
import { useWithdrawSettings } from '@/widgets/ledger/useWithdrawSettings';
import { RetryLine } from '@/widgets/loading/Retry';
import { withdrawableOf } from './fund';

/** Asks the platform to pay out some of the shop's balance. */
export function BusinessWithdrawal({ navigation }: ScreenProps<'BusinessWithdrawal'>) {
  const settings = useWithdrawSettings();
  const funds = useLoad(() => api.mGetTenantFundInfo(), [], { onFocus: true });
  const { value: fund, failed, reload } = funds;
  useRefreshFlag(reload);
  const [typed, setTyped] = useState('');
  const most = withdrawableOf(fund);

  const [send] = useSubmit(async (amount: string) => {
    // Also after a failure: perhaps only the reply was lost, and the shop would withdraw the amount again.
    await api.mCreateTenantWithdraw({ amount }).finally(markChanged);
    if (navigation.isFocused()) NavigationService.replace('BillInfo');
    else showToast({ title: '提现申请已提交', icon: 'success' });
  }, '');
  const [withdraw] = useSubmit(async (amount: string) => {
    setTyped(amount);
    const valid = passes(
      amountCheck(amount),
      [Number(amount) <= most, '提现金额不可以超过当前最高可提现余额'],
      minimumCheck(amount, settings),
    );
    if (valid && (await confirmed(`确定提现￥${amount}吗`))) await send(amount);
  });

  return (
    <>
      {failed && <RetryLine onPress={reload} />}
      <MoneyForm
        title="提现金额"
        value={typed}
        onChange={setTyped}
        all={{ balance: ifKnown(funds, most), onPress: () => withdraw(String(most)) }}
        onSubmit={() => withdraw(typed)}
      />
    </>
  );
}
