import type { CreatePayOrderRequest, PayOrderReply } from '@/shell/api/app/order';
import { parseTime } from '@/widgets/data/time';
import { OrderStatusEnum, PayTypeEnum, VerifyStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { timeText } from '../../../state';
import { moveOrderMoney } from '../../merchant/centre/shopMoney';
import { refundable } from '../aftersale/afterSaleRecord';
import { cancelAfterSale, isOpen } from '../aftersale/afterSales';
import { lineOf, makeBooking, type KeptOrder } from '../orders/orderRecord';
import { findOrder, orders } from '../orders/orders';
import { refuseUnavailable, returnSpends, settle, startPayment } from '../orders/settlement';
import { refuseOtherPrice, type Buyer } from '../quotes';
import { findVoucher, unusedVouchers } from './vouchers';

/** Books one place at an hour. What a voucher pays for, or what is free, is settled at once. */
export function placeBooking(buyer: Buyer, request: CreatePayOrderRequest): PayOrderReply {
  const { user } = buyer;
  const [item] = request.orderItemDTOList;
  const time = parseTime(item?.appointmentTime);
  if (!item || !time || time.getMinutes() || time.getSeconds()) throw new Refusal('预约时间有误');
  const byVoucher = request.payType === PayTypeEnum.EXCHANGE_CARD;
  const order = makeBooking(user.id, item, time.getTime(), byVoucher);
  if (byVoucher) {
    const voucher = unusedVouchers(user.id).find(({ id }) => id === request.userVoucherId);
    if (voucher?.spuId !== order.orderSkuList[0]!.spuId) throw new Refusal('兑换卡不可用');
    order.spends.voucherId = voucher.id;
  }
  refuseUnavailable(order);
  if (!byVoucher) refuseOtherPrice(buyer, { lines: [lineOf({ ...item, count: 1 })] });
  orders().unshift(order);
  if (order.totalPayAmount) return { orderId: order.id, ...startPayment(order) };
  settle(order);
  return { orderId: order.id };
}

/** The booking whose QR code carries this hash. */
export function bookingOfCode(hashId: string): KeptOrder {
  const order = hashId ? orders().find((one) => one.hashId === hashId) : undefined;
  if (!order) throw new Refusal('订单不存在');
  return order;
}

/** The guest has come, and one of the shop has scanned the code. */
export function writeOff(order: KeptOrder, verifyNickname: string) {
  if (order.orderSkuList[0]?.verifyStatus === VerifyStatusEnum.VERIFIED) throw new Refusal('该订单已核销');
  if (order.status !== OrderStatusEnum.PAID || !order.hashId) throw new Refusal('该订单不能核销');
  for (const line of order.orderSkuList)
    Object.assign(line, { verifyStatus: VerifyStatusEnum.VERIFIED, verifyTime: timeText(), verifyNickname });
  order.status = OrderStatusEnum.COMMENT;
  // The order that bought the voucher has waited for this visit too.
  const deal = orders().find(({ id }) => id === findVoucher(order.spends.voucherId)?.orderId);
  if (deal?.status === OrderStatusEnum.PAID)
    Object.assign(deal, { status: OrderStatusEnum.DONE, completeTime: timeText() });
}

/** Frees the place. The voucher comes back; money goes back through WeChat, outside this world. */
export function cancelBooking(order: KeptOrder) {
  if (order.status !== OrderStatusEnum.PAID || !order.hashId) throw new Refusal('该预约不能取消');
  moveOrderMoney(order, -refundable(order));
  order.status = OrderStatusEnum.CANCEL;
  order.afterSales?.filter(isOpen).forEach(cancelAfterSale);
  returnSpends(order);
}

export const bookingHandles = {
  /** A clerk scans the code of a paid booking. */
  writeOffBooking: ({ orderId }: { orderId: number }) => writeOff(findOrder(orderId), '前台小周'),
};
