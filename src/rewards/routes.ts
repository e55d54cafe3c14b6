import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';

export const screen = screensOf(() => import('./screens'));

export interface RewardsRoutes {
  // Malls
  FreeMall: undefined;
  CommissionMall: undefined;
  Mall: undefined;

  // Lottery and points
  NineLottery: undefined;
  LotteryList: AnyParams;
  LotteryOrder: AnyParams;
  CoinProductList: undefined;
  CoinProductDetail: { spuId: Id };
  CoinOrderList: undefined;

  // Coupons and daily sign-in
  CouponList: { relateId?: Id; couponId?: Id; platformType?: Id; tenantId?: Id } | undefined;
  Coupon: { id?: Id; useCouponId?: Id } | undefined;
  CouponDetail: AnyParams;
  CardPackage: undefined;
  SignIn: undefined;

  // Farm
  SelectFarm: undefined;
  Cow: undefined;
  Tree: undefined;
  FarmInfo: AnyParams;
  Detail: AnyParams;
  ChangeList: AnyParams;

  // Venues
  VenueList: AnyParams;
  VenueEdit: AnyParams;
  VenueMyList: AnyParams;
  VenueLook: AnyParams;
  VenueJoinList: AnyParams;
}

export const rewardsRoutes: RouteTable<RewardsRoutes> = {
  // Malls
  FreeMall: {},
  CommissionMall: { title: '佣金商城' },
  Mall: { title: '兑换商城' },

  // Lottery and points
  NineLottery: { title: '幸运抽奖' },
  LotteryList: { title: '抽奖记录' },
  LotteryOrder: { title: '奖品订单详情' },
  CoinProductList: { title: '积分商品列表' },
  CoinProductDetail: { title: '积分商品详情', header: 'hidden' },
  CoinOrderList: { title: '积分订单列表' },

  // Coupons and daily sign-in
  CouponList: { title: '优惠券' },
  Coupon: { title: '我的优惠券' },
  CouponDetail: { title: '补贴券详情' },
  CardPackage: { title: '我的卡包' },
  SignIn: { title: '签到', background: '#FF2A41', tint: '#000' },

  // Farm
  SelectFarm: { header: 'hidden' },
  Cow: { title: '阿禾牧场', header: 'transparent' },
  Tree: { title: '阿禾果园', header: 'transparent' },
  FarmInfo: { title: '我的农场详情' },
  Detail: { title: '我的明细' },
  ChangeList: { title: '兑换商品列表' },

  // Venues
  VenueList: { title: '会场列表' },
  VenueEdit: { title: '编辑会场' },
  VenueMyList: { title: '我创建的会场列表' },
  VenueLook: { title: '查看报名人员' },
  VenueJoinList: { title: '我报名的会场' },
};
