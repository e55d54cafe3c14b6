import type { Id } from '@/shell/api/endpoint';
import {
  BusinessList,
  BusinessOrderStatusList,
  BusinessOrderStatusListImage,
  NewShopTypeEnum,
  OrderStatusEnum,
  OrderTypeEnum,
  ShopOrderStatusList,
  ShopOrderStatusListImage,
} from '../enums';
import type { LabelList } from '../enums/labels';

const { UNPAY, PAID, COMMENT, DONE, CLOSE } = OrderStatusEnum;

/** How merchants and operators see the orders of one kind of shop. */
export interface OrderMode {
  /** Code of `OrderTypeEnum`. */
  orderType: number;
  tabs: { title: string; status?: number }[];
  /** By status: its name, which isn't always that of its tab, and its picture in `resource/kivo`. */
  labels: LabelList;
  pictures: LabelList;
}

const firstTabs = [{ title: '全部' }, { title: '待付款', status: UNPAY }];

/** Services that are booked at a local shop. */
export const storeMode: OrderMode = {
  orderType: OrderTypeEnum.ONLINE_SELF,
  tabs: [...firstTabs, { title: '待服务', status: PAID }, { title: '待评价', status: COMMENT }],
  labels: ShopOrderStatusList,
  pictures: ShopOrderStatusListImage,
};
/** Goods that are shipped. */
export const expressMode: OrderMode = {
  orderType: OrderTypeEnum.ONLINE_EXPRESS,
  tabs: [
    ...firstTabs,
    { title: '待发货', status: PAID },
    { title: '已发货', status: COMMENT },
    { title: '已完成', status: DONE },
    { title: '已关闭', status: CLOSE },
  ],
  labels: BusinessOrderStatusList,
  pictures: BusinessOrderStatusListImage,
};

const byShopType: Partial<Record<Id, OrderMode>> = {
  [NewShopTypeEnum.BUSINESS]: storeMode,
  [NewShopTypeEnum.PRODUCER]: expressMode,
};

export const modeOfShop = (shopType?: Id) => byShopType[parseInt(String(shopType))];

export const modeOfOrder = (orderType?: number) => [storeMode, expressMode].find((one) => one.orderType === orderType);

/** Of a list that is narrowed to a code of `BusinessList`. */
export function orderListTitle(type?: Id) {
  const label = BusinessList[parseInt(String(type))];
  return label ? `${label}列表` : '全部订单';
}
