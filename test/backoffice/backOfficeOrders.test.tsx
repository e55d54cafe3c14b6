import { act, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { bookingDays } from '@/catalogue/booking/slots';
import { adminApi, api } from '@/shell/api';
import type { CreatePayOrderRequest } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { AfterSaleStatusEnum, AfterSaleTypeEnum, OrderStatusEnum, PayTypeEnum, RewardTypeEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { timeText } from '../../sandbox/state';
import { findSku } from '../../sandbox/world/catalogue/goods';
import { afterSales } from '../../sandbox/world/checkout/aftersale/afterSales';
import { vouchersOf } from '../../sandbox/world/checkout/booking/vouchers';
import { findOrder, ordersOf } from '../../sandbox/world/checkout/orders/orders';
import { fundOf } from '../../sandbox/world/merchant/centre/shopMoney';
import { findSetting } from '../../sandbox/world/merchant/store/bookingSettings';
import { usableCoupons } from '../../sandbox/world/rewards/coupons';
import { rewardsOf } from '../../sandbox/world/wallet/freeOrders';
import {
  goBack,
  hold,
  holdClock,
  lastSent,
  openApp,
  passTime,
  press,
  pressRole,
  sent,
  signIn,
  signInOperator,
} from '../app';

const { UNPAY, PAID, CLOSE } = OrderStatusEnum;
const FIRST_PAGE = { pageNo: 1, pageSize: 20 };
const DAY = 24 * 60 * 60 * 1000;

const unshipped = () => ordersOf(1).find(({ status, logisticsNumber }) => status === PAID && !logisticsNumber)!;
const close = (id: number) => adminApi.closeOrder({ id, closeReason: 5 });

async function buy(item: CreatePayOrderRequest['orderItemDTOList'][0], more: Partial<CreatePayOrderRequest> = {}) {
  const request = { userAddressId: 1, orderType: 1, payType: PayTypeEnum.APP_WECHAT, ...more };
  const { orderId, prepayId } = await api.createWechatPayOrder({ orderItemDTOList: [item], ...request });
  if (prepayId) handles.payWechat({ prepayId });
  return orderId;
}

test.each<[object, string, object]>([
  [{ shopType: 1, type: 1, userId: 3 }, '全部订单', { orderType: 1, status: UNPAY }],
  [{ shopType: 1, tenantId: 2 }, '全部订单', { orderType: 1, tenantId: 2 }],
  [{ shopType: 0, type: 13, userId: 3 }, '砍价列表', { orderType: 2, activityType: 13, userId: 3 }],
  [{ shopType: 0, type: 0 }, '全部订单', { orderType: 2 }],
  [{}, '全部订单', {}],
])('the order list of %o is titled %s and asks once', async (params, title, query) => {
  await signInOperator();
  await openApp('AdminBusinessOrderList', params);
  await screen.findByText('筛选');
  await passTime(200);
  expect(sent('admin.getOrderPage')).toEqual([{ ...query, ...FIRST_PAGE }]);
  expect(document.title).toBe(title);
});

test('an order is found through the filter panel and closed; the list loads its tab again', async () => {
  const order = unshipped();
  await signInOperator();
  await openApp('AdminBusinessOrderList', { shopType: 1, tenantId: order.tenantId });
  await press('筛选');
  await pressRole('待发货', 'radio');
  await screen.findByText(`下单 ${order.createdAt}`);
  await press(order.orderSkuList[0]!.productName);
  await press('关闭订单');
  await press('因物流原因无法发货');
  await press('确定');
  await screen.findByText('操作成功');
  await waitFor(() => expect(screen.queryByText('关闭订单')).toBeNull());
  expect(sent('admin.closeOrder')).toEqual([{ id: order.id, closeReason: 6 }]);

  goBack();
  await waitFor(() => expect(sent('admin.getOrderPage')).toHaveLength(3));
  expect(lastSent('admin.getOrderPage')).toEqual({
    orderType: 1,
    status: PAID,
    tenantId: order.tenantId,
    ...FIRST_PAGE,
  });
});

test('a closing that outlives its page says so, and the list drops the order', async () => {
  const order = unshipped();
  await signInOperator();
  await openApp('AdminBusinessOrderList', { shopType: 1, tenantId: order.tenantId });
  await press('筛选');
  await pressRole('待发货', 'radio');
  await screen.findByText(`下单 ${order.createdAt}`);
  await press(order.orderSkuList[0]!.productName);
  await press('关闭订单');
  const closing = hold('admin.closeOrder');
  await press('确定');
  await screen.findByLabelText('加载中');
  goBack();
  await closing.release();
  await screen.findByText('操作成功');
  await waitFor(() => expect(screen.queryByText(`下单 ${order.createdAt}`)).toBeNull());
});

test('the time to ship runs out on the page; a booking has none, and its buyer stands in as the contact', async () => {
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  holdClock();
  const order = Object.assign(unshipped(), { createdAt: timeText(Date.now() - DAY + 60_000) });
  await signInOperator();
  await openApp('AdminBusinessOrderDetail', { orderId: order.id });
  await screen.findByText('发货时间还剩');
  await passTime(60_000);
  screen.getByText('发货时间超时');

  const booking = ordersOf(1).find(({ status, hashId }) => status === PAID && hashId)!;
  booking.contact = undefined;
  act(() => NavigationService.navigate('AdminBusinessOrderDetail', { orderId: booking.id }));
  await screen.findByText('待服务');
  expect(screen.queryByText(/^发货时间/)).toBeNull();
  await press('复制');
  expect(copied).toHaveBeenCalledWith('小禾13800000001');
});

test("closing gives back points, coupon, stock and the shop's money once, and ends what waited", async () => {
  const buyer = await signIn();
  await signInOperator();
  const world = () => ({
    coin: buyer.coin,
    coupons: usableCoupons(1, 1),
    stock: findSku(20101)!.stock,
    fund: fundOf(1),
    waiting: rewardsOf(1, RewardTypeEnum.SPU, 'waiting').length,
    open: afterSales().filter(({ status }) => status === AfterSaleStatusEnum.PROCESSING).length,
  });
  const before = world();
  const id = await buy({ skuId: 20101, count: 3 }, { couponId: 2, coinSettingId: 2 });
  const orderSkuId = findOrder(id).orderSkuList[0]!.id;
  await api.editAfterSale({
    orderId: id,
    orderSkuId,
    type: 0,
    count: 1,
    applyAmount: 10,
    productStatus: 0,
    refundReason: 1,
  });
  for (const [name, value] of Object.entries(before)) expect(world()).not.toHaveProperty(name, value);

  await close(id);
  await expect(close(id)).rejects.toBeDefined();
  await close(ordersOf(1).find(({ status, tenantId }) => status === UNPAY && tenantId === 1)!.id);
  expect(world()).toEqual(before);
  expect(findOrder(id)).toMatchObject({ status: CLOSE, closeReason: 5, closeTime: expect.any(String) });
});

test('closing a deal withdraws its voucher and frees the hour that was booked with it', async () => {
  await signIn();
  await signInOperator();
  const before = vouchersOf(1);
  // This hour has one place.
  const appointmentTime = bookingDays(findSetting(401))[1]!.date.replace('00:00:00', '12:00:00');
  const place = { skuId: 40101, count: 1, activityType: '14', activityId: 401, appointmentTime };
  const deal = await buy({ skuId: 40101, count: 1, activityType: '13', activityId: 14 }, { orderType: 2 });
  const booking = await buy(place, { payType: PayTypeEnum.EXCHANGE_CARD, userVoucherId: vouchersOf(1)[0]!.id });
  await expect(buy(place)).rejects.toBeDefined();

  await close(deal);
  expect(findOrder(booking).status).toBe(CLOSE);
  expect(vouchersOf(1)).toEqual(before);
  await expect(buy(place)).resolves.toBeDefined();
});

test('after-sales are listed by type, and one is read with its reasons', async () => {
  const record = afterSales().find(({ type }) => type === AfterSaleTypeEnum.EXCHANGE)!;
  Object.assign(record, { exchangeReason: 4, refundReason: null, imageList: 'http://a/1.png,http://a/2.png' });
  await signInOperator();
  await openApp('AdminBusinessAfterSaleList');
  await press('换货');
  await screen.findByText(`下单时间：${record.createdAt}`);
  expect(sent('admin.getAfterSalePage').map(({ type }) => type)).toEqual([undefined, AfterSaleTypeEnum.EXCHANGE]);
  act(() => screen.getAllByText(/^x \d/)[0]!.click());
  await screen.findByLabelText('查看第2张图片');
  const row = (label: string) => screen.getByText(label).parentElement!.textContent;
  expect(['退款原因', '申请换货原因', '已退款总金额'].map(row)).toEqual([
    '退款原因/',
    '申请换货原因质量问题',
    '已退款总金额￥0',
  ]);
});
