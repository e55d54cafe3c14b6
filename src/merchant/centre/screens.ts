// Login and home
export { BusinessAdmin } from './home/BusinessAdmin';
export { BusinessLogin } from './home/BusinessLogin';
export { ShopSetting } from './home/ShopSetting';

// Orders
export { BusinessOrderDetail } from './orders/BusinessOrderDetail';
export { BusinessOrderList } from './orders/BusinessOrderList';
export { BusinessSipping } from './orders/BusinessSipping';
export { OrderRemark } from './orders/OrderRemark';
export { RecommendOrder } from './orders/RecommendOrder';

// After-sales and write-off
export { BusinessAfterSaleDetail } from './aftersale/BusinessAfterSaleDetail';
export { BusinessAfterSaleEdit } from './aftersale/BusinessAfterSaleEdit';
export { BusinessAfterSaleList } from './aftersale/BusinessAfterSaleList';
export { EmptyPage } from './aftersale/EmptyPage';

// Wallet
export { BusinessBill } from './wallet/BusinessBill';
export { BusinessIncomeDetail } from './wallet/BusinessIncomeDetail';
export { BusinessWallet } from './wallet/BusinessWallet';
export { BusinessWithdrawal } from './wallet/BusinessWithdrawal';

// Clerks and indicators
export { IndicatorDetails } from './staff/IndicatorDetails';
export { MemberList } from './staff/MemberList';
