/*
 * Lets a user claim a coupon and start or look up a bargain on a SKU.
 */
import { marketing as endpoints } from '@/shell/api/app/marketing';
import { answer, Refusal } from '../../endpoints';
import { bargainRecordOf, startBargain } from '../../world/activities';
import { claimCoupon } from '../../world/coupons';
import { findSku, isSold } from '../../world/goods';

export const marketing = answer(endpoints, {
  selectCoupon({ id }, { user }) {
    claimCoupon(user.id, Number(id));
    return null;
  },
  getBargainRecordBySkuId: ({ skuId }, { user }) => bargainRecordOf(user.id, Number(skuId)) ?? null,
  createBargainRecord({ skuId, count, activityId }, { user }) {
    const sku = findSku(skuId);
    // An unknown SKU and one that is not on sale are refused alike.
    if (!sku || !isSold(sku)) throw new Refusal('该商品已下架');
    // A missing, zero or non-numeric count becomes 1.
    const record = startBargain(user.id, sku, Number(count) || 1, activityId);
    // `startBargain` gives nothing back when no bargain can begin, and the refusal is made here.
    if (!record) throw new Refusal('砍价活动未开始或已结束');
    return record.id;
  },
});
