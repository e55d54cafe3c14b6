/*
 * Gathers the handlers of all groups into the two lists the sandbox serves, app and admin. Each
 * list goes through join, which flattens it and rejects repeated names, and then through a
 * wrapper: behindSecondSignIn for every app handler, forOperators for every admin one. The two
 * lists are joined apart, so one name may stand in both. A new group needs its import and its
 * entry in a list; the import alone mounts nothing. All this runs once, while the module loads, so
 * a clash of names stops the start and not a later request.
 */
import type { Mounted } from '../endpoints';
import { adminAuth } from './admin/auth';
import { forOperators } from './admin/forOperators';
import { adminGoods } from './admin/goods';
import { adminHome } from './admin/home';
import { adminOrders } from './admin/orders';
import { afterSales } from './app/order/afterSales';
import { anchors } from './app/anchors';
import { application } from './app/application';
import { article } from './app/article';
import { auth } from './app/auth';
import { blog } from './app/blog';
import { bookings } from './app/order/bookings';
import { bossShops } from './app/shop/bossShops';
import { category } from './app/category';
import { chat } from './app/chat';
import { coin } from './app/coin';
import { common } from './app/common';
import { daily } from './app/marketing/daily';
import { farm } from './app/farm';
import { follows } from './app/room/follows';
import { fund } from './app/fund';
import { home } from './app/home';
import { invoice } from './app/invoice';
import { lottery } from './app/lottery';
import { marketing } from './app/marketing/marketing';
import { meeting } from './app/meeting';
import { merchantAfterSales } from './app/merchant/afterSales';
import { merchantClerks } from './app/merchant/clerks';
import { merchantCustomers } from './app/merchant/customers';
import { merchantFigures } from './app/merchant/figures';
import { merchantHome } from './app/merchant/home';
import { merchantOrders } from './app/merchant/orders';
import { behindSecondSignIn } from './app/merchant/secondSignIn';
import { merchantSettings } from './app/merchant/settings';
import { merchantWallet } from './app/merchant/wallet';
import { merchantGoods } from './app/merchant/goods';
import { mine } from './app/mine';
import { order } from './app/order/order';
import { packages } from './app/product/packages';
import { product } from './app/product/product';
import { reviews } from './app/order/reviews';
import { rooms } from './app/room/rooms';
import { selection } from './app/selection';
import { store } from './app/store';
import { userAddresses } from './app/user/addresses';
import { userCardFigures } from './app/user/cardFigures';
import { userAgents } from './app/user/agents';
import { userCoupons } from './app/user/coupons';
import { userDividends } from './app/user/dividends';
import { userFreeOrders } from './app/user/freeOrders';
import { userInvitations } from './app/user/invitations';
import { userLedgers } from './app/user/ledgers';
import { userLists } from './app/user/lists';
import { userProfile } from './app/user/profile';
import { userShopApplication } from './app/user/shopApplication';
import { userTeam } from './app/user/team';
import { userWallet } from './app/user/wallet';
import { video } from './app/video';
import { web } from './app/web';
import { writeOff } from './app/order/writeOff';

/** Several files may serve one group, but not one endpoint: the second answer would never be heard. */
function join(files: Mounted[][]): Mounted[] {
  // Each file brings a list of its own; flat lifts them by one level and keeps their order, so
  // [[x, y], [z]] becomes [x, y, z].
  const all = files.flat();
  // findIndex gives the first place of a name. For a name that occurs once this is its own index;
  // for a, b, a the third entry finds 0, which is less than 2, so that entry is the repeated one.
  // Only the name is compared, so two handlers clash even if they do the same, and a name given
  // twice within one file is caught as well.
  const twice = all.find(({ name }, index) => all.findIndex((other) => other.name === name) < index);
  // Only the first clash is named; with several, the next one shows once this one is gone.
  if (twice) throw new Error(`Two files of the sandbox answer ${twice.name}.`);
  return all;
}

/**
 * The handlers of each API: one line for each file, in the order of the alphabet. An endpoint that is missing here
 * answers 404, as the real server does.
 */
export const groups = {
  app: join([
    afterSales,
    anchors,
    application,
    article,
    auth,
    blog,
    bookings,
    bossShops,
    category,
    chat,
    coin,
    common,
    daily,
    farm,
    follows,
    fund,
    home,
    invoice,
    lottery,
    marketing,
    meeting,
    merchantClerks,
    merchantCustomers,
    merchantFigures,
    merchantHome,
    merchantSettings,
    merchantWallet,
    merchantGoods,
    merchantAfterSales,
    merchantOrders,
    mine,
    order,
    packages,
    product,
    reviews,
    rooms,
    selection,
    store,
    userAddresses,
    userCardFigures,
    userDividends,
    userAgents,
    userCoupons,
    userFreeOrders,
    userInvitations,
    userLedgers,
    userLists,
    userProfile,
    userShopApplication,
    userTeam,
    userWallet,
    video,
    web,
    writeOff,
  ]).map(behindSecondSignIn),
  admin: join([adminAuth, adminGoods, adminHome, adminOrders]).map(forOperators),
};
