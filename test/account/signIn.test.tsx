import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { adminApi } from '@/shell/api';
import { forgetUser } from '@/shell/forgetUser';
import { NavigationService } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { storage } from '@/shell/storage';
import { dispatch, OrderActions, store, UserActions } from '@/shell/store';
import { handles } from '../../sandbox/handles';
import { userOfPhone } from '../../sandbox/world/account/accounts';
import { checkCaptcha, newCaptcha } from '../../sandbox/world/account/codes';
import {
  BUYER,
  CLERK,
  fill,
  goBack,
  hold,
  openApp,
  pressRole,
  sent,
  settle,
  signIn,
  signInOperator,
  waitForRoute,
} from '../app';

const stranger = '13912348000';

const token = () => storage.load({ key: 'token' }).catch(() => null);
const detail = () => store.getState().user.detail;

/** Reads the captcha picture, asks for the code and types it. */
async function getCode(phone: string, from: string) {
  await fill(from, phone);
  await waitFor(() => expect(screen.queryByText('点击加载')).toBeNull());
  await fill('图形验证码', handles.captcha()!);
  await pressRole('获取验证码');
  await waitFor(() => expect(handles.smsCode(phone)).toBeTruthy());
  await screen.findByText('120s');
  await fill('短信验证码', handles.smsCode(phone)!);
}

test('a new phone number registers by SMS code and lands on the home tab', async () => {
  await openApp('Login');
  await pressRole('短信验证码登录');
  await screen.findByText('请阅读并同意《用户协议》及《隐私政策》');
  fireEvent.click(await screen.findByRole('checkbox'));
  await fill('请输入手机号', '139 1234 8000');
  await pressRole('短信验证码登录');

  await screen.findByText('30秒后重新获取验证码');
  handles.next({ endpoint: 'appRegister', code: '000001', message: '稍后再试' });
  const code = handles.smsCode(stranger)!;
  await fill('输入验证码', `${code.slice(0, 2)} ${code.slice(2)}`);
  await pressRole('注册');
  await pressRole('确定');
  expect(screen.queryByRole('progressbar', { name: '注册中...' })).toBeNull();

  await pressRole('注册');
  await screen.findByText('注册成功');
  expect(NavigationService.current()).toBe('Verification');
  await pressRole('确认');
  await waitForRoute('Home');
  expect(detail()).toMatchObject({ username: stranger, nickname: '用户8000', phone: '1391****000' });
  expect(store.getState().app).toMatchObject({ refresh: true, shoppingCartRefresh: true });
  expect(handles.requests('sendVerificationSmsCode')).toHaveLength(1);
});

test('a phone with an account signs in by SMS code', async () => {
  await openApp('Verification', { phone: BUYER, status: 'REGISTER_APP' });
  await screen.findByText('30秒后重新获取验证码');
  await fill('输入验证码', handles.smsCode(BUYER)!);
  await pressRole('登录');
  await waitForRoute('Home');
  expect(detail().nickname).toBe('小禾');
});

test('a password set with a blank signs in, after a refused captcha brought a new one', async () => {
  await openApp('Login');
  await pressRole('密码登录', 'tab');
  await pressRole('设置密码', 'link');
  await fill('设置新的登录密码', 'new pass 1');
  await fill('请输入手机号', BUYER);
  await waitFor(() => expect(screen.queryByText('点击加载')).toBeNull());
  const first = handles.captcha()!;
  await fill('图形验证码', 'none');
  await pressRole('获取验证码');
  await pressRole('确定');
  await waitFor(() => expect(handles.captcha()).not.toBe(first));
  expect(handles.requests('captcha')).toHaveLength(2);

  await getCode(BUYER, '请输入手机号');
  await pressRole('提交');
  await screen.findByText('密码修改成功，请重新登录！');
  await pressRole('确认');
  await waitForRoute('Login');

  fireEvent.click(await screen.findByRole('checkbox'));
  await fill('请输入手机号', BUYER);
  await fill('请输入密码', 'newpass 1');
  await pressRole('账号密码登录');
  await waitForRoute('Home');
  expect(await token()).toBeTruthy();
});

