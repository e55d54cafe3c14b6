import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRegistrationId } from '@/platform/push';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { passes, phoneCheck, withoutBlanks } from '@/widgets/data/validation';
import { ConsentLine } from '@/widgets/forms/ConsentLine';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useSubmit } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { completeSignIn, leaveSignIn } from './completeSignIn';
import { SignInButton } from './SignInButton';

const tabs = [{ title: '验证码登录' }, { title: '密码登录' }];

/** Groups the digits, but not while somebody edits in the middle: the cursor would jump to the end. */
function regrouped(text: string, before: string) {
  if (!text.startsWith(before) && !before.startsWith(text)) return text;
  const digits = withoutBlanks(text);
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ');
}

/** The only way to sign in to a user account. */
export function Login({ navigation }: ScreenProps<'Login'>) {
  const [phone, setPhone] = useState('');
  const username = withoutBlanks(phone);
  const [password, setPassword] = useState('');
  const [isRead, setIsRead] = useState(false);
  const [tabIndex, setTabIndex] = useState(0);
  const withPassword = tabIndex === 1;

  const [submit] = useSubmit(async () => {
    if (!passes([isRead, '请阅读并同意《用户协议》及《隐私政策》'], phoneCheck(username))) return;
    if (!withPassword) {
      const status = await api.getPhoneStatus({ phone: username });
      // A user who has gone back in the meantime wants no code.
      if (navigation.isFocused()) NavigationService.navigate('Verification', { status, phone: username });
      return;
    }
    if (!passes([password !== '', '请输入密码'])) return;
    const ask = async () => api.loginByPassword({ username, password, registerId: await getRegistrationId() });
    if (!(await completeSignIn(ask))) return;
    showToast({ title: '登录成功', icon: 'success', duration: 0.2 });
    leaveSignIn();
  });

  return (
    <FormPage style={CommonStyles.bg} contentContainerStyle={styles.page}>
      <Text role="heading" style={[CommonStyles.loginTitle, styles.title]}>
        HI,欢迎登录！
      </Text>
      <TopTabStrip
        tabs={tabs}
        index={tabIndex}
        onIndexChange={setTabIndex}
        focusedColor={palette.text}
        indicatorColor={palette.gradientEnd3}
        style={styles.tabs}
      />
      <View style={styles.fields}>
        <InputRow
          label="手机号"
          placeholder="请输入手机号"
          type="phone"
          autoComplete="tel"
          clearable
          style={styles.input}
          value={phone}
          onChange={(text) => setPhone(regrouped(text, phone))}
        />
        {withPassword && (
          <InputRow
            label="密码"
            placeholder="请输入密码"
            type="password"
            autoComplete="current-password"
            clearable
            style={styles.input}
            value={password}
            onChange={(text) => setPassword(withoutBlanks(text))}
            onSubmitEditing={submit}
          />
        )}
      </View>
      {withPassword ? (
        <PlainTouchable
          role="link"
          style={[styles.under, styles.right]}
          onPress={() => NavigationService.navigate('ForgetPassword')}
        >
          <Text style={styles.note}>设置密码</Text>
        </PlainTouchable>
      ) : (
        <View style={styles.under}>
          <Text style={styles.note}>未注册用户会自动创建账户</Text>
        </View>
      )}
      <ConsentLine
        lead="同意"
        serviceTitle="用户协议"
        color={palette.gradientEnd3}
        agreed={isRead}
        toggle={() => setIsRead(!isRead)}
        style={styles.agreement}
      />
      <SignInButton text={withPassword ? '账号密码登录' : '短信验证码登录'} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 24, paddingBottom: 24 },
  title: { marginTop: 24, textAlign: 'center' },
  tabs: { height: 40, marginTop: 24, marginBottom: 12 },
  // Cancels the margin that rows have for use in a card.
  fields: { marginLeft: -16 },
  input: { height: 59 },
  under: { minHeight: 40, justifyContent: 'center' },
  right: { alignSelf: 'flex-end' },
  note: { fontSize: 14, color: palette.textLight },
  agreement: { marginTop: 24, marginBottom: 16 },
});
