// What the browser twins of src/platform leave untried.
import { expect, test } from 'vitest';
import { app } from '../../sandbox/app';
import { handles } from '../../sandbox/handles';
import { BUYER, CAPTAIN, OWNER } from '../../sandbox/demoPhones';
import { callsOf, openPhone, system, visit } from './open';

const sent = (endpoint: string) => handles.requests(endpoint).map(({ data }) => data as Record<string, string>);
/** The files of this phone hold their own URL. */
const uploaded = async (url: string) => (await app.request(url)).text();

test('push waits for the consent, and the sign-in sends its id and keeps the token secret', async () => {
  const phone = await openPhone();
  await phone.press('进入首页');
  expect(callsOf(phone, /JPush|POST_NOTIFICATIONS/)).toEqual([]);
  for (const name of ['同意', '我的', '登录 / 注册', '密码登录', /^同意/]) await phone.press(name);
  await phone.fill('请输入手机号', BUYER);
  await phone.fill('请输入密码', 'kivo1234');
  await phone.press('账号密码登录');

  expect(callsOf(phone, /POST_NOTIFICATIONS/)).toHaveLength(system === 'android' ? 1 : 0);
  expect(sent('loginByPassword')).toMatchObject([{ registerId: 'phone' }]);
  const { data: token } = JSON.parse(phone.secret.get('token')!);
  expect([...phone.plain.values()].join()).not.toContain(token);
});

test.runIf(system === 'ios')("a new installation doesn't take over the sign-in of the last one", async () => {
  const { token, adminToken } = handles.phoneOf('admin');
  const phone = await openPhone({ stored: { token, adminToken } });
  expect(sent('getUserDetail')).toEqual([]);
  expect([...phone.secret.keys()]).toEqual([]);
});

test("a captcha's cookie travels with its digits", async () => {
  const phone = await visit('AdminLogin');
  await phone.fill('请输入用户名', 'admin');
  await phone.fill('请输入密码', 'kivo1234');
  await phone.fill('请输入图形验证码', handles.captcha()!);
  await phone.press('确定登录');
  expect(phone.route()).toBe('AdminHome');
});

test('a tapped notification opens a product', async () => {
  const phone = await visit('Home');
  const route = JSON.stringify({ path: 'ProductDetail', query: { spuId: 1 } });
  phone.emit('NotificationEvent', { notificationEventType: 'notificationOpened', extras: { route } });
  await phone.pass();
  expect(phone.route()).toBe('ProductDetail');
  expect(sent('getProductDetail')).toMatchObject([{ spuId: 1 }]);
});

test("a poster goes to WeChat's moments: Android's client takes it only from the web", async () => {
  const phone = await visit('ProductDetail');
  for (const name of ['分享', '生成分享海报', '一键发圈']) await phone.press(name);
  const [{ src }] = callsOf(phone, /shareImage/);
  expect(system === 'android' ? await uploaded(src) : src).toBe('file:///cache/view.png');
});

test("nearby shops are asked for with the position, indoors and without Google's services", async () => {
  await visit('ShopList');
  const [first] = sent('getNearbyShopPage');
  expect(first).toMatchObject({ latitude: expect.closeTo(30.254), longitude: expect.closeTo(120.164) });
});

test('the chat uploads a picture and a voice', async () => {
  const phone = await visit('Chat');
  for (const name of ['更多', '照片', '语音']) await phone.press(name);
  await phone.press('按住 说话', 2500);
  const files = await Promise.all(sent('im.chat').map(({ content }) => uploaded(content!)));
  expect(files).toEqual(['file:///cache/photo.jpg', 'file:///documents/voice.aac']);
});

test.each(['Chat', 'History'])('%s catches up and listens again when the user comes back to the app', async (route) => {
  const phone = await visit(route);
  const write = (content: string) => handles.writeChat({ from: CAPTAIN, to: BUYER, content });
  phone.emit('appStateDidChange', { app_state: 'background' });
  handles.closeChatSockets();
  await phone.pass();
  write('在吗');
  await phone.pass();

  phone.emit('appStateDidChange', { app_state: 'active' });
  await phone.pass();
  expect(phone.texts()).toContain('在吗');
  write('到货了');
  await phone.pass();
  expect(phone.texts()).toContain('到货了');
});

test('a socket that was given up while it connected is closed, and a chat gets a new one', async () => {
  const phone = await visit('ProductDetail');
  phone.network.opensIn = 9000;
  await phone.press('客服');
  await phone.pass(10_000);
  expect(handles.closeChatSockets()).toBe(0);
  phone.network.opensIn = 0;
  await phone.press(/重试/);
  expect(phone.texts()).toContain('坏果怎么办');
});

test('a text that waited for a slow socket still has its whole time for the echo', async () => {
  const phone = await visit('ProductDetail');
  phone.network.opensIn = 7000;
  handles.silenceChat(true);
  await phone.press('客服');
  await phone.fill('请输入…', '在吗');
  await phone.press('发送');
  await phone.pass(9000);
  handles.silenceChat(false);
  handles.writeChat({ from: BUYER, to: OWNER, content: '在吗' });
  await phone.pass();
  expect(phone.texts()).toContain('未读');
});

test('a saved video reaches the album', async () => {
  const phone = await visit('VideoDetail');
  await phone.press('下载');
  expect(phone.texts()).toContain('保存视频成功');
  expect(phone.album).toEqual([expect.stringMatching(/^http.*\/videos?\//)]);
});

test('a video that the phone has paused goes on when the user comes back to the app', async () => {
  const phone = await visit('VideoDetail');
  phone.emit('appStateDidChange', { app_state: 'background' });
  phone.calls.length = 0;
  phone.emit('appStateDidChange', { app_state: 'active' });
  expect(callsOf(phone, /player.play/)).toHaveLength(1);
});

test.runIf(system === 'android')('the back key closes a sheet first, then its screen', async () => {
  const phone = await visit('ProductDetail');
  await phone.press('立即购买');
  for (const route of ['ProductDetail', 'Home']) {
    phone.emit('hardwareBackPress', {});
    await phone.pass();
    expect([phone.route(), phone.texts().includes('确认')]).toEqual([route, false]);
  }
});
