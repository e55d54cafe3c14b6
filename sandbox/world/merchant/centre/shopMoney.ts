import type { TenantBalanceFlow, TenantFundInfo, TenantWithdraw } from '@/shell/api/app/merchant';
import { DecimalMath } from '@/shell/money';
import { BillEnum, OrderStatusEnum } from '@/widgets/enums';
import { newId, lazyState, timeText } from '../../../state';
import { isDemoShop } from '../../catalogue/shops/shops';
import { refundable } from '../../checkout/aftersale/afterSaleRecord';
import type { KeptOrder } from '../../checkout/orders/orderRecord';
import { orders } from '../../checkout/orders/orders';
import { sumOf } from '../../sums';
import { pastOfShop } from './demoShopMoney';
import { ShopTrade, ShopWithdrawStatus, type ShopMovement } from './shopMovement';

/** Each list has its newest row first. */
interface Books {
  flows: TenantBalanceFlow[];
  withdrawals: TenantWithdraw[];
}

export const ordersOfShop = (shopId: number) => orders().filter(({ tenantId }) => tenantId === shopId);

function write(flows: TenantBalanceFlow[], { amount, createdAt = timeText(), ...rest }: ShopMovement) {
  if (!amount) return;
  const type = amount < 0 ? BillEnum.SPENDING : BillEnum.INCOME;
  const point = DecimalMath.add(flows[0]?.point, amount);
  flows.unshift({ ...rest, id: newId(), type, amount: Math.abs(amount), point, createdAt });
}

const opened = lazyState(() => new Map<number, Books>());

/** They are opened when first asked for, with what the shop's orders tell by then. */
export function booksOf(shopId: number): Books {
  if (!opened().has(shopId)) {
    const { movements, withdrawals } = isDemoShop(shopId)
      ? pastOfShop(ordersOfShop(shopId))
      : { movements: [], withdrawals: [] };
    const flows: TenantBalanceFlow[] = [];
    for (const movement of movements) write(flows, movement);
    opened().set(shopId, { flows, withdrawals });
  }
  return opened().get(shopId)!;
}

/** Those of one trade type, or all. */
export const shopFlowsOf = (shopId: number, tradeType?: number | '') =>
  booksOf(shopId).flows.filter((flow) => typeof tradeType !== 'number' || flow.tradeType === tradeType);

/** The only way in which a shop's balance changes: it is what the newest row of its flow says. */
export const moveShopMoney = (shopId: number, movement: ShopMovement) => write(booksOf(shopId).flows, movement);

/**
 * Gives an order's shop what was paid, or takes a negative amount back. Call it before the order itself is changed:
 * books that are opened only now would else count the amount twice.
 */
export const moveOrderMoney = ({ id, tenantId, tradeNo }: KeptOrder, amount: number) =>
  moveShopMoney(tenantId, {
    tradeType: amount < 0 ? ShopTrade.REFUND : ShopTrade.SALE,
    amount,
    relateId: id,
    remark: `订单${tradeNo}`,
  });

/** What is left of an order's money stays frozen for as long as the order is `PAID`: receipt and write-off free it. */
export function fundOf(shopId: number): Required<TenantFundInfo> {
  const { flows, withdrawals } = booksOf(shopId);
  const withdrawn = (wanted: number) => sumOf(withdrawals.filter(({ status }) => status === wanted));
  const awaited = ordersOfShop(shopId).filter(({ status }) => status === OrderStatusEnum.PAID);
  return {
    point: flows[0]?.point ?? 0,
    withdrawProcessing: withdrawn(ShopWithdrawStatus.WAITING),
    withdrawSuccess: withdrawn(ShopWithdrawStatus.PAID),
    totalFreezeAmount: sumOf(awaited.map((order) => ({ amount: refundable(order) }))),
  };
}
