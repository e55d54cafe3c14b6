import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage } = openBrowser();

const plays = (page: Page) =>
  page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some((video) => !video.paused && video.currentTime > 0.2),
  );

test('a video recorded from the post editor stands on the home page of its author, and plays', async () => {
  const page = await openPage('/BrowsePut', { user: '13800000003', permissions: ['camera', 'microphone'] });
  const { press, fill, see } = handsOn(page);
  await press('添加图片或视频');
  await press('拍摄视频');
  await plays(page);
  const camera = await page.evaluateHandle(() => document.querySelector('video')!.srcObject as MediaStream);
  await press('摄像');
  await page.waitForTimeout(1500);
  await press('停止');
  await see('删除视频');
  expect(await camera.evaluate((stream) => stream.active)).toBe(false);
  await fill('填写标题会有更多赞哦～（必填）', '我的第一条视频');
  await press('发布');
  await see('发布成功');

  await page.goto('/HomePage');
  await press(/^我的第一条视频/);
  await plays(page);
});

test('a short video is downloaded, and plays on through a full screen that is drawn turned', async () => {
  const page = await openPage('/VideoList', { user: null });
  const { press, see } = handsOn(page);
  await press(/^从枝头到餐桌/);
  await plays(page);
  const [download] = await Promise.all([page.waitForEvent('download'), press('下载')]);
  expect(download.suggestedFilename()).toMatch(/^kivo-\d+\.mp4$/);
  await see('保存视频成功');
  await press('确认');

  await press('全屏');
  const video = page.locator('video');
  expect(await video.boundingBox()).toEqual({ x: 0, y: 0, ...page.viewportSize() });
  await press('暂停');
  await page.getByRole('slider').click();
  expect(await video.evaluate((it: HTMLVideoElement) => it.currentTime / it.duration)).toBeCloseTo(0.5, 1);
  await page.goBack();
  await see('为你推荐');
});
