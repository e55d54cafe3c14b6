import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { emptyForm, nextStep, reject } from '@/merchant/centre/aftersale/BusinessAfterSaleEdit/decisions';
import { api } from '@/shell/api';
import { orderCode, venueCode } from '@/widgets/data';
import { AfterSaleStatusEnum, AfterSaleTypeEnum, OrderStatusEnum } from '@/widgets/enums';
import { handles } from '../../../sandbox/handles';
import { HOUR } from '../../../sandbox/state';
import { DEMO_LOCAL_SHOP, DEMO_STORE } from '../../../sandbox/world/catalogue/shops/shops';
import { addAfterSale } from '../../../sandbox/world/checkout/aftersale/afterSaleRecord';
import { afterSales } from '../../../sandbox/world/checkout/aftersale/afterSales';
import { issueVouchers, vouchersOf } from '../../../sandbox/world/checkout/booking/vouchers';
import { fundOf } from '../../../sandbox/world/merchant/centre/shopMoney';
import { searchOrders } from '../../../sandbox/world/merchant/centre/shopOrders';
import { findVenue } from '../../../sandbox/world/rewards/venues';
import { CAPTAIN, CLERK, fill, goBack, lastSent, openApp, OWNER, press, sent, signIn, waitForRoute } from '../../app';

const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;
const { CANCEL, PROCESSING, REFUNDED, CONFIRM } = AfterSaleStatusEnum;

const seeded = (type: number, status: number) =>
  afterSales(({ tenantId }) => tenantId === DEMO_STORE).find((one) => one.type === type && one.status === status)!;

test.each([
  [ONLY_REFUND, CANCEL, '同意退款', 'amount', '请输入退款金额'],
  [RETURN_REFUND, PROCESSING, '同意售后，等待退货', undefined, '理由最多64字'],
  [RETURN_REFUND, CONFIRM, '收到退货，同意退款', 'amount', '请输入退款金额'],
  [RETURN_REFUND, CANCEL, '同意售后，等待退货', undefined, undefined],
  [EXCHANGE, PROCESSING, '同意售后，等待退货', undefined, '理由最多64字'],
  [EXCHANGE, CONFIRM, '同意换货', 'parcel', '请选择快递公司'],
  [EXCHANGE, CANCEL, '同意换货', 'parcel', undefined],
])('a request of type %i in status %i offers %s', (type, status, ...expected) => {
  const request = { id: 1, type, status };
  const form = { ...emptyForm, dealRemark: '长'.repeat(65) };
  const { text, asks, decide } = nextStep(request);
  expect([text, asks, decide?.(request, form).fault]).toEqual(expected);
  expect([form, emptyForm].map((one) => reject(request, one).fault)).toEqual([undefined, '请输入拒绝理由']);
});

test('a refund leaves the shop once, and the detail below shows it', async () => {
  await signIn(OWNER);
  const { id } = seeded(ONLY_REFUND, PROCESSING);
  const before = fundOf(DEMO_STORE).point;
  await openApp('BusinessAfterSaleDetail', { id });
  await press('处理');
  await fill('输入金额（元）', '10.50');
  await press('同意退款');
  await screen.findByText(/^确认退款￥10.50吗/);
  await press('取消');
  await press('同意退款');
  await press('确认');
  await screen.findByText('操作成功');
  expect(sent('mAgreeRefund')).toEqual([{ id, refundAmount: '10.50' }]);

  await waitFor(() => expect(sent('mGetAfterSaleDetail')).toHaveLength(3));
  await expect(api.mAgreeRefund({ id, refundAmount: '1' })).rejects.toBeDefined();
  expect(fundOf(DEMO_STORE).point).toBeCloseTo(before - 10.5);
  goBack();
  await waitFor(() => expect(screen.getAllByText('￥10.5')).toHaveLength(2));
  expect(screen.queryByText('处理')).toBeNull();
});

test.each([
  ['all', 0],
  ['a part', 1],
])('the refund of %s of a deal at a local shop leaves %i of its voucher', async (_, left) => {
  await signIn(CLERK);
  const deal = searchOrders({ tenantId: DEMO_LOCAL_SHOP, status: OrderStatusEnum.PAID, activityType: 11 })[0]!;
  issueVouchers(deal);
  expect(vouchersOf(deal.userId)).toHaveLength(1);
  const applyAmount = left ? 9 : deal.totalPayAmount;
  const { id } = addAfterSale(deal, deal.orderSkuList[0]!, {
    type: ONLY_REFUND,
    count: 1,
    applyAmount,
    productStatus: 0,
  });
  await api.mAgreeRefund({ id, refundAmount: String(applyAmount) });
  expect(vouchersOf(deal.userId)).toHaveLength(left);
});

