import type { BankAccount, WithdrawRecord } from '@/shell/api/app/fund';
import { DecimalMath } from '@/shell/money';
import { lazyState } from '../../state';
import { CAPTAIN } from '../account/crowd';

/** Positions in `WithdrawStatusList`. */
export const WithdrawStatus = { FAILED: 0, PAID: 1, UNDER_WAY: 2, REFUSED: 3 } as const;

export const withdrawSetting = { min: 10, max: 5000 };

const TAX = 0.13;
const SERVICE = 0.02;

/** By user. The first demo user has none: she has withdrawn to WeChat so far. */
export const bankAccounts = lazyState(
  () =>
    new Map<number, BankAccount>([
      [2, { id: 1, name: '田小满', account: '6228480018732645179', bank: '中国农业银行', openBank: '北京朝阳支行' }],
      [
        CAPTAIN,
        { id: 2, name: '丰秋月', account: '6217001540023864107', bank: '中国建设银行', openBank: '杭州西湖支行' },
      ],
    ]),
);

/** Of a withdrawal that has come back. */
export const nothingPaid = { tax: 0, service: 0, finalAmount: 0 };

type Flow = { id: number; userId: number; amount: number; point: number; createdAt: string };

/** The record of the withdrawal that a row of the ledger stands for. */
export function withdrawalOf(flow: Flow, status: number): WithdrawRecord & { userId: number } {
  const { id, userId, amount, point, createdAt } = flow;
  const account = bankAccounts().get(userId)?.account;
  const share = (rate: number) => DecimalMath.format(DecimalMath.mul(amount, rate), 2);
  const [tax, service] = [share(TAX), share(SERVICE)];
  return {
    id,
    userId,
    type: account ? 'BANK' : 'WECHAT',
    account: account ?? '微信零钱',
    amount,
    status,
    createdAt,
    remainingAmount: point,
    taxRate: TAX,
    tax,
    serviceRate: SERVICE,
    service,
    finalAmount: DecimalMath.sub(amount, DecimalMath.add(tax, service)),
    ...((status === WithdrawStatus.FAILED || status === WithdrawStatus.REFUSED) && nothingPaid),
  };
}
