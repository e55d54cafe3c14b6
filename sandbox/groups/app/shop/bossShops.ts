/*
 * Shows a user the shops counted as theirs and the income from them. The statistics are taken over
 * the full lists, while the two short tables show the first five rows.
 */
import { shop } from '@/shell/api/app/shop';
import { answer, paged } from '../../../endpoints';
import { amountText } from '../../../state';
import { findShop } from '../../../world/catalogue/shops/shops';
import { bossIncomes, bossShops as shopsOf, figuresOf } from '../../../world/membership/bossShops';

/** Rows of the two short tables. */
const SHORT = 5;

export const bossShops = answer(shop, {
  getBossInviteStatistics(_, { user }) {
    const { performance, commission } = figuresOf(bossIncomes(user.id));
    return {
      inviteCount: shopsOf(user.id).length,
      totalCommission: commission,
      totalPerformance: performance,
    };
  },
  getBossInviteShopList: (_, { user }) => shopsOf(user.id).slice(0, SHORT),
  getBossInviteShopPage: (page, { user }) => paged(shopsOf(user.id), page),
  // Here amount is the order's money and commission the income from it: an order of 200 that
  // earned 10 shows 200 as amount and 10 as commission. Missing order amounts count as 0.
  getBossInviteCommissionList: (_, { user }) =>
    bossIncomes(user.id)
      .slice(0, SHORT)
      .map(({ shopId = 0, orderAmount = 0, amount, remark }) => ({
        shopName: findShop(shopId)?.shopName,
        amount: amountText(orderAmount),
        commission: amountText(amount),
        remark,
      })),
});
