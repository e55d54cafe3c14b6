import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import * as orientation from '@/platform/orientation';
import { simulation } from '@/platform/wechat.web';
import { NavigationService } from '@/shell/navigation/service';
import { sharePath } from '@/social/video/OnePost/sharePath';
import { enter, goBack, hold, lastSent, openApp, press, pressLabelled, signIn, waitForRoute } from '../app';

test('chip and search narrow the videos together; a closed search narrows nothing', async () => {
  await openApp('VideoList');
  await screen.findByText('好东西，在产地');
  expect(lastSent('getVideoPage')).toEqual({ pageNo: 1, pageSize: 10 });
  await press('产品介绍');
  await pressLabelled('搜索');
  await enter('请输入搜索关键词', '大米');
  await screen.findByText('五常大米怎么煮才香');
  expect(lastSent('getVideoPage')).toMatchObject({ catalog: 'PRODUCT', title: '大米' });
  await pressLabelled('搜索');
  await screen.findByText(/^不粘锅实测/);
  expect(screen.queryByText('好东西，在产地')).toBeNull();
});

test.each([
  ['the toggle', () => pressLabelled('退出全屏'), 'VideoDetail'],
  ['the back control', () => pressLabelled('返回'), 'VideoDetail'],
  ['the back key', () => fireEvent.keyDown(window, { key: 'Escape' }), 'VideoDetail'],
  ['another screen', () => act(() => NavigationService.navigate('VideoList')), 'VideoList'],
  ['closing the screen', goBack, 'Home'],
])('full screen ends by %s', async (_, leave, route) => {
  const turn = vi.spyOn(orientation, 'setLandscape');
  await openApp('VideoDetail', { id: 1 });
  await pressLabelled('全屏');
  await leave();
  await waitFor(() => expect(turn.mock.calls).toEqual([[true], [false]]));
  await waitForRoute(route);
});

test('a video without a file has no download, but a way back', async () => {
  await openApp('VideoDetail', { id: 14 });
  await screen.findByText('春茶品鉴会预告');
  expect(screen.queryByText('下载')).toBeNull();
  await pressLabelled('返回');
  await waitForRoute('Home');
});

test('without a camera the recorder says so, stays open and hands nothing back', async () => {
  const returnData = vi.fn();
  await openApp();
  act(() => NavigationService.navigate('VideoUpload', { returnData }));
  await press('摄像');
  await screen.findByText('无法录制，请检查相机权限');
  await press('停止');
  await screen.findByText('摄像');
  expect(returnData).not.toHaveBeenCalled();
});

test.each([
  [{ type: 0, spuId: 12 }, 'A1', '/pages/home/productDetail?spuId=12&inviteCode=A1'],
  [{ type: 0, spuId: 12 }, undefined, '/pages/home/productDetail?spuId=12'],
  [{ type: 5, spuId: 12 }, 'A1', '/pages/home/index?inviteCode=A1'],
  [{ type: 0, spuId: null }, undefined, 'pages/home/index'],
])('the card of %j with the code %s', (material, code, path) => expect(sharePath(material, code)).toBe(path));

test('a card carries the invitation code; the poster is that of the material asked for last', async () => {
  await signIn();
  await openApp('OnePost');
  simulation.answer = 'shared';
  fireEvent.click((await screen.findAllByLabelText('分享到微信'))[0]!);
  await waitFor(() =>
    expect(simulation.shared).toMatchObject([{ path: '/pages/home/productDetail?spuId=2&inviteCode=KIVO01' }]),
  );

  const first = hold('createProductShareQrcode', { value: 'FIRST' });
  const second = hold('getInviteQrcode', { value: 'SECOND' });
  for (const button of screen.getAllByText('生成海报').slice(0, 2)) fireEvent.click(button);
  await second.release();
  await first.release();
  expect((await screen.findByRole('dialog')).innerHTML.match(/FIRST|SECOND/)?.[0]).toBe('SECOND');
});
