/*
 * Seeds the commission ledger with incomes from stores that a user has recommended, and derives
 * the store list and its totals from that same ledger. The figures therefore follow the ledger
 * rows and are not stored separately.
 */
import type { BossInviteShop } from '@/shell/api/app/shop';
import { DecimalMath } from '@/shell/money';
import { DetailType } from '@/widgets/enums';
import { amountText, daysAgo } from '../../state';
import { CAPTAIN } from '../account/crowd';
import { findShop } from '../catalogue/shops/shops';
import { sumOf } from '../sums';
import { incomesOf, seedCommission } from '../wallet/commission';
import type { PointFlow } from '../wallet/commissionRecord';

const RATE = 0.02;

/** The stores that each user has brought to the platform. */
const recommended: Record<number, number[]> = { [CAPTAIN]: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] };

// The list is doubled so that each store has two incomes, eleven places apart for the captain's
// eleven stores. The second row has an order of 2230, which earns 44.6 at the rate of 0.02.
seedCommission(() =>
  Object.entries(recommended).flatMap(([userId, shopIds]) =>
    [...shopIds, ...shopIds].map((shopId, at) => {
      const orderAmount = 860 + ((at * 1370) % 5200);
      return {
        userId: Number(userId),
        tradeType: DetailType.BOSS_INVITE_COMMISSION,
        amount: DecimalMath.mul(orderAmount, RATE),
        time: daysAgo(0.4 + at * 2.63),
        shopId,
        orderAmount,
        remark: '商店订单结算',
      };
    }),
  ),
);

/** The rows of the ledger behind all of a boss's figures, the newest first. */
export const bossIncomes = (userId: number) => incomesOf(userId, [DetailType.BOSS_INVITE_COMMISSION]);

/**
 * `sumOf` adds up `amount`, so order amounts are first moved under that name.
 */
export const figuresOf = (incomes: PointFlow[]) => ({
  performance: amountText(sumOf(incomes.map(({ orderAmount }) => ({ amount: orderAmount })))),
  commission: amountText(sumOf(incomes)),
});

export function bossShops(userId: number): BossInviteShop[] {
  const incomes = bossIncomes(userId);
  return (recommended[userId] ?? []).map((shopId) => {
    // The ledger rows come newest first, so `own[0]` below is the store's latest income.
    const own = incomes.filter((income) => income.shopId === shopId);
    const { shopName, avatar } = findShop(shopId) ?? {};
    return {
      id: shopId,
      shopId,
      shopName,
      shopAvatar: avatar,
      ...figuresOf(own),
      updatedAt: own[0]?.createdAt,
    };
  });
}
