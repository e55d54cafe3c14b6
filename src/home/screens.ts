// Finding goods
export { Category } from './Category';
export { ProductSearch } from './search/ProductSearch';

// Content
export { CustomPage } from './content/CustomPage';
export { Zone } from './content/Zone';
export { Article } from './content/Article';
export { PhotoList } from './content/PhotoList';

// Discovery
export { Browse } from './discovery/Browse';
export { BrowseDetail } from './discovery/BrowseDetail';

// Video posts
export { BrowseVideoDetail } from './video/BrowseVideoDetail';

// Post editor
export { BrowsePut } from './editor/BrowsePut';
export { BrowseTag } from './editor/BrowseTag';
export { BrowseProduct } from './editor/BrowseProduct';
