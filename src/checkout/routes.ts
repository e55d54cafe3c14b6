import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface CheckoutRoutes {
  MyInvoice: AnyParams;
  AnotherPayList: AnyParams;
  ConfirmOrder: { unpaidOrderId?: Id } | undefined;
  /** `type` is a code of `SpuTypeEnum`; `price` has been taken from the exchange balance. */
  ConfirmSuccess: { type: Id; price?: Id };
  AfterSale: AnyParams;
  AfterSaleList: AnyParams;
  AfterSaleSelect: AnyParams;
  Comment: AnyParams;
  InvoiceAccountList: AnyParams;
  InvoiceAccountEdit: AnyParams;
  InvoiceApply: AnyParams;
  LogisticsTrace: { orderId: Id };
  Logistics: AnyParams;
  OrderDetail: { orderId: Id };
  /** `status` is a code of `OrderStatusEnum`. */
  OrderList: { status?: Id } | undefined;
  ShopOrderList: AnyParams;
  Appointment: AnyParams;
  /** For choosing when there is an `id`, that of the address held at present. */
  AddressList: { id?: Id } | undefined;
  Address: { id?: Id } | undefined;
  AppointmentConfirmOrder: AnyParams;
  ShopOrderDetail: AnyParams;
}

export const checkoutRoutes: RouteTable<CheckoutRoutes> = {
  MyInvoice: { title: '我的发票' },
  AnotherPayList: { title: '代付记录' },
  ConfirmOrder: { title: '确认订单', screen: screen('ConfirmOrder') },
  ConfirmSuccess: { screen: screen('ConfirmSuccess') },
  AfterSale: { title: '售后详情' },
  AfterSaleList: { title: '售后' },
  AfterSaleSelect: { title: '售后选择' },
  Comment: { title: '商品评价' },
  InvoiceAccountList: { title: '开票帐号列表' },
  InvoiceAccountEdit: { title: '编辑开票帐号' },
  InvoiceApply: { title: '发票申请' },
  LogisticsTrace: { title: '物流', screen: screen('LogisticsTrace') },
  Logistics: { title: '填写退货物流' },
  OrderDetail: { title: '订单详情', screen: screen('OrderDetail') },
  OrderList: { title: '订单列表', background: palette.bgColor, screen: screen('OrderList') },
  ShopOrderList: { title: '商家订单列表', background: palette.bgColor },
  Appointment: { title: '我的预约列表', background: palette.bgColor },
  AddressList: { title: '收货地址', screen: screen('AddressList') },
  Address: { title: '编辑收货地址', screen: screen('Address') },
  AppointmentConfirmOrder: { title: '禾悦收银台' },
  ShopOrderDetail: { title: '商家订单详情' },
};
