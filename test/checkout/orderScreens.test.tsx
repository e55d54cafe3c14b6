import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions, store } from '@/shell/store';
import { OrderStatusEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { ordersOf } from '../../sandbox/world/checkout/orders/orders';
import { goBack, hold, openApp, press, sent, signIn, waitForRoute } from '../app';

const { UNPAY, PAID, COMMENT, DONE } = OrderStatusEnum;
const asked = () => sent('getOrderPage').map(({ status }) => status);

test('a received order leaves its tab and can be reviewed', async () => {
  const { id } = await signIn();
  const order = ordersOf(id).find((one) => one.status === PAID && one.logisticsNumber)!;
  await openApp('OrderList', { status: String(PAID) });
  fireEvent.click((await screen.findAllByText('确认收货'))[0]!);
  await press('确认');
  await screen.findByText('已确认收货');
  await waitFor(() => expect(screen.queryByText(`下单时间：${order.createdAt}`)).toBeNull());
  await press('待评价');
  await press(order.orderSkuList[0]!.productName);
  expect(await screen.findByText('去评价')).toBeTruthy();
  expect(asked()).toEqual([PAID, PAID, COMMENT]);
});

test('a refusal shows what has become of the order meanwhile', async () => {
  await signIn();
  await openApp('OrderList', { status: String(PAID) });
  const refusal = hold('confirmOrder', { code: '000001', message: '订单已收货' });
  fireEvent.click((await screen.findAllByText('确认收货'))[0]!);
  await press('确认');
  await refusal.release();
  await waitFor(() => expect(asked()).toEqual([PAID, PAID]));
});

test('an unpaid order is paid, a deleted one is gone from the list', async () => {
  const { id } = await signIn();
  const [unpaid, next] = ordersOf(id).filter(({ status }) => status === UNPAY);
  await openApp('OrderList');
  const order = hold('getOrderDetail');
  await press(unpaid!.orderSkuList[0]!.productName);
  await waitForRoute('OrderDetail');
  await press('再次购买');
  expect(NavigationService.current()).toBe('OrderDetail');
  await order.release();

  await press('立即支付');
  await waitForRoute('ConfirmOrder');
  expect(screen.getAllByText('确认订单').length).toBeGreaterThan(0);
  expect(location.search).toBe(`?unpaidOrderId=${unpaid!.id}`);
  expect(store.getState().order.orderItemList.map(({ skuId }) => skuId)).toEqual([unpaid!.orderSkuList[0]!.skuId]);

  // The open page takes the id of another order.
  act(() => NavigationService.navigate('OrderDetail', { orderId: next!.id }));
  await screen.findByText(next!.tradeNo);
  await press('删除订单');
  await press('删除');
  await waitForRoute('OrderList');
  await waitFor(() => expect(screen.queryByText(`下单时间：${next!.createdAt}`)).toBeNull());
});

test('a reviewed order is headed as finished, and has the buttons of a closed one', async () => {
  const { id } = await signIn();
  const order = ordersOf(id).find(({ status }) => status === DONE)!;
  order.commentId = 1;
  await openApp('OrderDetail', { orderId: order.id });
  await screen.findByText('您的订单已签收，祝您购物愉快');
  expect([screen.queryByText('去评价'), screen.queryByText('发票申请')]).toEqual([null, null]);
  expect(screen.getAllByText('申请售后')).toHaveLength(order.orderSkuList.length);
});

test('a trace begins with the newest station, and shows no goods of another order', async () => {
  const { id } = await signIn();
  const [parcel, other] = ordersOf(id).filter(({ logisticsCompany }) => logisticsCompany === 'SF');
  dispatch(OrderActions.updateOrderSku({ ...other!.orderSkuList[0], kind: 3 }));
  handles.advanceClock(6 * 60 * 60 * 1000);
  await openApp('LogisticsTrace', { orderId: parcel!.id });
  await screen.findByText('快递公司: 顺丰速运');
  const stations = screen.getAllByText(/快件已/).map((station) => station.textContent);
  expect(stations).toEqual(['【始发分拨中心】快件已发往下一站', '【商家仓库】快件已由快递员揽收']);
  expect(screen.queryByText('共3种商品')).toBeNull();
});

test('a deletion shows in the list, on the tab it was opened with, and in the personal centre', async () => {
  const { id } = await signIn();
  const [gone] = ordersOf(id).filter(({ status }) => status === UNPAY);
  await openApp('Mine');
  const badge = () => screen.getAllByText('待付款')[0]!.closest('[role=button]')!.textContent;
  await waitFor(() => expect(badge()).toContain('2'));
  fireEvent.click(screen.getAllByText('待付款')[0]!);
  await press(gone!.orderSkuList[0]!.productName);
  await screen.findByText(gone!.tradeNo);
  await press('删除订单');
  await press('删除');
  await waitFor(() => expect(asked()).toEqual([UNPAY, UNPAY]));
  expect(NavigationService.current()).toBe('OrderList');
  goBack();
  await waitFor(() => expect(badge()).toContain('1'));
});

test('a deletion that is answered after the user has gone back shows in the list all the same', async () => {
  const { id } = await signIn();
  const [gone] = ordersOf(id).filter(({ status }) => status === UNPAY);
  await openApp('OrderList', { status: UNPAY });
  await press(gone!.orderSkuList[0]!.productName);
  await screen.findByText(gone!.tradeNo);
  const late = hold('deleteOrders');
  await press('删除订单');
  await press('删除');
  await late.asked();
  goBack();
  await late.release();
  await waitFor(() => expect(asked()).toEqual([UNPAY, UNPAY]));
});
