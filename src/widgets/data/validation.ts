import { showToast } from '@/shell/dialogs';
import type { Amount } from '@/shell/money';

const monthAndDay = '(0\\d|1[0-2])([0-2]\\d|3[01])';
const idCard = `([1-9]\\d{7}${monthAndDay}\\d{3}|[1-9]\\d{5}[1-9]\\d{3}${monthAndDay}\\d{3}[\\dX])`;
const telephone = '(\\(\\d{3,4}\\)|\\d{3,4}-|\\s)?\\d{7,14}';

/** The patterns that forms check their fields with. Most are unused: see docs/decisions/fixed-vocabulary.md. */
export const ValidationPatterns = {
  IDcard: new RegExp(`^${idCard}$`),
  IDcardAndAdmin: new RegExp(`^(${idCard}|admin)$`),
  IDcardTrim: new RegExp(`^\\s*(${idCard}|admin)\\s*$`),
  mobile: /^1[34578]\d{9}$/,
  phoneNo: new RegExp(`^(1[3-8]\\d{9}|${telephone})$`),
  telephone: new RegExp(`^${telephone}$`),

  num: /^\d*$/,
  num1: /^[1-9]*$/,
  isNum1_9: /^\d{0,9}$/,
  isInt: /^-?\d+$/,
  isNozeroNumber: /^\+?[1-9]\d*$/,
  Range: /^(\d|[1-9]\d|100)$/,
  regNum1_4: /^[1-9]\d{0,3}$/,
  regNum1_4WithZero: /^(0|[1-9]\d{0,3})$/,
  regNum1_5: /^[1-9]\d{0,4}$/,
  /** Takes five digits, in spite of its name. */
  regNum1_6: /^[1-9]\d{0,4}$/,
  regNum1_5WithZero: /^(0|[1-9]\d{0,4})$/,
  regNum1_9: /^[1-9]\d{0,8}$/,
  regNum1_9WithZero: /^(0|[1-9]\d{0,8})$/,
  isNumAndThanZero: /^(0|[1-9]\d*(\.\d+)?)$/,
  isNozeroTwodecimal: /^([1-9]\d*|\d+\.\d{1,2})$/,
  isTwodecimal: /^(0|[1-9]\d*)(\.\d{1,2})?$/,
  isOnedecimal: /^(0|[1-9]\d*)(\.\d)?$/,
  isFourdecimal: /^(0|[1-9]\d*)(\.\d{1,4})?$/,
  isDecimal: /^(0|[1-9]\d*)(\.\d{1,9})?$/,
  float_2: /^\d+(\.\d{0,2})?$/,
  float: /^\d+(\.\d*)?$/,

  pwd: /^[A-Za-z\d]{6,16}$/,
  pwdToTwenty: /^[A-Za-z\d]{6,20}$/,
  policeNo: /^[A-Za-z\d]{4,10}$/,
  isNumAlpha: /^[A-Za-z\d]*$/,
  isAlpha: /^[A-Za-z]*$/,
  isNumAlphaUline: /^\w*$/,
  isNumAlphaCn: /^[\dA-Za-z\u4e00-\ufa29]*$/,
  isNormal: /^[\u4e00-\u9fa5\dA-Za-z]*$/,
  isNormalEncode: /^[\w\u4e00-\u9fa5]*$/,
  isName: /^([\u4e00-\u9fa5]{1,20}|[A-Za-z.\s]{1,20})$/,
  isChina: /^[\u4e00-\u9fa5]{2,8}$/,
  isTableOtherName: /^[\u4e00-\u9fa5]{0,20}$/,
  isNotChina: /^[^\u4e00-\u9fa5]*$/,
  isText_20: /^[\s\S]{0,20}$/,
  isText_30: /^[\s\S]{0,30}$/,
  isText_50: /^[\s\S]{0,50}$/,
  isText_100: /^[\s\S]{0,100}$/,
  isText_250: /^[\s\S]{0,250}$/,
  isTableName: /^[A-Za-z][A-Za-z\d#$_-]{0,29}$/,
  isPostCode: /^[\d-]*$/,
  isBankCard: /^[1-9](\d{14}|\d{18})$/,
  invoiceTitle: /^[\dA-Za-z()（）\u4e00-\u9fa5]{0,50}$/,
  companyNO: /^kvo_\w+$/,

  imgType: /image\/(png|jpg|jpeg|gif)$/,
  isNetUrl: /(http|ftp|https):\/\/[\w-]+(\.[\w-]+)+([\w.,@?^=%&:/~+#-]*[\w@?^=%&/~+#-])?/,
} as const;

/** Whether it can be paid: a third decimal would stay in the shop's balance, and can never be withdrawn. */
export const isInCents = (amount: Amount) => Number(Number(amount).toFixed(2)) === Number(amount);

export type Check = [ok: unknown, message: string];

/** The message of the first or the last check that fails, as [whether it holds, message]. */
export function failedCheck(checks: Check[], which: 'first' | 'last' = 'first') {
  const failed = checks.filter(([ok]) => !ok);
  return failed.at(which === 'first' ? 0 : -1)?.[1];
}

export const phoneCheck = (text: string): Check => [/^\d{11}$/.test(text), '手机号错误'];
export const smsCodeCheck = (text: string): Check => [/^\d{4}$/.test(text), '短信验证码错误'];

/** Tells the user the first thing that is wrong with a form. */
export function passes(...checks: Check[]): boolean {
  const message = failedCheck(checks);
  if (message) showToast({ title: message, icon: 'fail' });
  return !message;
}

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');
