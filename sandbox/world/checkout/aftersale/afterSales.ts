import type { AfterSaleRecord, AfterSaleRequest, AfterSaleRow, ReturnShipment } from '@/shell/api/app/afterPurchase';
import type { ExchangeDelivery } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import { DecimalMath, type Amount } from '@/shell/money';
import { parseTime } from '@/widgets/data/time';
import { ValidationPatterns } from '@/widgets/data/validation';
import {
  AfterSaleStatusEnum,
  AfterSaleTypeEnum,
  CardTradeTypeEnum,
  OrderStatusEnum,
  PayTypeEnum,
} from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, HOUR, timeText } from '../../../state';
import { refuseLevelRefund } from '../../membership/levels';
import { moveOrderMoney } from '../../merchant/centre/shopMoney';
import { moveCardPoint } from '../../wallet/balance';
import { cancelFreeGoods, lowerFreeGoods } from '../../wallet/freeOrders';
import { withdrawVouchers } from '../booking/vouchers';
import type { KeptOrder } from '../orders/orderRecord';
import { buyerOf, findLine, findOrder, orders } from '../orders/orders';
import { PARCEL_HOURS } from '../orders/parcels';
import { returnSpends } from '../orders/settlement';
import { addAfterSale, bookRefund, isRefunded, refundable, refundedGoods } from './afterSaleRecord';

const { CANCEL, PROCESSING, REFUNDED, REJECT, CONFIRM } = AfterSaleStatusEnum;
const { ONLY_REFUND, EXCHANGE } = AfterSaleTypeEnum;

/** An exchange ends by itself when the shop's parcel has arrived. */
function endIfArrived(record: AfterSaleRecord) {
  if (record.status !== CONFIRM || !record.deliveryLogisticsNumber) return record;
  const arrival = Number(parseTime(record.dealTime)) + PARCEL_HOURS * HOUR;
  return arrival > clock.now() ? record : Object.assign(record, { status: REFUNDED, updatedAt: timeText(arrival) });
}

/** The requests of the orders that match, the newest first. They stay when the buyer deletes the order. */
export const afterSales = (matches: (order: KeptOrder) => boolean = () => true): AfterSaleRecord[] =>
  orders()
    .filter(matches)
    .flatMap((order) => order.afterSales ?? [])
    .map(endIfArrived)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt) || b.id - a.id);

export function findAfterSale(id: Id, matches?: (order: KeptOrder) => boolean): AfterSaleRecord {
  const record = afterSales(matches).find((one) => one.id === Number(id));
  if (!record) throw new Refusal('售后不存在');
  return record;
}

export const isOpen = ({ status }: AfterSaleRecord) => status === PROCESSING || status === CONFIRM;

export function afterSaleRow(record: AfterSaleRecord): AfterSaleRow {
  const { image, productName, specValues, price } = findLine(record.orderSkuId).line;
  return { ...record, image, productName, specValues, price };
}

const isMoney = (amount: Amount) => ValidationPatterns.isTwodecimal.test(String(amount)) && Number(amount) > 0;

export function requestAfterSale(userId: number, request: AfterSaleRequest) {
  const { order, line } = findLine(request.orderSkuId, userId);
  const { id, type, count, refundReason, exchangeReason, productStatus, customerRemark, imageList } = request;
  const old = id ? findAfterSale(id, (one) => one === order) : undefined;
  if (old && (old.orderSkuId !== line.id || old.status !== PROCESSING)) throw new Refusal('当前售后不能修改');
  if (!old && line.afterSaleId) throw new Refusal('该商品已申请过售后');
  if (order.status <= OrderStatusEnum.CANCEL) throw new Refusal('订单未支付');
  if (order.status === OrderStatusEnum.CLOSE) throw new Refusal('订单已关闭');
  if (type !== EXCHANGE) refuseLevelRefund([line]);
  if (!Number.isInteger(count) || count < 1 || count > line.count) throw new Refusal('售后数量有误');
  const applyAmount = type === EXCHANGE ? 0 : Number(request.applyAmount);
  const most = DecimalMath.add(DecimalMath.mul(line.price, count), order.totalFreight);
  if (type !== EXCHANGE && (!isMoney(applyAmount) || applyAmount > most)) throw new Refusal('退款金额有误');

  const fields = { type, count, applyAmount, refundReason, exchangeReason, productStatus, customerRemark, imageList };
  if (old) Object.assign(old, fields, { updatedAt: timeText() });
  else addAfterSale(order, line, fields);
}

