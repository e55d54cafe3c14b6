import { useState } from 'react';
import { View } from 'react-native';
import { api } from '@/shell/api';
import { showNotice } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { FormButton } from '@/widgets/buttons/FormButton';
import { passes, phoneCheck, smsCodeCheck } from '@/widgets/data/validation';
import { CaptchaPicture, CodeLink } from '@/widgets/forms/CodeExtras';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useSubmit } from '@/widgets/hooks';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { useCaptchaCode } from './useCaptchaCode';

/** Moves the account to another phone number; the SMS code goes to the new one. */
export function Phone() {
  const [phone, setPhone] = useState('');
  const [captchaCode, setCaptchaCode] = useState('');
  const [code, setCode] = useState('');
  const { captcha, sms } = useCaptchaCode({ phone, captchaCode, type: 'UPDATE_PHONE', repeat: true });

  const [submit] = useSubmit(async () => {
    if (!passes(phoneCheck(phone), smsCodeCheck(code))) return;
    await api.updateUserPhone({ phone, code });
    // The user may turn back from the sign-in and stay signed in: codes must then go to the new number.
    await loadUser();
    for (const empty of [setPhone, setCaptchaCode, setCode]) empty('');
    showNotice('手机号修改成功，请重新登录！', () => NavigationService.navigate('Login'));
  }, '');

  return (
    <FormPage>
      <View style={CommonStyles.bg}>
        <InputRow placeholder="请输入手机号" type="number" value={phone} onChange={setPhone} />
        <InputRow
          placeholder="图形验证码"
          autoComplete="off"
          value={captchaCode}
          onChange={setCaptchaCode}
          extra={<CaptchaPicture image={captcha.image} onPress={captcha.image ? undefined : captcha.reload} />}
        />
        <InputRow
          placeholder="短信验证码"
          last
          type="number"
          autoComplete="one-time-code"
          value={code}
          onChange={setCode}
          extra={<CodeLink sms={sms} unit="s" />}
        />
      </View>
      <FormButton text="提交" onPress={submit} />
    </FormPage>
  );
}
