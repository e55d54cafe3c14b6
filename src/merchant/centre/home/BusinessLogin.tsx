import { StackActions } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { hideLoading, showLoading, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { store, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { passes, phoneCheck, smsCodeCheck } from '@/widgets/data/validation';
import { PayLoginTypeEnum, SmsTypeEnum } from '@/widgets/enums';
import { CodeLink } from '@/widgets/forms/CodeExtras';
import { FormPage } from '@/widgets/forms/FormPage';
import { PillRow } from '@/widgets/forms/PillRow';
import { useSubmit } from '@/widgets/hooks';
import { useSmsCode } from '@/widgets/hooks/useSmsCode';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { BackOfficeLoginStyles } from '@/widgets/styles/BackOfficeLoginStyles';

const { SHOP, AREA, IDENTITY } = PayLoginTypeEnum;

const tabs = [{ title: '账户登录' }, { title: '验证码登录' }];
const titles: Record<number, string> = { [SHOP]: '商家登录后台', [AREA]: '区域代理登录后台' };
const mainTabs = ['Home', 'Browse', 'Shop', 'Mine'];

async function sendCode(phone: string) {
  if (!passes(phoneCheck(phone))) return false;
  const loading = showLoading();
  try {
    await api.sendVerificationSmsCode({ phone, type: SmsTypeEnum.DEFAULT.name });
    return true;
  } catch {
    showToast({ title: '验证码发送失败', icon: 'fail' });
    return false;
  } finally {
    hideLoading(loading);
  }
}

/** The second sign-in, which guards the merchant centre and the change of identity. */
export function BusinessLogin({ route, navigation }: ScreenProps<'BusinessLogin'>) {
  const { loginType = SHOP, title: identity = '', value } = route.params;
  const type = Number(loginType);
  const username = useStore((state) => state.user.detail.username ?? '');
  const [tab, setTab] = useState(0);
  const [payPassword, setPayPassword] = useState('');
  const [code, setCode] = useState('');
  const sms = useSmsCode(() => sendCode(username), 30);

  const title = type === IDENTITY ? `${identity}登录` : (titles[type] ?? '');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  /** The user is loaded after the switch, so that they carry the new identity. */
  async function renewUser() {
    if (type === IDENTITY) {
      await api.switchIdentity({ type: value }).then(
        () => showToast({ title: '切换身份成功', icon: 'success' }),
        () => undefined,
      );
    }
    return loadUser();
  }

  function goOn() {
    if (!navigation.isFocused()) return;
    const { nextPath } = store.getState().app;
    // A browser that has reloaded this page no longer knows what the caller has stored.
    const next = typeof nextPath === 'string' ? nextPath : type === IDENTITY ? 'Mine' : 'BusinessAdmin';
    if (mainTabs.includes(next)) NavigationService.open(next);
    else navigation.dispatch(StackActions.replace(next));
  }

  async function byPassword() {
    const [isPhone] = phoneCheck(username);
    if (!passes([isPhone, '账户错误'], [payPassword, '请输入密码'])) return;
    await api.loginByPayPassword({ username, payPassword, type });
    void renewUser();
    goOn();
  }
  async function byCode() {
    if (!passes(phoneCheck(username), smsCodeCheck(code))) return;
    await api.login({ username, code, type });
    if (await renewUser()) goOn();
  }
  const [login] = useSubmit(tab === 0 ? byPassword : byCode);

  return (
    <FormPage>
      <TopTabStrip
        tabs={tabs}
        index={tab}
        onIndexChange={setTab}
        focusedColor={palette.text}
        indicatorColor={palette.primaryText}
        style={styles.tabs}
      />
      <View key={tab} style={BackOfficeLoginStyles.pageBox}>
        {tab === 0 ? (
          <>
            <PillRow divided label="账户" value={username} readOnly />
            <PillRow
              divided
              label="密码"
              placeholder="请输入您的安全密码"
              secureTextEntry
              value={payPassword}
              onChangeText={setPayPassword}
              onSubmitEditing={() => login()}
            />
            <PlainTouchable style={styles.link} onPress={() => NavigationService.navigate('PayPassword')}>
              <Text style={styles.linkText}>设置安全密码</Text>
            </PlainTouchable>
          </>
        ) : (
          <>
            <PillRow divided label="手机号" cell={<Country />} value={username} readOnly />
            <PillRow
              divided
              label="验证码"
              placeholder="请输入您的验证码"
              keyboardType="number-pad"
              value={code}
              onChangeText={setCode}
              onSubmitEditing={() => login()}
            >
              <CodeLink sms={sms} unit="秒" color={palette.primaryText} />
            </PillRow>
          </>
        )}
        <PlainTouchable style={BackOfficeLoginStyles.loginBtn} onPress={() => login()}>
          <Text style={BackOfficeLoginStyles.loginText}>确定登录</Text>
        </PlainTouchable>
      </View>
    </FormPage>
  );
}

const Country = () => (
  <>
    <Text style={styles.prefix}>+86</Text>
    <Text style={styles.country}>中国大陆</Text>
  </>
);

const styles = StyleSheet.create({
  tabs: { marginTop: 24, marginHorizontal: 48 },
  link: {
    alignSelf: 'flex-end',
    height: 40,
    marginTop: -12,
    marginBottom: -16,
    paddingHorizontal: 12,
    justifyContent: 'center',
  },
  prefix: { fontSize: 16, lineHeight: 18 },
  country: { fontSize: 10, lineHeight: 14, color: palette.textLight },
  linkText: { fontSize: 14, color: palette.primary },
});
