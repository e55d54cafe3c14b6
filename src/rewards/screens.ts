// Malls
export { CommissionMall } from './mall/CommissionMall';
export { FreeMall } from './mall/FreeMall';
export { Mall } from './mall/Mall';

// Lottery and points
export { CoinOrderList } from './points/CoinOrderList';
export { CoinProductDetail } from './points/CoinProductDetail';
export { CoinProductList } from './points/CoinProductList';
export { LotteryList } from './points/LotteryList';
export { LotteryOrder } from './points/LotteryOrder';
export { NineLottery } from './points/NineLottery';

// Coupons and daily sign-in
export { CardPackage } from './coupon/CardPackage';
export { Coupon } from './coupon/Coupon';
export { CouponDetail } from './coupon/CouponDetail';
export { CouponList } from './coupon/CouponList';
export { SignIn } from './coupon/SignIn';

// Farm
export { ChangeList } from './farm/ChangeList';
export { Cow } from './farm/Cow';
export { Detail } from './farm/Detail';
export { FarmInfo } from './farm/FarmInfo';
export { SelectFarm } from './farm/SelectFarm';
export { Tree } from './farm/Tree';

// Venues
export { VenueEdit } from './venue/VenueEdit';
export { VenueJoinList } from './venue/VenueJoinList';
export { VenueList } from './venue/VenueList';
export { VenueLook } from './venue/VenueLook';
export { VenueMyList } from './venue/VenueMyList';
