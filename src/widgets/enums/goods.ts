import type { LabelList, Labels } from './labels';

export const SpuTypeEnum = { NORMAL: 0, SHOP: 1, EXCHANGE: 2, ORDINARY: 3, COMMISSION: 4 } as const;

export const SpuTypeMap: Labels = { 0: '免单商品', 1: '商店商品', 2: '兑换商品', 3: '常规商品', 4: '佣金商品' };

/** The codes of SpuTypeEnum under the names that the merchant centre uses. */
export const ProductType = { FREE: 0, BUSINESS: 1, EXCHANGE: 2, ORDINARY: 3, COMMISSION: 4 } as const;

export const ProductEnum = { TERRACE: 0, SHOP: 1 } as const;

export const ProductCatalogEnum = { NEW_ONLINE: 1 } as const;

export const ProductClassifyEnum = {
  A_FREE_SINGLE: 0,
  B_FREE_SINGLE_GROUP_PAY: 1,
  C_FREE_ONCE_YEAR: 2,
  D_KILL_PRODUCT: 3,
  E_PAY_PRODUCT: 4,
  F_FREE_ONCE_YEAR: 5,
} as const;

export const HiddenEnum = { SHELVES: 0, MERCHANTS: 1, PLATFORM: 2, PENDING: 3 } as const;

export const HiddenMap: Labels = { 0: '上架', 1: '商户下架', 2: '平台下架', 3: '待审核' };

export const DeletedEnum = { BEING: 0, DELETE: 1 } as const;

export const AuditStatusEnum = { PENDING: 0, PASS: 1, REJECT: 2 } as const;

/** The decision sent to `auditProduct`. It refuses with 0, though a refused product reads AuditStatusEnum.REJECT. */
export const PriceAuditEnum = { PENDING: 0, PASS: 1, REJECT: 0 } as const;

export const SpuAuditStatusList = ['待审核', '审核通过', '审核驳回'] as LabelList;

export const ProductApplyEnum = { PENDING: 0, PASS: 1, REJECT: 2 } as const;

export const ProductApplyList: Labels = { 0: '待审核', 1: '通过', 2: '拒绝' };

export const ProductApplyDetailEnum = { NORMAL: 0, REJECT: 1 } as const;

export const ProductApplyDetailList: Labels = {
  0: '待审核',
  1: '审核通过，请寄样',
  2: '审核通过，无需寄样',
  3: '审核未通过',
};

export const ShopApplyAuditEnum = { TO_AUDIT: 0, PASS: 1, REJECT: 2, EDIT: 3 } as const;

/** BUSINESS is a local store that people visit, PRODUCER ships goods. */
export const ApplyShopType = { BUSINESS: 0, PRODUCER: 1 } as const;

export const NewShopTypeEnum = ApplyShopType;

export const ShopTypeEnum = { GOODS: 0, EXPERIENCE: 1, APPLY: 2 } as const;

/** The codes of ShopTypeEnum under the names that bookings use. */
export const ShopSpuTypeEnum = { APPOINTMENT: 0, EXPERIENCE: 1, ACTIVITY: 2 } as const;

export const ShopType = { NORMAL: 0, EMS: 1 } as const;

export const ShopLevelList: Labels = {
  0: '官方优品店',
  1: '官方品质店',
  2: '官方明星店',
  3: '设计师店',
  4: '品牌创意店',
};

/** `services` in the `feature` of a product lists positions of this table. */
export const ServicesList = ['质量保证', '48小时发货', '七天退换', '正品保证', '假一赔十'] as LabelList;

export const SceneEnum = { CONSUMERS: 0, SHOP_OWNER: 1 } as const;

export const ClassificationList = ['A类', 'B类', 'C类', 'D类'] as LabelList;

export const IndicatorList = [
  '成交金额',
  '成交订单量',
  '退款订单量',
  '退款金额',
  '成交人数',
  '商品总访客数',
  '商品点击人数',
] as LabelList;

export const PlatformTypeEnum = { MERCHANT: 0, PLATFORM: 1 } as const;

export const CategoryTypeEnum = { FRONT: 0, BACK: 1 } as const;

export const CategoryLevelEnum = { FIRST: 0, SECOND: 1, THIRD: 2 } as const;

/** As `Date.getDay()` counts. */
export const WeekList = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as LabelList;
