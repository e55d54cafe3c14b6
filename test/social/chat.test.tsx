import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, store, UserActions } from '@/shell/store';
import { dealChatTime } from '@/social/chat/dealChatTime';
import { contactPlatform, contactUser } from '@/widgets/navigation/contact';
import { handles } from '../../sandbox/handles';
import {
  BUYER,
  CAPTAIN,
  chooseFiles,
  CLERK,
  fill,
  goBack,
  hold,
  holdClock,
  lastSent,
  openApp,
  OWNER,
  passTime,
  press,
  pressLabelled,
  pull,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../app';
import { askSandbox } from '../server';

const FIELD = '请输入…';
const UNSENT = '消息未发出，请重试';
const RETRY = '加载失败，点击重试';

const write = (from: string, content: string) => act(async () => handles.writeChat({ from, to: BUYER, content }));
const lastWith = (other: string) => handles.chatBetween([BUYER, other])[0];
const chatWith = (userId: number) => act(() => contactUser(userId, { nickname: `用户${userId}` }));

function showApp(state: DocumentVisibilityState) {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  fireEvent(document, new Event('visibilitychange'));
}

async function openChat(userId = 3) {
  await signIn();
  await openApp();
  await chatWith(userId);
  await screen.findByPlaceholderText(FIELD);
  await settle();
}

test.each([
  ['2023-04-07 09:05', '9:05'],
  ['2023-04-06 23:59', '昨天 23:59'],
  ['2023-04-05 21:30', '2023年4月5日 21:30'],
  ['2022-04-07 09:05', '2022年4月7日 9:05'],
])('on 7 April 2023, %s is labelled %s; only a gap above five minutes shows it', (text, label) => {
  holdClock(new Date(2023, 3, 7, 12));
  const time = new Date(text).getTime();
  expect(dealChatTime(time)).toEqual({ timeStr: label, ifShowTime: false });
  expect([300_000, -301_000].map((gap) => dealChatTime(time, time + gap).ifShowTime)).toEqual([false, true]);
});

test('the list waits for the restored user and pages; the count of the personal centre follows it', async () => {
  await signIn();
  store.dispatch(UserActions.updateUserDetail({ coin: 0, chatToken: '' }));
  await openApp('History');
  await press('加载更多');
  await screen.findByText('没有更多了');
  expect(sent('im.chatHistory').map(({ pageNo }) => pageNo)).toEqual([1, 2]);
  expect(screen.queryByText('重要通知')).toBeNull();

  act(() => NavigationService.navigate('Mine'));
  const bell = async () => within(await screen.findByLabelText(/^消息/));
  await (await bell()).findByText('3');
  await pressLabelled(/^消息/);
  await press('丰收姐');
  await screen.findByText('下午两点，在湖滨店');
  expect(handles.closeChatSockets()).toBe(1);
  act(() => NavigationService.navigate('Mine'));
  await (await bell()).findByText('1');

  await write(CLERK, '在吗');
  await pressLabelled(/^消息/);
  await screen.findByText('在吗');
  goBack();
  await (await bell()).findByText('2');
});

test('visitors are led to the sign-in, and a chat without a partner gives way to the list', async () => {
  await openApp('History');
  await waitForRoute('Login');
  await act(() => signIn());
  act(() => NavigationService.navigate('Chat'));
  await waitForRoute('History');
});

test('what comes while page 1 is on its way stands below it, once; pulling brings the rest', async () => {
  await signIn();
  await openApp();
  const page = hold('im.chatPage');
  await chatWith(2);
  await page.asked();
  await write(OWNER, '插一句');
  await write(CLERK, '别人的话');
  await page.release();
  expect(screen.getAllByText(/插一句|别人的话|喜欢就好/).map((one) => one.textContent?.slice(0, 3))).toEqual([
    '喜欢就',
    '插一句',
  ]);
  expect([lastWith(OWNER)?.isRead, lastWith(CLERK)?.isRead]).toEqual([1, 0]);

  for (const oldest of ['发什么快递呀', '你好，脐橙现在甜吗？', '没有更多了']) {
    pull(screen.getByText('插一句'));
    await screen.findByText(oldest);
  }
  const { endTime } = sent('im.chatPage')[0]!;
  expect(sent('im.chatPage')).toMatchObject([1, 2, 3].map((pageNo) => ({ pageNo, endTime })));
});

test('a text that no socket takes comes back, and two taps send it once', async () => {
  await openChat();
  const user = store.getState().user.detail;
  act(() => dispatch(UserActions.updateUserDetail({ ...user, chatToken: 'wrong' })));
  handles.closeChatSockets();
  const field = await fill(FIELD, ' 在吗 ');
  await press('发送');
  await screen.findByText(UNSENT);
  expect(field.value).toBe(' 在吗 ');

  act(() => dispatch(UserActions.updateUserDetail(user)));
  await Promise.all([press('发送'), press('发送')]);
  await screen.findByText('未读');
  expect(field.value).toBe('');
  expect(sent('im.chat')).toMatchObject([{ content: ' 在吗 ', friendId: 9003, nickname: '小禾', serviceName: '' }]);
  expect(screen.getAllByText(/^在吗$|好，晚点发你/)).toHaveLength(2);
});

test('texts without their echo come back in order, and only a tap sends them again', async () => {
  await openChat();
  handles.silenceChat(true);
  for (const text of ['在吗', '有货吗']) {
    const field = await fill(FIELD, text);
    await press('发送');
    expect(field.value).toBe('');
  }
  const field = await fill(FIELD, '？');
  handles.silenceChat(false);
  await write(CLERK, '在吗');
  await passTime(8500);
  screen.getByText(UNSENT);
  expect(field.value).toBe('在吗有货吗？');
  await passTime(60_000);
  expect([sent('im.chat').length, handles.closeChatSockets()]).toEqual([2, 0]);

  await press('发送');
  await screen.findByText('未读');
  expect([field.value, lastWith(CLERK)?.content]).toEqual(['', '在吗有货吗？']);
});

test('a close before the echo gives the text back at once', async () => {
  await openChat();
  handles.silenceChat(true);
  const field = await fill(FIELD, '在吗');
  await press('发送');
  handles.closeChatSockets();
  await passTime(100);
  screen.getByText(UNSENT);
  expect(field.value).toBe('在吗');
});

test('a text that the service has trimmed counts as sent', async () => {
  await openChat();
  handles.silenceChat(true);
  const field = await fill(FIELD, '好的 ');
  await press('发送');
  handles.silenceChat(false);
  await act(async () => handles.writeChat({ from: BUYER, to: CLERK, content: '好的' }));
  await passTime(8500);
  expect([screen.queryByText(UNSENT), field.value]).toEqual([null, '']);
});

test.each([
  ['before', 8100],
  ['after', 1000],
])('a text whose chat was left is back in the input when it fails %s the chat opens again', async (_, away) => {
  await openChat();
  holdClock();
  handles.silenceChat(true);
  await fill(FIELD, '在吗');
  await press('发送');
  goBack();
  await passTime(away);
  await chatWith(3);
  await passTime(8600 - away);
  screen.getByText(UNSENT);
  await screen.findByDisplayValue('在吗');
});

test.each([
  ['its own', () => chatWith(4), 0],
  ["the list's", () => (act(() => NavigationService.navigate('History')), press('丰收姐')), 1],
])('an echo that comes on %s socket after the chat has closed still counts', async (_, open, sockets) => {
  await signIn();
  await openApp();
  await open();
  const echo = hold('im.chat');
  await fill(FIELD, '再见');
  await press('发送');
  goBack();
  await passTime(1000);
  expect(screen.queryByText(UNSENT)).toBeNull();
  await echo.release();
  await passTime(7500);
  expect(screen.queryByText(UNSENT)).toBeNull();
  expect([lastWith(CAPTAIN)?.content, handles.closeChatSockets()]).toEqual(['再见', sockets]);
});

test('a page that never comes offers its retry, which brings it above the displayed ones', async () => {
  await openChat(2);
  await press('查看更早的消息');
  await screen.findByText('发什么快递呀');
  handles.silenceChat(true);
  await press('查看更早的消息');
  await passTime(8500);
  handles.silenceChat(false);
  await write(OWNER, '错过的话');
  await press(RETRY);
  await screen.findByText('你好，脐橙现在甜吗？');
  expect(screen.getAllByText(/^(你好，脐橙|发什么快递|喜欢就好|错过的话)/).map((one) => one.textContent[0])).toEqual([
    ...'你发喜错',
  ]);
  expect(sent('im.chatPage').map(({ pageNo }) => pageNo)).toEqual([1, 2, 3, 1, 3]);
});

test('a list that never comes offers its retry', async () => {
  await signIn();
  handles.silenceChat(true);
  await openApp('History');
  await passTime(8500);
  handles.silenceChat(false);
  await press(RETRY);
  await screen.findByText('丰收姐');
});

test.each([
  ['closed', () => handles.closeChatSockets()],
  ['dead, but reads open', () => hold('im.ping')],
])('back in the app, a chat whose socket is %s gets a new one', async (_, breakSocket) => {
  await openChat();
  showApp('hidden');
  breakSocket();
  await settle();
  showApp('visible');
  await passTime(8500);
  expect(sent('im.chatPage')).toHaveLength(2);
  await write(CLERK, '回来啦');
  await screen.findByText('回来啦');
});

test('a phone whose clock is slow keeps what it displays when the chat gets a new socket', async () => {
  await openChat();
  await write(CLERK, '快到了');
  await screen.findByText('快到了');
  vi.setSystemTime(Date.now() - 60_000);
  showApp('hidden');
  handles.closeChatSockets();
  await settle();
  showApp('visible');
  await passTime(1000);
  expect(sent('im.chatPage')).toHaveLength(2);
  screen.getByText('快到了');
});

test.each([
  ['another screen', () => act(() => NavigationService.navigate('Collection')), goBack],
  ['another app', () => showApp('hidden'), () => showApp('visible')],
])('under %s a message stays unread, and reloads nothing', async (_, cover, uncover) => {
  await openChat();
  cover();
  await passTime(1000);
  const calls = handles.requests().length;
  await write(CLERK, '看到了吗');
  await settle();
  expect([lastWith(CLERK)?.isRead, handles.requests().length]).toEqual([0, calls]);
  uncover();
  await waitFor(() => expect(lastWith(CLERK)?.isRead).toBe(1));
});

test('a chat goes on when the list that lent it the socket closes', async () => {
  await openChat();
  act(() => NavigationService.navigate('History'));
  await press('丰收姐');
  await screen.findByText('下午两点，在湖滨店');
  await passTime(1000);
  await write(CAPTAIN, '还有一件事');
  await screen.findByText('还有一件事');
  expect(screen.queryByText('好，晚点发你')).toBeNull();
  expect(handles.closeChatSockets()).toBe(1);
});

test('a quiet socket is pinged, a dead one is closed, and none opens by itself', async () => {
  await openChat();
  await passTime(65_000);
  expect(sent('im.ping')).toHaveLength(2);
  handles.silenceChat(true);
  await passTime(700_000);
  expect(handles.closeChatSockets()).toBe(0);
});

test('a picture reaches the partner it was meant for, though the chat has turned to another', async () => {
  await openChat();
  let arrive = () => {};
  const upload = new Promise<void>((resolve) => (arrive = resolve));
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) =>
    url.includes('upload')
      ? upload.then(() => Response.json({ code: '000000', value: 'a.png' }))
      : askSandbox(url, init),
  );
  await pressLabelled('更多');
  await press('照片');
  await chooseFiles(new File(['x'], 'a.png'));
  await screen.findByText('图片上传中');
  await act(() => contactPlatform());
  await screen.findByText('积分可以怎么用？');
  arrive();
  await waitFor(() => expect(lastWith(CLERK)).toMatchObject({ type: 'image', content: 'a.png' }));
  expect(screen.queryByLabelText('图片消息')).toBeNull();
  expect(screen.queryByText('店铺')).toBeNull();
  expect(handles.closeChatSockets()).toBe(1);
});

