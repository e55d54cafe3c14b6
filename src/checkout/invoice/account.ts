import type { InvoiceAccount } from '@/shell/api/app/invoice';
import { failedCheck, ValidationPatterns } from '@/widgets/data/validation';

type Account = Partial<InvoiceAccount>;

export const isOrganisation = ({ titleType }: Account) => titleType === 1;
export const isSpecialVat = ({ invoiceType }: Account) => invoiceType === 1;

export const titleCaption = (account: Account) => (isOrganisation(account) ? '单位名称' : '发票抬头');

/** What a special VAT invoice needs of an organisation besides its name and tax number. */
export const registration = [
  ['address', '注册地址'],
  ['phone', '注册电话'],
  ['openBank', '开户银行'],
  ['bankAccount', '银行账号'],
] as const;

/** What keeps an account from being saved. */
export function faultOf(account: Account, consent: boolean) {
  const [organisation, special] = [isOrganisation(account), isSpecialVat(account)];
  return failedCheck(
    [
      [account.title, `请输入${titleCaption(account)}`],
      [organisation || ValidationPatterns.invoiceTitle.test(account.title ?? ''), '请输入正确的发票抬头'],
      [!organisation || account.taxNumber, '请输入单位税号'],
      [!special || registration.every(([field]) => account[field]), '必填项都需要填写'],
      [!special || organisation, '增值税专用发票抬头类型不可以为个人'],
      [!special || consent, '请阅读并同意《增票资质确认书》'],
    ],
    'last',
  );
}
