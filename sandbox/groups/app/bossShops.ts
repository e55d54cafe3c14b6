/*
 * Gives a boss the totals, a short list and a paged list of their shops, and a short list of the
 * commission earned. Everything is looked up by the caller's id.
 */
import { shop } from '@/shell/api/app/shop';
import { answer, paged } from '../../endpoints';
import { bossIncomes, bossShops as shopsOf } from '../../world/bossShops';
import { sumOf } from '../../world/commission';
import { findShop } from '../../world/shops';

/** Rows of the two short tables. */
const SHORT = 5;

export const bossShops = answer(shop, {
  getBossInviteStatistics(_, { user }) {
    const shops = shopsOf(user.id);
    return {
      inviteCount: shops.length,
      totalCommission: sumOf(bossIncomes(user.id)),
      totalPerformance: sumOf(shops.map(({ performance }) => ({ amount: performance }))),
    };
  },
  getBossInviteShopList: (_, { user }) => shopsOf(user.id).slice(0, SHORT),
  getBossInviteShopPage: (page, { user }) => paged(shopsOf(user.id), page),
  // The names shift here: an income's `amount` goes out as `commission`, and `amount` in the reply
  // is the order's. An income without a shop looks up id 0, and the name stays undefined if
  // nothing is found.
  getBossInviteCommissionList: (_, { user }) =>
    bossIncomes(user.id)
      .slice(0, SHORT)
      .map(({ shopId = 0, orderAmount, amount, remark }) => ({
        shopName: findShop(shopId)?.shopName,
        amount: orderAmount,
        commission: amount,
        remark,
      })),
});
