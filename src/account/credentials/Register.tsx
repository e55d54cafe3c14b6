import { getRegistrationId } from '@/platform/push';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { enter } from './completeSignIn';
import { PasswordForm } from './PasswordForm';

/** The older registration; only links in content lead here. */
export const Register = ({ navigation }: ScreenProps<'Register'>) => (
  <PasswordForm
    passwordHint="设置登录密码（至少6位）"
    captchaKeyboard="text"
    send={async (form) => {
      const entered = await enter(async () => {
        const token = await api.appRegister({ ...form, registerId: (await getRegistrationId()) || null });
        showToast({ title: '注册成功！欢迎加入阿禾' });
        return token;
      });
      if (entered && navigation.isFocused()) NavigationService.navigate('Home');
    }}
  />
);
