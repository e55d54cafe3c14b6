import { act, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { handles } from '../../sandbox/handles';
import { BUYER, fill, goBack, hold, openApp, openAs, OWNER, press, sent } from '../app';

const bargain = { spuId: 2, activityType: '13', activityId: 12 };

test.each([
  ['getSpu', BUYER, 'OrderList', {}, ['看相似']],
  ['getBargainRecordBySkuId', BUYER, 'ProductDetail', bargain, ['发起砍价', '确认']],
  ['createWechatPayOrder', BUYER, 'ProductDetail', { spuId: 29 }, ['立即购买', '确认', '提交订单']],
  ['isPayLogin', OWNER, 'Mine', {}, ['商家系统']],
])('a late %s leads nobody away who has gone elsewhere', async (endpoint, user, route, params, taps) => {
  await openAs(user, route, params);
  const late = hold(endpoint);
  for (const text of taps) await press(text);
  await late.asked();
  act(() => NavigationService.navigate('Home'));
  await late.release();
  expect(NavigationService.current()).toBe('Home');
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(sent('createBargainRecord')).toEqual([]);
});

test('a late refusal opens no sign-in over the page that a visitor has gone to', async () => {
  const late = hold('getOrderPage');
  await openApp('OrderList');
  await late.asked();
  act(() => NavigationService.navigate('Home'));
  await late.release();
  expect(NavigationService.current()).toBe('Home');
});

test('an operator who leaves before the sign-in is answered is not signed in', async () => {
  await openApp('AdminLogin');
  await vi.waitFor(() => expect(handles.captcha()).toBeDefined());
  await fill('请输入用户名', 'admin');
  await fill('请输入密码', 'kivo1234');
  await fill('请输入图形验证码', handles.captcha()!);
  const late = hold('admin.login');
  await press('确定登录');
  await late.asked();
  goBack();
  await late.release();
  expect(await storage.find({ key: 'adminToken' })).toBeUndefined();
});
