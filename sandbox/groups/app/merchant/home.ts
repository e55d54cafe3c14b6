/*
 * Fills the merchant's home page with the shop, its money, its sales, its ranks and its trends,
 * and lets a boss switch between shops. Two endpoint sets are merged so that one `answer` covers
 * shops and figures. Switching stores the shop id on the user.
 */
import { indicators } from '@/shell/api/app/merchant/indicators';
import { shop as shopEndpoints } from '@/shell/api/app/shop';
import { answer, paged, Refusal } from '../../../endpoints';
import { shopRanking } from '../../../world/merchant/centre/ranking';
import { dailyFigures, saleStatistics, trendOf } from '../../../world/merchant/centre/shopFigures';
import { fundOf } from '../../../world/merchant/centre/shopMoney';
import { findShop } from '../../../world/catalogue/shops/shops';
import { currentShop, findCurrentShop, shopsOfBoss } from '../../../world/merchant/centre/staff';

export const merchantHome = answer(
  { ...indicators, ...shopEndpoints },
  {
    getShop({ id }) {
      const shop = findShop(id);
      if (!shop) throw new Refusal('店铺不存在');
      return shop;
    },
    getBossShopPage: (page, { user }) =>
      paged(
        shopsOfBoss(user).map(({ id, avatar, shopName, createdAt }) => ({ shopId: id, avatar, shopName, createdAt })),
        page,
      ),
    switchShop({ shopId }, { user }) {
      // An unknown shop has no boss, so it is refused in the same way as someone else's.
      if (findShop(shopId)?.bossId !== user.id) throw new Refusal('您不是该店铺的店主');
      // The id is stored as a number even if it arrives as text.
      user.shopId = Number(shopId);
      return null;
    },

    getHomeStatistics({ isTotal }, { user }) {
      // A user without a shop gets null here, whereas the trends below ask `currentShop`.
      const shop = findCurrentShop(user);
      if (!shop) return null;
      // `findIndex` counts from 0, so index 2 gives rank 3, and a shop that is not in the ranking
      // gets 0. Without an industry, no limit is passed on; `sameTotalRank` passes the shop's own.
      const rank = (industry?: number) => shopRanking(industry).findIndex(({ id }) => id === shop.id) + 1;
      // The daily figures are spread last, so they would win over a key of the same name above.
      return {
        shop,
        shopType: shop.type,
        tenantFundVO: fundOf(shop.id),
        tenantSaleStatistics: saleStatistics(shop.id, isTotal),
        totalRank: rank(),
        sameTotalRank: rank(shop.industryFirstId),
        ...dailyFigures(shop.id),
      };
    },
    // The five trends differ only in the figure they name, and each is read for the current shop.
    getSpuCompleteTrend: (_, { user }) => trendOf(currentShop(user).id, 'deals'),
    getSpuRefundCountTrend: (_, { user }) => trendOf(currentShop(user).id, 'refunds'),
    getSpuCustomerTrend: (_, { user }) => trendOf(currentShop(user).id, 'buyers'),
    getSpuVisitorTrend: (_, { user }) => trendOf(currentShop(user).id, 'visitors'),
    getSpuClickTrend: (_, { user }) => trendOf(currentShop(user).id, 'clicks'),
  },
);
