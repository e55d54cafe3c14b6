import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();
const patiently = { timeout: 30_000 };

/** The kinds of track that a page receives while its picture runs. */
const playing = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')]
      .filter((video) => video.videoWidth > 0 && !video.paused)
      .flatMap((video) => (video.srcObject as MediaStream).getTracks())
      .flatMap(({ kind, muted }) => (muted ? [] : kind))
      .sort(),
  );

async function comment(page: Page, text: string) {
  const field = page.getByPlaceholder('说点什么...');
  await field.fill(text);
  await field.press('Enter');
  await expect.poll(() => field.inputValue(), patiently).toBe('');
}

test('an anchor goes live, and two viewers watch and comment', async () => {
  const anchor = await openPage('/LiveRoomList', { user: '13800000004', permissions: ['camera', 'microphone'] });
  const host = handsOn(anchor);
  await host.press('开直播');
  await anchor.getByLabel('直播间标题').fill('今晚上新');
  await anchor.evaluate(() => {
    const ask = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    const tracks: MediaStreamTrack[] = [];
    navigator.mediaDevices.getUserMedia = (wish) => ask(wish).then((got) => (tracks.push(...got.getTracks()), got));
    Object.assign(window, { devicesOn: () => tracks.filter(({ readyState }) => readyState === 'live').length });
  });
  await host.press('开始带货直播');
  await host.see('离开直播间');

  const viewers: Page[] = [];
  for (const user of ['13800000001', '13800000003']) {
    const page = await openPage('/LiveRoomList', { user });
    await handsOn(page).press(/今晚上新/);
    viewers.push(page);
  }
  const [first, second] = viewers as [Page, Page];
  const allSee = (tracks: string[]) =>
    Promise.all(viewers.map((page) => expect.poll(() => playing(page), patiently).toEqual(tracks)));
  await allSee(['audio', 'video']);
  await comment(first, '主播好');

  await host.press('前置摄像头');
  await host.see('后置摄像头');
  await host.press('离开直播间');
  await allSee([]);
  await comment(second, '人呢');
  await host.press('加入直播间');
  await allSee(['audio', 'video']);
  await comment(second, '回来了');
  for (const page of viewers)
    await expect
      .poll(() => page.getByRole('log').innerText(), patiently)
      .toMatch(/骗。\s+12\s+小禾 主播好\s+12\s+阿满 回来了$/);
  expect(await handle('requests', 'startRecord')).toHaveLength(1);

  await host.press('返回');
  await allSee([]);
  await expect.poll(() => anchor.evaluate('devicesOn()'), patiently).toBe(0);
});
