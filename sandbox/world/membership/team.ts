import { lineOf } from '@/membership/levels';
import { DecimalMath } from '@/shell/money';
import { DetailType } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { clock } from '../../state';
import type { User } from '../account/accountRecord';
import { accounts, findUser, register } from '../account/accounts';
import { crowd } from '../account/crowd';
import { levelPrices } from '../catalogue/productRecord';
import { sumOf } from '../sums';
import { incomesOf, movePoint, seedCommission } from '../wallet/commission';
import type { PastCommission } from '../wallet/commissionRecord';

/** What the people of a line buy to get there, and the kind of commission that their purchases bring; by `Regional`. */
export const lines = [
  { remark: '会员礼包', price: levelPrices.member, tradeType: DetailType.MEMBER_SHARE_COMMISSION },
  { remark: '合伙人礼包', price: levelPrices.partner, tradeType: DetailType.PARTNER_SHARE_COMMISSION },
  { remark: '运营中心礼包', price: levelPrices.shareholder, tradeType: DetailType.SHAREHOLDER_SHARE_COMMISSION },
];
const laterOrders: [remark: string, price: number][] = [
  ['武夷山大红袍礼盒', 168],
  ['阳澄湖大闸蟹 8只装礼盒', 598],
  ['五常大米 5kg', 59],
  ['每日坚果 30袋', 139],
];

const share = (price: number, rate: number) => DecimalMath.format(DecimalMath.mul(price, rate), 2);
const PACKAGE_RATE = 0.3;
const GOODS_RATE = 0.1;

// Everybody with a level bought its package on joining, and most have ordered again since.
seedCommission(() =>
  crowd().flatMap(({ id: fromId, inviterId: userId, level, joinedAt }): PastCommission[] => {
    const line = lines[lineOf(level) ?? -1];
    if (!line) return [];
    const orders = [[line.remark, line.price] as const, ...laterOrders.slice(fromId % 2, fromId % 5)];
    return orders.map(([remark, orderAmount], at) => ({
      userId,
      fromId,
      tradeType: line.tradeType,
      remark,
      orderAmount,
      amount: share(orderAmount, at ? GOODS_RATE : PACKAGE_RATE),
      time: joinedAt + ((clock.now() - joinedAt) * at) / orders.length,
    }));
  }),
);

/** What some of a user's people have ordered, and what the user has earned from it: the rows of the ledger. */
export function salesOf(userId: number, people: User[]) {
  const rows = incomesOf(
    userId,
    lines.map(({ tradeType }) => tradeType),
  ).filter(({ fromId }) => people.some(({ id }) => id === fromId));
  return {
    orderCount: rows.length,
    amount: sumOf(rows.map(({ orderAmount }) => ({ amount: orderAmount }))),
    commission: sumOf(rows),
  };
}

/** Gives the one who brought a buyer their share of the package of a line. */
export function payInviter(buyer: User, line: number | undefined) {
  const inviter = findUser(buyer.inviterId);
  const bought = lines[line ?? -1];
  if (!inviter || !bought) return;
  const { remark, price, tradeType } = bought;
  movePoint(inviter, tradeType, share(price, PACKAGE_RATE), { fromId: buyer.id, orderAmount: price, remark });
}

export const teamHandles = {
  /** Somebody new joins with a user's code and buys the package of their level. Returns their id and phone. */
  joinTeam({ inviteCode, level = 0, nickname }: { inviteCode: string; level?: number; nickname?: string }) {
    const { users } = accounts();
    const inviter = users.find((one) => one.inviteCode === inviteCode);
    if (!inviter) throw new Refusal('邀请码不存在');
    const user = register(`137${String(users.length).padStart(8, '0')}`, 'kivo1234', { nickname });
    Object.assign(user, { inviterId: inviter.id, level });
    payInviter(user, lineOf(level));
    return { id: user.id, username: user.username };
  },
};
