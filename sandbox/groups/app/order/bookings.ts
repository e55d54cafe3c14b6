/*
 * Leads from the shops nearby through a shop's page and its goods to the free or booked hours, the
 * payment and the cancelling of a booking. Browsing works with the optional visitor, while
 * everything that touches an order finds it by the signed-in user's id.
 */
import { order } from '@/shell/api/app/order';
import { product } from '@/shell/api/app/product';
import { shop } from '@/shell/api/app/shop';
import { parseTime } from '@/widgets/data/time';
import { OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../../endpoints';
import { bookedHours } from '../../../world/checkout/booking/bookedHours';
import { cancelBooking } from '../../../world/checkout/booking/bookings';
import { findOrder, orders } from '../../../world/checkout/orders/orders';
import { closeUnlessPayable, startPayment } from '../../../world/checkout/orders/settlement';
import { lastPoints, shopGoods, shopPage, shopsAround } from '../../../world/catalogue/shops/shopPages';
import { findShop } from '../../../world/catalogue/shops/shops';

/** From the shops nearby to a booking at one of them. */
export const bookings = answer(
  { ...order, ...product, ...shop },
  {
    getNearbyShopPage(query, { visitor }) {
      // A query without a latitude leaves the point remembered earlier in place.
      if (query.latitude) lastPoints().set(visitor?.id, query);
      return paged(shopsAround(query), query);
    },
    getShopDetail({ id }, { visitor }) {
      const found = findShop(id);
      if (!found) throw new Refusal('店铺不存在');
      return shopPage(found, visitor?.id);
    },
    getShopSpuPage: (query) => paged(shopGoods(query), query),
    getSpuAppointmentByDate({ spuId, startTime }) {
      const day = parseTime(startTime);
      // Without a readable day there are no hours to tell, so the list is empty.
      return day ? bookedHours(orders(), Number(spuId), day) : [];
    },

    payOrderWithWechatPay({ orderId }, { user }) {
      const unpaid = findOrder(orderId, user.id);
      // The status is checked before payType is set, so an order that is paid or closed keeps its
      // way of payment.
      if (unpaid.status !== OrderStatusEnum.UNPAY) throw new Refusal('订单已支付或已关闭');
      closeUnlessPayable(unpaid);
      unpaid.payType = PayTypeEnum.APP_WECHAT;
      return { orderId: unpaid.id, ...startPayment(unpaid) };
    },
    updateOrderNameAndPhone({ id, name, phone }, { user }) {
      // Replaces the whole contact: a name or phone left out of the request isn't carried over
      // from before.
      findOrder(id, user.id).contact = { name, phone };
      return null;
    },
    cancelAppointment({ id }, { user }) {
      cancelBooking(findOrder(id, user.id));
      return null;
    },
  },
);