/** A browser with a microphone; returns how many of its tracks are on. */
function plugMicrophone({ refused = false } = {}) {
  let on = 0;
  async function getUserMedia() {
    if (refused) throw new DOMException('', 'NotAllowedError');
    on++;
    return { getTracks: () => [{ stop: () => on-- }] };
  }
  vi.stubGlobal('navigator', Object.create(navigator, { mediaDevices: { value: { getUserMedia } } }));
  vi.stubGlobal(
    'MediaRecorder',
    class {
      ondataavailable = (_: { data: Blob }) => {};
      start() {}
      stop = () => this.ondataavailable({ data: new Blob(['voice']) });
    },
  );
  return () => on;
}
async function holdButton(ms: number) {
  const button = (await screen.findByText('按住 说话')).parentElement!;
  fireEvent.mouseDown(button);
  await passTime(ms);
  return () => fireEvent.mouseUp(button);
}

test('a recording ends at a minute; the next starts at 0, and leaving frees the microphone', async () => {
  await openChat();
  const tracksOn = plugMicrophone();
  await pressLabelled('语音');
  const release = await holdButton(61_000);
  await screen.findByText('语音消息过长');
  await screen.findByLabelText('语音消息 60秒');
  release();
  await press('确定');

  (await holdButton(300))();
  await screen.findByText('说话时间太短');
  await holdButton(3000);
  expect(tracksOn()).toBe(1);
  goBack();
  await passTime(2000);
  expect(tracksOn()).toBe(0);
  fireEvent.mouseUp(document.body);
  expect(sent('im.chat')).toMatchObject([{ type: 'voice', duration: 60_000 }]);
});

