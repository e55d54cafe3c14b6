import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { BankAccount } from '@/shell/api/app/fund';
import { showNotice } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { passes } from '@/widgets/data/validation';
import { ConsentLine } from '@/widgets/forms/ConsentLine';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { leaveSaved } from '@/widgets/navigation/leave';
import { bankCardChecks, withoutSpaces, type CardTexts } from './bankCardChecks';
import { WalletIcon } from './WalletIcon';

/** Edits the one card to which withdrawals are paid. */
export function BankCard({ navigation }: ScreenProps<'BankCard'>) {
  const { value: stored, ...state } = useLoad(async () => (await api.getBankAccount()) ?? {}, []);
  // Saved without the stored card's id, the form would make a second one.
  if (!stored) return <Pending {...state} />;
  return <Form stored={stored} onSaved={() => leaveSaved(navigation, '成功')} />;
}

function Form({ stored, onSaved }: { stored: BankAccount; onSaved: () => void }) {
  const [texts, edit] = useDraft<CardTexts>({
    name: stored.name ?? '',
    account: stored.account ?? '',
    bank: stored.bank ?? '',
    openBank: stored.openBank ?? '',
  });
  const [agreed, setAgreed] = useState(false);

  const [submit] = useSubmit(async () => {
    if (!passes([agreed, '请阅读并同意相关协议'])) return;
    const card = withoutSpaces(texts);
    edit(card);
    if (!passes(...bankCardChecks(card))) return;
    await api.editBankAccount({ ...card, id: stored.id ?? undefined });
    onSaved();
  }, '');

  const field = (name: keyof CardTexts) => ({
    placeholder: '请输入',
    value: texts[name],
    onChange: (text: string) => edit({ [name]: text }),
  });
  return (
    <FormPage>
      <Text role="heading" style={styles.title}>
        添加银行卡
      </Text>
      <Text style={styles.hint}>请绑定持卡人本人的银行卡</Text>
      <Card spacing={24} style={styles.rows}>
        <InputRow label="持卡人" {...field('name')} extra={<HolderHint />} />
        <InputRow label="卡号" type="number" {...field('account')} />
        <InputRow label="银行名称" {...field('bank')} />
        <InputRow label="支行名称" {...field('openBank')} last />
      </Card>
      <View style={styles.foot}>
        <ConsentLine
          lead="我已阅读并同意"
          serviceTitle="用户服务协议"
          color={palette.gradientEnd2}
          agreed={agreed}
          toggle={() => setAgreed(!agreed)}
        />
        <GradientButton
          text="提交"
          gradientStart={palette.gradientStart4}
          gradientEnd={palette.gradientEnd4}
          style={styles.button}
          onPress={submit}
        />
      </View>
    </FormPage>
  );
}

const HolderHint = () => (
  <PlainTouchable aria-label="持卡人说明" style={styles.info} onPress={() => showNotice('请填写真实的姓名')}>
    <WalletIcon name="attention%402x" size={20} />
  </PlainTouchable>
);

const styles = StyleSheet.create({
  title: { marginTop: 32, fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center' },
  hint: { marginTop: 8, fontSize: 14, textAlign: 'center', color: palette.textLight },
  rows: { padding: 0 },
  info: { width: 40, height: 40, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
  foot: { padding: 16, gap: 16 },
  button: { height: 44, borderRadius: 22 },
});
