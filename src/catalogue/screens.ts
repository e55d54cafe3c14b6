export { CommentList } from './comments/CommentList';
export { ProductDetail } from './product/ProductDetail';
export { ProductList } from './ProductList';
