import type { Order, OrderSku } from '@/shell/api/app/order';
import { DecimalMath } from '@/shell/money';
import { OrderStatusDescList, OrderStatusEnum, PayTypeEnum, SpuTypeEnum, type PromotionEnum } from '@/widgets/enums';

const { UNPAY, PAID, COMMENT, DONE, CLOSE } = OrderStatusEnum;

type Shipment = Pick<Order, 'status' | 'logisticsNumber' | 'logisticsCompany'>;

export const isUnderWay = ({ status, logisticsNumber }: Shipment) => status === PAID && !!logisticsNumber;
export const isTraceable = (order: Shipment) => isUnderWay(order) && order.logisticsCompany !== 'OTHER';

export type OrderButton = '开发票' | '查看物流' | '确认收货' | '去支付' | '再次购买';

/** What a card of the order lists offers besides "看相似", in this order. */
export function buttonsOf(order: Shipment & Pick<Order, 'payType'>): OrderButton[] {
  const { WECHAT, ANOTHER_APY, APP_WECHAT } = PayTypeEnum;
  const invoiced = [WECHAT, ANOTHER_APY, APP_WECHAT].some((type) => type === order.payType);
  const buttons: [OrderButton, boolean][] = [
    ['开发票', invoiced && [PAID, COMMENT, DONE].some((status) => status === order.status)],
    ['查看物流', isTraceable(order)],
    ['确认收货', isUnderWay(order)],
    ['去支付', order.status === UNPAY],
    ['再次购买', order.status !== UNPAY],
  ];
  return buttons.filter(([, shown]) => shown).map(([button]) => button);
}

/** The tag on a card, by the kind of its first line. */
export const badgeOf = ({ orderSkuList }: Pick<Order, 'orderSkuList'>) =>
  ({
    [SpuTypeEnum.NORMAL]: { text: '免单商品', color: '#8895F3' },
    [SpuTypeEnum.EXCHANGE]: { text: '兑换商品', color: '#FF4A4A' },
    [SpuTypeEnum.COMMISSION]: { text: '佣金商城', color: '#FF4A4A' },
  })[orderSkuList[0]?.spuType ?? -1];

export const countOf = (lines: Pick<OrderSku, 'count'>[]) =>
  lines.reduce((sum, { count }) => sum + (Number(count) || 0), 0);

export const goodsAmountOf = (lines: Pick<OrderSku, 'count' | 'price'>[]) =>
  lines.reduce((sum, { count, price }) => DecimalMath.add(sum, DecimalMath.mul(count, price)), 0);

/** 0 when there is none; of several the last one counts. */
export const discountOf = (
  { orderDiscountList }: Pick<Order, 'orderDiscountList'>,
  kind: (typeof PromotionEnum)['COUPON' | 'COIN_USE'],
) => orderDiscountList?.findLast(({ type }) => type === kind)?.discountAmount ?? 0;

/** Once it has been reviewed, a finished order has only the buttons of a closed one in its detail. */
export const buttonStatus = ({ status, commentId }: Pick<Order, 'status' | 'commentId'>): number =>
  status === DONE && commentId ? CLOSE : status;

/** The sentence under the status. */
export function statusText(order: Shipment): string {
  if (isUnderWay(order)) return '您的订单已发货，期待您的评价';
  return order.status === PAID ? '订单已付款，等待卖家发货' : (OrderStatusDescList[order.status] ?? '');
}
