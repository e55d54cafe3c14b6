import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type {
  AfterSaleRecord,
  AfterSaleRequest,
  AfterSaleRow,
  AnotherPayRecord,
  OrderComment,
  OrderCommentRequest,
  ReturnShipment,
} from './afterPurchase';
import type { CouponItem, VoucherItem } from './discounts';
import type { FreightRule, ProvinceFreight, Sku, SpuDetail } from './product';

/** One line on its way to checkout. */
export interface OrderItem {
  skuId: number;
  count: number;
  /** Code of `ActivityEnum`. */
  activityType?: string | null;
  activityId?: Id | null;
  spuId?: Id;
  tenantId?: Id;
  orderType?: number;
  /** The hour that is booked, as "2024-3-5 9:00:00". */
  appointmentTime?: string | null;
}
/** A booking on its way to the cashier. */
export interface AppointmentItem {
  /** Code of `ActivityEnum`, by the product's kind. */
  activityType: string;
  /** The product's id. */
  activityId: number;
  /** The hour. */
  active: number;
  /** The day, as "2024-3-5 00:00:00". */
  date: string;
  spuId: number;
  spu: Omit<SpuDetail, 'imageList' | 'content'> & {
    imageList: string[];
    content: string[];
    salesLabel: string | number;
  };
  /** The first one is booked. */
  skuList: Sku[];
}

/** An address of the signed-in user. */
export interface UserAddress {
  id: number;
  name: string;
  phone: string;
  /** Division codes. */
  province: number;
  city: number;
  area: number;
  /** 100000000: none. */
  street: number;
  /** The names of the four areas, joined by commas; an empty fourth when there is no street. */
  mergerName: string;
  address: string;
  /** 1: the default address. */
  main: number;
  /** JSON text of an `AddressFeature`. */
  feature?: string | null;
}
export interface AddressFeature {
  /** "0" a lady, "1" a gentleman. */
  gender?: string;
  tag?: string;
}
/** The receiver as the order keeps them. */
export type OrderAddress = Pick<UserAddress, 'id' | 'name' | 'phone' | 'mergerName' | 'address'>;

/** From `minAmount` yuan on, an order may use up to `coinAmount` points. */
export interface CoinSetting {
  id: number;
  minAmount: number;
  coinAmount: number;
}
/** What the buyer's friends have taken off the price of `count` pieces. */
export interface BargainRecord {
  id: number;
  skuId: number;
  count: number;
  bargainAmount: number;
}

/** The activity of a line; empty when it is bought without one. */
export interface LineActivity {
  activityId?: Id | null;
  activityType?: string | null;
  price?: number | null;
  stock?: number | null;
}
export interface CartLine {
  tenantId: number;
  tenantNickname: string;
  count: number;
  sku: Sku;
  activity?: LineActivity | null;
}
export interface CheckoutLine {
  sku: Sku;
  activity?: LineActivity | null;
  count: number;
  freight: FreightRule;
  freightLists?: ProvinceFreight[] | null;
}
export interface ConfirmOrderDetail {
  address?: UserAddress | null;
  skuList: CheckoutLine[];
  couponList?: CouponItem[] | null;
  coinSettingList?: CoinSetting[] | null;
  tenantId: number;
  tenantNickname: string;
  /** Code of `NewShopTypeEnum`. */
  shopType: number;
  /** Products that come with an agreement. */
  memberSpuId?: Id | null;
  partnerSpuId?: Id | null;
  shareholderSpuId?: Id | null;
  bargainRecord?: BargainRecord | null;
  /** The card that can pay for a booking. */
  userVoucher?: Pick<VoucherItem, 'id' | 'type'> | null;
}

/** What the coupon picker may offer. */
export interface CouponDto {
  priceAmount: number;
  /** What the lines of each product cost. */
  spuPayAmountMap: Record<string, number>;
  tenantId?: number;
}
/** `id` 0: no coupon. */
export type PickedCoupon = Partial<CouponItem> & { id: number };

/** The server prices the order itself: the request names the discounts, and carries no amount. */
export interface CreatePayOrderRequest {
  orderItemDTOList: Pick<OrderItem, 'skuId' | 'count' | 'activityId' | 'activityType' | 'appointmentTime'>[];
  userAddressId?: number | null;
  userMessage?: string | null;
  coinSettingId?: number | null;
  couponId?: number | null;
  /** Code of `OrderTypeEnum`. */
  orderType: number;
  /** Pays this order instead of making one. */
  unpaidOrderId?: Id | null;
  /** Code of `PayTypeEnum`. */
  payType: number;
  bargainRecordId?: number | null;
  userVoucherId?: number | null;
  securityPassword?: string | null;
}
export interface PayOrderReply {
  orderId: number;
  /** Only for payments through WeChat, as the next ones. */
  prepayId?: string;
  nonceStr?: string;
  timeStamp?: string;
  sign?: string;
}

