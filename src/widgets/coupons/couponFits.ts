import type { CouponItem } from '@/shell/api/app/discounts';
import type { CouponDto } from '@/shell/api/app/order';
import { CouponTypeEnum } from '../enums/marketing';

/** Whether an order of these goods reaches the threshold of a coupon. */
export function couponFits(coupon: CouponItem, { priceAmount, spuPayAmountMap }: CouponDto): boolean {
  if (coupon.type === CouponTypeEnum.ALL) return coupon.minAmount <= priceAmount;
  const amount = spuPayAmountMap[String(coupon.spuId)];
  return !!amount && coupon.minAmount <= amount;
}
