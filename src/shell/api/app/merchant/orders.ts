import { get, post, type Id } from '../../endpoint';
import type { MerchantOrder } from '../order';

export interface MerchantShipRequest {
  id: Id;
  /** The courier's code. */
  logisticsCompany: string;
  logisticsNumber: string;
}
/** The whole order travels; the server reads `id`, `remark` and `flag`. An absent `remark` clears it. */
export type RemarkedOrder = Partial<Omit<MerchantOrder, 'id' | 'flag'>> & { id: Id; flag?: Id | null };

export const orders = {
  mGetLogisticsTrace: get<{ orderId: Id }, string | null>('/merchant/getLogisticsTrace'),
  mEditOrderLogistics: post<MerchantShipRequest, void>('/merchant/editOrderLogistics'),
  editOrderRemark: post<RemarkedOrder, void>('/merchant/editOrderRemark'),
};
