/*
 * Answers what a shop asks about its money: its funds, its flows, its withdrawals and its income
 * by kind of activity. The shop comes from the signed-in user, not from the request. Lists are
 * filtered first and cut into pages last.
 */
import { wallet } from '@/shell/api/app/merchant/wallet';
import { wallet as userWallet } from '@/shell/api/app/user/wallet';
import { parseTime } from '@/widgets/data/time';
import { answer, paged } from '../../../endpoints';
import { timeText } from '../../../state';
import { refundable } from '../../../world/checkout/aftersale/afterSaleRecord';
import { booksOf, fundOf, ordersOfShop, shopFlowsOf } from '../../../world/merchant/centre/shopMoney';
import { isSale } from '../../../world/merchant/centre/shopMovement';
import { requestShopWithdrawal } from '../../../world/merchant/centre/shopWithdrawals';
import { currentShop, ownShop } from '../../../world/merchant/centre/staff';
import { sumOf } from '../../../world/sums';

/** Requests write their times without leading zeros. */
const padded = (time: string | undefined) => time && timeText(Number(parseTime(time)));

export const merchantWallet = answer(
  { ...wallet, ...userWallet },
  {
    mGetTenantFundInfo: (_, { user }) => fundOf(currentShop(user).id),
    mGetBalanceFlowPage({ tradeType, startTime, endTime, ...page }, { user }) {
      // createdAt is compared as text, where an unpadded "9" would sort after "10", so both limits
      // are padded first.
      const [from, until] = [padded(startTime), padded(endTime)];
      // The start is included and the end is not. An absent limit leaves that side open.
      const rows = shopFlowsOf(currentShop(user).id, tradeType).filter(
        ({ createdAt }) => (!from || createdAt >= from) && (!until || createdAt < until),
      );
      return paged(rows, page);
    },
    mGetTenantWithdrawPage({ status, ...page }, { user }) {
      // Without a status each row is compared with its own, so it passes.
      const rows = booksOf(currentShop(user).id).withdrawals.filter((one) => one.status === (status ?? one.status));
      // The sum covers the filtered rows of every page, not just the one sent.
      return { ...paged(rows, page), extra: sumOf(rows) };
    },
    mCreateTenantWithdraw({ amount }, { user }) {
      requestShopWithdrawal(ownShop(user).id, amount);
      return null;
    },
    getIncomeStatistics(_, { user }) {
      const sales = ordersOfShop(currentShop(user).id)
        .filter(isSale)
        .map((order) => ({ kind: Number(order.orderSkuList[0]?.activityType) || null, amount: refundable(order) }));
      // Null counts as 0 in the sort. Kinds 2, null, 2 become null, 2.
      const kinds = [...new Set(sales.map(({ kind }) => kind))].sort((a, b) => (a ?? 0) - (b ?? 0));
      return kinds.map((activityType) => {
        const own = sales.filter(({ kind }) => kind === activityType);
        // orderAmount is a number of orders, while amount is their money.
        return { activityType, orderAmount: own.length, amount: sumOf(own) };
      });
    },
  },
);
