import { showToast } from '@/shell/dialogs';
import { failedCheck } from '@/widgets/data/validation';

type Check = [ok: boolean, message: string];

export const phoneCheck = (text: string): Check => [/^\d{11}$/.test(text), '手机号错误'];
export const smsCodeCheck = (text: string): Check => [/^\d{4}$/.test(text), '短信验证码错误'];

/** Tells the user the first thing that is wrong with a form. */
export function passes(...checks: Check[]): boolean {
  const message = failedCheck(checks);
  if (message) showToast({ title: message, icon: 'fail' });
  return !message;
}

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');
