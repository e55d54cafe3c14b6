import { expect, it } from 'vitest';
import { buttonsOf } from '@/checkout/orders';
import { api } from '@/shell/api';
import type { AfterSaleRequest } from '@/shell/api/app/afterPurchase';
import type { CreatePayOrderRequest } from '@/shell/api/app/order';
import {
  ActivityEnum,
  AfterSaleTypeEnum,
  CloseReasonOption,
  OrderListTypeEnum,
  OrderStatusEnum,
  OrderTypeEnum,
  PayTypeEnum,
} from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { requestAfterSale } from '../../sandbox/world/checkout/aftersale/afterSales';
import { cardFlows } from '../../sandbox/world/wallet/balance';
import { activities } from '../../sandbox/world/catalogue/activities';
import { findBargain } from '../../sandbox/world/catalogue/bargains';
import { closeOrder } from '../../sandbox/world/backoffice/closing';
import { commentsOf } from '../../sandbox/world/catalogue/comments';
import { findSku } from '../../sandbox/world/catalogue/goods';
import { levelPackages } from '../../sandbox/world/catalogue/productRecord';
import { findOrder } from '../../sandbox/world/checkout/orders/orders';
import { findPackage } from '../../sandbox/world/catalogue/packages';
import { OWNER, signIn } from '../app';

const HOUR = 60 * 60 * 1000;
const { UNPAY, PAID, COMMENT, DONE } = OrderStatusEnum;

/** The demo user's addresses: Hangzhou, Beijing, Urumqi. */
const request = (skuId: number, count: number, more: Partial<CreatePayOrderRequest> = {}): CreatePayOrderRequest => ({
  orderItemDTOList: [{ skuId, count }],
  userAddressId: 1,
  orderType: OrderTypeEnum.ONLINE_EXPRESS,
  payType: PayTypeEnum.APP_WECHAT,
  ...more,
});
const page = (status?: number) =>
  api.getOrderPage({ pageNo: 1, pageSize: 50, orderType: OrderListTypeEnum.USER, status });
const cartSkus = async () =>
  (await api.getShoppingCartSkuInfo()).orderSkuItemVOList!.map(({ sku, count }) => [sku.id, count]);

it('follows an order from the cart to its receipt', async () => {
  const user = await signIn();
  await api.addToShoppingCart({ skuId: 103, count: 1 });
  await api.addToShoppingCart({ skuId: 103, count: 1 });
  expect((await cartSkus())[0]).toEqual([103, 2]);

  const { couponList, coinSettingList } = await api.getConfirmOrderDetail([{ skuId: 103, count: 2 }]);
  const coupon = couponList!.find(({ title }) => title === '满100减12')!;
  const tier = coinSettingList!.find(({ minAmount }) => minAmount === 100)!;
  const [stock, coin] = [findSku(103)!.stock, user.coin];
  const { orderId, prepayId } = await api.createWechatPayOrder(
    // Fresh goods to Beijing: 5.6 kg are 6 units, 8 + 5 x 2 yuan of freight.
    request(103, 2, { userAddressId: 2, couponId: coupon.id, coinSettingId: tier.id }),
  );
  expect(findSku(103)!.stock).toBe(stock);
  expect((await page(UNPAY)).data[0]!.id).toBe(orderId);

  handles.payWechat({ prepayId: prepayId! });
  expect(handles.payWechat({ prepayId: prepayId! })).toBe(false);
  // 2 x 75.9 + 18 - 12 - 5
  expect(await api.getOrderDetail({ orderId })).toMatchObject({
    status: PAID,
    totalFreight: 18,
    totalPayAmount: 152.8,
  });
  expect([findSku(103)!.stock, (await api.getUserDetail()).coin]).toEqual([stock - 2, coin - 500]);
  expect((await cartSkus())[0]).toEqual([101, 2]);
  await expect(api.createWechatPayOrder(request(103, 2, { couponId: coupon.id }))).rejects.toThrow('优惠券');
  await expect(api.confirmOrder({ orderId })).rejects.toThrow('订单还未发货');

  handles.ship({ orderId });
  handles.advanceClock(20 * HOUR);
  const trace = JSON.parse((await api.getLogisticsTrace({ orderId }))!);
  expect(trace).toMatchObject({ ShipperCode: 'SF', State: 2 });
  expect(trace.Traces).toHaveLength(3);
  await api.confirmOrder({ orderId });
  expect((await page(COMMENT)).data.map(({ id }) => id)).toContain(orderId);
  handles.review({ orderId, content: '又脆又甜' });
  const { status, orderSkuList } = await api.getOrderDetail({ orderId });
  expect([status, commentsOf(1)[0]!.id]).toEqual([DONE, orderSkuList[0]!.commentId]);
  await api.deleteOrders({ id: orderId });
  expect((await page()).data.map(({ id }) => id)).not.toContain(orderId);
});

