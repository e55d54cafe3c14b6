import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { BankAccount } from '@/shell/api/app/fund';
import { showToast } from '@/shell/dialogs';
import { desensitization } from '@/shell/format';
import { DecimalMath } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { Text } from '@/shell/text';
import { ifKnown } from '@/widgets/data/known';
import { passes, ValidationPatterns } from '@/widgets/data/validation';
import { markChanged, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { amountCheck, minimumCheck } from '@/widgets/ledger/amountChecks';
import { MoneyForm } from '@/widgets/ledger/MoneyForm';
import { useWithdrawSettings } from '@/widgets/ledger/useWithdrawSettings';
import { RetryLine } from '@/widgets/loading/Retry';
import { PasswordPrompt } from '@/widgets/popups/PasswordPrompt';
import { businessTypeOf } from '../navigation';
import { MoneyRow } from './MoneyRow';

/** Tax and platform fee together. Only a preview: the server's own amounts come back in the records. */
const FEE_RATE = 0.15;

const editCard = () => NavigationService.navigate('BankCard');
const onFocus = { onFocus: true };

/** Also after a failure: perhaps only the reply was lost, and the user would withdraw the amount again. */
function renewBalances() {
  markChanged();
  void loadUser();
}

/** Sends commission to the user's bank card. */
export function Withdrawal({ route, navigation }: ScreenProps<'Withdrawal'>) {
  const businessType = businessTypeOf(route.params);
  const settings = useWithdrawSettings();
  const known = useRef<BankAccount>(undefined);
  const { value: card, ...account } = useLoad(
    async () => (known.current = (await api.getBankAccount()) ?? known.current),
    [],
    onFocus,
  );
  const balance = useLoad(() => api.getUserMoneyInfo({ businessType }), [businessType], onFocus);
  const reload = () => [account.reload(), balance.reload()];
  useRefreshFlag(reload);
  const [amount, setAmount] = useState('');
  const [asking, setAsking] = useState(false);

  function next(text: string) {
    setAmount(text);
    if (!card) editCard();
    else if (passes(amountCheck(text), minimumCheck(text, settings))) setAsking(true);
  }

  const [withdraw, busy] = useSubmit(async (payPassword: string) => {
    try {
      if (!passes([payPassword, '请输入安全密码'])) return;
      await api
        .withdrawToAccount({ withdraw: { amount, payPassword, businessType }, verifyToken: payPassword })
        .finally(renewBalances);
    } finally {
      setAsking(false);
    }
    if (navigation.isFocused()) NavigationService.replace('BillInfo');
    else showToast({ title: '提现申请已提交', icon: 'success' });
  }, '');

  const fee = ValidationPatterns.isTwodecimal.test(amount) ? DecimalMath.mul(amount, FEE_RATE) : 0;
  return (
    <>
      {(account.failed || balance.failed) && <RetryLine onPress={reload} />}
      <MoneyForm
        title="提现金额"
        note={
          <View style={styles.fees}>
            <Text style={styles.fee}>需扣资费：¥{fee}</Text>
            <Text style={styles.rates}>税费13%+2%平台费</Text>
          </View>
        }
        value={amount}
        onChange={setAmount}
        all={{
          balance: ifKnown(balance, balance.value?.point),
          onPress: () => next(String(balance.value?.point ?? 0)),
        }}
        onSubmit={() => next(amount)}
      >
        <MoneyRow label="选择提现账户类型" value={card ? '修改' : '银行卡'} onPress={editCard} />
        {card && <MoneyRow label={card.bank ?? ''} value={desensitization(card.account ?? '', 4, -4)} />}
      </MoneyForm>
      <PasswordPrompt visible={asking} close={() => setAsking(false)} onSubmit={withdraw} busy={busy} />
    </>
  );
}

const styles = StyleSheet.create({
  fees: { flex: 1, alignItems: 'flex-end' },
  fee: { fontSize: 14, lineHeight: 20, color: '#EE8311' },
  rates: { lineHeight: 18, color: palette.textLight },
});
