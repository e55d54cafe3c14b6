/*
 * Answers the calls for coupons, bargains and vouchers. A bargain is started on a SKU by one user,
 * and others add their help to its record, which is then found by its own id instead of by SKU.
 * Offers and bargain details can be read without signing in; claiming, starting and helping need a
 * user.
 */
import { marketing as endpoints } from '@/shell/api/app/marketing';
import { answer, paged, Refusal } from '../../../endpoints';
import {
  bargainRecordOf,
  bargainRecords,
  bargainRows,
  findBargain,
  helpBargain,
  startBargain,
  toldBargain,
} from '../../../world/catalogue/bargains';
import { claimCoupon, couponOffers } from '../../../world/rewards/coupons';
import { findSku, isSold } from '../../../world/catalogue/goods';
import { vouchersOf } from '../../../world/checkout/booking/vouchers';

export const marketing = answer(endpoints, {
  getAllCouponPage: (query, { visitor }) => paged(couponOffers(query, visitor?.id), query),
  selectCoupon({ id }, { user }) {
    claimCoupon(user.id, Number(id));
    return null;
  },
  getBargainRecordBySkuId: ({ skuId }, { user }) => bargainRecordOf(user.id, Number(skuId)) ?? null,
  createBargainRecord({ skuId, count, activityId }, { user }) {
    const sku = findSku(skuId);
    // Checked before the bargain starts, so no record is made for a SKU that is unknown or not on
    // sale.
    if (!sku || !isSold(sku)) throw new Refusal('该商品已下架');
    // A missing, zero or non-numeric count becomes 1.
    return startBargain(user.id, sku, Number(count) || 1, Number(activityId));
  },
  getBargainPage: (query) => paged(bargainRows(query), query),
  getBargainRecordPage(page, { user }) {
    // The records of all users are kept together, so the caller's own are picked out here.
    const own = bargainRecords().filter(({ userId }) => userId === user.id);
    return paged(
      own.map((record) => toldBargain(record, user)),
      page,
    );
  },
  // The lookup is not limited to the owner, so that other people can open a bargain and help.
  getBargainRecordDetail: ({ id }, { visitor }) => toldBargain(findBargain(id), visitor),
  // The helpers of one bargain; an unknown record gives an empty page.
  getBargainDetailPage: ({ relateId, ...page }) =>
    paged(bargainRecords().find(({ id }) => id === Number(relateId))?.helps ?? [], page),
  createBargainDetail: ({ bargainRecordId }, { user }) => helpBargain(findBargain(bargainRecordId), user),

  getUserVoucherPage({ status, ...page }, { user }) {
    // The status is left out of the filter only when undefined, so 0 still selects.
    const wanted = vouchersOf(user.id).filter((voucher) => status === undefined || voucher.status === Number(status));
    return paged(wanted, page);
  },
});
