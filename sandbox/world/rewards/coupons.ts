import type { CouponItem } from '@/shell/api/app/discounts';
import type { CouponOffer, CouponQuery } from '@/shell/api/app/marketing';
import type { Spu } from '@/shell/api/app/product';
import { activityPhase, formatTime } from '@/widgets/data/time';
import { CouponTypeEnum, PlatformTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { clock, DAY, lazyState } from '../../state';
import { stores } from '../catalogue/shops/demoStores';

/** A user has the coupon; `orderId` is the order that used it. */
interface Claim {
  userId: number;
  couponId: number;
  orderId?: number;
}

/** Ends that many days from now. Without a store the platform gives it. */
type Row = [title: string, minAmount: number, discountAmount: number, days: number, spuId?: number, tenantId?: number];

const rows: Row[] = [
  ['新人见面礼', 30, 5, 20],
  ['满100减12', 100, 12, 9],
  ['满300减45', 300, 45, 30],
  ['换季好物券', 199, 25, -3],
  ['冰糖心苹果尝鲜券', 35, 6, 12, 1, 1],
  ['秋月梨专享券', 45, 8, 6, 4, 1],
  ...stores.map(({ name }, index): Row => [
    `${name}店铺券`,
    80 + (index % 3) * 40,
    10 + index,
    14,
    undefined,
    index + 1,
  ]),
  ['老友回归券', 50, 5, 8],
  ['会员日神券', 99, 5, 2],
  ['大件家电券', 999, 40, 25],
  ['品质生活券', 200, 20, 15],
  ['周末狂欢券', 59, 4, 3],
];

/** Id of the coupon that everybody gets who registers. */
export const NEWCOMER = 1;

const SOLD_OUT = '会员日神券';
const USED = '老友回归券';
const idOf = (title: string) => rows.findIndex(([name]) => name === title) + 1;

export const coupons = lazyState(() => ({
  offered: rows.map(
    ([title, minAmount, discountAmount, days, spuId, tenantId = 0], index): Omit<CouponOffer, 'status'> => ({
      id: index + 1,
      title,
      type: spuId ? CouponTypeEnum.SPU : CouponTypeEnum.ALL,
      spuId,
      tenantId,
      minAmount,
      discountAmount,
      stock: title === SOLD_OUT ? 0 : 500,
      useStartTime: formatTime(clock.now() - 10 * DAY, 'yyyy-MM-dd 00:00:00'),
      useEndTime: formatTime(clock.now() + days * DAY, 'yyyy-MM-dd 23:59:59'),
    }),
  ),
  claims: [
    ...[1, 2, 3, 4, 5, 7, 8].map((couponId): Claim => ({ userId: 1, couponId })),
    // Its order is long gone.
    { userId: 1, couponId: idOf(USED), orderId: 1 },
  ],
}));

const isValid = (coupon: CouponItem) =>
  activityPhase(coupon.useStartTime, coupon.useEndTime, clock.now()) === 'running';

type Goods = Pick<Spu, 'id' | 'tenantId'>;
const appliesTo = (coupon: CouponItem, { id, tenantId }: Goods) =>
  [0, tenantId].includes(coupon.tenantId) && (!coupon.spuId || coupon.spuId === id);

/** What a product's page offers. */
export const couponsFor = (goods: Goods): CouponItem[] =>
  coupons().offered.filter((coupon) => isValid(coupon) && coupon.stock > 0 && appliesTo(coupon, goods));

const claimOf = (userId: number | undefined, couponId: number) =>
  coupons().claims.find((claim) => claim.userId === userId && claim.couponId === couponId);

/** What the coupon centre lists, the newest first. */
export function couponOffers({ id, relateId, tenantId, platformType }: CouponQuery, userId?: number): CouponOffer[] {
  const wanted = (coupon: CouponItem) => {
    if (id) return coupon.id === Number(id);
    if (relateId) return appliesTo(coupon, { id: Number(relateId), tenantId: Number(tenantId) });
    if (Number(tenantId)) return coupon.tenantId === Number(tenantId);
    return platformType != null && Number(platformType) === PlatformTypeEnum.MERCHANT
      ? coupon.tenantId > 0
      : !coupon.tenantId;
  };
  return coupons()
    .offered.filter((coupon) => isValid(coupon) && wanted(coupon))
    .map((coupon) => ({ ...coupon, status: claimOf(userId, coupon.id) ? 0 : 1 }))
    .reverse();
}

/** All that a user has claimed, the latest first. `status`: 0 unused, 1 used, 2 expired. */
export const couponsOf = (userId: number) =>
  coupons()
    .claims.filter((claim) => claim.userId === userId)
    .map(({ couponId, orderId }) => {
      const coupon = coupons().offered.find(({ id }) => id === couponId)!;
      return { ...coupon, status: orderId ? 1 : isValid(coupon) ? 0 : 2 };
    })
    .reverse();

export function claimCoupon(userId: number, id: number) {
  const { offered, claims } = coupons();
  const coupon = offered.find((one) => one.id === id);
  if (!coupon || !isValid(coupon)) throw new Refusal('优惠券已失效');
  if (claimOf(userId, id)) throw new Refusal('您已领取过该优惠券');
  if (coupon.stock <= 0) throw new Refusal('优惠券已抢光');
  coupon.stock--;
  claims.push({ userId, couponId: id });
}

/** A user's coupons that a store takes at present. */
export function usableCoupons(userId: number, tenantId: number): CouponItem[] {
  const { offered, claims } = coupons();
  const held = new Set(
    claims.filter((claim) => claim.userId === userId && !claim.orderId).map(({ couponId }) => couponId),
  );
  return offered.filter((coupon) => held.has(coupon.id) && isValid(coupon) && [0, tenantId].includes(coupon.tenantId));
}

export function spendCoupon(userId: number, couponId: number, orderId: number) {
  const claim = coupons().claims.find((one) => one.userId === userId && one.couponId === couponId && !one.orderId);
  if (!claim) throw new Refusal('优惠券已使用或已失效');
  claim.orderId = orderId;
}

/** Gives back the coupon that an order has used, if there is one. */
export function returnCoupon(orderId: number) {
  const claim = coupons().claims.find((one) => one.orderId === orderId);
  if (claim) claim.orderId = undefined;
}
