import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { dispatch, OrderActions, store } from '@/shell/store';
import { handles } from '../../sandbox/handles';
import { hold, holdClock, lastSent, openApp, passTime, press, pressLabelled, sent, signIn } from '../app';

const cardOf = async (title: string) =>
  within((await screen.findByText(title)).closest('button, [role=button]')!.parentElement!);

test.each([
  [undefined, { id: null, relateId: null, tenantId: 0 }, '周末狂欢券'],
  [{ couponId: 9 }, { id: 9, relateId: null }, /店铺券$/],
  [{ relateId: 4, tenantId: 1 }, { id: null, relateId: 4, tenantId: 1 }, '秋月梨专享券'],
])('the coupon centre opened with %j', async (params, query, title) => {
  await openApp('CouponList', params);
  await screen.findByText(title);
  expect(lastSent('getAllCouponPage')).toEqual({ ...query, pageNo: 1, pageSize: 10 });
});

test('two taps claim a coupon once', async () => {
  await signIn();
  await openApp('CouponList', { couponId: 9 });
  const claim = hold('selectCoupon');
  await press('领取');
  await press('领取');
  await claim.release();
  await screen.findByText('优惠券领取成功，赶快去使用吧 ~');
  await screen.findByText('已领取');
  expect(sent('selectCoupon')).toHaveLength(1);
});

test.each([
  ['CouponList', { couponId: 9 }, '领取', '已领取', () => api.selectCoupon({ id: 9 })],
  ['SignIn', undefined, '立即签到', '今日已签到', () => api.getSignIn()],
] as const)('%s shows what the user has done on another phone', async (route, params, button, done, elsewhere) => {
  await signIn();
  await openApp(route, params);
  await screen.findByText(button);
  await elsewhere();
  await press(button);
  await screen.findByText(done);
});

test('the picker offers what fits the order and its store, and drops the coupon in use', async () => {
  await signIn();
  dispatch(OrderActions.updateCouponDto({ priceAmount: 120, spuPayAmountMap: { 3: 120 }, tenantId: 1 }));
  await openApp('Coupon', { id: true, useCouponId: 2 });
  for (const [title, action] of [
    ['山野鲜果集店铺券', '选择'],
    ['半亩茶园店铺券', '不可用'],
    ['冰糖心苹果尝鲜券', '不可用'],
    ['满300减45', '不可用'],
  ] as const)
    (await cardOf(title)).getByText(action);
  fireEvent.click((await cardOf('满100减12')).getByText('取消选择'));
  expect(store.getState().order.selectCoupon).toEqual({ id: 0 });
});

test('only an unused coupon counts down', async () => {
  await signIn();
  await openApp('Coupon');
  await press('已过期');
  await press('换季好物券');
  await screen.findByText('立即使用');
  expect(screen.queryByRole('timer')).toBeNull();
});

test('the time left of a coupon is told without leading zeros', async () => {
  holdClock(new Date(2025, 2, 4, 10, 0, 0));
  await signIn();
  handles.next({ endpoint: 'getUserCouponDetail', value: { id: 1, type: 0, useEndTime: '2025-03-05 11:01:01' } });
  await openApp('CouponDetail', { id: 1, status: 0 });
  await screen.findByText('1天1时1分1秒');
  await passTime(1000);
  screen.getByText('1天1时1分0秒');
});

test('signing in marks the day and earns points, once; a late month marks nothing', async () => {
  holdClock(new Date(2024, 0, 15, 9));
  await signIn();
  await openApp('SignIn');
  await screen.findByLabelText('14日已签到');
  await press('立即签到');
  await screen.findByText('签到成功，积分 +2');
  await press('确认');
  screen.getByLabelText('15日已签到');
  await waitFor(() => expect(sent('getMonthSignInRecord')).toHaveLength(2));
  expect(store.getState().user.detail.coin).toBe(2682);

  const december = hold('getMonthSignInRecord');
  await pressLabelled('上个月');
  await december.asked();
  expect(lastSent('getMonthSignInRecord')).toEqual({ month: '202312' });
  await pressLabelled('下个月');
  await pressLabelled('下个月');
  await december.release();
  screen.getByText('2024年2月');
  expect(screen.getAllByLabelText(/^\d+日$/)).toHaveLength(29);
  await press('今日已签到');
  expect(sent('getSignIn')).toHaveLength(1);
});

test('the card package filters its vouchers, and only unused ones lead on', async () => {
  await signIn();
  await openApp('CardPackage');
  await screen.findAllByText('去使用');
  expect(lastSent('getUserVoucherPage')).toEqual({ pageNo: 1, pageSize: 10 });
  fireEvent.click(screen.getByRole('tab', { name: '已使用' }));
  await screen.findByText('没有更多了');
  expect(lastSent('getUserVoucherPage')).toMatchObject({ status: 1 });
  expect(screen.queryByText('去使用')).toBeNull();
});
