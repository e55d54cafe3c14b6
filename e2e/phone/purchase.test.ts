// The main way through the app, from the sign-in to the paid order.
import { expect, test } from 'vitest';
import { handles } from '../../sandbox/handles';
import { BUYER } from '../../sandbox/demoPhones';
import { callsOf, openPhone } from './open';

test('a buyer signs in, fills the cart, pays through WeChat and finds the order', async () => {
  const phone = await openPhone({ stored: handles.phoneOf(null) });
  for (const name of ['我的', '登录 / 注册', '密码登录', /^同意/]) await phone.press(name);
  await phone.fill('请输入手机号', BUYER);
  await phone.fill('请输入密码', 'kivo1234');
  await phone.press('账号密码登录');

  for (const name of [/冻干猫粮/, '加入购物车', '确认', '返回', '购物车', '结算(1)']) await phone.press(name);
  expect(phone.texts()).toContain('共1件，合计：￥84.00');
  await phone.press('提交订单');
  expect(phone.texts()).toContain('支付成功');
  // WeChat tells the server.
  expect(handles.payWechat(callsOf(phone, /requestPayment/)[0])).toBe(true);
  await phone.press('确认');

  expect(phone.route()).toBe('OrderList');
  const [, newest] = phone.texts().join(' ').split('下单时间');
  expect(newest).toMatch(/待收货 全价冻干猫粮.*实付： ￥84.00/);
});
