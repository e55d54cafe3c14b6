/*
 * Lists and sums the money movements of a user: points, commission and card flows. Point and card
 * pages are cut to one month by inMonth, while commission pages run over all months. commissionsOf
 * merges paid and held commission into one shape before getCommissionPage filters and pages it.
 */
import { ledgers, type BalanceFlowFilter, type CommissionRecord } from '@/shell/api/app/user/ledgers';
import { formatTime } from '@/widgets/data/time';
import { BillEnum, DetailType } from '@/widgets/enums';
import { answer, paged } from '../../../endpoints';
import { amountText, timeText } from '../../../state';
import type { User } from '../../../world/account/accountRecord';
import { findUser } from '../../../world/account/accounts';
import { shopFlowsOf } from '../../../world/merchant/centre/shopMoney';
import { currentShop } from '../../../world/merchant/centre/staff';
import { sumOf } from '../../../world/sums';
import { cardFlows } from '../../../world/wallet/balance';
import { incomesOf, pointFlowsOf } from '../../../world/wallet/commission';
import { heldCommission } from '../../../world/wallet/demoCommission';

/**
 * The month is formatted once and then compared as the beginning of createdAt, so this relies on
 * createdAt being text that starts with year and month.
 */
const inMonth = (date: string | undefined) => {
  const month = formatTime(date, 'yyyy-MM');
  return ({ createdAt }: { createdAt: string }) => createdAt.startsWith(month);
};

const monthOf = (user: User, { date, types }: Partial<BalanceFlowFilter>) =>
  pointFlowsOf(user.id, types).filter(inMonth(date));

/** What comes from no other user stands under the user's own name. */
function commissionsOf(user: User): CommissionRecord[] {
  // Paid incomes are given status 1 here; held rows keep the status they already have.
  const paid = incomesOf(user.id).map((flow) => ({ ...flow, status: 1 }));
  // Held rows have a time instead of createdAt. It becomes text here so that both kinds can be
  // sorted together, newest first.
  const held = heldCommission(user.id).map((row) => ({ ...row, createdAt: timeText(row.time) }));
  return [...paid, ...held]
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map(({ id, tradeType, status, amount, orderAmount, fromId, remark, createdAt }) => {
      const { nickname, avatar } = findUser(fromId) ?? user;
      const from = { subordinateNickname: nickname, subordinateAvatar: avatar };
      // An order amount that is missing or 0 is passed on as it is, without being formatted.
      const amounts = { commission: amountText(amount), amount: orderAmount && amountText(orderAmount) };
      return { id, type: tradeType, status, remark, createdAt, ...amounts, ...from };
    });
}

const { MEMBER_SHARE_COMMISSION, PARTNER_SHARE_COMMISSION, SHAREHOLDER_SHARE_COMMISSION } = DetailType;

export const userLedgers = answer(ledgers, {
  getBalanceFlowPage: (query, { user }) => paged(monthOf(user, query), query),
  getBalanceFlowCount(query, { user }) {
    // The date decides whose money is counted: with one, the user's own point flows of that month;
    // without one, the flows of their current shop, which is looked up only then.
    const flows = query.date ? monthOf(user, query) : shopFlowsOf(currentShop(user).id, query.type);
    const total = (direction: number) => sumOf(flows.filter(({ type }) => type === direction));
    return { inAmount: total(BillEnum.INCOME), outAmount: total(BillEnum.SPENDING) };
  },
  // A single type becomes a list of one, so type 3 alone gives [3]. When types is given it wins
  // over type, and when both are absent the list is empty and every row passes.
  getCommissionPage({ type, types = type === undefined ? [] : [type], ...page }, { user }) {
    const rows = commissionsOf(user).filter((row) => !types.length || types.includes(row.type));
    return paged(rows, page);
  },
  // Only the three share commissions count towards this total; other incomes are left out.
  getTotalUserCommission: (_, { user }) => ({
    income: sumOf(
      incomesOf(user.id, [MEMBER_SHARE_COMMISSION, PARTNER_SHARE_COMMISSION, SHAREHOLDER_SHARE_COMMISSION]),
    ),
  }),
  getCardFlowPage({ now, tradeType, ...page }, { user }) {
    const rows = cardFlows().filter(
      (flow) => flow.userId === user.id && (tradeType === undefined || flow.tradeType === Number(tradeType)),
    );
    // The month comes from now, and the filter runs before paging so that the total covers that
    // month alone.
    return paged(rows.filter(inMonth(now)), page);
  },
});
