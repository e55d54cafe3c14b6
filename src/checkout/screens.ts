export { Address } from './address/Address';
export { AddressList } from './address/AddressList';
export { Shop } from './cart/Shop';
export { ConfirmOrder } from './confirm/ConfirmOrder';
export { ConfirmSuccess } from './confirm/ConfirmSuccess';
export { LogisticsTrace } from './orders/LogisticsTrace';
export { OrderDetail } from './orders/OrderDetail';
export { OrderList } from './orders/OrderList';
