import { randomUUID } from 'node:crypto';
import { priceOrder, unitPrice, type Purchase } from '@/checkout/pricing';
import type { AfterSaleRecord, OrderComment } from '@/shell/api/app/afterPurchase';
import type { CheckoutLine, Order, OrderAddress, OrderItem, OrderSku } from '@/shell/api/app/order';
import { formatTime } from '@/widgets/data/time';
import {
  LogisticsStatusEnum,
  OrderStatusEnum,
  OrderTypeEnum,
  PayTypeEnum,
  PromotionEnum,
  VerifyStatusEnum,
} from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, newId, timeText } from '../../../state';
import { findSku, findSpu, isSold } from '../../catalogue/goods';
import { sellerOf } from '../../catalogue/sellers';
import { findShop } from '../../catalogue/shops/shops';
import { freightOf } from '../../merchant/goods/freight';
import { lineActivity } from '../cart';

export interface KeptOrder extends Order {
  userId: number;
  /** Code of `OrderTypeEnum`. */
  orderType: number;
  /** What goes out of the buyer's pocket besides money when the order is paid. */
  spends: { coin: number; couponId?: number; bargainRecordId?: number; voucherId?: number };
  /** Whom the shop may call about a booking. */
  contact?: { name?: string; phone?: string };
  payTime?: string;
  /** Code of `LogisticsStatusEnum`. */
  logisticsStatus: number;
  shippedAt?: number;
  /** The shop's note and its colour. */
  remark?: string;
  flag?: number;
  /** The buyer no longer wants to see it. */
  hidden?: boolean;
  /** At most one of each for a line. */
  afterSales?: AfterSaleRecord[];
  reviews?: OrderComment[];
}
/** What a buyer orders, priced by the rules that the checkout shows. */
interface Basket {
  userId: number;
  lines: CheckoutLine[];
  /** None for what is used at a shop. */
  address?: OrderAddress & { province: number };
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
  return { sku, count, activity: lineActivity(sku, { activityType, activityId }), ...freightOf(findSpu(sku.spuId)!) };
}

/** An order for a basket; `old` is an unpaid one that it takes the place of. */
export function makeOrder(basket: Basket, old?: Pick<KeptOrder, 'id' | 'tradeNo' | 'createdAt'>): KeptOrder {
  const { userId, lines, address, payType, orderType = OrderTypeEnum.ONLINE_EXPRESS, userMessage } = basket;
  const price = priceOrder({ ...basket.discounts, lines, province: address?.province });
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
    logisticsStatus: LogisticsStatusEnum.UNDO,
    tenantId,
    shopName: seller.name,
    tenantNickname: seller.name,
    shopAvatar: seller.avatar,
    shopId: tenantId,
    shopPhone: findShop(tenantId)?.phone,
    userMessage,
    totalFreight: price.freightAmount,
    totalPayAmount: price.finalTotalPrice,
    orderAddress: address && {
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

/** An unpaid order for one place at a local shop. */
export function makeBooking(userId: number, item: Omit<OrderItem, 'count'>, time: number, byVoucher = false) {
  const order = makeOrder({
    userId,
    lines: [lineOf({ ...item, count: 1 })],
    discounts: {},
    orderType: OrderTypeEnum.ONLINE_SELF,
    payType: byVoucher ? PayTypeEnum.EXCHANGE_CARD : PayTypeEnum.APP_WECHAT,
  });
  const line = order.orderSkuList[0]!;
  line.appointmentTime = timeText(time);
  line.verifyStatus = VerifyStatusEnum.NOT_VERIFY;
  line.minPrice = line.price;
  if (byVoucher) order.totalPayAmount = line.price = 0;
  return order;
}

export const newHashId = () => randomUUID().replaceAll('-', '').slice(0, 16);
