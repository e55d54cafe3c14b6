import { parseJson } from '../data/records';
import { ValidationPatterns } from '../data/validation';
import { WebConfigEnum } from '../enums';

/** For `passes`: yuan with at most two decimals. */
export const amountCheck = (text: string): [boolean, string] => [
  ValidationPatterns.isTwodecimal.test(text),
  '请填写正确的提现金额',
];

/** For `passes`, with `useWithdrawSettings`. While the least amount is unknown, the server alone checks it. */
export function minimumCheck(text: string, settings: Record<string, string> | undefined): [boolean, string] {
  const { min } = parseJson<{ min?: number }>(settings?.[WebConfigEnum.WITHDRAW_SETTING.value], {});
  return [!(Number(text) < Number(min)), `提现金额最低为${min}元`];
}
