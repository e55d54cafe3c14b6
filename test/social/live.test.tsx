import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { request } from '@/platform/permissionRequest';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { handles } from '../../sandbox/handles';
import { pushFrame } from '../../sandbox/world/social/chat/service';
import { channelService, liveToken } from '../../sandbox/world/social/live/channels';
import {
  CAPTAIN,
  enter,
  fill,
  goBack,
  hold,
  holdClock,
  lastSent,
  openApp,
  passTime,
  press,
  pressLabelled,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../app';

const FIELD = '说点什么...';
const comment = (content: string, type = 'COMMENT') => JSON.stringify({ type, content, nickname: '路人', time: 1 });

// Pictures are the browser journey's matter.
beforeEach(() => {
  for (const name of ['camera', 'microphone', 'location'] as const) vi.spyOn(request, name).mockResolvedValue(true);
  const none = () => [];
  vi.stubGlobal(
    'MediaStream',
    class extends MediaStream {
      override getTracks = none;
      override getVideoTracks = none;
      override getAudioTracks = none;
    },
  );
  vi.stubGlobal(
    'RTCPeerConnection',
    class {
      addTransceiver() {}
      setLocalDescription() {}
      close() {}
    },
  );
});

/** Somebody else in the channel of room 1. */
function otherMember(broadcaster: boolean) {
  const heard: string[] = [];
  const connection = channelService({ token: liveToken(1, broadcaster), channel: '1', uid: '77' })!({
    send: (signal) => void heard.push(...[JSON.parse(signal).text ?? []].flat()),
    close() {},
  });
  return { heard, say: (text: string) => act(async () => connection.message(JSON.stringify({ streamId: 3, text }))) };
}

test('a viewer sees each comment once, and the own only when it comes back', async () => {
  await signIn();
  const anchor = otherMember(true);
  await api.sendRoomMessage({ roomId: 1, messageType: 'COMMENT', message: comment('来得正巧') });
  const detail = hold('getRoomDetail');
  await openApp('Room', { id: 1 });
  await waitFor(() => expect(handles.inChannel(1)).toEqual([77, 1]));
  for (const text of [comment('来得正巧'), '', '{broken', comment('看不见', 'GIFT')]) await anchor.say(text);
  await detail.release();
  expect(screen.getAllByText(/来得正巧|看不见/)).toHaveLength(1);
  screen.getByText(/^系统提示/);

  holdClock(1_700_000_000_000);
  await enter(FIELD, ' 好看');
  await passTime(50);
  const message = '{"type":"COMMENT","content":" 好看","nickname":"小禾","time":1700000000000,"feature":""}';
  const fields = { anchorUserId: 4, msgUserId: 9004, roomId: 1, messageType: 'COMMENT', message };
  expect(lastSent('sendRoomMessage')).toEqual(fields);
  expect(screen.queryByText('好看')).toBeNull();
  await anchor.say(message);
  await screen.findByText('好看');
});

test('a room that is left or changed while it starts stays out of its channel', async () => {
  await signIn();
  const token = hold('getLiveToken');
  await openApp('Room', { id: 1 });
  await token.asked();
  act(() => NavigationService.navigate('Room', { id: 2 }));
  await token.release();
  await screen.findByText('跟着茶农喝一杯今年的新茶');
  await waitFor(() => expect([1, 2].map(handles.inChannel)).toEqual([[], [1]]));
  await pressLabelled('关闭直播间');
  await waitFor(() => expect(handles.inChannel(2)).toEqual([]));
});

test('the panels: rankings by tab, and goods to search, put into the cart and open', async () => {
  await signIn();
  await openApp('Room', { id: 1 });
  await pressLabelled('主播榜单');
  await screen.findByText('支持');
  await press('人气榜');
  await screen.findByText('距离上一名还差2热度');
  expect(sent('getAnchorRank')).toEqual([{ type: 0 }, { type: 1 }]);

  await pressLabelled('礼物');
  await enter('搜索', '秋月梨');
  await waitFor(() => expect(screen.getAllByText('去抢购')).toHaveLength(1));
  expect(sent('getRoomSpuList')).toEqual([{ roomId: '1' }, { roomId: '1', title: '秋月梨' }]);
  await pressLabelled('加入购物车');
  await press('确定');
  expect(sent('addToShoppingCart')).toHaveLength(1);
  await press('去抢购');
  await waitForRoute('ProductDetail');
});

test('the anchor relays comments unchanged, records once, and takes the heartbeat along when closing', async () => {
  await signIn(CAPTAIN);
  const viewer = otherMember(false);
  await openApp('AnchorRoom', { id: 1 });
  await press('离开直播间');
  await press('加入直播间');
  await screen.findByText('离开直播间');
  const spaced = '{ "type": "COMMENT", "content": "你好" }';
  for (const data of [comment('公告', 'SYSTEM'), '{broken', spaced]) pushFrame(9004, { type: 'LIVE', data });
  await settle();
  expect(viewer.heard).toEqual([spaced]);
  expect(sent('getLiveToken')).toHaveLength(2);
  expect(sent('startRecord')).toEqual([{ cname: '1', roomId: '1' }]);

  await passTime(31_000);
  goBack();
  await passTime(60_000);
  expect(sent('im.ping')).toHaveLength(1);
  expect([handles.inChannel(1), handles.closeChatSockets()]).toEqual([[77], 0]);
});

test('comments go on after the socket has dropped; the back control ends channel and socket', async () => {
  await signIn(CAPTAIN);
  const viewer = otherMember(false);
  await openApp('AnchorRoom', { id: 1 });
  await screen.findByText('离开直播间');
  for (const data of [comment('一'), comment('二')]) {
    expect(handles.closeChatSockets()).toBe(1);
    await passTime(1500);
    pushFrame(9004, { type: 'LIVE', data });
    await waitFor(() => expect(viewer.heard.at(-1)).toBe(data));
  }

  handles.closeChatSockets();
  await pressLabelled('返回');
  await waitForRoute('Home');
  await passTime(20_000);
  expect([handles.inChannel(1), handles.closeChatSockets()]).toEqual([[77], 0]);
});

test('two taps start one room, which stands first in the list until it closes', async () => {
  await signIn(CAPTAIN);
  await openApp('LiveRoomList');
  await press('主播');
  await fill('直播间标题', '跨年专场');
  await settle();
  holdClock(new Date(2021, 11, 31, 23, 55));
  const start = screen.getByText('开始带货直播');
  fireEvent.click(start);
  fireEvent.click(start);
  await waitForRoute('AnchorRoom');
  const times = { startTime: '2022-1-1 0:6:0', endTime: '2022-1-1 22:55:0' };
  expect(sent('editRoom')).toMatchObject([{ name: '跨年专场', anchorUserId: 4, ...times }]);
  const first = async () => (await api.getRoomPage({ pageNo: 1, pageSize: 10 })).data[0]?.name;
  expect(await first()).toBe('跨年专场');

  await screen.findByText('离开直播间');
  goBack();
  await passTime(1000);
  expect(await first()).not.toBe('跨年专场');
  expect(await api.getAnchorHome({ userId: 4 })).toMatchObject({ isLive: false });
});

test('who is no anchor is led to the rights instead', async () => {
  await signIn();
  await openApp('OpenRoom');
  await press('开始带货直播');
  await waitForRoute('Authority');
  expect(sent('editRoom')).toEqual([]);
});

test('an anchor who taps before the identity has come goes live all the same', async () => {
  await signIn(CAPTAIN);
  const late = hold('getUserIdentity');
  await openApp('OpenRoom');
  await late.asked();
  await press('开始带货直播');
  await waitForRoute('AnchorRoom');
});
