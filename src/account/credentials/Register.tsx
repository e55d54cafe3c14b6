import { getRegistrationId } from '@/platform/push';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import { enter, leaveSignIn } from './completeSignIn';
import { PasswordForm } from './PasswordForm';

/** The older registration; only links in content lead here. */
export const Register = () => (
  <PasswordForm
    passwordHint="设置登录密码（至少6位）"
    captchaKeyboard="text"
    send={async (form) => {
      const isIn = await enter(async () => {
        const token = await api.appRegister({ ...form, registerId: (await getRegistrationId()) || null });
        showToast({ title: '注册成功！欢迎加入阿禾' });
        return token;
      });
      if (isIn) leaveSignIn();
    }}
  />
);
