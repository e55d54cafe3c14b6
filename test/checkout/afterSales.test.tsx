import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { faultOf, freshForm, type RequestForm } from '@/checkout/aftersale/request';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions } from '@/shell/store';
import { AfterSaleStatusEnum, AfterSaleTypeEnum, OrderStatusEnum, PayTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { afterSales } from '../../sandbox/world/checkout/aftersale/afterSales';
import { cardFlows } from '../../sandbox/world/wallet/balance';
import { freeOrders, queueFreeGoods } from '../../sandbox/world/wallet/freeOrders';
import { findLine, ordersOf } from '../../sandbox/world/checkout/orders/orders';
import { enter, fill, goBack, lastSent, openApp, press, pressLabelled, sent, signIn, waitForRoute } from '../app';

const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;
const { PROCESSING, CONFIRM } = AfterSaleStatusEnum;

const seeded = (type: number, status: number) =>
  afterSales(({ userId }) => userId === 1).find((one) => one.type === type && one.status === status)!;

test.each<[number, Partial<RequestForm>, string | undefined]>([
  [ONLY_REFUND, { refundReason: 1 }, '请选择货物状态'],
  [ONLY_REFUND, { productStatus: 0 }, '请选择退款原因'],
  [ONLY_REFUND, { amount: '' }, '请填写正确的退款金额'],
  [RETURN_REFUND, { amount: '0.00' }, '请填写正确的退款金额'],
  [RETURN_REFUND, { amount: '1.234' }, '请填写正确的退款金额'],
  [RETURN_REFUND, { count: 2, amount: '25.01' }, '退款金额不可以大于支付金额'],
  [RETURN_REFUND, { count: 2, amount: '25', refundReason: 98 }, undefined],
  [RETURN_REFUND, { count: 4, amount: '' }, '售后数量不能超过订单数量'],
  [EXCHANGE, { amount: '' }, '请选择换货原因'],
  [EXCHANGE, { remark: '长'.repeat(201) }, '换货说明不可以超过200字'],
])('a request of type %i with %o: %s', (type, change, message) => {
  const line = { price: 10, count: 3, totalFreight: 5 };
  expect(faultOf({ ...freshForm(type, line), ...change }, line)).toBe(message);
});

test('the amount follows the count, a sent form is closed, and that of the next line starts afresh', async () => {
  await signIn();
  const order = ordersOf(1).find(({ orderSkuList }) => orderSkuList.length === 3)!;
  const [line, next] = order.orderSkuList;
  order.totalFreight = 5;
  await openApp('OrderDetail', { orderId: order.id });
  fireEvent.click((await screen.findAllByText('申请售后'))[0]!);
  await press('我要退货退款');
  await screen.findByDisplayValue('96.6');
  await pressLabelled('减少');
  await screen.findByDisplayValue('45.8');
  screen.getByText('最多￥50.8(包含运费￥5)');
  await press('请选择售后原因');
  await press('确定');
  await press('提交');
  await waitForRoute('AfterSaleList');
  expect(sent('editAfterSale')).toEqual([
    {
      orderId: order.id,
      orderSkuId: line!.id,
      type: RETURN_REFUND,
      count: 1,
      applyAmount: '45.8',
      refundReason: 98,
      exchangeReason: null,
      productStatus: 1,
    },
  ]);

  await goBack();
  await waitForRoute('OrderDetail');
  await screen.findByText('查看售后');
  act(() => NavigationService.navigate('AfterSale', { type: RETURN_REFUND, showType: 'add', orderSkuId: next!.id }));
  await screen.findByDisplayValue('54.9');
  screen.getByText('请选择售后原因');
});

test('a change goes to the line of its request, not to the one in the store, and keeps choices and pictures', async () => {
  await signIn();
  const record = seeded(ONLY_REFUND, PROCESSING);
  const { id, orderSkuId, imageList, refundReason } = record;
  dispatch(OrderActions.updateOrderSku({ ...ordersOf(1)[0]!.orderSkuList[0], totalFreight: 0 }));
  await openApp('AfterSale', { id });
  await press('修改售后');
  await press('我要换货');
  await press('请选择换货原因');
  await press('确定');
  await press('提交');
  await waitForRoute('AfterSaleList');
  expect(lastSent('editAfterSale')).toMatchObject({ id, orderSkuId, imageList, refundReason, applyAmount: 0 });
  expect(record).toMatchObject({ type: EXCHANGE, exchangeReason: 98, customerRemark: undefined });
});

test('a return is entered from the list, found again there, and cancelled', async () => {
  await signIn();
  const record = seeded(EXCHANGE, CONFIRM);
  const { productName } = findLine(record.orderSkuId).line;
  await openApp('AfterSaleList');
  await enter('请输入搜索关键词', productName);
  await waitFor(() => expect(screen.getAllByText('查看详情')).toHaveLength(1));
  await press('填写退货物流');
  await screen.findByText('请联系商家客服，获取退货地址');
  await press('提交');
  await screen.findByText('请选择快递公司');
  await press('请选择');
  await screen.findByText('顺丰速运');
  await press('确定');
  await fill('快递单号', 'SF 12a');
  await press('提交');
  await press('确认');
  await waitForRoute('AfterSaleList');
  expect(record).toMatchObject({ status: CONFIRM, returnLogisticsCompany: 'SF', returnLogisticsNumber: 'SF 12a' });

  await press('填写退货物流');
  await screen.findByDisplayValue('SF 12a');
  act(() => NavigationService.navigate('AfterSaleList'));
  await press('查看详情');
  await press('取消售后');
  await press('确认');
  await screen.findByText('取消成功');
  expect(screen.queryByText('取消售后')).toBeNull();
  act(() => NavigationService.goBack());
  await waitFor(() => expect(lastSent('getAfterSalePage')).toEqual({ pageNo: 1, pageSize: 10 }));
});

test('a refund is paid once, and never more than the order has cost', async () => {
  const user = await signIn();
  const order = ordersOf(1).find(({ payType }) => payType === PayTypeEnum.VIP_CARD)!;
  const line = order.orderSkuList[0]!;
  const open = async () => (await api.getMineStatistics()).mineStatisticsVO?.afterSale;
  const before = await open();
  const request = { orderId: order.id, orderSkuId: line.id, type: ONLY_REFUND, count: 2, productStatus: 0 };
  await api.editAfterSale({ ...request, applyAmount: '153.8' });
  expect(await open()).toBe(before! + 1);
  const id = line.afterSaleId!;
  expect(() => handles.finishAfterSale({ id, refundAmount: 153.8 })).toThrow('不能超过');

  handles.finishAfterSale({ id });
  expect(() => handles.finishAfterSale({ id })).toThrow('售后已结束');
  expect(order).toMatchObject({ status: OrderStatusEnum.CLOSE, totalRefundAmount: order.totalPayAmount });
  expect(cardFlows()[0]).toMatchObject({ tradeType: 5, amount: order.totalPayAmount, cardPoint: user.cardPoint });
  expect(await open()).toBe(before);
});

const { PAID, CLOSE } = OrderStatusEnum;

// Free-order goods for 2 × 30 and 40, less 10 of discounts, with 5 of postage: 54 and 36 were paid for the lines.
test.each<[string, boolean, [line: number, type: number, count: number, amount: number][], number, number[]]>([
  [
    'one piece of two',
    true,
    [
      [0, RETURN_REFUND, 1, 27],
      [1, ONLY_REFUND, 1, 36],
    ],
    PAID,
    [27],
  ],
  [
    'what was paid for each line',
    false,
    [
      [0, ONLY_REFUND, 2, 54],
      [1, ONLY_REFUND, 1, 36],
    ],
    CLOSE,
    [],
  ],
  [
    'less, for goods that came back',
    true,
    [
      [0, RETURN_REFUND, 2, 50],
      [1, RETURN_REFUND, 1, 30],
    ],
    CLOSE,
    [],
  ],
  [
    'less, for goods that were never sent',
    false,
    [
      [0, RETURN_REFUND, 2, 50],
      [1, RETURN_REFUND, 1, 30],
    ],
    PAID,
    [4, 6],
  ],
  ['all the money on one line', false, [[0, ONLY_REFUND, 2, 95]], CLOSE, []],
])('what a refund of %s leaves of an order and its subsidies', async (_, shipped, refunds, status, subsidies) => {
  await signIn();
  const order = ordersOf(1).find((one) => one.status === PAID && !one.shippedAt && one.orderSkuList.length === 2)!;
  const lines = order.orderSkuList;
  Object.assign(order, { totalPayAmount: 95, totalFreight: 5 });
  Object.assign(lines[0]!, { price: 30, count: 2, spuType: SpuTypeEnum.NORMAL });
  Object.assign(lines[1]!, { price: 40, count: 1, spuType: SpuTypeEnum.NORMAL });
  queueFreeGoods(order);
  if (shipped) handles.ship({ orderId: order.id });

  for (const [index, type, count, refundAmount] of refunds) {
    const line = lines[index]!;
    await api.editAfterSale({
      orderId: order.id,
      orderSkuId: line.id,
      type,
      count,
      applyAmount: '5',
      productStatus: 0,
    });
    handles.agreeAfterSale({ id: line.afterSaleId! });
    handles.finishAfterSale({ id: line.afterSaleId!, refundAmount });
  }
  const waiting = freeOrders().rewards.filter(({ goods, state }) => goods?.orderSkuId && state === 'waiting');
  expect([order.status, waiting.map(({ amount }) => amount).reverse()]).toEqual([status, subsidies]);
});

test('a refund of the postage closes no order, even where it was dearer than the goods', async () => {
  await signIn();
  const order = ordersOf(1).find((one) => one.status === PAID && !one.shippedAt && one.orderSkuList.length === 1)!;
  const line = order.orderSkuList[0]!;
  Object.assign(order, { totalPayAmount: 38.8, totalFreight: 20 });
  Object.assign(line, { price: 18.8, count: 1 });
  const request = { orderId: order.id, orderSkuId: line.id, type: ONLY_REFUND, count: 1, productStatus: 0 };
  await api.editAfterSale({ ...request, applyAmount: '20', refundReason: 2 });
  handles.finishAfterSale({ id: line.afterSaleId! });
  expect(order).toMatchObject({ status: PAID, totalRefundAmount: 20 });
});

test('a finished refund tells what was given back, in the list and on its page', async () => {
  await signIn();
  const { id, orderSkuId } = seeded(ONLY_REFUND, PROCESSING);
  handles.finishAfterSale({ id, refundAmount: 20 });
  await openApp('AfterSaleList');
  await enter('请输入搜索关键词', findLine(orderSkuId).line.productName);
  await screen.findByText('没有更多了');
  expect(screen.getByText(/^已退款金额/).textContent).toBe('已退款金额: ￥20.00');
  await press('查看详情');
  expect((await screen.findByText('已退款金额')).parentElement!.textContent).toBe('已退款金额￥20.00');
});
