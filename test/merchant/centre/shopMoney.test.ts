import { expect, test } from 'vitest';
import { axisOf } from '@/merchant/centre/staff/IndicatorDetails/chart';
import { api } from '@/shell/api';
import { DecimalMath } from '@/shell/money';
import { AfterSaleTypeEnum, ShopApplyAuditEnum, OrderStatusEnum, OrderTypeEnum, PayTypeEnum } from '@/widgets/enums';
import { handles } from '../../../sandbox/handles';
import { requestAfterSale } from '../../../sandbox/world/checkout/aftersale/afterSales';
import { cancelBooking } from '../../../sandbox/world/checkout/booking/bookings';
import { findOrder, receive } from '../../../sandbox/world/checkout/orders/orders';
import { booksOf, fundOf, ordersOfShop } from '../../../sandbox/world/merchant/centre/shopMoney';
import { DEMO_LOCAL_SHOP, DEMO_STORE, shops } from '../../../sandbox/world/catalogue/shops/shops';
import { shopApplications } from '../../../sandbox/world/merchant/store/shopApplications';
import { CAPTAIN, CLERK, OWNER, signIn } from '../../app';

const { add, sub } = DecimalMath;

async function buy() {
  await signIn();
  const { orderId, prepayId } = await api.createWechatPayOrder({
    orderItemDTOList: [{ skuId: 103, count: 2 }],
    userAddressId: 2,
    orderType: OrderTypeEnum.ONLINE_EXPRESS,
    payType: PayTypeEnum.APP_WECHAT,
  });
  handles.payWechat({ prepayId: prepayId! });
  return findOrder(orderId);
}

test('no seeded shop has ever been in debt, and each has something to withdraw', () => {
  for (const { id } of shops()) {
    const { point, totalFreezeAmount, withdrawProcessing } = fundOf(id);
    expect(booksOf(id).flows.filter((flow) => flow.point < 0)).toEqual([]);
    expect(point).toBeGreaterThan(totalFreezeAmount + withdrawProcessing);
  }
});

test('a shop that has just been passed has no past', async () => {
  const { id, username } = await signIn(CAPTAIN);
  shopApplications().get(id)!.auditStatus = ShopApplyAuditEnum.TO_AUDIT;
  const shopId = handles.passShopApplication({ username });
  await signIn(username);
  expect(booksOf(shopId)).toEqual({ flows: [], withdrawals: [] });
  expect(await api.getHomeStatistics({ isTotal: true })).toMatchObject({
    tenantSaleStatistics: { visitCount: 0, collectionCount: 0 },
    yesterdayUv: 0,
  });
});

test('the sales figures list no order that is unpaid or undone', async () => {
  await signIn(OWNER);
  const { data } = await api.getShopOrderPage({ pageNo: 1, pageSize: 100, startTime: '2000-1-1 00:00:00' });
  const { PAID, COMMENT, DONE } = OrderStatusEnum;
  expect(new Set(data.map(({ status, payTime }) => payTime && status))).toEqual(new Set([PAID, COMMENT, DONE]));
  const customers = await api.getShopOrderPage({ pageNo: 1, pageSize: 100 });
  expect(customers.data.map(({ status }) => status)).toContain(OrderStatusEnum.UNPAY);
});

test('a sale is frozen until its receipt, a refund takes it back, and the home counts both', async () => {
  await signIn(OWNER);
  const home = async () => (await api.getHomeStatistics({ isTotal: true }))!;
  const before = await home();
  const { point, totalFreezeAmount } = fundOf(DEMO_STORE);
  // The payment itself opens the books this time, and must still count once.
  handles.seed();
  const order = await buy();
  const paid = order.totalPayAmount;
  expect(fundOf(DEMO_STORE)).toMatchObject({
    point: add(point, paid),
    totalFreezeAmount: add(totalFreezeAmount, paid),
  });

  const request = {
    type: AfterSaleTypeEnum.ONLY_REFUND,
    count: 1,
    applyAmount: 10,
    productStatus: 0,
    refundReason: 99,
    exchangeReason: null,
  };
  requestAfterSale(1, { ...request, orderId: order.id, orderSkuId: order.orderSkuList[0]!.id });
  handles.finishAfterSale({ id: order.afterSales![0]!.id, refundAmount: 7.1 });
  const left = sub(paid, 7.1);
  expect(fundOf(DEMO_STORE).totalFreezeAmount).toBe(add(totalFreezeAmount, left));
  expect(booksOf(DEMO_STORE).flows[0]).toMatchObject({ tradeType: 1, amount: 7.1, point: add(point, left) });

  handles.ship({ orderId: order.id });
  receive(order);
  await signIn(OWNER);
  expect(await home()).toMatchObject({
    tenantFundVO: { point: add(point, left), totalFreezeAmount },
    todayAmount: add(before.todayAmount, paid),
    todayOrder: before.todayOrder! + 1,
    todayRefundCount: before.todayRefundCount! + 1,
  });
});

test('a cancelled booking leaves the balance and its frozen part', () => {
  const { point, totalFreezeAmount } = fundOf(DEMO_LOCAL_SHOP);
  const booking = ordersOfShop(DEMO_LOCAL_SHOP).find(
    ({ status, hashId, totalPayAmount, totalRefundAmount }) =>
      status === OrderStatusEnum.PAID && hashId && totalPayAmount && !totalRefundAmount,
  )!;
  cancelBooking(booking);
  expect(fundOf(DEMO_LOCAL_SHOP)).toMatchObject({
    point: sub(point, booking.totalPayAmount),
    totalFreezeAmount: sub(totalFreezeAmount, booking.totalPayAmount),
  });
});

test('the server refuses too little, too much, clerks and strangers', async () => {
  await signIn(OWNER);
  await expect(api.mCreateTenantWithdraw({ amount: '9.99' })).rejects.toThrow('最低');
  await expect(api.mCreateTenantWithdraw({ amount: String(fundOf(DEMO_STORE).point) })).rejects.toThrow('不足');
  await expect(api.switchShop({ shopId: 2 })).rejects.toThrow('店主');
  await signIn(CLERK);
  await expect(api.mCreateTenantWithdraw({ amount: '10' })).rejects.toThrow('店主');
  await expect(api.addClerk({ hashId: 'x' })).rejects.toThrow('店主');
  await signIn();
  expect(await api.getHomeStatistics({ isTotal: true })).toBeFalsy();
  await expect(api.mGetTenantFundInfo()).rejects.toThrow('您还没有店铺');
});

test.each([
  [[], 0, 5],
  [[0, 2, 1], 0, 5],
  [[0, 139.8], 0, 150],
  [[95, 104], 94, 104],
  [[9.9, 59.8], 0, 100],
])('the axis for %j goes from %i to %i in whole steps', (values, least, most) => {
  expect(axisOf(values)).toEqual([0, 1, 2, 3, 4, 5].map((line) => least + (line * (most - least)) / 5));
});