test('the older form registers with a password', async () => {
  await openApp('Register');
  await getCode(stranger, '请输入手机号');
  await fill('设置登录密码（至少6位）', 'secret 1');
  await pressRole('提交');
  await waitForRoute('Home');
  expect(userOfPhone(stranger)?.secrets.password).toBe('secret1');
});

test('a captcha is good for further codes until the next one is fetched', async () => {
  const { cookie } = await newCaptcha(undefined);
  const text = handles.captcha()!;
  const ask = () => checkCaptcha(cookie, text);
  ask();
  expect(ask).not.toThrow();
  await newCaptcha(cookie);
  expect(ask).toThrow('图形验证码错误');
});

test('the account moves to a new phone number', async () => {
  const user = await signIn();
  handles.next({ endpoint: 'captcha', body: '' });
  await openApp('Phone');
  await waitFor(() => expect(handles.requests('captcha')).toHaveLength(1));
  await pressRole('图形验证码，点击刷新');
  await getCode(stranger, '请输入手机号');
  await pressRole('提交');
  await screen.findByText('手机号修改成功，请重新登录！');
  await pressRole('确认');
  await waitForRoute('Login');
  expect([user.username, detail().username]).toEqual([stranger, stranger]);
  expect(await token()).toBeTruthy();
});

test('the security password is set with a code to the own phone, and the screen closes', async () => {
  const user = await signIn();
  await openApp('Security');
  fireEvent.click(await screen.findByText('安全密码'));
  await pressRole('获取验证码');
  await screen.findByText('30秒');
  await fill('请输入安全密码', '654321');
  await fill('请输入确认安全密码', '654321');
  await fill('请输入您的验证码', handles.smsCode(BUYER)!);
  await pressRole('确认修改');
  await waitForRoute('Security');
  expect(user.secrets.payPassword).toBe('654321');
});

test('a closed account ends on the sign-in, and its phone never registers again', async () => {
  await signIn();
  await openApp('CloseUser');
  await pressRole('注销账号');
  await pressRole('取消');
  expect(handles.requests('closeUser')).toHaveLength(0);
  await pressRole('注销账号');
  await pressRole('确认');
  await screen.findByText('注销成功');
  expect(await token()).toBeTruthy();
  await pressRole('确认');
  await waitForRoute('Login');
  expect(await token()).toBeNull();
  expect(detail().id).toBeUndefined();

  act(() => NavigationService.navigate('Verification', { phone: BUYER, status: '' }));
  await screen.findByText('该手机号已注销，无法再次注册');
  expect(screen.getByText('获取验证码')).toBeTruthy();
});

const draft = [{ skuId: 20101, count: 1 }];
const visit = (route: string) => act(() => NavigationService.open(route));

async function signOutInSettings() {
  visit('Config');
  await pressRole('退出登录');
  await waitForRoute('Login');
}
async function closeAccount() {
  visit('CloseUser');
  await pressRole('注销账号');
  await pressRole('确认');
  await screen.findByText('注销成功');
  await pressRole('确认');
  await waitForRoute('Login');
}
async function meet401() {
  handles.next({ endpoint: 'getUserDetail', status: 401 });
  await act(loadUser);
  await pressRole('取消');
}

test.each([
  ['signing out', signOutInSettings, false],
  ['closing the account', closeAccount, false],
  ['a 401', meet401, true],
])('%s leaves nothing of the user', async (_, end, operatorStays) => {
  await signIn();
  await signInOperator();
  dispatch(UserActions.updateAdminDetail((await adminApi.getAdminDetail())!));
  dispatch(OrderActions.updateOrderItemList(draft));
  await openApp('Shop');
  await screen.findAllByLabelText('增加');
  visit('Mine');
  await screen.findByText('个人主页');

  await end();
  await settle();
  expect([await token(), screen.queryByText('个人主页'), screen.queryAllByLabelText('增加')]).toEqual([null, null, []]);
  const { user, order } = store.getState();
  expect(order.orderItemList).toEqual([]);
  expect([!!(await storage.find({ key: 'adminToken' })), !!user.adminDetail.id]).toEqual([
    operatorStays,
    operatorStays,
  ]);
});

