import type { LabelList, Labels } from './labels';

export const OrderStatusEnum = { UNPAY: 0, CANCEL: 1, PAID: 2, COMMENT: 3, DONE: 4, CLOSE: 5 } as const;

export const OrderStatusList = ['待付款', '已取消', '待收货', '待评价', '已完成', '已关闭'] as LabelList;

export const OrderStatusDescList = [
  '此订单还未付款',
  '此订单已取消，欢迎下次购买',
  '您的订单已确认，等待商家发货',
  '您的订单已发货，期待您的评价',
  '您的订单已签收，祝您购物愉快',
  '订单已关闭',
] as LabelList;

export const OrderStatusIconList = ['clock', 'warning', 'logistics', 'comment-circle', 'checked', 'clear'] as LabelList;

export const OrderStatusImageList = [
  'resource/v2/order-detail-pay.png',
  'resource/v2/order-detail-close.png',
  'resource/v2/order-detail-delivery.png',
  'resource/v2/order-detail-comment.png',
  'resource/v2/order-detail-comment.png',
  'resource/v2/order-detail-close.png',
] as LabelList;

export const ShopOrderStatusEnum = OrderStatusEnum;

/** Orders that are used in a store. */
export const ShopOrderStatusList = ['待付款', '已取消', '待服务', '待评价', '已完成', '已关闭'] as LabelList;

/** Names of pictures: `resource/kivo/${name}.png`. */
export const ShopOrderStatusListImage = ['send', 'checkout', 'phone', 'send', 'checkout', 'checkout'] as LabelList;

/** Orders that are shipped, as the merchant and the back office see them. */
export const BusinessOrderStatusList = ['待付款', '已取消', '已付款', '待评价', '已完成', '已关闭'] as LabelList;

/** Names of pictures, as in ShopOrderStatusListImage. */
export const BusinessOrderStatusListImage = ['send', 'checkout', 'send', 'send', 'checkout', 'checkout'] as LabelList;

export const BusinessOrderStatusMap: Labels = { ...BusinessOrderStatusList };

export const PayStatusEnum: Labels = { 0: '未付款', 1: '已取消', 2: '已付款', 3: '待评价', 4: '已完成', 5: '已关闭' };

export const OrderListTypeEnum = { USER: 1, SHOP: 2 } as const;

export const OrderTypeEnum = { SHOP_SALE: 0, ONLINE_EXPRESS: 1, ONLINE_SELF: 2 } as const;

/** By `orderKind`, whose codes are those of SpuTypeEnum. */
export const OrderKindList = [
  '免单商品订单',
  '商家商品订单',
  '兑换商品订单',
  '常规商品订单',
  '佣金商品订单',
] as LabelList;

export const TimeList = ['全部', '今天', '昨天', '近七天', '近30天'] as LabelList;

export const RemarkFlagList = ['红色', '橙色', '绿色', '蓝色', '紫色'] as LabelList;

export const ActivityEnum = {
  KILL: '10',
  FLASH_SALE: '11',
  PACKAGES: '12',
  BARGAIN: '13',
  PROJECT: '14',
  EXPERIENCE: '15',
  APPLY: '16',
} as const;

export const ActivityList: Labels = {
  10: '秒杀',
  11: '秒杀',
  12: '套餐',
  13: '砍价',
  14: '预约项目',
  15: '体验项目',
  16: '活动报名',
};

/** Order filters behind the home menus of merchants and operators; from 10 on the codes of ActivityEnum. */
export const BusinessEnum = { UNDO: '0', DONE: '1', ...ActivityEnum } as const;

export const BusinessList: Labels = { 0: '待发货', 1: '已发货', ...ActivityList };

/** `type` of the rows of `orderDiscountList`. */
export const PromotionEnum = {
  COUPON: '40',
  COIN_REWARD: '41',
  COIN_DEDUCTION: '42',
  ALLOWANCE: '43',
  CONCESSION: '44',
  COIN_USE: '45',
} as const;

export const FreightTypeEnum = { WEIGHT: 0, COUNT: 1 } as const;

/** VIP_CARD is the exchange balance, ANOTHER_APY a friend who pays. */
export const PayTypeEnum = {
  WECHAT: 0,
  ALIPAY: 1,
  BANK: 2,
  OTHER: 3,
  VIP_CARD: 4,
  COIN: 5,
  EXCHANGE_CARD: 6,
  ANOTHER_APY: 7,
  APP_WECHAT: 8,
} as const;

export const PayTypeList = [
  '微信支付',
  '支付宝',
  '银联',
  '其他',
  '兑换余额',
  '积分',
  '兑换卡',
  '他人代付',
  '微信支付',
] as LabelList;

/** By the `State` of a courier's trace. */
export const logisticsMap = ['无轨迹', '已揽收', '派送中', '已签收', '问题件'] as LabelList;

export const AnotherPayList: Labels = { 0: '待支付', 1: '支付成功', 2: '已退全款', 3: '部分退款' };

export const LogisticsStatusEnum = { UNDO: 0, DONE: 1, RECEIVED: 2 } as const;

export const LogisticsStatusList = ['未发货', '已发货', '已签收'] as LabelList;

export const VerifyStatusEnum = { NOT_VERIFY: 0, VERIFIED: 1 } as const;

export const VerifyStatusList: Labels = { 0: '未核销', 1: '已核销' };

export const AppointmentEnum = { ON: 0, OFF: 1 } as const;

export const AppointmentList = ['待使用', '已核销'] as LabelList;

export const ReservationEnum = { PENDING: 0, COMMUNICATE: 1, RECEPTION: 2, CANCEL: 3 } as const;

export const ReservationList = ['待处理', '已沟通', '已接待', '已取消'] as LabelList;

export const CommentStatusEnum = { CUSTOMER_CLOSE: 0, NORMAL: 1, OFFICE_CLOSE: 2 } as const;

export const CommentStatusOption = ['待审核', '审核通过', '审核驳回', '关闭评论'] as LabelList;

export const InvoiceTypeList = ['电子普通发票', '增值税专用发票'] as LabelList;

export const TitleTypeList = ['个人', '单位'] as LabelList;

export const InvoiceResultStatusList = ['开票中', '开票完成', '开票失败', '待开票'] as LabelList;
