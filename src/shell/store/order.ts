import type { Action } from './actions';
import type {
  AppointmentItem,
  CouponDto,
  OrderAddress,
  OrderItem,
  OrderSku,
  PickedCoupon,
  UserAddress,
} from '../api/app/order';

const defaults = {
  /** On their way to checkout. */
  orderItemList: [] as OrderItem[],
  appointmentItem: {} as Partial<AppointmentItem>,
  /** The order line that the next screen works on, and the address of its order. */
  orderSku: {} as Partial<OrderSku>,
  orderAddress: {} as Partial<OrderAddress>,
  /** Pickers leave their choice here; the screen that opened them copies it on focus and empties the field. */
  selectAddress: {} as Partial<UserAddress>,
  selectCoupon: {} as Partial<PickedCoupon>,
  /** Checkout found no address at all: the address list opens for choosing. */
  isCreateFirstAddress: false,
  couponDto: { priceAmount: 0, spuPayAmountMap: {} } as CouponDto,
};
type OrderState = typeof defaults;

export function order(state: OrderState = defaults, action: Action): OrderState {
  switch (action.type) {
    case 'UPDATE_ORDER_ITEM_LIST':
      return { ...state, orderItemList: action.payload };
    case 'UPDATE_APPOINTMENT_ITEM':
      return { ...state, appointmentItem: action.payload };
    case 'UPDATE_ORDER_SKU':
      return { ...state, orderSku: action.payload };
    case 'UPDATE_ORDER_ADDRESS':
      return { ...state, orderAddress: action.payload };
    case 'UPDATE_IS_CREATE_FIRST_ADDRESS':
      return { ...state, isCreateFirstAddress: action.payload };
    case 'UPDATE_SELECT_ADDRESS':
      return { ...state, selectAddress: action.payload };
    case 'UPDATE_COUPON_DTO':
      return { ...state, couponDto: action.payload };
    case 'UPDATE_SELECT_COUPON':
      return { ...state, selectCoupon: action.payload };
    case 'FORGET_USER':
      return defaults;
    default:
      return state;
  }
}
