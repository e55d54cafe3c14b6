/*
 * Answers for the cart, the checkout and the buyer's orders. A checkout is quoted first and then
 * placed, and both steps get the whole call as the buyer instead of just a user id. Later requests
 * find the order by its id together with the user's.
 */
import { order as endpoints } from '@/shell/api/app/order';
import { answer, paged } from '../../../endpoints';
import { addToCart, cartOf, dropFromCart } from '../../../world/checkout/cart';
import { placeOrder, quote } from '../../../world/checkout/checkout';
import { friendPaymentsOf } from '../../../world/checkout/friendPayments';
import { findOrder, ordersOf, receive, withTrace } from '../../../world/checkout/orders/orders';

export const order = answer(endpoints, {
  getShoppingCartSkuInfo: (_, { user }) => ({ orderSkuItemVOList: cartOf(user.id) }),
  addToShoppingCart(item, { user }) {
    addToCart(user.id, item);
    return null;
  },
  deleteShoppingCart({ skuId }, { user }) {
    dropFromCart(user.id, (line) => line.skuId === Number(skuId));
    return null;
  },

  getConfirmOrderDetail: (items, buyer) => quote(buyer, items),
  createWechatPayOrder: (request, buyer) => placeOrder(buyer, request),

  getOrderPage({ orderType, status, ...page }, { user }) {
    // An absent status lets all statuses through. The test is against undefined, so status 0 still
    // filters. orderType has no such default and must match.
    const wanted = ordersOf(user.id).filter(
      (one) => one.orderType === Number(orderType) && (status === undefined || one.status === Number(status)),
    );
    return paged(wanted, page);
  },
  getAnotherPayOrderPage: (page, { user }) => paged(friendPaymentsOf(user.id), page),
  getOrderDetail: ({ orderId }, { user }) => withTrace(findOrder(orderId, user.id)),
  // Takes the same path as getOrderDetail, but sends the trace alone, or null without one.
  getLogisticsTrace: ({ orderId }, { user }) => withTrace(findOrder(orderId, user.id)).logisticsTrace ?? null,
  confirmOrder({ orderId }, { user }) {
    receive(findOrder(orderId, user.id));
    return null;
  },
  deleteOrders({ id }, { user }) {
    // The order is marked and not removed from the records.
    findOrder(id, user.id).hidden = true;
    return null;
  },
});