test('a recording without its echo says so, and is not sent again', async () => {
  await openChat();
  plugMicrophone();
  await pressLabelled('语音');
  handles.silenceChat(true);
  (await holdButton(2500))();
  await waitFor(() => expect(sent('im.chat')).toHaveLength(1));
  await passTime(8500);
  screen.getByText(UNSENT);
  expect([sent('im.chat').length, handles.closeChatSockets()]).toEqual([1, 0]);
});

test('without the microphone nothing is recorded, until the settings allow it', async () => {
  await openChat();
  plugMicrophone({ refused: true });
  await pressLabelled('语音');
  await press('稍后再说');
  const button = screen.getByText('按住 说话');
  fireEvent.mouseDown(button);
  fireEvent.mouseUp(button);
  await screen.findByText('请允许使用麦克风');
  await screen.findByText('说话时间太短');
  expect(sent('im.chat')).toEqual([]);

  await press('确定');
  plugMicrophone();
  await passTime(1000);
  (await holdButton(2500))();
  await screen.findByLabelText('语音消息 2秒');
});

test('who leaves while their partner is looked up gets no chat', async () => {
  await signIn();
  await openApp('HomePage', { userId: 2 });
  await screen.findByText('三百亩果园', { exact: false });
  const lookUp = hold('getNormalMsgUser');
  await press('发消息');
  goBack();
  await lookUp.release();
  await settle();
  expect(NavigationService.current()).toBe('Home');
});

test("a shop's people read its notices by catalogue, and follow their buttons", async () => {
  await signIn(OWNER);
  await openApp('History');
  await press('店铺通知');
  await screen.findAllByText('商品审核通过');
  await press('订单通知');
  await screen.findAllByText('您有新的订单');
  expect(screen.queryByText('商品审核通过')).toBeNull();
  expect(lastSent('getShopAnnouncementPage')).toEqual({ catalog: 1, pageNo: 1, pageSize: 10 });
  await press('查看商品');
  await waitForRoute('ProductDetail');
});
