// Editor
export { GoodsEdit } from './editor/GoodsEdit';

// Specifications
export { GoodsSku } from './sku/GoodsSku';

// List, prices, stock and media
export { ChangePrice } from './list/ChangePrice';
export { GoodsManagement } from './list/GoodsManagement';
export { GoodsDetail, PosterUpload, ProductVideoUpload } from './list/MediaEditor';
export { ModifyInventory } from './list/ModifyInventory';
export { ModifyPrice } from './list/ModifyPrice';

// Figures
export { PromotionData } from './figures/PromotionData';
export { SalesVolume } from './figures/SalesVolume';
export { StoreLevel } from './figures/StoreLevel';
export { StoreRanking } from './figures/StoreRanking';

// Product selection
export { ProductApplyDetail } from './selection/ProductApplyDetail';
export { ProductApplyList } from './selection/ProductApplyList';
export { SelectProductApply } from './selection/SelectProductApply';
export { SelectProductList } from './selection/SelectProductList';
