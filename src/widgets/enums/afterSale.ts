import { labelsOf, type LabelList, type Labels } from './labels';

export const AfterSaleStatusEnum = { CANCEL: 0, PROCESSING: 1, REFUNDED: 2, REJECT: 3, CONFIRM: 4 } as const;

export const AfterSaleStatusList = ['已取消', '待审核', '已完成', '已拒绝', '已同意，待退货'] as LabelList;

export const AfterSaleStatusIconList = ['warning', 'clock', 'checked', 'clear', 'logistics'] as LabelList;

export const AfterSaleTypeEnum = { ONLY_REFUND: 0, RETURN_REFUND: 1, EXCHANGE: 2 } as const;

export const AfterSaleTypeList = ['仅退款', '退货退款', '换货'] as LabelList;

export const RefundReasonOption = [
  { value: 98, label: '7天无理由退换货' },
  { value: 1, label: '颜色/尺寸/参数不符' },
  { value: 2, label: '退运费' },
  { value: 3, label: '商品瑕疵' },
  { value: 4, label: '质量问题' },
  { value: 5, label: '少件/漏发' },
  { value: 6, label: '收货商品时有划痕或破损' },
  { value: 7, label: '假冒品牌' },
  { value: 8, label: '未按约定时间发货' },
  { value: 9, label: '发票问题' },
  { value: 99, label: '其他问题' },
];

/** A missing reason arrives as null and reads "/". */
export const RefundReasonMap: Labels = { ...labelsOf(RefundReasonOption), null: '/' };

export const ExchangeReasonOption = [
  { value: 98, label: '7天无理由换货' },
  { value: 1, label: '颜色/尺寸/参数不符' },
  { value: 3, label: '商品瑕疵' },
  { value: 4, label: '质量问题' },
  { value: 6, label: '收货商品时有划痕或破损' },
  { value: 99, label: '其他问题' },
];

export const ExchangeReasonMap: Labels = { ...labelsOf(ExchangeReasonOption), null: '/' };

export const RefundStatusEnum = {
  NOT_REFUND: 0,
  APPLY_REFUND: 1,
  FULL_REFUND: 2,
  PART_REFUND: 3,
  REJECT_REFUND: 4,
} as const;

export const RefundStatusMap: Labels = {
  0: '未退款',
  1: '申请退款中',
  2: '已全额退款',
  3: '已部分退款',
  4: '已拒绝退款',
};

export const CloseReasonOption = [
  { value: 1, label: '其他' },
  { value: 2, label: '退货退款' },
  { value: 3, label: '仅退款' },
  { value: 4, label: '商品缺货' },
  { value: 5, label: '订单异常' },
  { value: 6, label: '因物流原因无法发货' },
];

export const CloseReasonList = ['', ...CloseReasonOption.map((reason) => reason.label)] as LabelList;

export const TenantConfigEnum = { RETURN_ADDRESS: 'RETURN_ADDRESS' } as const;
