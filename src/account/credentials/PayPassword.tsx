import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { hideLoading, showLoading, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { passes, phoneCheck, smsCodeCheck } from '@/widgets/data/validation';
import { SmsTypeEnum } from '@/widgets/enums';
import { CodeLink } from '@/widgets/forms/CodeExtras';
import { FormPage } from '@/widgets/forms/FormPage';
import { PillRow } from '@/widgets/forms/PillRow';
import { useSubmit } from '@/widgets/hooks';
import { useSmsCode } from '@/widgets/hooks/useSmsCode';
import { leave } from '@/widgets/navigation/leave';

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
    const loading = showLoading();
    try {
      await api.updatePayPassword({ payPassword: password, code });
    } catch (error) {
      showToast({ title: '修改失败', icon: 'fail' });
      throw error;
    } finally {
      hideLoading(loading);
    }
    showToast({ title: '修改成功', icon: 'success' });
    await new Promise((resolve) => setTimeout(resolve, 1000));
    leave(navigation);
  });

  return (
    <FormPage contentContainerStyle={styles.page}>
      <PillRow
        label="安全密码"
        placeholder="请输入安全密码"
        secureTextEntry
        autoComplete="new-password"
        value={password}
        onChangeText={setPassword}
      />
      <PillRow
        label="确认密码"
        placeholder="请输入确认安全密码"
        secureTextEntry
        autoComplete="new-password"
        value={confirmPassword}
        onChangeText={setConfirmPassword}
      />
      <PillRow
        label="验证码"
        placeholder="请输入您的验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={code}
        onChangeText={setCode}
      >
        <CodeLink sms={sms} unit="秒" color={palette.primaryText} />
      </PillRow>
      <GradientButton text="确认修改" style={styles.button} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  button: { marginTop: 16 },
});
