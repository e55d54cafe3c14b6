// No group of the server: the records that goods, orders and marketing all carry.

export interface CouponItem {
  id: number;
  title: string;
  /** Code of `CouponTypeEnum`. */
  type: number;
  /** The product of a coupon of type SPU. */
  spuId?: number | null;
  /** The store that gives it; 0: the platform. */
  tenantId: number;
  /** What must be bought, and what is taken off. */
  minAmount: number;
  discountAmount: number;
  useStartTime: string;
  useEndTime: string;
}

/** A card that pays for one booking of a product of a local shop. */
export interface VoucherItem {
  id: number;
  /** 0 from a flash sale, 1 from a bargain, 2 a gift. */
  type: number;
  spuId: number;
  productName: string;
  shopName: string;
  /** 0 unused, 1 used. */
  status: number;
}
