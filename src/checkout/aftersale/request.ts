import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import { DecimalMath } from '@/shell/money';
import { splitList } from '@/widgets/data/records';
import { failedCheck, ValidationPatterns } from '@/widgets/data/validation';
import { AfterSaleStatusEnum, AfterSaleTypeEnum } from '@/widgets/enums';
import type { Line } from '../parts/handedLine';

const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;

/** What the buyer fills in. Null: not chosen. */
export interface RequestForm {
  type: number;
  count: number;
  amount: string;
  remark: string;
  productStatus: number | null;
  refundReason: number | null;
  exchangeReason: number | null;
  pictures: string[];
}
type Priced = Pick<Line, 'price' | 'count' | 'totalFreight'>;

export const isRefund = (type: number) => type === ONLY_REFUND || type === RETURN_REFUND;
export const wordFor = (type?: number) => (type === EXCHANGE ? '换货' : '退款');

/** What the shop has given back, which may be less than was asked for; null until a refund is finished. */
export const refundedOf = ({ type, status, refundAmount }: AfterSaleRecord) =>
  isRefund(type) && status === AfterSaleStatusEnum.REFUNDED ? (refundAmount ?? null) : null;

export const mostOf = ({ price, totalFreight }: Priced, count: number) =>
  DecimalMath.add(DecimalMath.mul(price, count), totalFreight);

export const storedForm = (record: Partial<AfterSaleRecord>): RequestForm => ({
  type: record.type ?? NaN,
  count: record.count ?? 1,
  amount: String(record.applyAmount ?? ''),
  remark: record.customerRemark ?? '',
  productStatus: record.productStatus ?? null,
  refundReason: record.refundReason ?? null,
  exchangeReason: record.exchangeReason ?? null,
  pictures: splitList(record.imageList),
});

/** A change starts from one piece and without a description, and keeps the choices and pictures of its record. */
export function freshForm(type: number, line: Priced, changed?: AfterSaleRecord): RequestForm {
  const count = changed ? 1 : line.count;
  return { ...storedForm(changed ?? {}), type, count, amount: String(mostOf(line, count)), remark: '' };
}

/** What keeps a form from being sent. */
export function faultOf(form: RequestForm, line: Priced): string | undefined {
  const { type, count, amount } = form;
  if (count > line.count) return '售后数量不能超过订单数量';
  const refund = isRefund(type);
  // The pattern alone lets "0.00" pass.
  const isMoney = ValidationPatterns.isNozeroTwodecimal.test(amount) && Number(amount) > 0;
  return failedCheck(
    [
      [type !== EXCHANGE || form.exchangeReason !== null, '请选择换货原因'],
      [type !== ONLY_REFUND || form.productStatus !== null, '请选择货物状态'],
      [!refund || form.refundReason !== null, '请选择退款原因'],
      [!refund || isMoney, '请填写正确的退款金额'],
      [!(refund && Number(amount) > mostOf(line, count)), '退款金额不可以大于支付金额'],
      [form.remark.length <= 200, `${wordFor(type)}说明不可以超过200字`],
    ],
    'last',
  );
}

export const requestOf = (form: RequestForm, line: Line) => ({
  orderId: line.orderId,
  orderSkuId: line.id,
  type: form.type,
  count: form.count,
  applyAmount: isRefund(form.type) ? form.amount : 0,
  refundReason: form.refundReason,
  exchangeReason: form.exchangeReason,
  productStatus: form.productStatus === 0 ? 0 : 1,
  customerRemark: form.remark,
  imageList: form.pictures.join(),
});

/** Since when a request has had its status. */
export function statusTime({ status, createdAt, updatedAt, dealTime }: AfterSaleRecord) {
  if (status === AfterSaleStatusEnum.PROCESSING) return createdAt;
  return status === AfterSaleStatusEnum.CANCEL ? updatedAt : dealTime;
}
