import { useState } from 'react';
import { api } from '@/shell/api';
import { confirmed, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { inYuan } from '@/widgets/data/replies';
import { passes } from '@/widgets/data/validation';
import { markChanged, useSubmit } from '@/widgets/hooks';
import { amountCheck } from '@/widgets/ledger/amountChecks';
import { MoneyForm } from '@/widgets/ledger/MoneyForm';
import { MoneyRow } from './MoneyRow';

/** Moves commission into the exchange balance. */
export function CommissionToPoint({ navigation }: ScreenProps<'CommissionToPoint'>) {
  const { point, cardPoint } = useStore(({ user }) => user.detail);
  const [amount, setAmount] = useState('');

  const [handleSubmit] = useSubmit(async () => {
    if (!passes(amountCheck(amount))) return;
    await api.changePointToCardPoint({ amount }).finally(() => {
      // Also after a failure: perhaps only the reply was lost.
      void loadUser();
      markChanged();
    });
    if (!navigation.isFocused()) return showToast({ title: '兑换余额转换成功', icon: 'success' });
    const shop = await confirmed('兑换余额转换成功，快去兑换商城选择你喜欢的商品吧！！', {
      confirmColor: palette.walletPrimary,
    });
    if (shop) NavigationService.replaceOrNavigate(navigation, 'Mall');
  }, '');

  return (
    <MoneyForm title="佣金转兑换余额" value={amount} onChange={setAmount} onSubmit={handleSubmit}>
      <MoneyRow label="佣金余额" value={inYuan(point)} />
      <MoneyRow label="兑换余额" value={inYuan(cardPoint)} />
    </MoneyForm>
  );
}
