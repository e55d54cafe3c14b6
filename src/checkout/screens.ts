// The tab
export { Shop } from './cart/Shop';

// Buying
export { ConfirmOrder } from './confirm/ConfirmOrder';
export { ConfirmSuccess } from './confirm/ConfirmSuccess';

// Addresses
export { AddressList } from './address/AddressList';
export { Address } from './address/Address';

// Orders
export { OrderList } from './orders/OrderList';
export { OrderDetail } from './orders/OrderDetail';
export { LogisticsTrace } from './orders/LogisticsTrace';

// After-sales
export { AfterSaleSelect } from './aftersale/AfterSaleSelect';
export { AfterSale } from './aftersale/AfterSale';
export { AfterSaleList } from './aftersale/AfterSaleList';
export { Logistics } from './aftersale/Logistics';

// Reviews and friend payments
export { Comment } from './review/Comment';
export { AnotherPayList } from './review/AnotherPayList';

// Invoices
export { MyInvoice } from './invoice/MyInvoice';
export { InvoiceApply } from './invoice/InvoiceApply';
export { InvoiceAccountList } from './invoice/InvoiceAccountList';
export { InvoiceAccountEdit } from './invoice/InvoiceAccountEdit';

// Bookings
export { AppointmentConfirmOrder } from './booking/AppointmentConfirmOrder';
export { ShopOrderList } from './booking/ShopOrderList';
export { ShopOrderDetail } from './booking/ShopOrderDetail';
export { Appointment } from './booking/Appointment';
