/*
 * Reports the promotion pools, what a user earned from them, and the awards of each line. A pool
 * ties a line and a level to an income type: poolsOf goes from a line to its pools, and
 * dividendsOf from those to the user's incomes of the same types. The pool-wide figures come from
 * nationalOrders and nationalDays and do not depend on the caller.
 */
import { levelOn, TeamLineTabs } from '@/membership/levels';
import { dividends } from '@/shell/api/app/user/dividends';
import { DetailTime, Regional } from '@/widgets/enums';
import { answer, paged } from '../../../endpoints';
import { amountText } from '../../../state';
import type { User } from '../../../world/account/accountRecord';
import { identityOf } from '../../../world/account/people';
import { awardHistory, placeInQueue, prizes, queueEntries, ranking } from '../../../world/membership/awards';
import { dividendOf, nationalDays, nationalOrders, performanceOf, pools } from '../../../world/membership/dividends';
import { periodAmounts, within } from '../../../world/periods';
import { sumOf } from '../../../world/sums';
import { incomesOf } from '../../../world/wallet/commission';

const poolsOf = (line: number) => pools.filter((pool) => pool.line === line);

/**
 * Incomes carry no line of their own here; they are found through the types of the line's pools,
 * so a pool missing from the list leaves its incomes out of the sums.
 */
const dividendsOf = (user: User, line: number) =>
  incomesOf(
    user.id,
    poolsOf(line).map(({ type }) => type),
  );

export const userDividends = answer(dividends, {
  getPromotionIdentityValue: () => pools.map(({ setting, rate }) => ({ name: setting, value: String(rate) })),
  getAvgPromotionIncome: () =>
    pools.map((pool) => {
      // Kept in a variable because the same order count is both shown and used to work out the
      // performance.
      const orders = nationalOrders(pool.line);
      return {
        incomeIdentityType: pool.type,
        level: pool.level,
        totalCount: orders,
        amount: performanceOf(pool.line, orders),
        number: pool.holders,
        avgIncome: sumOf(nationalDays().map((day) => ({ amount: dividendOf(pool, day.orders[pool.line]!) }))),
      };
    }),
  // A promotionType that matches no tab gives an empty list, not an error.
  getPromotionIncomeAndTotalAmount: ({ promotionType }, { user }) =>
    TeamLineTabs.filter(({ line }) => line === Number(promotionType)).map(({ line }) => ({
      promotionType: line,
      promotionIncome: sumOf(dividendsOf(user, line)),
      totalAmount: performanceOf(line, nationalOrders(line)),
    })),
  getPromotionIncomeStatistics(_, { user }) {
    const identity = identityOf(user);
    // A user holds the pools up to their own level on each line: at level 2, those of levels 1 and
    // 2 but not 3.
    const held = TeamLineTabs.flatMap(({ line }) =>
      poolsOf(line).filter(({ level }) => level <= levelOn(line, identity)),
    );
    return held.map(({ level, type }) => ({
      incomeType: level,
      monthIncome: sumOf(incomesOf(user.id, [type]).filter(within(DetailTime.MONTH_DETAIL))),
    }));
  },
  getPromotionIncomeChange: (_, { user }) =>
    TeamLineTabs.map(({ line }) => ({ type: line, ...periodAmounts(dividendsOf(user, line)) })),
  getDayCommissionPage({ type, ...page }, { user }) {
    // Only income types that belong to a pool have a daily page; another type gets an empty one.
    if (!pools.some((pool) => pool.type === type)) return paged([], page);
    const rows = incomesOf(user.id, [type]).map(({ amount, createdAt }) => {
      // The first ten characters of createdAt are its date, the key by which the income finds its
      // national day. An income without such a day keeps its row, with orderCount undefined.
      const date = createdAt.slice(0, 10);
      const day = nationalDays().find((one) => one.date === date);
      return { type, date, commission: amountText(amount), orderCount: day?.orders[Regional.PARTNER] };
    });
    return paged(rows, page);
  },

  getPromotionAwardDetail({ type }, { user }) {
    const line = Number(type);
    const prize = prizes[line];
    // A line without a prize answers null before any income or place in the queue is worked out.
    if (!prize) return null;
    return {
      awardIncome: sumOf(incomesOf(user.id, [prize.tradeType])),
      bonusCount: nationalOrders(line),
      queueNumber: placeInQueue(user, line),
    };
  },
  getHistoryAward: ({ type }) => awardHistory(Number(type)),
  getRewardQueueLately: ({ type }, { user }) => queueEntries(user, Number(type)),
  getRankByType: ({ month }) => ranking(Number(month)),
});
