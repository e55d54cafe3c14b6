// Finding goods
export { Category } from './Category';
export { ProductSearch } from './search/ProductSearch';

// Content
export { CustomPage } from './content/CustomPage';
export { Zone } from './content/Zone';
export { Article } from './content/Article';
export { PhotoList } from './content/PhotoList';

// Discovery

// Video posts

// Post editor
