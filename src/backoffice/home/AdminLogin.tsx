import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import { adminApi } from '@/shell/api';
import { config } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { storage, WEEK } from '@/shell/storage';
import { dispatch, UserActions } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { FormPage } from '@/widgets/forms/FormPage';
import { PillRow } from '@/widgets/forms/PillRow';
import { useSubmit } from '@/widgets/hooks';
import { useCaptcha } from '@/widgets/hooks/useCaptcha';
import { BackOfficeLoginStyles } from '@/widgets/styles/BackOfficeLoginStyles';

/** Operators have accounts of their own, and a token beside the app user's. */
export function AdminLogin({ navigation }: ScreenProps<'AdminLogin'>) {
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [code, setCode] = useState('');
  const captcha = useCaptcha(config.adminUrl + config.captchaAdmin);

  const [signIn] = useSubmit(async () => {
    const missing = (!code && '请输入验证码') || (!password && '请输入密码') || (!username && '请输入用户名');
    if (missing) return showToast({ title: missing, icon: 'fail' });
    const token = await adminApi.login({ username: username.trim(), password, code }, captcha.options);
    // An operator who has left may have signed out of this phone.
    if (!navigation.isFocused()) return;
    await storage.save({ key: 'adminToken', data: token, expires: WEEK });
    dispatch(UserActions.updateAdminDetail((await adminApi.getAdminDetail()) ?? {}));
    showToast({ title: '登录成功', icon: 'success' });
    if (navigation.isFocused()) NavigationService.replace('AdminHome');
  });

  const picture = (
    <PlainTouchable aria-label="图形验证码，点击刷新" style={styles.cell} onPress={captcha.reload}>
      {!!captcha.image && <Image source={{ uri: captcha.image }} resizeMode="stretch" style={styles.captcha} />}
    </PlainTouchable>
  );
  return (
    <FormPage contentContainerStyle={BackOfficeLoginStyles.pageBox}>
      <PillRow
        divided
        label="账户"
        placeholder="请输入用户名"
        autoCapitalize="none"
        autoCorrect={false}
        value={username}
        onChangeText={setUsername}
      />
      <PillRow
        divided
        label="密码"
        placeholder="请输入密码"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      />
      <PillRow
        divided
        label="验证码"
        cell={picture}
        placeholder="请输入图形验证码"
        keyboardType="number-pad"
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => signIn()}
      />
      <PlainTouchable style={BackOfficeLoginStyles.loginBtn} onPress={() => signIn()}>
        <Text style={BackOfficeLoginStyles.loginText}>确定登录</Text>
      </PlainTouchable>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  // Reaches into the row's round end, so that the picture keeps clear of the dividing line.
  cell: { width: 60, height: 44, marginLeft: -7, justifyContent: 'center' },
  captcha: { width: 60, height: 30, borderRadius: 6 },
});
