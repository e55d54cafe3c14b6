// Products
export { ProductList } from './ProductList';
export { ProductDetail } from './product/ProductDetail';
export { CommentList } from './comments/CommentList';

// Bookable products

// Local shops

// Online stores

// Flash sales and bargains

// Packages