it('takes exchange goods from the balance, for the right password only', async () => {
  const user = await signIn();
  const pay = (securityPassword: string, count = 1) =>
    api.createWechatPayOrder(request(20301, count, { payType: PayTypeEnum.VIP_CARD, securityPassword }));
  const { total } = await page();
  await expect(pay('123456')).rejects.toThrow('请先设置安全密码');
  user.secrets.payPassword = '123456';
  await expect(pay('654321')).rejects.toThrow('安全密码错误');
  await expect(pay('123456', 100)).rejects.toThrow('兑换余额不足');
  expect(await page()).toMatchObject({ total });

  const { orderId } = await pay('123456');
  const { status, totalPayAmount } = await api.getOrderDetail({ orderId });
  expect(status).toBe(PAID);
  expect((await api.getUserDetail()).cardPoint).toBe(Number((860.5 - totalPayAmount).toFixed(2)));
  expect(cardFlows()[0]).toMatchObject({ userId: user.id, amount: totalPayAmount, cardPoint: user.cardPoint });
});

it('pays an unpaid order instead of making a second one', async () => {
  await signIn();
  const { total, data } = await page();
  const unpaidOrderId = data.find(({ status }) => status === UNPAY)!.id;
  const byFriend = request(301, 3, { unpaidOrderId, payType: PayTypeEnum.ANOTHER_APY });
  expect(await api.createWechatPayOrder(byFriend)).toEqual({ orderId: unpaidOrderId });
  handles.friendPaid({ orderId: unpaidOrderId });
  const paid = await api.getOrderDetail({ orderId: unpaidOrderId });
  expect([paid.status, paid.orderSkuList[0]!.count, (await page()).total]).toEqual([PAID, 3, total]);
  await expect(api.createWechatPayOrder(byFriend)).rejects.toThrow('订单已支付或已关闭');
});

async function buy(order: CreatePayOrderRequest) {
  const { orderId, prepayId } = await api.createWechatPayOrder(order);
  handles.payWechat({ prepayId: prepayId! });
  return findOrder(orderId);
}
const close = (order: ReturnType<typeof findOrder>) => closeOrder(order, CloseReasonOption[0]!.value);

it('sells a person no more packages than the limit, closed orders aside', async () => {
  await signIn();
  const key = { activityType: ActivityEnum.PACKAGES, activityId: 21 };
  const orderItemDTOList = findPackage(21)!.items.map(({ skuId, count }) => ({ skuId, count, ...key }));
  const one = () => buy(request(0, 0, { orderItemDTOList }));
  const [first] = [await one(), await one(), await one()];
  await expect(one()).rejects.toThrow('每人限购3套');
  close(first);
  expect((await one()).status).toBe(PAID);
});