test('a server that always answers 401 is not asked for ever', async () => {
  await signIn();
  for (let times = 0; times < 5; times++) handles.next({ endpoint: 'getUserMoneyInfo', status: 401 });
  await openApp('Wallet');
  await screen.findByText('请登录');
  await settle();
  expect(sent('getUserMoneyInfo')).toHaveLength(1);
});

test('who signs in over another user gets neither their order draft nor their voice switch', async () => {
  await signIn();
  handles.next({ endpoint: 'getRewardQueue', value: [{ id: 1, userType: 0, isVoiceOn: 1 }] });
  await openApp('FreeMall');
  const voiceIs = (on: string) =>
    waitFor(() => expect(screen.getByLabelText('语音播报').getAttribute('aria-checked')).toBe(on));
  await voiceIs('true');
  dispatch(OrderActions.updateOrderItemList(draft));
  await act(() => signIn());
  expect(store.getState().order.orderItemList).toEqual(draft);
  await act(() => signIn(CLERK));
  await voiceIs('false');
  expect(store.getState().order.orderItemList).toEqual([]);
});

test('a user reply that comes after the sign-out changes nothing', async () => {
  await signIn();
  await openApp('CloseUser');
  const late = hold('getUserDetail');
  const loading = loadUser();
  await late.asked();
  await act(forgetUser);
  await late.release();
  await loading;
  expect(detail().id).toBeUndefined();
});

/** On the sign-in page in front; the reply stays back. */
async function trySignIn(user: string, password = 'kivo1234') {
  await pressRole('密码登录', 'tab');
  fireEvent.click(await screen.findByRole('checkbox'));
  await fill('请输入密码', password);
  await fill('请输入手机号', user);
  const reply = hold('loginByPassword');
  await pressRole('账号密码登录');
  await reply.asked();
  return reply;
}

test.each([
  ['the last one counts, though the first is answered before it', 'kivo1234', [0, 1], CLERK],
  ['the last one counts, though the first is answered after it', 'kivo1234', [1, 0], CLERK],
  ['the first one counts when the last is refused', 'wrong123', [1, 0], BUYER],
])('of two sign-ins %s', async (_, lastPassword, order, expected) => {
  await openApp('Login');
  const replies = [];
  for (const [user, password] of [
    [BUYER, 'kivo1234'],
    [CLERK, lastPassword],
  ] as const) {
    goBack();
    act(() => NavigationService.navigate('Login'));
    replies.push(await trySignIn(user, password));
  }
  for (const index of order) {
    await replies[index]!.release();
    await settle();
  }
  expect([detail().username, NavigationService.current()]).toEqual([expected, 'Home']);
});

test('a sign-in that is answered after a sign-out brings nobody in', async () => {
  await signIn();
  await openApp('Config');
  act(() => NavigationService.navigate('Login'));
  const reply = await trySignIn(CLERK);
  goBack();
  await pressRole('退出登录');
  await waitForRoute('Login');
  await reply.release();
  await settle();
  expect(await storage.find({ key: 'token' })).toBeUndefined();
});

test('when the new user cannot be loaded, the previous one is forgotten, and the next page tries again', async () => {
  await signIn();
  await openApp('Mine');
  act(() => NavigationService.navigate('Login'));
  const reply = await trySignIn(CLERK);
  handles.next({ endpoint: 'getUserDetail', status: 502, body: '' });
  await reply.release();
  await screen.findByText('服务器走神了');
  expect([detail().id, NavigationService.current()]).toEqual([undefined, 'Login']);
  goBack();
  await waitFor(() => expect(detail().username).toBe(CLERK));
});

