import { api } from '@/shell/api';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import { failedCheck } from '@/widgets/data/validation';
import { AfterSaleStatusEnum, AfterSaleTypeEnum } from '@/widgets/enums';

const { PROCESSING, CONFIRM } = AfterSaleStatusEnum;
const { ONLY_REFUND, EXCHANGE } = AfterSaleTypeEnum;

export const emptyForm = {
  refundAmount: '',
  dealRemark: '',
  deliveryLogisticsCompany: '',
  deliveryLogisticsNumber: '',
};
export type DecisionForm = typeof emptyForm;

type Request = Pick<AfterSaleRecord, 'id' | 'type' | 'status' | 'deliveryLogisticsNumber'>;

export interface Decision {
  /** What keeps it from being sent. */
  fault?: string;
  /** What the merchant confirms first. */
  question?: string;
  send: () => Promise<void>;
}
export type Decide = (request: Request, form: DecisionForm) => Decision;

const shortRemark = (remark: string): [boolean, string] => [remark.length <= 64, '理由最多64字'];

const agree: Decide = ({ id }, { dealRemark }) => ({
  fault: failedCheck([shortRemark(dealRemark)]),
  question: '确认同意吗？同意后，用户将进入退货流程。',
  send: () => api.mConfirmAfterSale({ id, dealRemark }),
});

const refund: Decide = ({ id, type }, { refundAmount, dealRemark }) => ({
  fault: failedCheck([[refundAmount, '请输入退款金额'], shortRemark(dealRemark)]),
  question:
    type === ONLY_REFUND
      ? `确认退款￥${refundAmount}吗？请仔细核对金额，确认后不可撤消，并且退款操作只能进行1次！`
      : `确认退款￥${refundAmount}吗？请仔细核对金额，并检验退货商品完整性。确认后不可撤消，并且退款操作只能进行1次！`,
  send: () => api.mAgreeRefund({ id, refundAmount, dealRemark }),
});

export const reject: Decide = ({ id }, { dealRemark }) => ({
  fault: failedCheck([[dealRemark, '请输入拒绝理由']]),
  question: '确认拒绝吗？拒绝后将结束售后，并且用户无法再次发起售后。如果还有售后问题，只能通过人工处理。',
  send: () => api.mRejectAfterSale({ id, dealRemark }),
});

const deliver: Decide = ({ id }, { deliveryLogisticsCompany, deliveryLogisticsNumber, dealRemark }) => ({
  fault: failedCheck([
    [deliveryLogisticsCompany, '请选择快递公司'],
    [deliveryLogisticsNumber, '请填写快递单号'],
    shortRemark(dealRemark),
  ]),
  send: () => api.mEditAfterSaleLogistics({ id, deliveryLogisticsCompany, deliveryLogisticsNumber, dealRemark }),
});

interface Step {
  text: string;
  /** Absent where nothing is left to do. */
  decide?: Decide;
  /** What is filled in besides the reason. */
  asks?: 'amount' | 'parcel';
}

/** What the shop can do with a request, short of rejecting it. */
export function nextStep({ type, status, deliveryLogisticsNumber }: Request): Step {
  const agreement = '同意售后，等待退货';
  if (type === ONLY_REFUND) return { text: '同意退款', decide: refund, asks: 'amount' };
  if (status === PROCESSING) return { text: agreement, decide: agree };
  if (type === EXCHANGE) {
    const text = deliveryLogisticsNumber ? '修改换货物流' : '同意换货';
    return { text, decide: status === CONFIRM ? deliver : undefined, asks: 'parcel' };
  }
  return status === CONFIRM ? { text: '收到退货，同意退款', decide: refund, asks: 'amount' } : { text: agreement };
}