it('refuses a package that has run out, and offers its goods at their own prices', async () => {
  await signIn();
  const { offer, items } = findPackage(21)!;
  const key = { activityType: ActivityEnum.PACKAGES, activityId: 21 };
  const orderItemDTOList = items.map(({ skuId, count }) => ({ skuId, count, ...key }));
  offer.endTime = '2020-01-01 00:00:00';
  await expect(api.createWechatPayOrder(request(0, 0, { orderItemDTOList }))).rejects.toThrow('活动已结束');
  const { skuList } = await api.getConfirmOrderDetail(orderItemDTOList);
  expect(skuList.map(({ activity }) => activity)).toEqual(items.map(() => ({})));
});

it('takes a line out of the cart that is bought after its flash sale', async () => {
  await signIn();
  await api.addToShoppingCart({ skuId: 103, count: 1, activityType: ActivityEnum.FLASH_SALE, activityId: 2 });
  handles.advanceClock(7 * HOUR);
  await buy(request(103, 1));
  expect(await cartSkus()).not.toContainEqual([103, 1]);
});

it('sells a local service only for a booked time or while its deal runs', async () => {
  await signIn();
  await expect(api.addToShoppingCart({ spuId: 402, count: 1 })).rejects.toThrow('该商品需预约购买');
  const deal = (skuId: number, activityType: string, activityId: number) =>
    request(0, 0, {
      orderItemDTOList: [{ skuId, count: 1, activityType, activityId }],
      orderType: OrderTypeEnum.ONLINE_SELF,
    });
  const { orderId } = await api.createWechatPayOrder(deal(40201, ActivityEnum.FLASH_SALE, 2));
  handles.advanceClock(7 * HOUR);
  await expect(api.payOrderWithWechatPay({ orderId })).rejects.toThrow('活动已结束');

  // What friends have cut holds for its day, also past the end of the activity.
  activities().bargains.find(({ id }) => id === 14)!.endTime = '2020-01-01 00:00:00';
  expect((await buy({ ...deal(40801, ActivityEnum.BARGAIN, 14), bargainRecordId: 3 })).status).toBe(PAID);
  await expect(buy(deal(40801, ActivityEnum.BARGAIN, 14))).rejects.toThrow('活动已结束');
});

it('closes a local deal that waits for payment when its coupon has gone into another order', async () => {
  await signIn();
  const { couponList } = await api.getConfirmOrderDetail([{ skuId: 103, count: 2 }]);
  const couponId = couponList!.find(({ tenantId }) => !tenantId)!.id;
  const orderItemDTOList = [{ skuId: 40201, count: 1, activityType: ActivityEnum.FLASH_SALE, activityId: 2 }];
  const deal = request(0, 0, { orderItemDTOList, orderType: OrderTypeEnum.ONLINE_SELF });
  const { orderId } = await api.createWechatPayOrder({ ...deal, couponId });
  await buy(request(103, 2, { couponId }));
  await expect(api.payOrderWithWechatPay({ orderId })).rejects.toThrow('优惠券已使用或已失效，订单已关闭');
  expect(findOrder(orderId).status).toBe(OrderStatusEnum.CLOSE);
  expect((await buy(deal)).status).toBe(PAID);
});

function refundAll({ id: orderId, totalPayAmount: applyAmount, orderSkuList: [line] }: ReturnType<typeof findOrder>) {
  requestAfterSale(1, { orderId, orderSkuId: line!.id, type: 0, count: line!.count, applyAmount } as AfterSaleRequest);
  handles.finishAfterSale({ id: line!.afterSaleId! });
}
it.each([
  ['closed', close],
  ['refunded', refundAll],
])('gives points and bargain back with an order that is %s before it was sent', async (_, end) => {
  const user = await signIn();
  const { coin } = user;
  const orderItemDTOList = [{ skuId: 2901, count: 2, activityType: ActivityEnum.BARGAIN, activityId: 12 }];
  const order = await buy(request(0, 0, { orderItemDTOList, bargainRecordId: 1, coinSettingId: 1 }));
  expect([findBargain(1).status, user.coin]).toEqual([1, coin! - 100]);
  end(order);
  expect([findBargain(1).status, user.coin]).toEqual([0, coin]);
});

