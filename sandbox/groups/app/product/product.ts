/*
 * Answers what the product pages ask: the product with its surroundings, its SKUs and prices, its
 * comments, zones and flash sales. Most requests work without a sign-in; the visitor, where there
 * is one, adds an invite code or gets a footprint. The query is handed on to the activity and
 * price look-ups, so one product can be priced differently by request.
 */
import type { FlashSaleSlot } from '@/shell/api/app/product';
import { config } from '@/shell/config';
import { product as endpoints } from '@/shell/api/app/product';
import { FlashSaleSceneEnum, SpuTypeEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../../endpoints';
import { qrPicture } from '../../../pictures/qrCode';
import { activityOf, dealProducts, flashRows, flashSlots, priceOf } from '../../../world/catalogue/activities';
import { afterSaleTerms, bookingTerms } from '../../../world/checkout/aftersale/afterSaleTerms';
import { offeredSetting } from '../../../world/merchant/store/bookingSettings';
import { commentFilters, commentsOf, commentStatistics } from '../../../world/catalogue/comments';
import { couponsFor } from '../../../world/rewards/coupons';
import { freightOf } from '../../../world/merchant/goods/freight';
import { findProduct, findSpu, isSold, searchSpus } from '../../../world/catalogue/goods';
import { zones } from '../../../world/home/pages';
import { keptBy, leaveFootprint } from '../../../world/account/personal';
import { findStore } from '../../../world/catalogue/shops/shops';

export const product = answer(endpoints, {
  createProductShareQrcode({ spuId }, { visitor }) {
    // The parameter is left out altogether for a visitor without a code.
    const inviteCode = visitor?.inviteCode ? `&inviteCode=${visitor.inviteCode}` : '';
    return qrPicture(`${config.url}/pages/home/productDetail?spuId=${spuId}${inviteCode}`);
  },

  getSpu({ id }) {
    const spu = findSpu(id);
    if (!spu) throw new Refusal('商品不存在');
    return spu;
  },
  getSpuPage: (query) => paged(searchSpus(query), query),

  getProductDetail(query, { visitor }) {
    const found = findProduct(query.spuId);
    // A deleted product is refused like an unknown one. This comes before the footprint, so a
    // failed look-up leaves none.
    if (!found || found.spu.deleted) throw new Refusal('商品不存在');
    const { spu, attributes } = found;
    if (visitor) leaveFootprint(visitor.id, spu.id);
    const all = { pageNo: 1, pageSize: 10 };
    const store = findStore(spu.tenantId);
    // Used twice below: its length is the store's number of goods, and its first rows are the
    // recommendations.
    const storeGoods = searchSpus({ ...all, tenantId: spu.tenantId, sortKey: 'sales' });
    // The product itself is filtered out before the cut to 6, so it doesn't take up a place.
    // Attributes have no ids of their own and are numbered by position: two of them get 1 and 2.
    // An unknown store leaves tenantInfoVO without details.
    return {
      spu,
      activity: activityOf(spu, query),
      commentStatistics: commentStatistics(spu.id),
      orderCommentList: commentsOf(spu.id).slice(0, 2),
      likeSpuList: searchSpus({ ...all, backCategoryId: spu.categoryId, type: spu.type }).slice(0, 10),
      couponList: couponsFor(spu),
      tenantInfoVO: store && { ...store, spuNumber: storeGoods.length },
      recommendSpuList: storeGoods.filter(({ id }) => id !== spu.id).slice(0, 6),
      attributeList: attributes.map(([name, attributeValue], index) => ({ id: index + 1, name, attributeValue })),
      afterSaleContent: spu.type === SpuTypeEnum.SHOP ? bookingTerms : afterSaleTerms,
      appointmentSetting: offeredSetting(spu.id),
      freight: freightOf(spu).freight,
    };
  },

  // An unknown product gives an empty list, not a refusal. The copy carries the price for this
  // query and leaves the kept SKU unchanged.
  getSkuList: (query) =>
    (findProduct(query.spuId)?.skus ?? []).filter(isSold).map((sku) => ({ ...sku, price: priceOf(sku, query) })),

  getTraceCollectionShoppingCart({ spuId }, { user }) {
    const userCollection = keptBy(user.id, 'favourites').find(({ target }) => target === Number(spuId));
    // Sends the favourite's own id, which deleteCollection needs, or undefined if the product
    // isn't kept.
    return { userCollection: userCollection && { id: userCollection.id } };
  },

  // A missing or unknown type finds no filter and falls back to the first one.
  getCommentPage: ({ spuId, type, ...page }) =>
    paged(commentsOf(Number(spuId)).filter(commentFilters[Number(type)] ?? commentFilters[0]!), page),

  getZoneSpuDetail({ zoneId }) {
    const zone = zones().find(({ id }) => id === Number(zoneId));
    if (!zone) throw new Refusal('专区不存在');
    return zone;
  },

  getFlashSaleActivity({ scene, activityId, ...query }) {
    // Slots whose goods yield nothing for this shop are dropped first, so neither the default nor
    // the menu can lead to an empty sale.
    const slots = flashSlots().filter(({ spuIds }) => dealProducts(spuIds, { shopId: query.shopId }).length);
    // Without an activityId the first remaining slot is taken. An id that isn't among them ends in
    // null and doesn't fall back.
    const sale = activityId ? slots.find(({ id }) => id === Number(activityId)) : slots[0];
    if (!sale) return null;
    // Leaves out spuIds and whatever else a slot holds.
    const told = ({ id, startTime, endTime }: FlashSaleSlot) => ({ id, startTime, endTime });
    // The menu lists all remaining slots, not just the chosen one, and is null for other scenes.
    return {
      activity: told(sale),
      spuList: paged(flashRows(sale, query), query),
      menus: Number(scene) === FlashSaleSceneEnum.MENU ? slots.map(told) : null,
    };
  },
});
