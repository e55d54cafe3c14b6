/*
 * Works out sales figures for the caller's current shop: one product over a period, the shop's
 * place among others, and the takings of a year. Amounts are summed from the shop's deals.
 */
import { figures } from '@/shell/api/app/merchant/figures';
import { answer, Refusal } from '../../../endpoints';
import { findSpu } from '../../../world/catalogue/goods';
import { shopRanking } from '../../../world/merchant/centre/ranking';
import { dealsOf, productFigures } from '../../../world/merchant/centre/shopFigures';
import { currentShop } from '../../../world/merchant/centre/staff';
import { sumOf } from '../../../world/sums';

export const merchantFigures = answer(figures, {
  getSpuStatistics({ spuId, startTime, endTime }, { user }) {
    const { id } = currentShop(user);
    // An unknown product has no tenant and so gets the same refusal as one of another shop.
    if (findSpu(spuId)?.tenantId !== id) throw new Refusal('商品不存在');
    // Both ends of the period count.
    return productFigures(id, Number(spuId), (time) => time >= startTime && time <= endTime);
  },
  getShopAmountPage({ industryFirstId }, { user }) {
    const { id } = currentShop(user);
    const data = shopRanking(Number(industryFirstId));
    const place = data.findIndex((shop) => shop.id === id);
    // Places count from 1: index 0 gives rank 1, and a shop missing from the ranking gets null.
    // The amount covers all of the shop's deals, whatever the industry.
    return { data, total: data.length, extra: { rank: place < 0 ? null : place + 1, amount: sumOf(dealsOf(id)) } };
  },
  getOrderStatisticsByYear: ({ year }, { user }) => ({
    yearAmnout: sumOf(dealsOf(currentShop(user).id).filter(({ time }) => time.startsWith(`${year}-`))),
  }),
});
