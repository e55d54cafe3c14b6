/*
 * Lets a shop search its orders, ship them, follow their parcels and note remarks on them. Calls
 * for a single order go through `shopOrder`, which refuses orders of other shops; the lists pass
 * the shop's id to the search instead. One list shows orders whose buyers were brought in by
 * somebody, with that person's details in place of the buyer's.
 */
import { merchant } from '@/shell/api/app/merchant';
import { order as orderEndpoints } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { answer, paged, Refusal } from '../../../endpoints';
import type { User } from '../../../world/account/accountRecord';
import { findUser } from '../../../world/account/accounts';
import type { KeptOrder } from '../../../world/checkout/orders/orderRecord';
import { buyerOf, findOrder, ship, withTrace } from '../../../world/checkout/orders/orders';
import { dealsOf } from '../../../world/merchant/centre/shopFigures';
import { isSale } from '../../../world/merchant/centre/shopMovement';
import { merchantOrder, merchantOrderDetail, searchOrders } from '../../../world/merchant/centre/shopOrders';
import { currentShop } from '../../../world/merchant/centre/staff';
import { sumOf } from '../../../world/sums';

function shopOrder(user: User, id: Id) {
  const order = findOrder(id);
  // The lookup above is not given a user id, so this check is what ties the order to the shop. It
  // must come before the order is handed on, as callers change it.
  if (order.tenantId !== currentShop(user).id) throw new Refusal('订单不存在');
  return order;
}

/** Whoever has brought the buyer to the platform. */
function referrerOf(order: KeptOrder) {
  const { inviterId } = buyerOf(order);
  return findUser(inviterId);
}

/**
 * Call this only for orders with a known referrer, since the `!` hides a missing one and the
 * destructuring would throw. `userId`, the avatar and the nickname are the referrer's, not the
 * buyer's. The first product stands for the whole order.
 */
function recommendedRow(order: KeptOrder) {
  const { id: userId, avatar: userAvatar, nickname: userNickname } = referrerOf(order)!;
  const { id: orderId, createdAt, status, totalPayAmount: payAmount } = order;
  const { productName } = order.orderSkuList[0]!;
  return { orderId, userId, userAvatar, userNickname, createdAt, status, productName, payAmount };
}

export const merchantOrders = answer(
  { ...merchant, ...orderEndpoints },
  {
    getShopOrderPage(query, { user }) {
      const tenantId = currentShop(user).id;
      // The shop's id comes after the spread so that a `tenantId` in the query cannot replace it.
      const found = searchOrders({ ...query, tenantId });
      // The sales figures ask for a period without an order type; the list of customers names neither.
      const salesOnly = !query.orderType && !!query.startTime;
      // A start time without an order type keeps sales alone; a start time with an order type, or
      // no start time, keeps everything found.
      const { data, total } = paged(salesOnly ? found.filter(isSale) : found, query);
      // `extra` sums all of the shop's deals, so it does not change with the search.
      return { data: data.map(merchantOrder), total, extra: sumOf(dealsOf(tenantId)) };
    },
    getShopOrderRecommendPage({ name = '', ...page }, { user }) {
      // The referrer is tested first, which makes the rows fit for `recommendedRow`. A blank name
      // matches every product.
      const found = searchOrders({ tenantId: currentShop(user).id }).filter(
        (order) => referrerOf(order) && order.orderSkuList[0]!.productName.includes(name.trim()),
      );
      const { data, total } = paged(found, page);
      // Summed over all matching orders, not just this page: two orders of 30 and 20 give 50 even
      // if the page shows one.
      const extra = sumOf(found.map(({ totalPayAmount }) => ({ amount: totalPayAmount })));
      return { data: data.map(recommendedRow), total, extra };
    },
    getOrderDetailForShop: ({ orderId }, { user }) => merchantOrderDetail(shopOrder(user, orderId)),
    // An order without a trace answers null.
    mGetLogisticsTrace: ({ orderId }, { user }) => withTrace(shopOrder(user, orderId)).logisticsTrace ?? null,
    mEditOrderLogistics: ({ id, logisticsCompany, logisticsNumber }, { user }) =>
      ship(shopOrder(user, id), logisticsCompany, logisticsNumber),
    editOrderRemark({ id, remark, flag }, { user }) {
      // Writes into the stored order. Remark and flag are replaced together, so leaving one out
      // clears it; a flag of 0 is kept, because only null and undefined count as missing.
      Object.assign(shopOrder(user, id), { remark, flag: flag == null ? undefined : Number(flag) });
    },
  },
);
