import type { MerchantSku, MerchantSpu } from '@/shell/api/app/merchant';

export interface Product {
  spu: MerchantSpu;
  /** Also those that are no longer sold. */
  skus: MerchantSku[];
  /** The front categories it lies in, from the first level to the third. */
  frontCategories: number[];
  attributes: [name: string, value: string][];
  /** Absent for the demo's goods. */
  publishedAt?: number;
}

/** Calculated prices end like those that people make. */
export const neatPrice = (amount: number) =>
  amount < 200 ? Math.floor(amount) + 0.9 : Math.round(amount / 10) * 10 - 1;

/** Who buys one of these gets a level, and agrees to its terms. */
export const levelPackages = { memberSpuId: 601, partnerSpuId: 602, shareholderSpuId: 603 };
/** The first two are named in the app's own texts of the rights. */
export const levelPrices = { member: 399, partner: 3990, shareholder: 9999 };
