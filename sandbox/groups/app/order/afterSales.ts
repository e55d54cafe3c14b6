/*
 * Answers a buyer's after-sale requests and tells the return address of a store. Apart from the
 * address, everything is looked up for the signed-in user: by user id for order lines, or through
 * the boughtBy test for after-sales. The changes themselves are made by the imported functions,
 * and the handlers here answer null after them.
 */
import { order } from '@/shell/api/app/order';
import { store } from '@/shell/api/app/store';
import { TenantConfigEnum } from '@/widgets/enums';
import { answer, paged } from '../../../endpoints';
import type { User } from '../../../world/account/accountRecord';
import {
  afterSaleRow,
  afterSales as kept,
  cancelAfterSale,
  findAfterSale,
  requestAfterSale,
  sendBack,
} from '../../../world/checkout/aftersale/afterSales';
import type { KeptOrder } from '../../../world/checkout/orders/orderRecord';
import { findLine } from '../../../world/checkout/orders/orders';
import { findStore } from '../../../world/catalogue/shops/shops';

/**
 * Takes the user first and gives back a test for orders, the form in which kept and findAfterSale
 * take it.
 */
const boughtBy = (user: User) => (one: KeptOrder) => one.userId === user.id;

export const afterSales = [
  ...answer(order, {
    getOrderSkuAndOrderAddress({ orderSkuId }, { user }) {
      const { order: bought, line } = findLine(orderSkuId, user.id);
      return { orderSku: line, orderAddress: bought.orderAddress, totalFreight: bought.totalFreight };
    },
    getAfterSalePage({ name = '', ...page }, { user }) {
      // The rows are built before the search, because it reads productName from the finished row.
      const rows = kept(boughtBy(user)).map(afterSaleRow);
      return paged(
        rows.filter(({ productName }) => productName.includes(name.trim())),
        page,
      );
    },
    getAfterSale: ({ id }, { user }) => findAfterSale(id, boughtBy(user)),
    editAfterSale(request, { user }) {
      requestAfterSale(user.id, request);
      return null;
    },
    cancelAfterSale({ id }, { user }) {
      // The lookup runs first, so an after-sale is cancelled on the caller's own orders only.
      cancelAfterSale(findAfterSale(id, boughtBy(user)));
      return null;
    },
    editAfterSaleLogistics(shipment, { user }) {
      sendBack(findAfterSale(shipment.id, boughtBy(user)), shipment);
      return null;
    },
  }),
  ...answer(store, {
    // Any other setting name, or an unknown store, also gets null. The house number is derived
    // from the store's id: store 3 gets 3 * 18 = 54.
    getTenantConfig({ tenantId, name }) {
      const seller = findStore(tenantId);
      // One store hasn't named a return address.
      if (name !== TenantConfigEnum.RETURN_ADDRESS || !seller || seller.id === 9) return null;
      return { value: `浙江省杭州市余杭区仓兴街${seller.id * 18}号 ${seller.tenantNickname}售后部 0571-88660000` };
    },
  }),
];
