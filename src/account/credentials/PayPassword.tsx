import { useState } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { api } from '@/shell/api';
import { hideLoading, showLoading, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text, TextInput } from '@/shell/text';
import { SmsTypeEnum } from '@/widgets/enums';
import { FormPage } from '@/widgets/FormPage';
import { GradientButton } from '@/widgets/GradientButton';
import { useSmsCode, useSubmit } from '@/widgets/hooks';
import { passes, phoneCheck, smsCodeCheck } from './checks';
import { CodeLink } from './CodeExtras';

/** Sets the second password, which guards payments and withdrawals. The SMS code goes to the account's own phone. */
export function PayPassword({ navigation }: ScreenProps<'PayPassword'>) {
  const phone = useStore(({ user }) => user.detail.username ?? '');
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [code, setCode] = useState('');

  const sms = useSmsCode(async () => {
    if (!passes(phoneCheck(phone))) return false;
    const loading = showLoading();
    try {
      await api.sendVerificationSmsCode({ phone, type: SmsTypeEnum.DEFAULT.name });
    } catch (error) {
      showToast({ title: '验证码发送失败', icon: 'fail' });
      throw error;
    } finally {
      hideLoading(loading);
    }
  }, 30);

  const [submit] = useSubmit(async () => {
    if (!passes([password === confirmPassword, '两次密码不相同'], smsCodeCheck(code))) return;
    try {
      await api.updatePayPassword({ payPassword: password, code });
    } catch (error) {
      showToast({ title: '修改失败', icon: 'fail' });
      throw error;
    }
    showToast({ title: '修改成功', icon: 'success' });
    await new Promise((resolve) => setTimeout(resolve, 1000));
    if (navigation.isFocused()) navigation.goBack();
  });

  return (
    <FormPage contentContainerStyle={styles.page}>
      <Row
        label="安全密码"
        placeholder="请输入安全密码"
        secureTextEntry
        autoComplete="new-password"
        value={password}
        onChangeText={setPassword}
      />
      <Row
        label="确认密码"
        placeholder="请输入确认安全密码"
        secureTextEntry
        autoComplete="new-password"
        value={confirmPassword}
        onChangeText={setConfirmPassword}
      />
      <Row
        label="验证码"
        placeholder="请输入您的验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={code}
        onChangeText={setCode}
      >
        <CodeLink sms={sms} unit="秒" color={palette.primaryText} />
      </Row>
      <GradientButton text="确认修改" style={styles.button} onPress={submit} />
    </FormPage>
  );
}

function Row({ label, children, ...input }: TextInputProps & { label: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TextInput {...input} aria-label={label} style={styles.input} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 26,
    backgroundColor: '#fff',
  },
  label: { width: 80, fontSize: 16, lineHeight: 22 },
  input: { flex: 1, minWidth: 0, height: 50, fontSize: 16 },
  button: { marginTop: 16 },
});
