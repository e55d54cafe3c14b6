import { afterSale, type AdminAfterSaleRow } from '@/shell/api/admin/afterSale';
import { order as orderEndpoints, type AdminOrder, type Contact } from '@/shell/api/admin/order';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import { DecimalMath } from '@/shell/money';
import { answer, paged } from '../../endpoints';
import { afterSaleRow, afterSales, findAfterSale } from '../../world/checkout/aftersale/afterSales';
import { closeOrder } from '../../world/backoffice/closing';
import type { KeptOrder } from '../../world/checkout/orders/orderRecord';
import { buyerOf, findOrder } from '../../world/checkout/orders/orders';
import { sellerOf } from '../../world/catalogue/sellers';
import { afterSaleDetail, merchantOrder, searchOrders } from '../../world/merchant/centre/shopOrders';

function contactOf(order: KeptOrder): Contact {
  const { name, phone } = order.orderAddress ?? order.contact ?? {};
  const { nickname, username } = buyerOf(order);
  return { name, phone, userNickname: nickname, username };
}

const adminOrder = (order: KeptOrder): AdminOrder => ({ ...merchantOrder(order), ...contactOf(order) });

function adminAfterSale(record: AfterSaleRecord): AdminAfterSaleRow {
  const row = afterSaleRow(record);
  const { name, avatar } = sellerOf(record.tenantId);
  return { ...row, tenantName: name, tenantAvatar: avatar, tenantAmount: DecimalMath.mul(row.price, row.count) };
}

export const adminOrders = answer(
  { ...orderEndpoints, ...afterSale },
  {
    getOrderPage(query) {
      const { data, total } = paged(searchOrders(query), query);
      return { data: data.map(adminOrder), total };
    },
    getOrderDetail: ({ id }) => adminOrder(findOrder(id)),
    closeOrder({ id, closeReason }) {
      closeOrder(findOrder(id), closeReason);
      return null;
    },

    getAfterSalePage({ type, ...page }) {
      const wanted = afterSales().filter((record) => type == null || record.type === type);
      const { data, total } = paged(wanted, page);
      return { data: data.map(adminAfterSale), total };
    },
    getAfterSaleDetail({ id }) {
      const record = findAfterSale(id);
      const order = findOrder(record.orderId);
      return { ...afterSaleDetail(record), orderAddress: { ...order.orderAddress, ...contactOf(order) } };
    },
  },
);
