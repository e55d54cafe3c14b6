import type { LabelList, Labels } from './labels';

export const BannerSceneEnum = {
  HOME: 0,
  HOME_MIDDLE: 1,
  HOME_BOTTOM: 2,
  MALL_TOP: 3,
  MALL_AD: 4,
  LOTTERY: 5,
  FLASHSALE: 6,
  BARGAIN: 7,
  FREEMALL: 8,
  SHARE: 9,
  EXCHANGE: 10,
  APP_AD: 11,
  VIPBANNER: 12,
  COMMISSOIONBANNER: 13,
} as const;

export const NavigationSceneEnum = { HOME: 0, FREEMALLNAV: 1, COMMISSIONMALLNAV: 2, EXCHANGEMALLNAV: 3 } as const;

export const NavigationSceneMap: Labels = { 0: '首页', 1: '菜单' };

export const FlashSaleSceneEnum = { HOME: 0, MENU: 1, PAGE: 2 } as const;

export const CouponTypeEnum = { ALL: 0, SPU: 1 } as const;

export const VoucherTypeImageList = [
  'resource/kivo/miaoshaka%402x.png',
  'resource/kivo/kanjiaka%402x.png',
  'resource/kivo/hudongka%402x.png',
] as LabelList;

export const CoinProductTypeEnum = {
  EXCHANGE: 0,
  LOTTERY: 1,
  LUCK_LOTTERY: 2,
  NINE_LOTTERY: 3,
  TURNTABLE_LOTTERY: 4,
  SCRATCH_CARD_LOTTERY: 5,
} as const;

export const CoinProductTypeList = ['兑换', '抽奖', '幸运抽奖', '九宫格抽奖', '大转盘', '刮刮卡'] as LabelList;

export const PrizeTypeEnum = { PRIZE: 0, COIN: 1, THANKS: 2, LUCKY: 3 } as const;

export const PrizeTypeList = ['奖品', '游币', '谢谢参与', '红包'] as LabelList;

export const MeetingStatusEnum = { CANCEL: 0, SIGN: 1 } as const;

export const MeetingStatusList: Labels = { 0: '已取消', 1: '已报名' };
