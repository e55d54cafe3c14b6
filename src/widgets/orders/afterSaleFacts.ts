import type { MerchantAfterSaleDetail } from '@/shell/api/app/merchant';
import { splitList } from '../data';
import {
  AfterSaleStatusList,
  AfterSaleTypeEnum,
  AfterSaleTypeList,
  ExchangeReasonMap,
  LogisticsStatusList,
  PayTypeList,
  RefundReasonMap,
} from '../enums';

/** The tabs of a list of requests. */
export const afterSaleTabs: { title: string; type?: number }[] = [
  { title: '全部' },
  ...Object.values(AfterSaleTypeEnum).map((type) => ({ title: AfterSaleTypeList[type]!, type })),
];

/** The codes of a request and of its order in words. An unknown code has none. */
export const afterSaleFacts = ({ afterSale, orders }: MerchantAfterSaleDetail) => ({
  typeLabel: AfterSaleTypeList[afterSale?.type ?? NaN],
  statusLabel: AfterSaleStatusList[afterSale?.status ?? NaN],
  refundReason: RefundReasonMap[afterSale?.refundReason ?? 'null'] ?? '/',
  exchangeReason: ExchangeReasonMap[afterSale?.exchangeReason ?? 'null'],
  productStatus: afterSale?.productStatus ? '已收到货' : '未收到货',
  pictures: splitList(afterSale?.imageList),
  payType: PayTypeList[orders?.payType ?? NaN],
  shipping: LogisticsStatusList[orders?.logisticsStatus ?? NaN],
});