test('the real name is given once and then shown', async () => {
  await signIn();
  await openApp('IdCard');
  fireEvent.change(await screen.findByLabelText('真实姓名'), { target: { value: '李小禾' } });
  await pressRole('确定');
  await screen.findByText('请填写正确的身份证号');
  fireEvent.change(screen.getByLabelText('身份证号'), { target: { value: '11010119900307123X' } });
  await pressRole('确定');
  await waitForRoute('Home');

  act(() => NavigationService.navigate('RealName'));
  await screen.findByText('真实姓名：李**');
  await screen.findByText('身份证号：1****************X');
});

test('a new nickname shows everywhere at once', async () => {
  await signIn();
  await openApp('Nickname');
  const input = await screen.findByRole('textbox');
  fireEvent.change(input, { target: { value: '禾' } });
  await pressRole('确定');
  await screen.findByText('请填写合适昵称');
  fireEvent.change(input, { target: { value: '小满' } });
  await pressRole('确定');
  await waitForRoute('Home');
  expect(detail().nickname).toBe('小满');
  expect(handles.requests('updateUserNickname')).toHaveLength(1);
});

test('a late reply closes no other screen', async () => {
  await signIn();
  await openApp('Config');
  fireEvent.click(await screen.findByText('昵称'));
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: '小满' } });
  const late = hold('updateUserNickname');
  await pressRole('确定');
  goBack();
  await late.release();
  await waitFor(() => expect(detail().nickname).toBe('小满'));
  expect(NavigationService.current()).toBe('Config');
});

type Fields = Record<string, string>;
const phone = '请输入手机号';
const sms = '短信验证码';
test.each<[route: string, fields: Fields, button: string, message: string]>([
  ['ForgetPassword', { [phone]: '1380000000' }, '获取验证码', '手机号错误'],
  ['ForgetPassword', { [phone]: BUYER, 图形验证码: '123' }, '获取验证码', '图形验证码错误'],
  ['ForgetPassword', { [phone]: '138000000012', [sms]: '1234' }, '提交', '手机号错误'],
  ['ForgetPassword', { [phone]: BUYER, [sms]: '12a4' }, '提交', '短信验证码错误'],
  ['Register', { [phone]: '1380000000a', [sms]: '1234' }, '提交', '手机号错误'],
  ['Phone', { [phone]: stranger, [sms]: '12345' }, '提交', '短信验证码错误'],
  ['Phone', { [phone]: '', 图形验证码: '1234' }, '获取验证码', '手机号错误'],
  ['PayPassword', {}, '获取验证码', '手机号错误'],
  ['PayPassword', { 请输入安全密码: '1', 请输入确认安全密码: '2' }, '确认修改', '两次密码不相同'],
  ['PayPassword', { 请输入您的验证码: '123' }, '确认修改', '短信验证码错误'],
  ['RealName', { 请输入您的真实姓名: '李' }, '同意协议并认证', '请填写正确的身份证号'],
  ['RealName', { 请输入您的身份证号: '110101900307123' }, '同意协议并认证', '请填写真实姓名'],
])('%s with %o: %s says %s and sends nothing', async (route, fields, button, message) => {
  if (route === 'RealName') await signIn();
  await openApp(route);
  for (const [placeholder, text] of Object.entries(fields)) await fill(placeholder, text);
  await pressRole(button);
  await screen.findByText(message);
  expect(handles.requests().filter(({ endpoint }) => /^(send|update|appRegister)/.test(endpoint))).toEqual([]);
});

test('the sign-in with a password names what is missing', async () => {
  await openApp('Login');
  await pressRole('密码登录', 'tab');
  fireEvent.click(await screen.findByRole('checkbox'));
  await pressRole('账号密码登录');
  await screen.findByText('手机号错误');
  await fill(phone, BUYER);
  await pressRole('账号密码登录');
  await screen.findByText('请输入密码');
  expect(handles.requests('loginByPassword')).toEqual([]);
});
