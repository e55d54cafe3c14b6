import { api } from '@/shell/api';
import { showNotice } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { PasswordForm } from './PasswordForm';

/** Sets a new login password for a phone number. Whoever is signed in stays so. */
export const ForgetPassword = () => (
  <PasswordForm
    passwordHint="设置新的登录密码"
    captchaKeyboard="number"
    repeat
    send={async ({ username: phone, code, password: newPassword }) => {
      await api.updatePasswordByPhone({ phone, code, newPassword });
      showNotice('密码修改成功，请重新登录！', () => NavigationService.navigate('Login'));
    }}
  />
);
