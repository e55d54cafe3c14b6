import { get, post, type Id, type PageQuery } from '../../endpoint';
import type { Order, OrderSku } from '../order';

/** An order as its shop and the operators see it. */
export interface MerchantOrder extends Order {
  /** The buyer. */
  userId: number;
  userNickname?: string;
  userAvatar?: string;
  /** Code of `OrderTypeEnum`. */
  orderType: number;
  /** Position in `OrderKindList`. */
  orderKind?: number | null;
  /** Code of `LogisticsStatusEnum`. */
  logisticsStatus: number;
  totalProductAmount: number;
  payTime?: string | null;
  deliveryTime?: string | null;
  /** The shop's own note, and its colour: a position in `RemarkFlagList`. */
  remark?: string | null;
  flag?: number | null;
}
export interface MerchantOrderQuery extends PageQuery {
  /** Code of `OrderTypeEnum`. */
  orderType?: number;
  /** Code of `OrderStatusEnum`. */
  status?: Id;
  /** Code of `ActivityEnum`. */
  activityType?: Id;
  userId?: Id;
  tradeNo?: string;
  startTime?: string;
  endTime?: string;
  payType?: number;
  /** The order's kind; this is how the server spells it. */
  king?: number;
}
export interface MerchantShipRequest {
  id: Id;
  /** The courier's code. */
  logisticsCompany: string;
  logisticsNumber: string;
}
/** An absent `remark` clears it. */
export type RemarkedOrder = Pick<MerchantOrder, 'remark'> & { id: Id; flag?: Id | null };

/** An order that came through a referrer, whom the `user…` fields name. */
export interface RecommendedOrderRow {
  orderId: number;
  userId: number;
  userAvatar?: string;
  userNickname?: string;
  createdAt: string;
  /** Key of `PayStatusEnum`. */
  status: number;
  productName: string;
  payAmount: number;
}

/** What the code of a booking stands for. */
export interface OrderVerifyInfo extends Pick<OrderSku, 'productName' | 'image' | 'price' | 'count' | 'verifyStatus'> {
  shopName: string;
  stockUnit?: string | null;
  userId: number;
  /** The buyer's orders at this shop, this one included. */
  orderCount: number;
}

export const orders = {
  mGetLogisticsTrace: get<{ orderId: Id }, string | null>('/merchant/getLogisticsTrace'),
  mEditOrderLogistics: post<MerchantShipRequest, void>('/merchant/editOrderLogistics'),
  editOrderRemark: post<RemarkedOrder, void>('/merchant/editOrderRemark'),
};
