import { isNotDelivery, priceOrder } from '@/checkout/pricing';
import type {
  CheckoutLine,
  CoinSetting,
  ConfirmOrderDetail,
  CreatePayOrderRequest,
  OrderItem,
  PayOrderReply,
} from '@/shell/api/app/order';
import { couponFits } from '@/widgets/coupons/couponFits';
import { ActivityEnum, OrderStatusEnum, PayTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import type { User } from '../account/accountRecord';
import { addressesOf, findAddress } from '../account/addresses';
import { bargainRecordOf } from '../catalogue/bargains';
import { placeBooking } from './booking/bookings';
import { asOffered, refuseUnbooked } from './cart';
import { usableCoupons } from '../rewards/coupons';
import { levelPackages } from '../catalogue/productRecord';
import { lineOf, makeOrder } from './orders/orderRecord';
import { findOrder, orders } from './orders/orders';
import { refuseLapsed, refuseUnavailable, settle, startPayment } from './orders/settlement';
import { keepPlaces, keepQuote, refuseOtherPrice, type Buyer } from './quotes';
import { sellerOf } from '../catalogue/sellers';
import { unusedVouchers } from './booking/vouchers';

const coinSettingList: CoinSetting[] = [
  { id: 1, minAmount: 20, coinAmount: 100 },
  { id: 2, minAmount: 100, coinAmount: 500 },
  { id: 3, minAmount: 300, coinAmount: 2000 },
];

function linesOf(items: OrderItem[]): CheckoutLine[] {
  const lines = items.map(lineOf);
  if (!lines.length) throw new Refusal('请选择商品');
  if (new Set(lines.map(({ sku }) => sku.tenantId)).size > 1) throw new Refusal('请分店铺结算');
  return lines;
}

function bargainOf(userId: number, lines: CheckoutLine[]) {
  const line = lines.find(({ activity }) => activity?.activityType === ActivityEnum.BARGAIN);
  return line && bargainRecordOf(userId, line.sku.id);
}

/** Lines of an old order or of the cart may name a deal that is over: they are offered at their own price. */
export function quote(buyer: Buyer, items: OrderItem[]): ConfirmOrderDetail {
  const { user } = buyer;
  const skuList = linesOf(items.map((item) => asOffered(user.id, item)));
  const { tenantId, spuId } = skuList[0]!.sku;
  const { name, shopType } = sellerOf(tenantId);
  const bargainRecord = bargainOf(user.id, skuList);
  keepQuote(buyer, { lines: skuList, coin: user.coin, bargainRecord });
  const [address] = addressesOf(user.id);
  if (address) keepPlaces(buyer, [address]);
  return {
    address,
    skuList,
    couponList: usableCoupons(user.id, tenantId),
    coinSettingList,
    tenantId,
    tenantNickname: name,
    shopType,
    ...levelPackages,
    bargainRecord,
    userVoucher: items[0]?.appointmentTime ? unusedVouchers(user.id).findLast((one) => one.spuId === spuId) : null,
  };
}

function refusePayment(user: User, lines: CheckoutLine[], { payType, securityPassword }: CreatePayOrderRequest) {
  const byBalance = payType === PayTypeEnum.VIP_CARD;
  const exchange = lines.every(({ sku }) => sku.type === SpuTypeEnum.EXCHANGE);
  if (exchange !== byBalance)
    throw new Refusal(exchange ? '兑换商品只能用兑换余额支付' : '只有兑换商品能用兑换余额支付');
  if (!byBalance) return;
  if (!user.secrets.payPassword) throw new Refusal('请先设置安全密码');
  if (user.secrets.payPassword !== securityPassword) throw new Refusal('安全密码错误');
}

/** Makes an order, or brings an unpaid one up to date, and starts its payment. */
export function placeOrder(buyer: Buyer, request: CreatePayOrderRequest): PayOrderReply {
  if (request.orderItemDTOList[0]?.appointmentTime) return placeBooking(buyer, request);
  const { user } = buyer;
  const { payType, orderType } = request;
  const lines = linesOf(request.orderItemDTOList);
  const old = request.unpaidOrderId ? findOrder(request.unpaidOrderId, user.id) : undefined;
  if (old && old.status !== OrderStatusEnum.UNPAY) throw new Refusal('订单已支付或已关闭');
  for (const { sku, activity } of lines) refuseUnbooked(sku, activity?.activityType);
  const address = findAddress(user.id, request.userAddressId);
  if (lines.some((line) => isNotDelivery(line, address.province))) throw new Refusal('您的收货地址不在配送区域');
  refusePayment(user, lines, request);

  const coupon = usableCoupons(user.id, lines[0]!.sku.tenantId).find(({ id }) => id === request.couponId) ?? null;
  if (request.couponId && !(coupon && couponFits(coupon, priceOrder({ lines }))))
    throw new Refusal('优惠券不能用于此订单');
  const bargainRecord = request.bargainRecordId ? bargainOf(user.id, lines) : undefined;
  if (request.bargainRecordId && bargainRecord?.id !== request.bargainRecordId) throw new Refusal('砍价已失效');

  const discounts = { coupon, bargainRecord, coinSettingList, coin: user.coin, useCoin: !!request.coinSettingId };
  // The checkout opens without the remark that the buyer has made before.
  const userMessage = request.userMessage ?? old?.userMessage;
  const order = makeOrder({ userId: user.id, lines, address, discounts, orderType, payType, userMessage }, old);
  refuseLapsed(order);
  refuseUnavailable(order);
  const over = lines.find(({ activity, count }) => activity?.activityType && count > (activity.stock ?? 0));
  if (over) throw new Refusal(`每人限购${over.activity!.stock}件`);
  refuseOtherPrice(buyer, { ...discounts, lines, province: address.province }, address.id);
  if (payType === PayTypeEnum.VIP_CARD) settle(order);
  if (old) Object.assign(old, order);
  else orders().unshift(order);
  return { orderId: order.id, ...(payType === PayTypeEnum.APP_WECHAT && startPayment(order)) };
}
