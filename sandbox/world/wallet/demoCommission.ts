import { DecimalMath } from '@/shell/money';
import { DetailType } from '@/widgets/enums';
import { daysAgo } from '../../state';
import type { PastCommission } from './commissionRecord';
import { WithdrawStatus } from './withdrawalRecord';

const bought: [goods: string, price: number][] = [
  ['阿克苏冰糖心苹果', 75.9],
  ['五常大米 5kg', 59],
  ['武夷山大红袍礼盒', 168],
  ['秦岭土蜂蜜', 49.9],
  ['赣南脐橙', 45.8],
  ['每日坚果 30袋', 139],
  ['景德镇陶瓷茶具', 99],
];

/** Commissions on what other people have bought, one every few days. */
function purchases(userId: number, count: number, days: number, rates: [tradeType: number, rate: number][]) {
  return Array.from({ length: count }, (_, index): PastCommission => {
    const [remark, orderAmount] = bought[index % bought.length]!;
    const [tradeType, rate] = rates[index % rates.length]!;
    const amount = DecimalMath.format(DecimalMath.mul(orderAmount, rate), 2);
    const time = daysAgo(0.2 + index * days + (index % 4) * 0.07);
    return { userId, tradeType, amount, time, remark, orderAmount, fromId: 101 + (index % 6) };
  });
}

const once = (userId: number, tradeType: number, amount: number, days: number, withdrawStatus?: number) => ({
  userId,
  tradeType,
  amount,
  time: daysAgo(days),
  withdrawStatus,
});

/** A withdrawal that wasn't paid out, and its way back. */
const returned = (userId: number, amount: number, days: number, status: number) => [
  once(userId, DetailType.WITHDRAW, -amount, days, status),
  once(userId, DetailType.WITHDRAW, amount, days - 0.8),
];

/** Less is withdrawn than stays: the page of the income totals takes the one from the other. */
export const demoCommission = (): PastCommission[] => [
  ...purchases(1, 42, 1.9, [
    [DetailType.PRODUCT, 0.08],
    [DetailType.SHARE, 0.05],
    [DetailType.CONSUME, 0.03],
  ]),
  once(1, DetailType.WITHDRAW, -100, 6.3),
  ...returned(1, 50, 19.6, WithdrawStatus.REFUSED),

  ...purchases(2, 48, 1.7, [
    [DetailType.PARTNER_SHARE_COMMISSION, 0.2],
    [DetailType.PARTNER_GROUP_COMMISSION, 0.06],
  ]),
  ...Array.from({ length: 12 }, (_, week) => [
    once(2, DetailType.SHOP_ORDER, 480.5 + (week % 5) * 64, 3.1 + week * 7),
    once(2, DetailType.WITHDRAW, -100 - (week % 3) * 100, 1.4 + week * 7, week ? undefined : WithdrawStatus.UNDER_WAY),
  ]).flat(),
  ...returned(2, 2000, 12.2, WithdrawStatus.REFUSED),
  ...returned(2, 300, 40.5, WithdrawStatus.FAILED),
];

/** Commissions that are on no balance: they wait for the end of the time for returns (0), or went with a refund (2). */
export const heldCommission = (userId: number) =>
  userId > 2
    ? []
    : purchases(userId, 3, 1.3, [[DetailType.PRODUCT, 0.06]]).map((row, index) => ({
        ...row,
        id: index + 1,
        time: row.time + 3_000_000,
        status: index < 2 ? 0 : 2,
      }));
