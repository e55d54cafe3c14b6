import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRegistrationId } from '@/platform/push';
import { api } from '@/shell/api';
import { picture } from '@/shell/config';
import { showNotice, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { passes, phoneCheck, smsCodeCheck, withoutBlanks } from '@/widgets/data/validation';
import { SmsTypeEnum } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useSubmit } from '@/widgets/hooks';
import { useSmsCode } from '@/widgets/hooks/useSmsCode';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { completeSignIn, leaveSignIn } from './completeSignIn';
import { SignInButton } from './SignInButton';

/** Takes the SMS code, and signs in a phone that has an account or registers one that has none. */
export function Verification({ route }: ScreenProps<'Verification'>) {
  const { phone = '', status } = route.params;
  const known = status === 'REGISTER' || status === 'REGISTER_APP';
  const [code, setCode] = useState('');

  const sms = useSmsCode(async () => {
    if (!passes(phoneCheck(phone))) return false;
    const { name: type } = known ? SmsTypeEnum.DEFAULT : SmsTypeEnum.REGISTER;
    await api.sendVerificationSmsCode({ phone, type });
  }, 30);
  const sendFirst = useEffectEvent(() => void sms.request());
  useEffect(() => sendFirst(), []);

  const [login] = useSubmit(async () => {
    const ask = async () => api.login({ username: phone, code, registerId: await getRegistrationId() });
    if (!(await completeSignIn(ask))) return;
    showToast({ title: '登录成功', icon: 'success' });
    leaveSignIn();
  });
  const [register] = useSubmit(async () => {
    const ask = async () =>
      api.appRegister({
        username: phone,
        code,
        inviteCode: null,
        nickname: `用户${phone.slice(-4)}`,
        avatar: picture('resource/default-avatar.jpeg'),
        gender: 0,
        registerId: await getRegistrationId(),
      });
    if (!(await completeSignIn(ask))) return;
    showNotice('注册成功', leaveSignIn);
  }, '注册中...');

  function submit() {
    if (passes(phoneCheck(phone), smsCodeCheck(code))) void (known ? login() : register());
  }

  return (
    <FormPage style={CommonStyles.bg} contentContainerStyle={styles.page}>
      <Text role="heading" style={CommonStyles.codeTitle}>
        输入验证码
      </Text>
      <Text style={[CommonStyles.codePhone, styles.phone]}>验证码已发送至+86 {phone}</Text>
      <View style={styles.field}>
        <InputRow
          placeholder="输入验证码"
          type="phone"
          autoComplete="one-time-code"
          autoFocus
          clearable
          style={[styles.input, code !== '' && styles.code]}
          value={code}
          onChange={(text) => setCode(withoutBlanks(text))}
          onSubmitEditing={submit}
        />
      </View>
      <PlainTouchable style={styles.resend} disabled={sms.left !== null} onPress={sms.request}>
        <Text style={CommonStyles.codePhone}>{sms.left === null ? '获取验证码' : `${sms.left}秒后重新获取验证码`}</Text>
      </PlainTouchable>
      <SignInButton text={known ? '登录' : '注册'} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 24, paddingTop: 40, paddingBottom: 24 },
  phone: { marginTop: 8 },
  // Cancels the margin that the row has for use in a card.
  field: { marginTop: 24, marginLeft: -16 },
  input: { height: 59 },
  code: { fontSize: 20, letterSpacing: 4 },
  resend: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 48, marginBottom: 24 },
});
