import { useState } from 'react';
import { api } from '@/shell/api';
import type { CouponItem } from '@/shell/api/app/discounts';
import type { CheckoutLine, ConfirmOrderDetail, OrderItem } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions, store, useStore } from '@/shell/store';
import { couponFits } from '@/widgets/coupons/couponFits';
import {
  ActivityEnum,
  ArticleEffectEnum,
  NewShopTypeEnum,
  OrderTypeEnum,
  PayTypeEnum,
  SpuTypeEnum,
} from '@/widgets/enums';
import { useRefocus, useSubmit } from '@/widgets/hooks';
import { usePickedAddress } from '@/widgets/hooks/usePickedAddress';
import { isNotDelivery, priceOrder } from '../pricing';

export type Checkout = ReturnType<typeof useCheckout>;

/** Deals of local shops: one piece each, used at the shop at a time that is booked after paying. */
const isLocalDeal = ({ shopType }: ConfirmOrderDetail, activityType?: string | null) =>
  shopType === NewShopTypeEnum.BUSINESS &&
  (activityType === ActivityEnum.FLASH_SALE || activityType === ActivityEnum.BARGAIN);

/** What the goods that make the buyer a member and more ask them to agree to, the highest level first. */
function agreementsOf({ shareholderSpuId, partnerSpuId, memberSpuId, skuList }: ConfirmOrderDetail) {
  const all = [
    { name: '运营中心服务协议', effect: ArticleEffectEnum.SHAREHOLDER_AGREEMENT, spuId: shareholderSpuId },
    { name: '合伙人服务协议', effect: ArticleEffectEnum.PARTNER_AGREEMENT, spuId: partnerSpuId },
    { name: '会员服务协议', effect: ArticleEffectEnum.MEMBER_AGREEMENT, spuId: memberSpuId },
  ];
  return all.filter(({ spuId }) => spuId && skuList.some(({ sku }) => sku.spuId === Number(spuId)));
}

/** All that the buyer decides before paying, and what it costs. */
export function useCheckout(detail: ConfirmOrderDetail, items: OrderItem[]) {
  const coin = useStore((state) => state.user.detail.coin ?? 0);
  const cardPoint = useStore((state) => state.user.detail.cardPoint ?? 0);
  const exchangeOnly = detail.skuList.every(({ sku }) => sku.type === SpuTypeEnum.EXCHANGE);

  /** Of the lines that the buyer has changed. All else about them is as the server last told it. */
  const [counts, setCounts] = useState<Record<number, number>>({});
  const lines = detail.skuList.map((line, index) => ({
    ...line,
    count: isLocalDeal(detail, line.activity?.activityType) ? 1 : (counts[index] ?? line.count),
  }));
  const [picked, setPicked] = useState(detail.address);
  const [addressKnown, setAddressKnown] = useState(true);
  const address = addressKnown ? picked : undefined;
  const [useCoin, setUseCoin] = useState(false);
  // Picked by hand, null for none. It is forgotten with every change that may bring a better one.
  const [coupon, setCoupon] = useState<CouponItem | null>();
  const [payType, setPayType] = useState<number>(exchangeOnly ? PayTypeEnum.VIP_CARD : PayTypeEnum.APP_WECHAT);
  const [isRead, setIsRead] = useState(false);
  const [userMessage, setUserMessage] = useState('');

  // It may just have been moved, and the list may have been older than that: without a reply it must be picked again.
  const [renewAddress] = useSubmit(async () => {
    const list = await api.getUserAddressList().catch(() => undefined);
    setAddressKnown(!!list);
    if (list) setPicked((held) => list.find(({ id }) => id === held?.id));
  }, '');
  const pickAddress = usePickedAddress((chosen) => {
    setPicked(chosen);
    setCoupon(undefined);
    void renewAddress();
  }, renewAddress);
  useRefocus(() => {
    const { selectCoupon } = store.getState().order;
    if (selectCoupon.id === undefined) return;
    setCoupon(selectCoupon.id ? (selectCoupon as CouponItem) : null);
    dispatch(OrderActions.updateSelectCoupon({}));
  });

  const { couponList, coinSettingList, bargainRecord, tenantId } = detail;
  const province = address?.province;
  const price = priceOrder({ lines, province, couponList, coupon, coinSettingList, coin, useCoin, bargainRecord });

  const [shown, setShown] = useState(detail);
  if (shown !== detail) {
    setShown(detail);
    // After a refusal: the coupon may have gone into another order, or ask for more than the goods cost by now.
    const held = couponList?.some(({ id }) => id === coupon?.id);
    if (coupon && !(held && couponFits(coupon, price))) setCoupon(undefined);
  }

  return {
    lines: lines.map((line) => ({ ...line, isNotDelivery: isNotDelivery(line, province) })),
    totalCount: lines.reduce((sum, { count }) => sum + count, 0),
    price,
    bargainRecordId: price.bargainDiscount ? bargainRecord?.id : null,
    shop: { id: tenantId, name: detail.tenantNickname },
    // By the reply: a package that has run out is sold as single goods.
    isPackage: lines[0]?.activity?.activityType === ActivityEnum.PACKAGES,
    orderType: isLocalDeal(detail, items[0]?.activityType) ? OrderTypeEnum.ONLINE_SELF : OrderTypeEnum.ONLINE_EXPRESS,
    /** Only the exchange balance pays for exchange goods, and for nothing else. */
    exchangeOnly,
    agreements: agreementsOf(detail),
    coin,
    cardPoint,

    stockOf: ({ sku, activity }: CheckoutLine) =>
      isLocalDeal(detail, activity?.activityType) ? 1 : ((activity?.activityType ? activity.stock : sku.stock) ?? 0),
    setCount(index: number, count: number) {
      setCounts({ ...counts, [index]: count });
      setCoupon(undefined);
    },

    address,
    renewAddress,
    pickAddress: () => pickAddress(picked?.id),
    pickCoupon() {
      const { priceAmount, spuPayAmountMap, useCoupon } = price;
      dispatch(OrderActions.updateCouponDto({ priceAmount, spuPayAmountMap, tenantId }));
      NavigationService.navigate('Coupon', { id: true, useCouponId: useCoupon?.id });
    },
    useCoin,
    toggleCoin() {
      setUseCoin(!useCoin);
      setCoupon(undefined);
    },
    payType,
    setPayType,
    isRead,
    toggleRead: () => setIsRead(!isRead),
    userMessage,
    setUserMessage,
  };
}
