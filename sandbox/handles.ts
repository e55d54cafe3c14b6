import { BannerSceneEnum, PayLoginTypeEnum } from '@/widgets/enums';
import { callHandles, releaseAll } from './calls';
import { clock, reseed } from './part';
import { accounts, backOfficesOf, operatorNamed, signIn } from './world/accounts';
import { afterSaleHandles } from './world/afterSales';
import { depositHandles } from './world/anchors/deposits';
import { banners } from './world/banners';
import { bookingHandles } from './world/bookings';
import { chatHandles } from './world/chat/service';
import { codes } from './world/codes';
import { coinOrderHandles } from './world/coinOrders';
import { districtHandles } from './world/districts';
import { farmOrderHandles } from './world/farm/exchange';
import { farmTaskHandles } from './world/farm/tasks';
import { freeOrderHandles } from './world/freeOrders';
import { invoiceHandles } from './world/invoices';
import { levelHandles } from './world/levels';
import { channelHandles } from './world/live/channels';
import { orderHandles } from './world/orders';
import { payWechat } from './world/payments';
import { registrationHandles } from './world/registrations';
import { reviewHandles } from './world/reviews';
import { shopApplicationHandles } from './world/shopApplications';
import { selectionHandles } from './world/selection';
import { shopWithdrawalHandles } from './world/shopWithdrawals';
import { shelfHandles } from './world/shelf';
import { findCurrentShop } from './world/staff';
import { teamHandles } from './world/team';
import { venueHandles } from './world/venues';
import { withdrawalHandles } from './world/withdrawals';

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
