import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { bookingDays } from '@/catalogue/booking/slots';
import { simulation } from '@/platform/wechat.web';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { OrderStatusEnum, PayTypeEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { findSetting } from '../../sandbox/world/merchant/store/bookingSettings';
import { findSku } from '../../sandbox/world/catalogue/goods';
import { orders } from '../../sandbox/world/checkout/orders/orders';
import { unusedVouchers } from '../../sandbox/world/checkout/booking/vouchers';
import {
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  press,
  pressLabelled,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../app';

/** Open every day; 12:00 has one place, and 15:00 is always full. */
const FACIAL = 401;
const dayOf = (spuId: number, index: number) => bookingDays(findSetting(spuId))[index]!;
const at = (hour: number, index = 1) => dayOf(FACIAL, index).date.replace('00:00:00', `${hour}:00:00`);

const book = (appointmentTime: string, more = {}) =>
  api.createWechatPayOrder({
    orderItemDTOList: [{ skuId: 40101, count: 1, activityType: '14', activityId: FACIAL, appointmentTime }],
    orderType: 2,
    payType: PayTypeEnum.APP_WECHAT,
    ...more,
  });

async function toCashier(spuId: number, hour: string) {
  await openApp('ShopSpuDetail', { spuId });
  await press('立即预约');
  await screen.findByText('预约信息');
  const isEvent = !!findSetting(spuId)!.activityDate;
  if (!isEvent) await press(dayOf(spuId, 1).title);
  await press(hour);
  await press(isEvent ? '立即报名' : '立即预约');
}

async function pay() {
  const button = (await screen.findByText('立即支付')).closest('[role=button]')!;
  await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
  // A touchable learns that it is enabled only in an effect, after the page shows it.
  await settle();
  fireEvent.click(button);
}

test('a booking is paid once, gets a contact, and the order list takes the place of the cashier', async () => {
  await signIn();
  await toCashier(FACIAL, '12:00');
  const user = hold('getUserDetail');
  simulation.answer = 'paid';
  await pay();
  await screen.findByText('支付成功');
  expect(store.getState().app.refresh).toBe(true);
  await user.release();
  await press('立即支付');
  await press('确认');
  await screen.findByLabelText('二维码');
  expect(sent('createWechatPayOrder')).toEqual([
    {
      orderItemDTOList: [{ count: 1, skuId: 40101, appointmentTime: at(12), activityId: FACIAL, activityType: '14' }],
      orderType: 2,
      payType: PayTypeEnum.APP_WECHAT,
      userVoucherId: null,
    },
  ]);

  await fill('手机号', '123');
  await press('确定');
  await screen.findByText('电话格式不正确');
  await press('确定');
  await waitFor(() => expect(screen.queryByText('电话格式不正确')).toBeNull());
  await fill('手机号', '');
  await fill('姓名', '小禾');
  await press('确定');
  await waitForRoute('ShopOrderList');
  expect(lastSent('updateOrderNameAndPhone')).toEqual({ name: '小禾', id: orders()[0]!.id });
  goBack();
  await waitForRoute('ShopSpuDetail');
});

test('the sheet drops a late reply for another day, and an hour that is no longer free', async () => {
  await openApp('ShopSpuDetail', { spuId: FACIAL });
  await press('立即预约');
  await screen.findByText('预约信息');
  const late = hold('getSpuAppointmentByDate', { value: [] });
  await press(dayOf(FACIAL, 1).title);
  await late.asked();
  const current = hold('getSpuAppointmentByDate');
  await press(dayOf(FACIAL, 2).title);
  await press('15:00');
  await current.release();
  await late.release();
  expect(screen.getByText('15:00').parentElement!.textContent).toBe('15:00已约满');
  await press('立即预约');
  await screen.findByText('请选择日期');
});

test('the cashier waits for the variants, and does not open without any', async () => {
  const skus = hold('getSkuList', { value: [] });
  await toCashier(FACIAL, '12:00');
  await skus.release();
  await screen.findByText('该商品已下架');
  expect(NavigationService.current()).toBe('ShopSpuDetail');
});

test('a card pays by itself, and WeChat again when the card has gone', async () => {
  await signIn();
  await toCashier(417, '10:00');
  await screen.findByText('可使用1张秒杀卡');
  expect(screen.getByLabelText('兑换卡').getAttribute('aria-checked')).toBe('true');
  NavigationService.navigate('Help');
  await waitForRoute('Help');
  handles.next({ endpoint: 'getConfirmOrderDetail', value: {} });
  goBack();
  await screen.findByText('暂无可用兑换卡');
  expect(screen.getByLabelText('微信支付').getAttribute('aria-checked')).toBe('true');
});

test('nothing is paid until the server has told whether a card would pay', async () => {
  await signIn();
  handles.next({ endpoint: 'getConfirmOrderDetail', code: '000001', message: '系统繁忙' });
  await toCashier(417, '10:00');
  await screen.findByText('系统繁忙');
  await press('确定');
  await press('立即支付');
  const again = hold('getConfirmOrderDetail');
  await press('加载失败，点击重试');
  await press('立即支付');
  expect(screen.queryByText('暂无可用兑换卡')).toBeNull();
  await again.release();
  await pay();
  await screen.findByText('支付成功');
  expect(sent('createWechatPayOrder')).toMatchObject([{ payType: PayTypeEnum.EXCHANGE_CARD }]);
});

test('a free event needs no WeChat, and ends with its poster', async () => {
  await signIn();
  await toCashier(472, '15:00');
  await pay();
  await screen.findByText('预约/报名成功');
  await press('确认');
  await fill('姓名', '  ');
  await fill('手机号', ' ');
  await press('确定');
  await screen.findByText('保存海报');
  expect(sent('updateOrderNameAndPhone')).toEqual([]);
  await pressLabelled('关闭');
  await waitForRoute('ShopOrderList');
});

test('a price that the shop raises while the cashier is open is shown before it is charged', async () => {
  await signIn();
  await toCashier(FACIAL, '12:00');
  await screen.findByText('128');
  findSku(40101)!.price = 168;
  await pay();
  await screen.findByText('订单金额有变化，请重新确认');
  await press('确定');
  await screen.findByText('168');
  simulation.answer = 'paid';
  await pay();
  await screen.findByText('支付成功');
  expect(orders()[0]!.totalPayAmount).toBe(168);
});

test('without a booking the cashier sends nothing', async () => {
  await signIn();
  await openApp('AppointmentConfirmOrder');
  await screen.findByText('没有待支付的预约，请重新选择时间');
  expect(sent('getConfirmOrderDetail')).toEqual([]);
});

test('an unpaid booking is paid from the list, which then shows what is to be served', async () => {
  await signIn();
  await openApp('ShopOrderList', { status: '0' });
  simulation.answer = 'cancelled';
  await press('去支付');
  await screen.findByText('已取消');
  simulation.answer = 'paid';
  await press('去支付');
  await press('确认');
  await screen.findByText('肩颈舒缓按摩45分钟');
  expect(screen.getByText('拳击燃脂小班课')).toBeTruthy();
  expect(sent('getOrderPage').map(({ status }) => status)).toEqual([0, 0, 2]);
});

test('a cancelled appointment leaves its chip', async () => {
  await signIn();
  await openApp('Appointment');
  fireEvent.click(await screen.findByRole('tab', { name: '待服务' }));
  await press('《肩颈舒缓按摩45分钟》');
  await screen.findByText('到店后，请出示预约二维码');
  await press('取消预约');
  await press('确认');
  await screen.findByText('已经成功取消预约！');
  await press('确认');
  await waitForRoute('Appointment');
  await waitFor(() => expect(screen.queryByText('《肩颈舒缓按摩45分钟》')).toBeNull());
});

test('the server refuses hours that are past, closed or full, and a second write-off', async () => {
  await signIn();
  const { orderId, prepayId } = await book(at(12));
  handles.payWechat({ prepayId: prepayId! });
  for (const time of ['2020-1-1 11:00:00', at(14), at(15), at(12)]) await expect(book(time)).rejects.toBeDefined();
  handles.writeOffBooking({ orderId });
  expect(() => handles.writeOffBooking({ orderId })).toThrow('该订单已核销');
  await expect(api.cancelAppointment({ id: orderId })).rejects.toBeDefined();
});

test('a paid deal gives a voucher, which one booking uses up and its cancelling gives back', async () => {
  await signIn();
  const deal = await api.createWechatPayOrder({
    orderItemDTOList: [{ skuId: 40101, count: 1, activityType: '13', activityId: 14 }],
    userAddressId: 1,
    orderType: 2,
    payType: PayTypeEnum.APP_WECHAT,
  });
  handles.payWechat({ prepayId: deal.prepayId! });
  const [voucher] = unusedVouchers(1);
  expect(voucher).toMatchObject({ spuId: FACIAL, type: 1 });
  const byCard = { payType: PayTypeEnum.EXCHANGE_CARD, userVoucherId: voucher!.id };
  const { orderId } = await book(at(12), byCard);
  expect(orders()[0]).toMatchObject({ status: OrderStatusEnum.PAID, totalPayAmount: 0 });
  await expect(book(at(13), byCard)).rejects.toBeDefined();
  await api.cancelAppointment({ id: orderId });
  await expect(book(at(12), byCard)).resolves.toBeDefined();
});
