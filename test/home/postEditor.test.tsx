import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { readDraft, requestOf, roomForPictures, takesVideo } from '@/home/editor/BrowsePut/draft';
import { api } from '@/shell/api';
import { handles } from '../../sandbox/handles';
import {
  enter,
  fill,
  hold,
  lastSent,
  openApp,
  passTime,
  press,
  pressLabelled,
  sent,
  signIn,
  waitForRoute,
} from '../app';

const TITLE = '填写标题会有更多赞哦～（必填）';
const clip = { url: 'v.mp4', info: { duration: 7, naturalSize: { width: 1920, height: 1080 } } };

test.each([
  [0, undefined, undefined, 9, true, {}],
  [2, undefined, { width: 1000, height: 1500 }, 7, false, { height: 150 }],
  [0, clip, undefined, 1, false, { height: 56.25, duration: 7 }],
  [1, clip, { width: 10, height: 10 }, 0, false, { height: 100, duration: 7 }],
  [0, { url: 'v.mp4' }, undefined, 1, false, {}],
])('%i pictures and the video %j', (count, video, coverSize, room, videoOffered, feature) => {
  const draft = { ...readDraft(null), pictures: Array<string>(count).fill('p.png'), video };
  expect([roomForPictures(draft), takesVideo(draft)]).toEqual([room, videoOffered]);
  expect(JSON.parse(requestOf(draft, 0, coverSize).feature!)).toEqual(feature);
});

test('the fields wait for the draft, which is published once, with its place, although its cover has no size', async () => {
  await signIn();
  const place = { mergerName: '西湖', address: '龙井路1号', latitude: 30.2, longitude: 120.1 };
  const content = { type: 0, firstTagId: 10, secondTagId: 11, imageList: 'a.png,b.png', ...place };
  await api.editBlog({ ...content, auditStatus: 3, spuIds: [1, 2, 3], feature: '{"cityName":"杭州市"}' });
  const draft = hold('getBlogDraft');
  await openApp('BrowsePut');
  await draft.asked();
  expect(screen.queryByPlaceholderText(TITLE)).toBeNull();
  await draft.release();

  await fill(TITLE, '  ');
  await press('发布');
  await screen.findByText('请填写标题');
  await fill(TITLE, '湖边的下午');
  await pressLabelled(/^删除商品 丹东/);
  await press('发布');
  // What is typed from now on would not be published.
  await screen.findByLabelText('加载中');
  await press('发布');
  await passTime(5000);
  await screen.findByText('发布成功');
  expect(sent('editBlog').slice(1)).toMatchObject([
    { ...content, id: expect.any(Number), auditStatus: 0, spuIds: [1, 3], feature: '{"cityName":"杭州市"}' },
  ]);
});

test("a draft that couldn't be loaded can't be overwritten", async () => {
  await signIn();
  await api.editBlog({ type: 0, firstTagId: 0, secondTagId: 0, auditStatus: 3, title: '写了一半', spuIds: [] });
  handles.next({ endpoint: 'getBlogDraft', code: '000001', message: '忙' });
  await openApp('BrowsePut');
  await press('确定');
  expect(screen.queryByText('保存并退出')).toBeNull();
  await press('加载失败，点击重试');
  await screen.findByDisplayValue('写了一半');
});

test('a tag and up to three products are picked; those chosen stay chosen through a search', async () => {
  await signIn();
  await openApp('BrowsePut');
  await press('发布');
  await press('添加标签');
  await press('萌宠');
  await press('#猫咪日常');
  await waitForRoute('BrowsePut');

  await press('添加商品');
  const add = async () => fireEvent.click((await screen.findAllByText('添加'))[0]!);
  await add();
  await add();
  await enter('请输入搜索关键词', '猫');
  await waitFor(() => expect(lastSent('getSpuPage')).toMatchObject({ name: '猫' }));
  await add();
  await add();
  await screen.findByText('不能超过三件');
  await press('确认添加（3）');
  await press('保存并退出');
  await screen.findByText('保存草稿成功');
  expect(sent('editBlog')).toMatchObject([{ auditStatus: 3, firstTagId: 50, secondTagId: 51, spuIds: { length: 3 } }]);
});
