/*
 * Lets a shop handle the after-sale requests on what it has sold: list them, agree, reject, refund
 * or send an exchange. Each handler starts from the caller's current shop, and `soldBy` turns that
 * shop into a test on orders. The list filters with this test, and the other handlers find their
 * single request through it, so a request is sought among the shop's own orders.
 */
import { merchant } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import { AfterSaleTypeEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../../endpoints';
import type { User } from '../../../world/account/accountRecord';
import {
  afterSaleRow,
  afterSales,
  agreeAfterSale,
  findAfterSale,
  finishAfterSale,
  rejectAfterSale,
  sendExchange,
} from '../../../world/checkout/aftersale/afterSales';
import type { KeptOrder } from '../../../world/checkout/orders/orderRecord';
import { findOrder } from '../../../world/checkout/orders/orders';
import { afterSaleDetail } from '../../../world/merchant/centre/shopOrders';
import { currentShop } from '../../../world/merchant/centre/staff';

/**
 * The shop is looked up once here, and the function returned can then be run over many orders
 * without asking again.
 */
function soldBy(user: User) {
  const { id } = currentShop(user);
  return ({ tenantId }: KeptOrder) => tenantId === id;
}
const requestTo = (user: User, id: Id) => findAfterSale(id, soldBy(user));

export const merchantAfterSales = answer(merchant, {
  mGetAfterSalePage({ type, ...page }, { user }) {
    const found = afterSales(soldBy(user)).filter((record) => type === undefined || record.type === type);
    const { data, total } = paged(found, page);
    // The buyer's id is read from the order, as it is added to the row separately. This is done
    // after paging, so orders are looked up for the visible rows alone.
    return {
      data: data.map((record) => ({ ...afterSaleRow(record), userId: findOrder(record.orderId).userId })),
      total,
    };
  },
  mGetAfterSaleDetail: ({ id }, { user }) => afterSaleDetail(requestTo(user, id)),
  mConfirmAfterSale: ({ id, dealRemark }, { user }) => agreeAfterSale(requestTo(user, id), dealRemark),
  mRejectAfterSale: ({ id, dealRemark }, { user }) => rejectAfterSale(requestTo(user, id), dealRemark),
  mAgreeRefund({ id, refundAmount = '', dealRemark }, { user }) {
    const record = requestTo(user, id);
    // An exchange is settled by sending goods, so a refund on it is refused before the record is
    // touched.
    if (record.type === AfterSaleTypeEnum.EXCHANGE) throw new Refusal('换货申请不能退款');
    finishAfterSale(record, { refundAmount, dealRemark });
  },
  mEditAfterSaleLogistics: (delivery, { user }) => sendExchange(requestTo(user, delivery.id), delivery),
});
