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

// Reviews and friend payments

// Invoices

// Bookings