export interface OrderSku {
  id: number;
  orderId: number;
  spuId: number;
  skuId: number;
  productName: string;
  image: string;
  specValues: string;
  price: number;
  count: number;
  /** Code of `SpuTypeEnum`. */
  spuType: number;
  activityId?: Id | null;
  activityType?: string | null;
  afterSaleId?: number | null;
  commentId?: number | null;
  /** Of a booking. `minPrice` is what the product costs, also where a card has paid for it. */
  appointmentTime?: string | null;
  minPrice?: number | null;
  /** Code of `VerifyStatusEnum`; with the write-off come its time and the name of who made it. */
  verifyStatus?: number | null;
  verifyTime?: string | null;
  verifyNickname?: string | null;
  /** Screens add them to a line that they hand on: how many lines the order has, and its freight. */
  kind?: number;
  totalFreight?: number;
}
/** A line with what its order adds to it. */
export interface LineDetail {
  orderSku?: OrderSku | null;
  orderAddress?: OrderAddress | null;
  totalFreight?: number | null;
}
export interface Order {
  id: number;
  tradeNo: string;
  /** Code of `OrderStatusEnum`. */
  status: number;
  /** Code of `PayTypeEnum`. */
  payType: number;
  tenantId: number;
  /** The store's name, in lists and in the detail. */
  shopName: string;
  tenantNickname: string;
  shopAvatar: string;
  shopId?: number;
  shopPhone?: string | null;
  /** What the QR code of a paid booking carries. */
  hashId?: string | null;
  createdAt: string;
  completeTime?: string | null;
  closeTime?: string | null;
  /** Position in `CloseReasonList`. */
  closeReason?: number | null;
  userMessage?: string | null;
  totalFreight: number;
  totalPayAmount: number;
  totalRefundAmount?: number | null;
  /** The order has been reviewed. */
  commentId?: number | null;
  /** The courier's code; "OTHER" can't be traced. */
  logisticsCompany?: string | null;
  /** There is one as soon as the store has shipped. */
  logisticsNumber?: string | null;
  /** JSON text of a `CourierTrace`; only in the detail. */
  logisticsTrace?: string | null;
  orderAddress?: OrderAddress | null;
  orderSkuList: OrderSku[];
  /** `type` is a code of `PromotionEnum`. */
  orderDiscountList?: { type: string; discountAmount: number }[] | null;
}

/** Where a parcel has been. Orders carry it as JSON text. */
export interface CourierTrace {
  ShipperCode?: string;
  LogisticCode?: string;
  /** The latest news in one line. */
  Reason?: string;
  /** 0 to 4. */
  State?: number | string;
  /** The oldest first. */
  Traces?: { AcceptStation?: string; AcceptTime?: string }[] | null;
}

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

export const order = {
  deleteShoppingCart: get<{ skuId: Id }, null>('/order/deleteShoppingCart'),
  deleteOrders: get<{ id: Id }, null>('/order/deleteOrders'),
  getOrderDetail: get<{ orderId: Id }, Order>('/order/getOrderDetail'),
  getOrderCommentDetail: get<{ orderSkuId: Id }, OrderComment | null>('/order/getOrderCommentDetail'),
  toggleOrderComment: get<{ id: Id }, null>('/order/toggleOrderComment'),
  getAfterSale: get<{ id: Id }, AfterSaleRecord | null>('/order/getAfterSale'),
  cancelAfterSale: get<{ id: Id }, null>('/order/cancelAfterSale'),
  payOrderWithWechatPay: get<{ orderId: Id }, PayOrderReply>('/order/payOrderWithWechatPay'),
  getLogisticsTrace: get<{ orderId: Id }, string | null>('/order/getLogisticsTrace'),
  getLogisticsTraceAndAddress: get('/order/getLogisticsTraceAndAddress'),
  getOrderSkuAndOrderAddress: get<{ orderSkuId: Id }, LineDetail | null>('/order/getOrderSkuAndOrderAddress'),
  confirmOrder: get<{ orderId: Id }, null>('/order/confirmOrder'),
  verifyOrderInfoByHashId: get<{ hashId: string }, OrderVerifyInfo | null>('/order/verifyOrderInfoByHashId'),
  verifyConfirmOrderSku: get<{ hashId: string }, void>('/order/verifyConfirmOrderSku'),
  getOrderDetailForShop: get<{ orderId: Id }, MerchantOrder | null>('/order/getOrderDetailForShop'),
  anotherPayOrderDetail: get('/order/anotherPayOrderDetail'),
  payForOtherOrder: get('/order/payForOtherOrder'),
  getConfirmOrderSkuInfo: post('/order/getConfirmOrderSkuInfo'),
  createWechatPayOrder: post<CreatePayOrderRequest, PayOrderReply>('/order/createWechatPayOrder'),
  addToShoppingCart: post<Partial<OrderItem> & { count: number }, null>('/order/addToShoppingCart'),
  getShoppingCartSkuInfo: post<undefined, { orderSkuItemVOList?: CartLine[] | null }>('/order/getShoppingCartSkuInfo'),
  getOrderPage: post<PageQuery & { orderType: number; status?: Id }, Page<Order>>('/order/getOrderPage'),
  editAfterSale: post<AfterSaleRequest, null>('/order/editAfterSale'),
  editAfterSaleLogistics: post<ReturnShipment, null>('/order/editAfterSaleLogistics'),
  getAfterSalePage: post<PageQuery & { name?: string }, Page<AfterSaleRow>>('/order/getAfterSalePage'),
  editOrderComment: post<OrderCommentRequest, null>('/order/editOrderComment'),
  getConfirmOrderDetail: post<OrderItem[], ConfirmOrderDetail>('/order/getConfirmOrderDetail'),
  getOrderQrcodeInfo: post('/order/getOrderQrcodeInfo'),
  getFriendOrderPage: post('/order/getFriendOrderPage'),
  /** `extra` is all that the shop has sold; in the next one, the amount of the matching orders. */
  getShopOrderPage: post<MerchantOrderQuery, Page<MerchantOrder> & { extra?: number | null }>(
    '/order/getShopOrderPage',
  ),
  getShopOrderRecommendPage: post<PageQuery & { name?: string }, Page<RecommendedOrderRow> & { extra?: number | null }>(
    '/order/getShopOrderRecommendPage',
  ),
  getUserRecommendPage: post('/order/getUserRecommendPage'),
  updateOrderNameAndPhone: post<{ id: Id; name?: string; phone?: string }, null>('/order/updateOrderNameAndPhone'),
  getAnotherPayOrderPage: post<PageQuery, Page<AnotherPayRecord>>('/order/getAnotherPayOrderPage'),
};
