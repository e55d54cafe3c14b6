import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface RewardsRoutes {
  // Malls
  FreeMall: undefined;
  CommissionMall: undefined;
  Mall: undefined;

  // Lottery and points
  NineLottery: undefined;
  LotteryList: undefined;
  LotteryOrder: { coinOrderId: Id };
  CoinProductList: undefined;
  CoinProductDetail: { id: Id };
  CoinOrderList: undefined;

  // Coupons and daily sign-in
  CouponList: { relateId?: Id; couponId?: Id; platformType?: Id; tenantId?: Id } | undefined;
  /** Any `id` makes it the checkout's picker. */
  Coupon: { id?: boolean; useCouponId?: Id } | undefined;
  /** `status`: 0 unused, 1 used, 2 expired. */
  CouponDetail: { id: Id; status?: Id };
  CardPackage: undefined;
  SignIn: undefined;

  // Farm
  SelectFarm: undefined;
  Cow: undefined;
  Tree: undefined;
  FarmInfo: undefined;
  Detail: { type: Id };
  ChangeList: undefined;

  // Venues
  VenueList: undefined;
  VenueEdit: { id?: Id } | undefined;
  VenueMyList: undefined;
  VenueLook: { id: Id };
  VenueJoinList: undefined;
}

export const rewardsRoutes: RouteTable<RewardsRoutes> = {
  // Malls
  FreeMall: { header: 'hidden', screen: screen('FreeMall') },
  CommissionMall: { title: '佣金商城', screen: screen('CommissionMall') },
  Mall: { title: '兑换商城', screen: screen('Mall') },

  // Lottery and points
  NineLottery: { title: '幸运抽奖', screen: screen('NineLottery') },
  LotteryList: { title: '抽奖记录', screen: screen('LotteryList') },
  LotteryOrder: { title: '奖品订单详情', screen: screen('LotteryOrder') },
  CoinProductList: { title: '积分商品列表', screen: screen('CoinProductList') },
  CoinProductDetail: { title: '积分商品详情', header: 'hidden', screen: screen('CoinProductDetail') },
  CoinOrderList: { title: '积分订单列表', screen: screen('CoinOrderList') },

  // Coupons and daily sign-in
  CouponList: { title: '优惠券', screen: screen('CouponList') },
  Coupon: { title: '我的优惠券', screen: screen('Coupon') },
  CouponDetail: { title: '补贴券详情', screen: screen('CouponDetail') },
  CardPackage: { title: '我的卡包', screen: screen('CardPackage') },
  SignIn: { title: '签到', background: palette.primaryText, tint: '#000', screen: screen('SignIn') },

  // Farm
  SelectFarm: { header: 'hidden', screen: screen('SelectFarm') },
  Cow: { title: '阿禾牧场', header: 'transparent', screen: screen('Cow') },
  Tree: { title: '阿禾果园', header: 'transparent', screen: screen('Tree') },
  FarmInfo: { title: '我的农场详情', screen: screen('FarmInfo') },
  Detail: { title: '我的明细', screen: screen('Detail') },
  ChangeList: { title: '兑换商品列表', screen: screen('ChangeList') },

  // Venues
  VenueList: { title: '会场列表', screen: screen('VenueList') },
  VenueEdit: { title: '编辑会场', screen: screen('VenueEdit') },
  VenueMyList: { title: '我创建的会场列表', screen: screen('VenueMyList') },
  VenueLook: { title: '查看报名人员', screen: screen('VenueLook') },
  VenueJoinList: { title: '我报名的会场', screen: screen('VenueJoinList') },
};
