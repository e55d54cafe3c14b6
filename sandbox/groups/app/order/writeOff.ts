/*
 * Looks up and writes off two sorts of codes: those of bookings at a shop and those of sign-ups to
 * a meeting. Bookings are guarded by the user's current shop, sign-ups by the user's level or
 * teacher level. Each pair of handlers repeats its guard, so confirming doesn't rely on an earlier
 * look-up.
 */
import { meeting } from '@/shell/api/app/meeting';
import { order } from '@/shell/api/app/order';
import { UserLevelEnum } from '@/widgets/enums';
import { answer, Refusal } from '../../../endpoints';
import type { User } from '../../../world/account/accountRecord';
import { bookingOfCode, writeOff as writeOffBooking } from '../../../world/checkout/booking/bookings';
import { findSku } from '../../../world/catalogue/goods';
import { identityOf } from '../../../world/account/people';
import { searchOrders } from '../../../world/merchant/centre/shopOrders';
import { findCurrentShop } from '../../../world/merchant/centre/staff';
import { signUpDetail, writeOffSignUp } from '../../../world/rewards/venues';

/**
 * Both booking handlers get their booking here, so neither can reach one of another shop. A user
 * without a current shop has undefined to compare, which matches no shop's id.
 */
function bookingAtShopOf(user: User, hashId: string) {
  const booking = bookingOfCode(hashId);
  if (booking.tenantId !== findCurrentShop(user)?.id) throw new Refusal('该订单不属于您的当前店铺');
  return booking;
}

/**
 * Either a level from SHAREHOLDER_L1 up or a teacher level is enough. A missing level counts as 0.
 */
function refuseUnlessHost(user: User) {
  if ((user.level ?? 0) < UserLevelEnum.SHAREHOLDER_L1 && !identityOf(user).teacherLevel)
    throw new Refusal('您没有权限');
}

/** What is done with the codes that guests show. */
export const writeOff = answer(
  { ...meeting, ...order },
  {
    verifyOrderInfoByHashId({ hashId }, { user }) {
      const { shopName, tenantId, userId, orderSkuList } = bookingAtShopOf(user, hashId);
      // Only the first line of the order is shown, and it must exist.
      const { productName, image, price, count, verifyStatus, skuId } = orderSkuList[0]!;
      const line = { productName, image, price, count, verifyStatus, stockUnit: findSku(skuId)?.stockUnit };
      // orderCount is the number of this guest's orders at this same shop.
      return { ...line, shopName, userId, orderCount: searchOrders({ tenantId, userId }).length };
    },
    verifyConfirmOrderSku: ({ hashId }, { user }) =>
      writeOffBooking(bookingAtShopOf(user, hashId), user.nickname ?? ''),

    getMeetUserDetail({ id }, { user }) {
      refuseUnlessHost(user);
      return signUpDetail(id);
    },
    verifyConfirmMeetUser(code, { user }) {
      refuseUnlessHost(user);
      writeOffSignUp(code);
    },
  },
);
