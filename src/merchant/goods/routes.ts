import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface GoodsRoutes {
  ProductApplyList: AnyParams;
  SalesVolume: AnyParams;
  StoreLevel: AnyParams;
  StoreRanking: AnyParams;
  GoodsDetail: AnyParams;
  GoodsEdit: AnyParams;
  GoodsSku: AnyParams;
  PosterUpload: AnyParams;
  ProductVideoUpload: AnyParams;
  ModifyInventory: AnyParams;
  ModifyPrice: AnyParams;
  ChangePrice: AnyParams;
  GoodsManagement: AnyParams;
  PromotionData: AnyParams;
  ProductApplyDetail: AnyParams;
  SelectProductApply: { type?: string; inviteCode?: string } | undefined;
  SelectProductList: AnyParams;
}

export const goodsRoutes: RouteTable<GoodsRoutes> = {
  ProductApplyList: { title: '选品列表' },
  SalesVolume: { title: '销售额' },
  StoreLevel: { title: '店铺等级' },
  StoreRanking: { title: '店铺排名' },
  GoodsDetail: { title: '上传商品详情' },
  GoodsEdit: { title: '编辑商品' },
  GoodsSku: { title: '选择商品规格' },
  PosterUpload: { title: '海报上传' },
  ProductVideoUpload: { title: '视频上传' },
  ModifyInventory: { title: '修改库存' },
  ModifyPrice: { title: '修改价格' },
  ChangePrice: { title: '修改供货价' },
  GoodsManagement: { title: '商品管理' },
  PromotionData: { title: '推广数据' },
  ProductApplyDetail: { title: '选品详情' },
  SelectProductApply: { title: '选品申请' },
  SelectProductList: { title: '选品申请列表' },
};
