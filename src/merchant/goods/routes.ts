import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import type { SpecItem } from './model/matrix';

const screen = screensOf(() => import('./screens'));

export interface GoodsRoutes {
  // Editor
  GoodsEdit: { id?: Id; type?: Id } | undefined;

  // Specifications
  GoodsSku: {
    specList?: SpecItem[];
    /** Takes every change at once: it counts also when the merchant just goes back. */
    onChange?: (specs: SpecItem[]) => void;
    returnData?: (specs: SpecItem[]) => void;
  };

  // List, prices, stock and media
  GoodsManagement: { type?: Id } | undefined;
  ModifyPrice: { id: Id };
  ChangePrice: { id: Id };
  ModifyInventory: { id: Id };
  GoodsDetail: { id: Id };
  PosterUpload: { id: Id };
  ProductVideoUpload: { id: Id };

  // Figures
  PromotionData: { id?: Id } | undefined;
  StoreRanking: { industryId?: Id | null } | undefined;
  StoreLevel: undefined;
  SalesVolume: undefined;

  // Product selection
  /** The parameters are ignored: it shows the user's current application. */
  SelectProductApply: { id?: Id; type?: string; inviteCode?: string } | undefined;
  SelectProductList: undefined;
  ProductApplyList: { id?: Id } | undefined;
  ProductApplyDetail: { id?: Id; selectionApplyId?: Id; update?: () => void } | undefined;
}

export const goodsRoutes: RouteTable<GoodsRoutes> = {
  // Editor
  GoodsEdit: { title: '编辑商品', screen: screen('GoodsEdit') },

  // Specifications
  GoodsSku: { title: '选择商品规格', screen: screen('GoodsSku') },

  // List, prices, stock and media
  GoodsManagement: { title: '商品管理', screen: screen('GoodsManagement') },
  ModifyPrice: { title: '修改价格', screen: screen('ModifyPrice') },
  ChangePrice: { title: '修改供货价', screen: screen('ChangePrice') },
  ModifyInventory: { title: '修改库存', screen: screen('ModifyInventory') },
  GoodsDetail: { title: '上传商品详情', screen: screen('GoodsDetail') },
  PosterUpload: { title: '海报上传', screen: screen('PosterUpload') },
  ProductVideoUpload: { title: '视频上传', screen: screen('ProductVideoUpload') },

  // Figures
  PromotionData: { title: '推广数据', screen: screen('PromotionData') },
  StoreRanking: { title: '店铺排名', screen: screen('StoreRanking') },
  StoreLevel: { title: '店铺等级', screen: screen('StoreLevel') },
  SalesVolume: { title: '销售额', screen: screen('SalesVolume') },

  // Product selection
  SelectProductApply: { title: '选品申请', screen: screen('SelectProductApply') },
  SelectProductList: { title: '选品申请列表', screen: screen('SelectProductList') },
  ProductApplyList: { title: '选品列表', screen: screen('ProductApplyList') },
  ProductApplyDetail: { title: '选品详情', screen: screen('ProductApplyDetail') },
};
