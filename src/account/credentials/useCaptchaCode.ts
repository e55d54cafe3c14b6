import { api, ApiError } from '@/shell/api';
import { config } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { passes, phoneCheck } from '@/widgets/data/validation';
import type { SmsTypeEnum } from '@/widgets/enums';
import { useCaptcha } from '@/widgets/hooks/useCaptcha';
import { useSmsCode } from '@/widgets/hooks/useSmsCode';

interface Options {
  phone: string;
  captchaCode: string;
  type: keyof typeof SmsTypeEnum;
  /** Repeats the reason of a refusal in a toast. */
  repeat?: boolean;
}

/** The SMS code that one only gets for the text on a captcha picture. */
export function useCaptchaCode({ phone, captchaCode, type, repeat = false }: Options) {
  const captcha = useCaptcha(`${config.apiUrl}/auth/captcha`);
  const sms = useSmsCode(async () => {
    if (!passes(phoneCheck(phone), [captchaCode.length === 4, '图形验证码错误'])) return false;
    try {
      await api.sendSmsCode({ phone, captchaCode, type }, captcha.options);
    } catch (error) {
      // The server accepts each picture once.
      void captcha.reload();
      if (repeat && error instanceof ApiError && error.message) showToast({ title: error.message, icon: 'fail' });
      throw error;
    }
  }, 120);
  return { captcha, sms };
}
