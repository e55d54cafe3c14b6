import type { CouponItem } from '@/shell/api/app/discounts';
import type { FreightRule, ProductActivity, ProductDetailReply } from '@/shell/api/app/product';
import { DecimalMath } from '@/shell/money';
import { palette } from '@/shell/palette';
import { activityPhase } from '@/widgets/data';
import { ActivityEnum, CouponTypeEnum } from '@/widgets/enums';

type Activity = ProductActivity | null | undefined;

const phaseOf = (activity: Activity) => activity && activityPhase(activity.startTime, activity.endTime);

/** The activities that the page shows and sells. */
export const isPromoted = (activity: Activity): activity is ProductActivity =>
  activity?.activityType === ActivityEnum.FLASH_SALE || activity?.activityType === ActivityEnum.BARGAIN;

/** The activity's price doesn't apply at this moment. */
export const isIdle = (activity: Activity) => isPromoted(activity) && phaseOf(activity) !== 'running';

/** What the buyer pays at this moment. */
export const priceNow = ({ spu, activity }: ProductDetailReply) =>
  (!isIdle(activity) && activity?.price) || spu.minPrice;

/** Leaves out coupons for whole orders that are far dearer than this product. */
export const fittingCoupons = (coupons: CouponItem[] | null | undefined, minPrice: number) =>
  (coupons ?? []).filter(
    ({ type, minAmount }) => type !== CouponTypeEnum.ALL || minAmount <= DecimalMath.mul(minPrice, 3),
  );

/** For a visitor without an address goods with a freight template count as free of postage. */
export function freightLabel(freight: FreightRule | null | undefined, province: number | string = ''): string {
  if (!freight?.id) return '';
  if ((freight.codes ?? '').includes(String(province))) return '包邮';
  return (freight.notDelivery ?? '').includes(String(province)) ? '不在配送区域' : '';
}

export function scoreLevel(score: number | undefined) {
  if (!score) return undefined;
  if (score > 4) return { label: '高', color: '#FC7779' };
  return score > 2 ? { label: '中', color: palette.textLight } : { label: '低', color: '#67C23A' };
}