test('an exchange gets its parcel, then another number, and ends when that has arrived', async () => {
  await signIn(OWNER);
  const { id } = seeded(EXCHANGE, PROCESSING);
  await openApp('BusinessAfterSaleEdit', { id });
  await press('同意售后，等待退货');
  await press('确认');
  await press('请选择快递公司');
  await screen.findByText('顺丰速运');
  await press('确定');
  await fill('请输入快递单号', 'SF1');
  await press('同意换货');
  await screen.findByText('修改换货物流');
  expect(screen.queryByText('拒绝退款')).toBeNull();
  await fill('请输入快递单号', 'SF2');
  await press('修改换货物流');
  await waitFor(() => expect(sent('mEditAfterSaleLogistics')).toHaveLength(2));

  handles.advanceClock(32 * HOUR);
  const { afterSale } = (await api.mGetAfterSaleDetail({ id }))!;
  expect(afterSale).toMatchObject({ status: REFUNDED, deliveryLogisticsCompany: 'SF', deliveryLogisticsNumber: 'SF2' });
});

test('the tabs of the list send their type', async () => {
  await signIn(OWNER);
  await openApp('BusinessAfterSaleList');
  await press('仅退款');
  await screen.findByText('已拒绝');
  await press('全部');
  await waitFor(() => expect(sent('mGetAfterSalePage')).toHaveLength(3));
  const page = { orderType: 1, pageNo: 1, pageSize: 10 };
  expect(sent('mGetAfterSalePage')).toEqual([page, { ...page, type: 0 }, page]);
});

const booking = (status: number) => searchOrders({ tenantId: DEMO_LOCAL_SHOP, status }).find((one) => one.hashId)!;

test('a clerk writes a booking off, once', async () => {
  await signIn(CLERK);
  const order = booking(OrderStatusEnum.PAID);
  await openApp('EmptyPage', { result: orderCode(order.hashId!) });
  await screen.findByText(
    `除此单之外，共消费${searchOrders({ tenantId: order.tenantId, userId: order.userId }).length - 1}单，`,
  );
  await press('确认核销');
  await screen.findByText('核销成功');
  await waitForRoute('Home');
  expect(order).toMatchObject({ status: OrderStatusEnum.COMMENT, orderSkuList: [{ verifyNickname: '阿满' }] });
  await expect(api.verifyConfirmOrderSku({ hashId: order.hashId! })).rejects.toBeDefined();
});

test('a used code is refused on the phone, and leads to the orders of its buyer', async () => {
  await signIn(CLERK);
  const { hashId, userId } = booking(OrderStatusEnum.COMMENT);
  await openApp('EmptyPage', { result: orderCode(hashId!) });
  await press('确认核销');
  await screen.findByText('此商品已核销，请不要重复核销');
  await press('确定');
  await press('查看明细');
  await waitFor(() => expect(lastSent('getShopOrderPage')).toMatchObject({ orderType: 2, userId }));
  expect(sent('verifyConfirmOrderSku')).toEqual([]);
});

test("a stranger's lookup fails, and leaves a retry and the way back", async () => {
  await signIn();
  await openApp('EmptyPage', { result: orderCode(booking(OrderStatusEnum.PAID).hashId!) });
  await screen.findByText('该订单不属于您的当前店铺');
  await screen.findByText('加载失败，点击重试');
  screen.getByLabelText('返回');
});

test.each([
  { user: CAPTAIN, verifyStatus: 0, taps: ['确认核销'], told: '核销成功' },
  { user: CAPTAIN, verifyStatus: 1, told: '已核销' },
  { user: OWNER, verifyStatus: 0, told: '您没有权限' },
])('the code of a sign-up: $told', async ({ user, verifyStatus, taps = [], told }) => {
  await signIn(user);
  const signUp = Object.assign(findVenue(1).signUps[0]!, { verifyStatus });
  await openApp('EmptyPage', { result: venueCode(signUp.hashId, signUp.id) });
  for (const text of taps) await press(text);
  await screen.findByText(told);
  await waitForRoute('Home');
  expect(signUp.verifyStatus).toBe(user === CAPTAIN ? 1 : 0);
});

test('a text that is no code gets the alert of the scanner', async () => {
  await signIn(CAPTAIN);
  await openApp('EmptyPage', { result: 'meetingQrcode' });
  await screen.findByText(/^扫描失败/);
  await press('确定');
  await waitForRoute('Home');
});
