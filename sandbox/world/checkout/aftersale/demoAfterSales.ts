import { AfterSaleStatusEnum, AfterSaleTypeEnum } from '@/widgets/enums';
import { HOUR, timeText } from '../../../state';
import type { KeptOrder } from '../orders/orderRecord';
import { newWaybill } from '../orders/parcels';
import { addAfterSale, bookRefund } from './afterSaleRecord';

const { CANCEL, PROCESSING, REFUNDED, REJECT, CONFIRM } = AfterSaleStatusEnum;
const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;

export type Grievance = [type: number, status: number, reason: number, remark: string];

/** One of every type and status, the newest first. */
export const complaints: [skuId: number, ...Grievance][] = [
  [10101, RETURN_REFUND, CONFIRM, 1, '腰围偏小，吊牌还在'],
  [701, ONLY_REFUND, PROCESSING, 4, '开箱有六个已经发霉了'],
  [12201, EXCHANGE, CONFIRM, 1, '孩子长得快，想换大一码'],
  [9201, RETURN_REFUND, PROCESSING, 4, '滚轮时灵时不灵'],
  [5101, EXCHANGE, PROCESSING, 6, '锅底有一道很深的划痕'],
  [4401, ONLY_REFUND, CONFIRM, 6, '两瓶漏了，箱子都湿透了'],
  [1001, ONLY_REFUND, REFUNDED, 5, '少发了一个'],
  [6701, RETURN_REFUND, REFUNDED, 98, '没有拆封，色号买重了'],
  [7701, EXCHANGE, REFUNDED, 3, '刻度印得不清楚'],
  [2701, ONLY_REFUND, REJECT, 99, '口感比想象的苦'],
  [6801, RETURN_REFUND, REJECT, 1, '颜色和图片有点差别'],
  [11601, EXCHANGE, REJECT, 3, '打了两次表皮就磨花了'],
  [4501, ONLY_REFUND, CANCEL, 8, ''],
  [5301, RETURN_REFUND, CANCEL, 98, '家里已经有一套了'],
  [8501, EXCHANGE, CANCEL, 6, '有两支断了'],
];

/** Gives the first line of a seeded order its request, made three days after the parcel left. */
export function complain(order: KeptOrder, [type, status, reason, customerRemark]: Grievance) {
  const line = order.orderSkuList[0]!;
  const at = (hours: number) => timeText(order.shippedAt! + (72 + hours) * HOUR);
  const record = addAfterSale(order, line, {
    type,
    status,
    count: 1,
    applyAmount: type === EXCHANGE ? 0 : Math.min(line.price, order.totalPayAmount),
    [type === EXCHANGE ? 'exchangeReason' : 'refundReason']: reason,
    productStatus: reason === 8 ? 0 : 1,
    customerRemark,
    imageList: [3, 4, 6].includes(reason) ? line.image : '',
    createdAt: at(0),
    updatedAt: at(status === PROCESSING ? 0 : 5),
  });
  if (status !== PROCESSING && status !== CANCEL) record.dealTime = record.updatedAt;
  if (status === REJECT) record.dealRemark = '商品已使用，且不属于质量问题';
  if (status !== REFUNDED) return;
  if (type !== ONLY_REFUND) {
    Object.assign(record, { returnLogisticsCompany: 'ZTO', returnLogisticsNumber: newWaybill('ZTO') });
  }
  if (type === EXCHANGE) {
    Object.assign(record, { deliveryLogisticsCompany: 'SF', deliveryLogisticsNumber: newWaybill('SF') });
  } else bookRefund(order, record, record.applyAmount, record.updatedAt);
}
