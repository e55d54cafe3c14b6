// Home, settings and shops
export { AdminLogin } from './home/AdminLogin';
export { AdminHome } from './home/AdminHome';
export { AdminKivoConfig } from './home/AdminKivoConfig';
export { AdminConfigEdit } from './home/AdminConfigEdit';
export { AdminShopList } from './home/AdminShopList';
export { AdminShopInformation } from './home/AdminShopInformation';

// Goods
export { AdminGoodsManagement } from './goods/AdminGoodsManagement';
export { AdminPriceEdit } from './goods/AdminPriceEdit';

// Orders and after-sales
export { AdminBusinessOrderList } from './orders/AdminBusinessOrderList';
export { AdminBusinessOrderDetail } from './orders/AdminBusinessOrderDetail';
export { AdminBusinessAfterSaleList } from './orders/AdminBusinessAfterSaleList';
export { AdminBusinessAfterSaleDetail } from './orders/AdminBusinessAfterSaleDetail';
