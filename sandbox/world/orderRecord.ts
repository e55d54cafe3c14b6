import { priceOrder, unitPrice, type Purchase } from '@/checkout/pricing';
import type { CheckoutLine, Order, OrderAddress, OrderItem, OrderSku } from '@/shell/api/app/order';
import { formatTime } from '@/widgets/data/time';
import { OrderStatusEnum, OrderTypeEnum, PromotionEnum } from '@/widgets/enums';
import { Refusal } from '../endpoints';
import { clock, newId, timeText } from '../part';
import { lineActivity } from './cart';
import { freightOf } from './freight';
import { findSku, isSold } from './goods';
import { sellerOf } from './sellers';

export interface KeptOrder extends Order {
  userId: number;
  /** Code of `OrderTypeEnum`. */
  orderType: number;
  /** What goes out of the buyer's pocket besides money when the order is paid. */
  spends: { coin: number; couponId?: number; bargainRecordId?: number };
  shippedAt?: number;
  /** The buyer no longer wants to see it. */
  hidden?: boolean;
}
/** What a buyer orders, priced by the rules that the checkout shows. */
interface Basket {
  userId: number;
  lines: CheckoutLine[];
  address: OrderAddress & { province: number };
  discounts: Omit<Purchase, 'lines' | 'province'>;
  orderType?: number;
  payType: number;
  userMessage?: string | null;
}

/** An item as the checkout gets it. */
export function lineOf({ skuId, count, activityType, activityId }: OrderItem): CheckoutLine {
  const sku = findSku(skuId);
  if (!sku || !isSold(sku)) throw new Refusal('商品已下架');
  if (!Number.isInteger(count) || count < 1) throw new Refusal('商品数量有误');
  return { sku, count, activity: lineActivity(sku, { activityType, activityId }), ...freightOf(sku.tenantId) };
}

/** An order for a basket; `old` is an unpaid one that it takes the place of. */
export function makeOrder(basket: Basket, old?: Pick<KeptOrder, 'id' | 'tradeNo' | 'createdAt'>): KeptOrder {
  const { userId, lines, address, payType, orderType = OrderTypeEnum.ONLINE_EXPRESS, userMessage } = basket;
  const price = priceOrder({ ...basket.discounts, lines, province: address.province });
  const id = old?.id ?? newId();
  const { tenantId } = lines[0]!.sku;
  const seller = sellerOf(tenantId);
  const discounts = [
    { type: PromotionEnum.COUPON, discountAmount: price.useCoupon?.discountAmount ?? 0 },
    { type: PromotionEnum.COIN_USE, discountAmount: price.coinAmount },
    { type: PromotionEnum.CONCESSION, discountAmount: price.bargainDiscount },
  ];
  return {
    id,
    tradeNo: old?.tradeNo ?? `${formatTime(clock.now(), 'yyyyMMddhhmmss')}${String(id).padStart(6, '0')}`,
    createdAt: old?.createdAt ?? timeText(),
    userId,
    orderType,
    payType,
    status: OrderStatusEnum.UNPAY,
    tenantId,
    shopName: seller.name,
    tenantNickname: seller.name,
    shopAvatar: seller.avatar,
    userMessage,
    totalFreight: price.freightAmount,
    totalPayAmount: price.finalTotalPrice,
    orderAddress: {
      id: address.id,
      name: address.name,
      phone: address.phone,
      mergerName: address.mergerName,
      address: address.address,
    },
    orderSkuList: lines.map((line): OrderSku => ({
      id: newId(),
      orderId: id,
      spuId: line.sku.spuId,
      skuId: line.sku.id,
      productName: line.sku.name,
      image: line.sku.image || line.sku.mainImage,
      specValues: line.sku.specValues,
      price: unitPrice(line),
      count: line.count,
      spuType: line.sku.type,
      activityId: line.activity?.activityId,
      activityType: line.activity?.activityType,
    })),
    orderDiscountList: discounts.filter(({ discountAmount }) => discountAmount),
    spends: {
      coin: price.coinDiscount,
      couponId: price.useCoupon?.id,
      bargainRecordId: price.bargainDiscount ? basket.discounts.bargainRecord?.id : undefined,
    },
  };
}
