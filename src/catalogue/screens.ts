// Products
export { ProductList } from './ProductList';
export { ProductDetail } from './product/ProductDetail';
export { CommentList } from './comments/CommentList';

// Bookable products
export { ShopSpuDetail } from './booking/ShopSpuDetail';

// Local shops
export { ShopList } from './shops/ShopList';
export { ShopDetail } from './shops/ShopDetail';
export { GoodsList } from './shops/GoodsList';
export { ActivitySpuDetail } from './shops/ActivitySpuDetail';

// Online stores
export { Store } from './store/Store';
export { StoreIntroduce } from './store/StoreIntroduce';
export { StoreData } from './store/StoreData';

// Flash sales and bargains
export { FlashSale } from './activities/FlashSale';
export { BargainHome } from './activities/BargainHome';
export { Bargain } from './activities/Bargain';
export { BargainList } from './activities/BargainList';

// Packages
export { PackageList } from './packages/PackageList';
export { PackageDetail } from './packages/PackageDetail';
