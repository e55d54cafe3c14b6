// The records of the order group that come after the purchase; their endpoints are in `order.ts`.
import type { Id } from '../endpoint';

/** The request to take back or to exchange the goods of one order line. */
export interface AfterSaleRecord {
  id: number;
  /** The after-sale's own number. */
  tradeNo: string;
  orderId: number;
  orderSkuId: number;
  tenantId: number;
  /** Code of `AfterSaleTypeEnum`. */
  type: number;
  /** Code of `AfterSaleStatusEnum`. */
  status: number;
  count: number;
  /** 0 for an exchange. */
  applyAmount: number;
  /** Codes of `RefundReasonOption` and `ExchangeReasonOption`. */
  refundReason?: number | null;
  exchangeReason?: number | null;
  /** 1: the buyer has received the goods. */
  productStatus: number;
  customerRemark?: string | null;
  /** Joined by commas. */
  imageList?: string | null;
  createdAt: string;
  updatedAt: string;
  /** When the shop last decided, and why so. */
  dealTime?: string | null;
  dealRemark?: string | null;
  refundAmount?: number | null;
  /** The buyer's parcel back to the shop. */
  returnLogisticsCompany?: string | null;
  returnLogisticsNumber?: string | null;
  /** The shop's parcel with the exchanged goods. */
  deliveryLogisticsCompany?: string | null;
  deliveryLogisticsNumber?: string | null;
}
/** In lists a request comes with the goods of its line. */
export interface AfterSaleRow extends AfterSaleRecord {
  image: string;
  productName: string;
  specValues: string;
  price: number;
}
/** With an `id` it replaces a request that still waits for the shop. */
export interface AfterSaleRequest extends Pick<
  AfterSaleRecord,
  'orderId' | 'orderSkuId' | 'type' | 'count' | 'refundReason' | 'exchangeReason' | 'productStatus'
> {
  id?: Id;
  /** As typed. */
  applyAmount: string | number;
  customerRemark?: string;
  imageList?: string;
}
export interface ReturnShipment {
  id: Id;
  returnLogisticsCompany: string;
  returnLogisticsNumber: string;
}

/** From 1 to 5 each. */
export interface Ratings {
  star: number;
  serviceStar: number;
  /** The delivery, or the premises of a local shop. */
  environmentStar: number;
  valueStar: number;
}
/** With an `id` it replaces the review. */
export interface OrderCommentRequest extends Ratings {
  id?: number;
  orderId: number;
  orderSkuId: number;
  productId?: Id;
  content?: string | null;
  /** Joined by commas. */
  imageList?: string | null;
  video?: string | null;
  /** 1: shown without the buyer's name. */
  anonymous: number;
}
/** The review of one order line. */
export interface OrderComment extends OrderCommentRequest {
  id: number;
  /** Code of `CommentStatusEnum`. */
  status: number;
  /** The shop's answer. */
  reply?: string | null;
}

/** Somebody has asked the user to pay for their order. */
export interface AnotherPayRecord {
  id: number;
  orderUserAvatar: string;
  orderUserNickname: string;
  /** Key of `AnotherPayList`. */
  status: number;
  remark: string;
  createdAt: string;
  orderTotalAmount: number;
  refundAmount: number;
}
