import { ValidationPatterns } from '@/widgets/data/validation';

export type CardTexts = Record<'name' | 'account' | 'bank' | 'openBank', string>;

const { isName, isBankCard, isNormalEncode } = ValidationPatterns;
const isBankName = (text: string) => isNormalEncode.test(text) && text.length >= 4;

/** Card numbers are often typed in groups. */
export const withoutSpaces = (card: CardTexts) =>
  Object.fromEntries(Object.entries(card).map(([field, text]) => [field, text.replaceAll(' ', '')])) as CardTexts;

export const bankCardChecks = ({ name, account, bank, openBank }: CardTexts): [boolean, string][] => [
  [name.length >= 2 && isName.test(name), '请填写真实姓名'],
  [isBankCard.test(account), '请填写真实卡号'],
  [isBankName(bank), '请填写正确的银行名称'],
  [isBankName(openBank), '请填写正确的支行名称'],
];
