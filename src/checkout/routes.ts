import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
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
  AfterSaleSelect: AnyParams;
  AfterSale: AnyParams;
  AfterSaleList: AnyParams;
  Logistics: AnyParams;

  // Reviews and friend payments
  Comment: AnyParams;
  AnotherPayList: AnyParams;

  // Invoices
  MyInvoice: AnyParams;
  InvoiceApply: AnyParams;
  InvoiceAccountList: AnyParams;
  InvoiceAccountEdit: AnyParams;

  // Bookings
  AppointmentConfirmOrder: AnyParams;
  ShopOrderList: AnyParams;
  ShopOrderDetail: AnyParams;
  Appointment: AnyParams;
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
  AfterSaleSelect: { title: '售后选择' },
  AfterSale: { title: '售后详情' },
  AfterSaleList: { title: '售后' },
  Logistics: { title: '填写退货物流' },

  // Reviews and friend payments
  Comment: { title: '商品评价' },
  AnotherPayList: { title: '代付记录' },

  // Invoices
  MyInvoice: { title: '我的发票' },
  InvoiceApply: { title: '发票申请' },
  InvoiceAccountList: { title: '开票帐号列表' },
  InvoiceAccountEdit: { title: '编辑开票帐号' },

  // Bookings
  AppointmentConfirmOrder: { title: '禾悦收银台' },
  ShopOrderList: { title: '商家订单列表', background: palette.bgColor },
  ShopOrderDetail: { title: '商家订单详情' },
  Appointment: { title: '我的预约列表', background: palette.bgColor },
};
