import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface CheckoutRoutes {
  // Buying
  ConfirmOrder: { unpaidOrderId?: Id } | undefined;
  /** `type` is a code of `SpuTypeEnum`; `price` has been taken from the exchange balance. */
  ConfirmSuccess: { type: Id; price?: Id };

  // Addresses
  /** For choosing when there is an `id`, that of the address held at present. */
  AddressList: { id?: Id } | undefined;
  Address: { id?: Id } | undefined;

  // Orders
  /** `status` is a code of `OrderStatusEnum`. */
  OrderList: { status?: Id } | undefined;
  OrderDetail: { orderId: Id };
  LogisticsTrace: { orderId: Id };

  // After-sales
  /** `id` is a stored request that is to be changed, `orderSkuId` the line of a new one. */
  AfterSaleSelect: { id?: Id; orderSkuId?: Id } | undefined;
  /** `type` is a code of `AfterSaleTypeEnum`. Without `showType` the request `id` is only shown. */
  AfterSale: { id?: Id; orderSkuId?: Id; type?: Id; showType?: 'add' | 'edit' | 'view' };
  /** Lists the requests of all orders, whichever `orderType` it is given. */
  AfterSaleList: { orderType?: Id } | undefined;
  Logistics: { id: Id; tenantId?: Id; returnLogisticsCompany?: string | null; returnLogisticsNumber?: string };

  // Reviews and friend payments
  /** `id` is the order line, `type` a code of `ProductType`. */
  Comment: { id: Id; type?: Id; productId?: Id };
  AnotherPayList: undefined;

  // Invoices
  MyInvoice: undefined;
  InvoiceApply: { orderId: Id; tradeNo?: string };
  /** With `isSelect` it is for choosing; `id` is the account chosen so far. */
  InvoiceAccountList: { id?: Id; isSelect?: boolean | string } | undefined;
  InvoiceAccountEdit: { id?: Id } | undefined;

  // Bookings
  /** The booking comes through the state store. */
  AppointmentConfirmOrder: undefined;
  /** `status` is a code of `ShopOrderStatusEnum`. */
  ShopOrderList: { status?: Id } | undefined;
  ShopOrderDetail: { orderId: Id };
  Appointment: undefined;
}

export const checkoutRoutes: RouteTable<CheckoutRoutes> = {
  // Buying
  ConfirmOrder: { title: '确认订单', screen: screen('ConfirmOrder') },
  ConfirmSuccess: { screen: screen('ConfirmSuccess') },

  // Addresses
  AddressList: { title: '收货地址', screen: screen('AddressList') },
  Address: { title: '编辑收货地址', screen: screen('Address') },

  // Orders
  OrderList: { title: '订单列表', background: palette.bgColor, screen: screen('OrderList') },
  OrderDetail: { title: '订单详情', screen: screen('OrderDetail') },
  LogisticsTrace: { title: '物流', screen: screen('LogisticsTrace') },

  // After-sales
  AfterSaleSelect: { title: '售后选择', screen: screen('AfterSaleSelect') },
  AfterSale: { title: '售后详情', screen: screen('AfterSale') },
  AfterSaleList: { title: '售后', screen: screen('AfterSaleList') },
  Logistics: { title: '填写退货物流', screen: screen('Logistics') },

  // Reviews and friend payments
  Comment: { title: '商品评价', screen: screen('Comment') },
  AnotherPayList: { title: '代付记录', screen: screen('AnotherPayList') },

  // Invoices
  MyInvoice: { title: '我的发票', screen: screen('MyInvoice') },
  InvoiceApply: { title: '发票申请', screen: screen('InvoiceApply') },
  InvoiceAccountList: { title: '开票帐号列表', screen: screen('InvoiceAccountList') },
  InvoiceAccountEdit: { title: '编辑开票帐号', screen: screen('InvoiceAccountEdit') },

  // Bookings
  AppointmentConfirmOrder: { title: '禾悦收银台', screen: screen('AppointmentConfirmOrder') },
  ShopOrderList: { title: '商家订单列表', background: palette.bgColor, screen: screen('ShopOrderList') },
  ShopOrderDetail: { title: '商家订单详情', screen: screen('ShopOrderDetail') },
  Appointment: { title: '我的预约列表', background: palette.bgColor, screen: screen('Appointment') },
};
