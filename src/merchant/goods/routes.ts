import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

export const screen = screensOf(() => import('./screens'));

export interface GoodsRoutes {
  // Editor
  GoodsEdit: AnyParams;

  // Specifications
  GoodsSku: AnyParams;

  // List, prices, stock and media
  GoodsManagement: AnyParams;
  ModifyPrice: AnyParams;
  ChangePrice: AnyParams;
  ModifyInventory: AnyParams;
  GoodsDetail: AnyParams;
  PosterUpload: AnyParams;
  ProductVideoUpload: AnyParams;

  // Figures
  PromotionData: AnyParams;
  StoreRanking: AnyParams;
  StoreLevel: AnyParams;
  SalesVolume: AnyParams;

  // Product selection
  SelectProductApply: { type?: string; inviteCode?: string } | undefined;
  SelectProductList: AnyParams;
  ProductApplyList: AnyParams;
  ProductApplyDetail: AnyParams;
}

export const goodsRoutes: RouteTable<GoodsRoutes> = {
  // Editor
  GoodsEdit: { title: '编辑商品' },

  // Specifications
  GoodsSku: { title: '选择商品规格' },

  // List, prices, stock and media
  GoodsManagement: { title: '商品管理' },
  ModifyPrice: { title: '修改价格' },
  ChangePrice: { title: '修改供货价' },
  ModifyInventory: { title: '修改库存' },
  GoodsDetail: { title: '上传商品详情' },
  PosterUpload: { title: '海报上传' },
  ProductVideoUpload: { title: '视频上传' },

  // Figures
  PromotionData: { title: '推广数据' },
  StoreRanking: { title: '店铺排名' },
  StoreLevel: { title: '店铺等级' },
  SalesVolume: { title: '销售额' },

  // Product selection
  SelectProductApply: { title: '选品申请' },
  SelectProductList: { title: '选品申请列表' },
  ProductApplyList: { title: '选品列表' },
  ProductApplyDetail: { title: '选品详情' },
};
