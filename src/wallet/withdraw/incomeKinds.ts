import type { CommissionTotal } from '@/shell/api/app/user';
import { DecimalMath } from '@/shell/money';
import { DetailType as Code } from '@/widgets/enums';
import { directPushTypes } from '../ledger/directPush';

const kinds = [
  { label: '直推佣金', icon: 'wallet2', codes: directPushTypes },
  { label: '团队业绩', icon: 'wallet3', codes: [Code.PARTNER_GROUP_COMMISSION, Code.SHAREHOLDER_GROUP_COMMISSION] },
  {
    label: '晋级分红',
    icon: 'wallet4',
    codes: [Code.SHAREHOLDER_L2_DIVIDENDS, Code.SHAREHOLDER_L3_DIVIDENDS, Code.SHAREHOLDER_L4_DIVIDENDS],
  },
  {
    label: '晋级奖励',
    icon: 'wallet5',
    codes: [Code.MEMBER_L4_BONUS, Code.PARTNER_L4_BONUS, Code.SHAREHOLDER_L4_BONUS],
  },
  {
    label: '区域收入',
    icon: 'wallet8',
    codes: [Code.PROVINCE_DIVIDENDS, Code.CITY_DIVIDENDS, Code.AREA_DIVIDENDS, Code.COURIER_COMMISSION],
  },
];

/** The five kinds of income with their sums. Codes of no kind count nowhere. */
export function incomeKinds(totals: CommissionTotal[] | null | undefined) {
  const byCode = new Map(totals?.map(({ type, commission }) => [Number(type), commission]));
  return kinds.map(({ codes, ...kind }) => ({
    ...kind,
    amount: codes.reduce<number>((sum, code) => DecimalMath.add(sum, byCode.get(code)), 0),
  }));
}
