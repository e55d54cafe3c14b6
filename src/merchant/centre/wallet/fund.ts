import type { TenantFundInfo } from '@/shell/api/app/merchant';
import { DecimalMath } from '@/shell/money';

type Fund = TenantFundInfo | null | undefined;

/** Negative when refunds have taken what a waiting withdrawal counted on. */
export const notWithdrawnOf = (fund: Fund) => DecimalMath.sub(fund?.point, fund?.withdrawProcessing);

/** The most that a withdrawal may ask for. */
export const withdrawableOf = (fund: Fund) =>
  Math.max(0, DecimalMath.sub(notWithdrawnOf(fund), fund?.totalFreezeAmount));
