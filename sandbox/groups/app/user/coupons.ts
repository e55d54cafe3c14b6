/*
 * Pages the caller's coupons by status and looks up a single one. Both start from couponsOf with
 * the caller's id, so a coupon id outside that list is refused.
 */
import { user as endpoints } from '@/shell/api/app/user';
import { answer, paged, Refusal } from '../../../endpoints';
import { couponsOf } from '../../../world/rewards/coupons';

export const userCoupons = answer(endpoints, {
  getUserCouponPage: ({ status, ...page }, { user }) =>
    paged(
      couponsOf(user.id).filter((coupon) => coupon.status === status),
      page,
    ),
  getUserCouponDetail({ id }, { user }) {
    const coupon = couponsOf(user.id).find((one) => one.id === Number(id));
    if (!coupon) throw new Refusal('优惠券不存在');
    return coupon;
  },
});
