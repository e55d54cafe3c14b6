import type { LabelList, Labels } from './labels';

export const CustomPageDataTypeEnum = {
  SHOW: 0,
  REDIRECT: 1,
  PRODUCT: 2,
  COUPON: 3,
  TO_CART: 4,
  GET_COUPON: 5,
  SWIPE: 6,
} as const;

export const CustomPageDataTypeList = ['纯展示', '跳转链接', '商品', '优惠券'] as LabelList;

export const CustomPageDataTypeOption = CustomPageDataTypeList.map((label, value) => ({ value, label }));

export const BlogTypeEnum = { TEXT: 0, VIDEO: 1 } as const;

export const BrowseStatusEnum = { PENDING: 0, DRAFT: 3 } as const;

export const OnePostTypeEnum = { PRODUCT: 0, POST: 1 } as const;

export const CatalogList = [
  { value: 0, title: '重要通知' },
  { value: 1, title: '订单通知' },
  { value: 2, title: '店铺通知' },
  { value: 3, title: '其他通知' },
];

export const NoticeEnum = { IMP: 0, ORDER: 1, STORE: 2, OTHER: 3 } as const;

export const TemplateCatalogEnum: Labels = { 0: '重要通知', 1: '订单通知', 2: '店铺通知', 3: '其他通知' };

export const BrandColorList = ['#8d3adb', '#e93fb2', '#ff8047', '#3f83fc'] as LabelList;

export const AreaColorList = ['#fff6ef', '#faf6ff', '#f0f9ef', '#f1f8fe'] as LabelList;

export const SelectColorList: [start: string, end: string][] = [
  ['#fa8141', '#FD022C'],
  ['#391E0D', '#6D3C17'],
  ['#FF757A', '#FF2D3C'],
  ['#FFC275', '#FF852D'],
  ['#0DC6B4', '#35EB89'],
];
