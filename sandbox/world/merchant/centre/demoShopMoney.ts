/*
 * Makes up the past accounts of a shop from its orders. Paid orders yield their payment and
 * refunds, a fixed grant and deduction are added, and a series of withdrawals is then played
 * through from the oldest on. A withdrawal that was paid out joins the movements before the next
 * is reckoned, so later ones see the smaller balance.
 */
import type { TenantWithdraw } from '@/shell/api/app/merchant';
import { DecimalMath } from '@/shell/money';
import { OrderStatusEnum } from '@/widgets/enums';
import { daysAgo, newId, timeText } from '../../../state';
import type { KeptOrder } from '../../checkout/orders/orderRecord';
import { sumOf } from '../../sums';
import { isSale, paidAt, ShopTrade, ShopWithdrawStatus, type ShopMovement } from './shopMovement';

type Past = ShopMovement & { createdAt: string };

const { WAITING, PAID, REFUSED } = ShopWithdrawStatus;

/** Its payment and its refunds. One that has ended without an after-sale gave everything back. */
function movementsOf(order: KeptOrder): Past[] {
  const paid = paidAt(order);
  if (!paid) return [];
  const about = { relateId: order.id, remark: `订单${order.tradeNo}` };
  const refund = (amount: number, time?: string | null): Past => ({
    ...about,
    tradeType: ShopTrade.REFUND,
    amount: -amount,
    createdAt: time ?? paid,
  });
  const refunds = (order.afterSales ?? []).flatMap(({ refundAmount, dealTime }) =>
    refundAmount ? refund(refundAmount, dealTime) : [],
  );
  // A paid order that no longer counts as a sale must come to zero, so without an after-sale
  // refund the whole payment goes back.
  if (!isSale(order) && !refunds.length) refunds.push(refund(order.totalPayAmount, order.closeTime));
  return [{ ...about, tradeType: ShopTrade.SALE, amount: order.totalPayAmount, createdAt: paid }, ...refunds];
}

/** Days ago, the oldest first. */
const requests = [170, 150, 131, 110, 96, 80, 66, 52, 38, 24, 15, 8, 1];

/** The books of a shop with these orders: the movements, the oldest first, and the withdrawals, the newest first. */
export function pastOfShop(orders: KeptOrder[]): { movements: Past[]; withdrawals: TenantWithdraw[] } {
  const movements: Past[] = [
    { tradeType: ShopTrade.GRANT, amount: 2000, remark: '新店扶持金', createdAt: timeText(daysAgo(400.1)) },
    { tradeType: ShopTrade.DEDUCTION, amount: -30, remark: '服务超时扣款', createdAt: timeText(daysAgo(45.2)) },
    ...orders.flatMap(movementsOf),
  ];
  const frozen = new Set(orders.flatMap(({ id, status }) => (status === OrderStatusEnum.PAID ? id : [])));
  const withdrawals: TenantWithdraw[] = [];

  requests.forEach((days, index) => {
    const createdAt = timeText(daysAgo(days + (index % 5) / 23));
    const before = movements.filter((movement) => movement.createdAt <= createdAt);
    // Money of orders that are still `PAID` cannot be withdrawn, so their movements are left out.
    const free = sumOf(before.filter(({ relateId }) => !frozen.has(relateId ?? 0)));
    // A tenth of the free money, in whole tens: 2345 gives `floor(23.45) * 10`, which is 230.
    const amount = Math.floor(free / 100) * 10;
    // Indexes 3 and 8, made 110 and 38 days ago, were refused and move no money.
    const status = days === 1 ? WAITING : index % 5 === 3 ? REFUSED : PAID;
    const id = newId();
    const remainingAmount = status === PAID ? DecimalMath.sub(sumOf(before), amount) : null;
    withdrawals.unshift({ id, amount, status, createdAt, remainingAmount });
    if (status === PAID) movements.push({ tradeType: ShopTrade.WITHDRAW, amount: -amount, relateId: id, createdAt });
  });
  // The withdrawals were appended last, and running balances are built in this order. The sort is
  // stable, so a refund with the same time as its payment stays behind it.
  return { movements: movements.sort((a, b) => a.createdAt.localeCompare(b.createdAt)), withdrawals };
}
