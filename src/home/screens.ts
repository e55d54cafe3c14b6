export { Category } from './Category';
export { ProductSearch } from './search/ProductSearch';
export { Article } from './content/Article';
export { CustomPage } from './content/CustomPage';
export { PhotoList } from './content/PhotoList';
export { Zone } from './content/Zone';
