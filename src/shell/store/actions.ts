import type { AdminDetail } from '../api/admin/admin';
import type { InvoiceAccount } from '../api/app/invoice';
import type {
  AppointmentItem,
  CouponDto,
  OrderAddress,
  OrderItem,
  OrderSku,
  PickedCoupon,
  UserAddress,
} from '../api/app/order';
import type { CommentStatistics } from '../api/app/product';
import type { UserDetail } from '../api/app/user';
import type { ChatMessage } from '../api/chat';
import type { Id } from '../api/endpoint';

export type NextPath = string | { path: string; params?: object };
export type SpuCommentStatistics = Partial<CommentStatistics> & { spuId?: Id };
export interface SearchKeyword {
  content: string;
}

/** The chat partner, set before the chat opens. */
export interface ChatFriend {
  /** Their id in the chat service. */
  id?: Id;
  nickname?: string;
  avatar?: string;
  /** Of a shop's service: its label and the shop. */
  serviceName?: string;
  tenantId?: Id;
  /** The signed-in user's own id in the chat service. */
  msgUserId?: Id;
}
type Timer = ReturnType<typeof setTimeout>;
export interface Heartbeat {
  timeoutObj: Timer;
  serverTimeoutObj: Timer;
}

const creator =
  <Type extends string, Payload>(type: Type) =>
  (payload: Payload) => ({ type, payload });
const signal =
  <Type extends string>(type: Type) =>
  () => ({ type, payload: undefined });

export const AppActions = {
  setRefresh: creator<'APP_REFRESH', boolean>('APP_REFRESH'),
  updateNextPath: creator<'UPDATE_NEXT_PATH', NextPath>('UPDATE_NEXT_PATH'),
  updateSelectInvoice: creator<'UPDATE_SELECT_INVOICE', Partial<InvoiceAccount>>('UPDATE_SELECT_INVOICE'),
  updateCommentStatistics: creator<'UPDATE_COMMENT_STATISTICS', SpuCommentStatistics>('UPDATE_COMMENT_STATISTICS'),
  updateShoppingCartRefresh: creator<'SHOPPING_CART_REFRESH', boolean>('SHOPPING_CART_REFRESH'),
  updateHotSearchList: creator<'UPDATE_HOT_SEARCH_LIST', string | undefined>('UPDATE_HOT_SEARCH_LIST'),
  addSearchHistory: creator<'ADD_SEARCH_HISTORY', SearchKeyword>('ADD_SEARCH_HISTORY'),
  updateSearchHistory: creator<'UPDATE_SEARCH_HISTORY', SearchKeyword[]>('UPDATE_SEARCH_HISTORY'),
  updateHorizontal: signal('UPDATE_HORIZONTAL'),
};

export const UserActions = {
  updateUserDetail: creator<'UPDATE_USER_DETAIL', UserDetail>('UPDATE_USER_DETAIL'),
  /** Empties, in every slice, what belongs to the signed-in user. */
  forgetUser: signal('FORGET_USER'),
  updateAdminDetail: creator<'UPDATE_ADMIN_DETAIL', AdminDetail>('UPDATE_ADMIN_DETAIL'),
  updateShopId: creator<'UPDATE_SHOP_ID', number>('UPDATE_SHOP_ID'),
};

export const OrderActions = {
  updateOrderItemList: creator<'UPDATE_ORDER_ITEM_LIST', OrderItem[]>('UPDATE_ORDER_ITEM_LIST'),
  updateAppointmentItemList: creator<'UPDATE_APPOINTMENT_ITEM', Partial<AppointmentItem>>('UPDATE_APPOINTMENT_ITEM'),
  updateOrderSku: creator<'UPDATE_ORDER_SKU', Partial<OrderSku>>('UPDATE_ORDER_SKU'),
  updateOrderAddress: creator<'UPDATE_ORDER_ADDRESS', Partial<OrderAddress>>('UPDATE_ORDER_ADDRESS'),
  updateIsCreateFirstAddress: creator<'UPDATE_IS_CREATE_FIRST_ADDRESS', boolean>('UPDATE_IS_CREATE_FIRST_ADDRESS'),
  updateSelectAddress: creator<'UPDATE_SELECT_ADDRESS', Partial<UserAddress>>('UPDATE_SELECT_ADDRESS'),
  updateCouponDto: creator<'UPDATE_COUPON_DTO', CouponDto>('UPDATE_COUPON_DTO'),
  updateSelectCoupon: creator<'UPDATE_SELECT_COUPON', Partial<PickedCoupon>>('UPDATE_SELECT_COUPON'),
};

export const WsActions = {
  updateFriend: creator<'UPDATE_FRIEND', ChatFriend>('UPDATE_FRIEND'),
  resetReceiveMessage: signal('RESET_RECEIVE_MESSAGE'),
  addReceiveMessage: creator<'ADD_RECEIVE_MESSAGE', ChatMessage>('ADD_RECEIVE_MESSAGE'),
  updateWebsocket: creator<'UPDATE_WEBSOCKET', WebSocket | undefined>('UPDATE_WEBSOCKET'),
  setTimer: creator<'SET_TIMER', Heartbeat | undefined>('SET_TIMER') as (beat?: Heartbeat) => {
    type: 'SET_TIMER';
    payload?: Heartbeat;
  },
  clearTimer: signal('CLEAR_TIMER'),
};

type Creators = typeof AppActions & typeof UserActions & typeof OrderActions & typeof WsActions;
export type Action = ReturnType<Creators[keyof Creators]>;