export function cancelAfterSale(record: AfterSaleRecord) {
  if (!isOpen(record)) throw new Refusal('售后已结束');
  Object.assign(record, { status: CANCEL, updatedAt: timeText() });
}

export function sendBack(record: AfterSaleRecord, { returnLogisticsCompany, returnLogisticsNumber }: ReturnShipment) {
  if (record.status !== CONFIRM) throw new Refusal('当前售后不能填写退货物流');
  if (!returnLogisticsCompany || !returnLogisticsNumber) throw new Refusal('请填写快递公司和单号');
  Object.assign(record, { returnLogisticsCompany, returnLogisticsNumber, updatedAt: timeText() });
}

const decide = (record: AfterSaleRecord, status: number, dealRemark?: string) =>
  void Object.assign(record, { status, dealRemark, dealTime: timeText(), updatedAt: timeText() });

/** The shop agrees to take the goods back. */
export function agreeAfterSale(record: AfterSaleRecord, dealRemark?: string) {
  if (record.status !== PROCESSING) throw new Refusal('售后已处理');
  decide(record, CONFIRM, dealRemark);
}

export function rejectAfterSale(record: AfterSaleRecord, dealRemark?: string) {
  if (!isOpen(record)) throw new Refusal('售后已结束');
  if (record.deliveryLogisticsNumber) throw new Refusal('换货商品已寄出');
  if (!dealRemark) throw new Refusal('请输入拒绝理由');
  decide(record, REJECT, dealRemark);
}

/** The shop sends the exchanged goods, or corrects their waybill. */
export function sendExchange(record: AfterSaleRecord, delivery: ExchangeDelivery) {
  const { deliveryLogisticsCompany, deliveryLogisticsNumber, dealRemark } = delivery;
  if (record.type !== EXCHANGE || record.status !== CONFIRM) throw new Refusal('当前售后不能填写换货物流');
  if (!deliveryLogisticsCompany || !deliveryLogisticsNumber) throw new Refusal('请填写快递公司和单号');
  Object.assign(record, { deliveryLogisticsCompany, deliveryLogisticsNumber });
  decide(record, CONFIRM, dealRemark);
}

/** Subsidies and vouchers go with the lines that brought them. */
function withdrawBenefits(order: KeptOrder) {
  for (const line of order.orderSkuList) {
    if (order.status !== OrderStatusEnum.CLOSE && !isRefunded(order, line)) continue;
    cancelFreeGoods(line.id);
    withdrawVouchers(order.id, line.spuId);
  }
}

interface Finish {
  /** Without it: what was asked for, as far as it was paid. */
  refundAmount?: Amount;
  dealRemark?: string;
}

/** Pays the refund, or ends an exchange. Money that didn't come from the exchange balance goes back outside the app. */
export function finishAfterSale(record: AfterSaleRecord, { refundAmount, dealRemark }: Finish = {}) {
  if (!isOpen(record)) throw new Refusal('售后已结束');
  if (record.type !== ONLY_REFUND && record.status !== CONFIRM) throw new Refusal('请先同意售后');
  if (record.type !== EXCHANGE) {
    const order = findOrder(record.orderId);
    if (order.status === OrderStatusEnum.CLOSE) throw new Refusal('订单已关闭');
    const amount = Number(refundAmount ?? Math.min(record.applyAmount, refundable(order)));
    if (!isMoney(amount)) throw new Refusal('退款金额有误');
    if (amount > refundable(order)) throw new Refusal('退款金额不能超过订单实付金额');
    if (order.payType === PayTypeEnum.VIP_CARD)
      moveCardPoint(buyerOf(order), CardTradeTypeEnum.REFUND, amount, `订单${order.tradeNo}`);
    moveOrderMoney(order, -amount);
    const unsent = order.status === OrderStatusEnum.PAID && !order.logisticsNumber;
    bookRefund(order, record, amount);
    withdrawBenefits(order);
    lowerFreeGoods(record.orderSkuId, refundedGoods(record));
    if (unsent && order.status === OrderStatusEnum.CLOSE) returnSpends(order);
  }
  decide(record, REFUNDED, dealRemark);
}

/** What the shop decides; for demos and tests. */
export const afterSaleHandles = {
  agreeAfterSale: ({ id }: { id: Id }) => agreeAfterSale(findAfterSale(id)),
  rejectAfterSale: ({ id, dealRemark = '商品不影响使用，暂不支持售后' }: { id: Id; dealRemark?: string }) =>
    rejectAfterSale(findAfterSale(id), dealRemark),
  finishAfterSale: ({ id, ...finish }: { id: Id } & Finish) => finishAfterSale(findAfterSale(id), finish),
};