it('takes no payment that was begun for another amount', async () => {
  await signIn();
  const { orderId, prepayId } = await api.createWechatPayOrder(request(103, 1));
  await api.createWechatPayOrder(request(103, 2, { unpaidOrderId: orderId }));
  expect(() => handles.payWechat({ prepayId: prepayId! })).toThrow('订单金额有变化');
  expect(findOrder(orderId).status).toBe(UNPAY);
});

it('refunds no level package, as the level stays', async () => {
  const user = await signIn();
  const order = await buy(request(levelPackages.partnerSpuId * 100 + 1, 1));
  const refund = {
    orderSkuId: order.orderSkuList[0]!.id,
    type: AfterSaleTypeEnum.ONLY_REFUND,
    count: 1,
    applyAmount: 1,
  };
  expect(() => requestAfterSale(user.id, refund as AfterSaleRequest)).toThrow('不支持退款');
  expect(() => close(order)).toThrow('不支持退款');
  expect([order.status, order.totalRefundAmount]).toEqual([PAID, undefined]);
});

it.each<[string, CreatePayOrderRequest]>([
  ['您的收货地址不在配送区域', request(103, 1, { userAddressId: 3 })],
  ['收货地址不存在', request(103, 1, { userAddressId: 99 })],
  ['库存不足', request(103, 5000)],
  ['每人限购2件', request(101, 3, { orderItemDTOList: [{ skuId: 101, count: 3, activityType: '11', activityId: 2 }] })],
  ['商品已下架', request(102, 1)],
  ['该商品需预约购买', request(40201, 1)],
  ['商品数量有误', request(103, -1)],
  ['只有兑换商品能用兑换余额支付', request(103, 1, { payType: PayTypeEnum.VIP_CARD })],
])('refuses an order: %s', async (message, order) => {
  await signIn();
  await expect(api.createWechatPayOrder(order)).rejects.toThrow(message);
});

it("shows nobody another buyer's orders and addresses", async () => {
  await signIn();
  const orderId = (await page()).data[0]!.id;
  await signIn(OWNER);
  await expect(api.getOrderDetail({ orderId })).rejects.toThrow('订单不存在');
  await expect(api.getUserAddress({ id: 1 })).rejects.toThrow('收货地址不存在');
  expect(await api.getUserAddressList()).toEqual([]);
});

const shipped = { logisticsNumber: '7', logisticsCompany: 'SF' };
it.each<[string, Parameters<typeof buttonsOf>[0], string]>([
  ['unpaid', { status: UNPAY, payType: 8 }, '去支付'],
  ['cancelled', { status: OrderStatusEnum.CANCEL, payType: 8 }, '再次购买'],
  ['paid', { status: PAID, payType: 0 }, '开发票 再次购买'],
  ['paid from the balance', { status: PAID, payType: 4 }, '再次购买'],
  ['on its way', { status: PAID, payType: 7, ...shipped }, '开发票 查看物流 确认收货 再次购买'],
  ['without a trace', { status: PAID, payType: 4, ...shipped, logisticsCompany: 'OTHER' }, '确认收货 再次购买'],
  ['received', { status: COMMENT, payType: 8, ...shipped }, '开发票 再次购买'],
  ['closed', { status: OrderStatusEnum.CLOSE, payType: 8, ...shipped }, '再次购买'],
])('offers the right buttons for an order that is %s', (_, order, buttons) => {
  expect(buttonsOf(order).join(' ')).toBe(buttons);
});

it('knows the areas below a division', async () => {
  const first = async (level: number, pid: number) => (await api.getAreaList({ level, pid }))?.[0];
  expect([await first(2, 110000), await first(3, 110100), await first(4, 110101), await first(3, 441900)]).toEqual([
    { value: 110100, label: '北京市' },
    { value: 110101, label: '东城区' },
    { value: 110101001, label: '东华门街道' },
    { value: 441900, label: '东莞市' },
  ]);
  expect(await api.getAreaList({ level: 2, pid: 900000 })).toEqual([]);
});
