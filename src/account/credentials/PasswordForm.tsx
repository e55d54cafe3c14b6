import { View } from 'react-native';
import { FormButton } from '@/widgets/buttons/FormButton';
import { passes, phoneCheck, smsCodeCheck, withoutBlanks } from '@/widgets/data/validation';
import { CaptchaPicture, CodeLink } from '@/widgets/forms/CodeExtras';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { useCaptchaCode } from './useCaptchaCode';

const empty = { username: '', password: '', captchaCode: '', code: '' };

interface Props {
  passwordHint: string;
  captchaKeyboard: 'number' | 'text';
  /** Repeats in a toast why a code was refused. */
  repeat?: boolean;
  /** Sends the checked form; it is emptied when that has worked. */
  send: (form: typeof empty) => Promise<unknown>;
}

/** Phone, new password, captcha and SMS code: what a password reset and the older registration ask for. */
export function PasswordForm({ passwordHint, captchaKeyboard, repeat, send }: Props) {
  const [form, edit] = useDraft(empty);
  const field = (name: keyof typeof empty) => ({
    clearable: true,
    value: form[name],
    onChange: (text: string) => edit({ [name]: text }),
  });
  // Codes sent by this form always carry the one purpose, for a registration too.
  const { captcha, sms } = useCaptchaCode({
    phone: form.username,
    captchaCode: form.captchaCode,
    type: 'FORGET_PASSWORD',
    repeat,
  });
  const [submit] = useSubmit(async () => {
    if (!passes(phoneCheck(form.username), smsCodeCheck(form.code))) return;
    // The sign-in takes passwords without blanks.
    await send({ ...form, password: withoutBlanks(form.password) });
    edit(empty);
  }, '');

  return (
    <FormPage>
      <View style={CommonStyles.bg}>
        <InputRow {...field('username')} placeholder="请输入手机号" type="number" autoComplete="tel" />
        <InputRow {...field('password')} placeholder={passwordHint} type="password" autoComplete="new-password" />
        <InputRow
          {...field('captchaCode')}
          placeholder="图形验证码"
          type={captchaKeyboard}
          autoComplete="off"
          extra={<CaptchaPicture image={captcha.image} onPress={captcha.reload} />}
        />
        <InputRow
          {...field('code')}
          placeholder="短信验证码"
          last
          autoComplete="one-time-code"
          extra={<CodeLink sms={sms} unit="s" />}
        />
      </View>
      <FormButton text="提交" onPress={submit} />
    </FormPage>
  );
}
