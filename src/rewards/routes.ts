import type { Id } from '@/shell/api/endpoint';
import type { AnyParams, RouteTable } from '@/shell/navigation/route';

export interface RewardsRoutes {
  FarmInfo: AnyParams;
  Detail: AnyParams;
  ChangeList: AnyParams;
  SelectFarm: undefined;
  Cow: undefined;
  VenueEdit: AnyParams;
  Tree: undefined;
  VenueList: AnyParams;
  VenueMyList: AnyParams;
  VenueLook: AnyParams;
  VenueJoinList: AnyParams;
  CouponDetail: AnyParams;
  LotteryList: AnyParams;
  LotteryOrder: AnyParams;
  CardPackage: undefined;
  NineLottery: undefined;
  CoinProductList: undefined;
  CoinOrderList: undefined;
  CoinProductDetail: { spuId: Id };
  CouponList: { relateId?: Id; couponId?: Id; platformType?: Id; tenantId?: Id } | undefined;
  Coupon: { id?: Id; useCouponId?: Id } | undefined;
  FreeMall: undefined;
  CommissionMall: undefined;
  SignIn: undefined;
  Mall: undefined;
}

export const rewardsRoutes: RouteTable<RewardsRoutes> = {
  FarmInfo: { title: '我的农场详情' },
  Detail: { title: '我的明细' },
  ChangeList: { title: '兑换商品列表' },
  SelectFarm: { header: 'hidden' },
  Cow: { title: '阿禾牧场', header: 'transparent' },
  VenueEdit: { title: '编辑会场' },
  Tree: { title: '阿禾果园', header: 'transparent' },
  VenueList: { title: '会场列表' },
  VenueMyList: { title: '我创建的会场列表' },
  VenueLook: { title: '查看报名人员' },
  VenueJoinList: { title: '我报名的会场' },
  CouponDetail: { title: '补贴券详情' },
  LotteryList: { title: '抽奖记录' },
  LotteryOrder: { title: '奖品订单详情' },
  CardPackage: { title: '我的卡包' },
  NineLottery: { title: '幸运抽奖' },
  CoinProductList: { title: '积分商品列表' },
  CoinOrderList: { title: '积分订单列表' },
  CoinProductDetail: { title: '积分商品详情', header: 'hidden' },
  CouponList: { title: '优惠券' },
  Coupon: { title: '我的优惠券' },
  FreeMall: {},
  CommissionMall: { title: '佣金商城' },
  SignIn: { title: '签到', background: '#FF2A41', tint: '#000' },
  Mall: { title: '兑换商城' },
};
