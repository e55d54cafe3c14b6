import { BannerSceneEnum, PayLoginTypeEnum } from '@/widgets/enums';
import { callHandles, releaseAll } from './calls';
import { clock, reseed } from './state';
import { accounts, backOfficesOf, operatorNamed, signIn } from './world/account/accounts';
import { codes } from './world/account/codes';
import { afterSaleHandles } from './world/checkout/aftersale/afterSales';
import { bookingHandles } from './world/checkout/booking/bookings';
import { invoiceHandles } from './world/checkout/invoices';
import { orderHandles } from './world/checkout/orders/settlement';
import { payWechat } from './world/checkout/payments';
import { reviewHandles } from './world/checkout/review/reviews';
import { banners } from './world/home/banners';
import { districtHandles } from './world/membership/districts';
import { levelHandles } from './world/membership/levels';
import { teamHandles } from './world/membership/team';
import { shopWithdrawalHandles } from './world/merchant/centre/shopWithdrawals';
import { findCurrentShop } from './world/merchant/centre/staff';
import { selectionHandles } from './world/merchant/goods/selection';
import { shelfHandles } from './world/merchant/goods/shelf';
import { registrationHandles } from './world/merchant/store/registrations';
import { shopApplicationHandles } from './world/merchant/store/shopApplications';
import { coinOrderHandles } from './world/rewards/coinOrders';
import { farmOrderHandles } from './world/rewards/farm/exchange';
import { farmTaskHandles } from './world/rewards/farm/tasks';
import { venueHandles } from './world/rewards/venues';
import { depositHandles } from './world/social/anchors/deposits';
import { chatHandles } from './world/social/chat/service';
import { channelHandles } from './world/social/live/channels';
import { freeOrderHandles } from './world/wallet/freeOrders';
import { withdrawalHandles } from './world/wallet/withdrawals';

/**
 * What demos and tests may do to the world besides using the app: in the same process as functions, else by
 * `POST /sandbox/<name>` with the argument as JSON.
 */
export const handles = {
  /** Puts the whole world back to its beginning. */
  seed() {
    releaseAll();
    reseed();
  },
  advanceClock: (ms: number) => clock.advance(ms),
  ...callHandles,
  /**
   * What the storage of a phone holds on every day but the first: consent, the advertisement seen, a user's token. An
   * operator's name gives their token, beside that of the first demo user, through whose pages they come in.
   * Whoever works for a shop has signed in to the merchant centre too.
   */
  phoneOf(username?: string | null) {
    const { users, userSessions, operatorSessions } = accounts();
    const operator = operatorNamed(username);
    const user = operator ? users[0] : users.find((one) => one.username === username);
    const ads = banners().filter(({ scene }) => scene === BannerSceneEnum.APP_AD);
    const token = user && signIn(userSessions, user.id);
    if (user && findCurrentShop(user)) backOfficesOf({ token }).add(PayLoginTypeEnum.SHOP);
    return {
      agreement: 1,
      appAd: `2${ads.map(({ id }) => id).join('')}`,
      ...(token && { token }),
      ...(operator && { adminToken: signIn(operatorSessions, operator.id) }),
    };
  },
  /** The last SMS code sent to a phone. */
  smsCode: (phone: string) => [...codes().sms].findLast(([key]) => key.startsWith(`${phone} `))?.[1],
  /** The digits on the last captcha picture. */
  captcha: () => [...codes().captchas.values()].at(-1),
  /** What WeChat tells the server when a user has paid. */
  payWechat,

  // Each theme keeps its handles beside its data in `world/` and has one line here, in the order of the alphabet. They
  // share one list of names, so a name says what it acts on.
  ...afterSaleHandles,
  ...channelHandles,
  ...chatHandles,
  ...coinOrderHandles,
  ...depositHandles,
  ...districtHandles,
  ...farmOrderHandles,
  ...farmTaskHandles,
  ...freeOrderHandles,
  ...invoiceHandles,
  ...bookingHandles,
  ...levelHandles,
  ...orderHandles,
  ...registrationHandles,
  ...reviewHandles,
  ...shopApplicationHandles,
  ...selectionHandles,
  ...shopWithdrawalHandles,
  ...shelfHandles,
  ...teamHandles,
  ...venueHandles,
  ...withdrawalHandles,
};
