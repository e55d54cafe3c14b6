import type { OrderSku } from '@/shell/api/app/order';
import { CardTradeTypeEnum, CloseReasonOption, OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { timeText } from '../../state';
import { dealStockOf } from '../catalogue/activities';
import { returnStock } from '../catalogue/goods';
import { refundable } from '../checkout/aftersale/afterSaleRecord';
import { cancelAfterSale, isOpen } from '../checkout/aftersale/afterSales';
import { findVoucher, vouchers } from '../checkout/booking/vouchers';
import type { KeptOrder } from '../checkout/orders/orderRecord';
import { bargainOf, buyerOf, orders } from '../checkout/orders/orders';
import { refuseLevelRefund } from '../membership/levels';
import { moveOrderMoney } from '../merchant/centre/shopMoney';
import { returnCoupon } from '../rewards/coupons';
import { movePoints } from '../rewards/points';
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

function restock(line: OrderSku) {
  returnStock(line.skuId, line.count);
  const deal = dealStockOf(line);
  if (deal) Object.assign(deal, { sales: deal.sales - line.count, left: deal.left + line.count });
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
  const { orderSkuList, spends } = order;
  refuseLevelRefund(orderSkuList);
  refund(order);
  movePoints(buyerOf(order), spends.coin);
  returnCoupon(order.id);
  const bargain = bargainOf(order);
  if (bargain) bargain.status = 0;
  withdrawVouchers(order, reason);
  const voucher = findVoucher(spends.voucherId);
  if (voucher) voucher.status = 0;
  else orderSkuList.forEach(restock);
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
