import { CardTradeTypeEnum, CloseReasonOption, OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { timeText } from '../../state';
import { refundable } from '../checkout/aftersale/afterSaleRecord';
import { cancelAfterSale, isOpen } from '../checkout/aftersale/afterSales';
import { vouchers } from '../checkout/booking/vouchers';
import type { KeptOrder } from '../checkout/orders/orderRecord';
import { buyerOf, orders } from '../checkout/orders/orders';
import { returnSpends } from '../checkout/orders/settlement';
import { refuseLevelRefund } from '../membership/levels';
import { moveOrderMoney } from '../merchant/centre/shopMoney';
import { moveCardPoint } from '../wallet/balance';
import { cancelFreeGoods } from '../wallet/freeOrders';

const { UNPAY, PAID, CLOSE } = OrderStatusEnum;

const isRunning = ({ status }: KeptOrder) => status === UNPAY || status === PAID;

/** What after-sales have left of the money. What didn't come from the exchange balance goes back outside the app. */
function refund(order: KeptOrder) {
  const amount = refundable(order);
  if (amount && order.payType === PayTypeEnum.VIP_CARD)
    moveCardPoint(buyerOf(order), CardTradeTypeEnum.REFUND, amount, `订单${order.tradeNo}`);
  moveOrderMoney(order, -amount);
  order.totalRefundAmount = order.totalPayAmount;
}

/** With a voucher goes the booking that was made with it. */
function withdrawVouchers(order: KeptOrder, reason: number) {
  for (const voucher of vouchers().filter(({ orderId }) => orderId === order.id)) {
    for (const booking of orders())
      if (booking.spends.voucherId === voucher.id && isRunning(booking)) closeOrder(booking, reason);
    vouchers().splice(vouchers().indexOf(voucher), 1);
  }
}

function undoPayment(order: KeptOrder, reason: number) {
  const { orderSkuList } = order;
  refuseLevelRefund(orderSkuList);
  refund(order);
  withdrawVouchers(order, reason);
  returnSpends(order);
  for (const { id } of orderSkuList) cancelFreeGoods(id);
  order.afterSales?.filter(isOpen).forEach(cancelAfterSale);
}

/** An operator ends an order. An unpaid one has taken nothing; a booked hour is free as soon as the status changes. */
export function closeOrder(order: KeptOrder, reason: number) {
  if (!isRunning(order)) throw new Refusal('当前订单不能关闭');
  if (!CloseReasonOption.some(({ value }) => value === reason)) throw new Refusal('请选择关闭理由');
  if (order.status === PAID) undoPayment(order, reason);
  Object.assign(order, { status: CLOSE, closeTime: timeText(), closeReason: reason });
}
