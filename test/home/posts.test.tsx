import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { BlogPost } from '@/shell/api/app/blog';
import { NavigationService } from '@/shell/navigation/service';
import { placePosts } from '@/widgets/posts/placePosts';
import { handles } from '../../sandbox/handles';
import {
  enter,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  press,
  pressLabelled,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../app';

const STRAWBERRIES = '冬天的第一盒草莓，甜到不用蘸奶油';
const FIELD = '爱评论的人运气都不差～';

test('posts go to the column with the shorter covers; without a readable height they are square', () => {
  const features = ['{"height":150}', '', '{"height":0}', '{broken', '{"height":75}'];
  const posts = features.map((feature, index) => ({ id: index + 1, feature }) as BlogPost);
  const { cards } = placePosts([{} as BlogPost, ...posts], 442);
  expect(cards.map(({ left, top, coverHeight }) => [left, top, coverHeight])).toEqual([
    [14, 0, 300],
    [228, 0, 200],
    [228, 304, 200],
    [14, 404, 200],
    [228, 608, 150],
  ]);
});

test('the feed loads without its tags, and one like is under way at a time', async () => {
  await signIn();
  handles.next({ endpoint: 'getAllTagCategoryList', value: null });
  await openApp('Browse');
  const like = hold('editBlogGoods');
  await pressLabelled(`点赞 ${STRAWBERRIES}`);
  await pressLabelled(/^点赞 听到开罐头/);
  await like.release();
  expect(sent('editBlogGoods')).toEqual([{ id: '1' }]);
  expect(screen.getByLabelText(`取消点赞 ${STRAWBERRIES}`).textContent).toBe('87');
});

test('a like that was given on a video shows in the feed', async () => {
  await signIn();
  await openApp('Browse');
  await press('听到开罐头的声音，三秒到达现场');
  await waitFor(() => expect(videos()).toHaveLength(3));
  fireEvent.click(front().getByLabelText('点赞'));
  await screen.findByText('点赞成功');
  await goBack();
  await screen.findByLabelText(/^取消点赞 听到开罐头/);
});

test('a typed text goes along with a change of category, and on to an opened video', async () => {
  await openApp('Browse');
  await fill('请搜索', '罐头');
  await press('萌宠');
  await waitFor(() =>
    expect(lastSent('getBlogPage')).toEqual({ pageNo: 1, pageSize: 10, firstTagId: 50, title: '罐头' }),
  );
  await press('听到开罐头的声音，三秒到达现场');
  await waitFor(() =>
    expect(lastSent('getBlogPage')).toMatchObject({ id: 2, type: 1, secondTagId: 51, title: '罐头' }),
  );
});

test('the back key closes the menu of tags, but not from a screen above it', async () => {
  await openApp('Browse');
  const toggle = await screen.findByLabelText('全部标签');
  const openAfterBackKey = () => {
    fireEvent.keyDown(window, { key: 'Escape' });
    return toggle.getAttribute('aria-expanded');
  };
  fireEvent.click(toggle);
  act(() => NavigationService.navigate('Help'));
  expect(openAfterBackKey()).toBe('true');
  goBack();
  expect(openAfterBackKey()).toBe('false');
});

test('an answer to a reply stays in its thread, and later pages repeat nothing that is displayed', async () => {
  await signIn();
  await openApp('BrowseDetail', { id: 1 });
  await enter(FIELD, '');
  await screen.findByText('请输入评论');
  await press('展开22条回复');
  await screen.findByText('展开13条回复');

  fireEvent.click(screen.getAllByText('就是挂着的那个链接，点进去就有')[0]!);
  await press('回复');
  const field = await screen.findByPlaceholderText<HTMLInputElement>(/^回复@/);
  const toName = field.placeholder.slice(3);
  await enter(field.placeholder, '找到了');
  await press('展开12条回复');
  const { feature, ...answer } = lastSent<{ feature: string }>('editCommonComment')!;
  expect(answer).toMatchObject({ content: '找到了', rid: 100_000, pid: 100_001 });
  expect(JSON.parse(feature)).toEqual({ toName, toContent: '就是挂着的那个链接，点进去就有' });
  await settle();
  fireEvent.click(screen.getAllByText('展开2条回复')[0]!);
  await settle();
  expect(lastSent('getCommonCommentPage')).toEqual({ relateId: 1, rid: 100_000, pageNo: 3, pageSize: 10 });
  expect(screen.getAllByText('找到了')).toHaveLength(1);
});

const videos = () => [...document.querySelectorAll('video')];
const front = () => within(videos()[1]!.closest<HTMLElement>('[style*="top"]')!);
const swipe = (key: 'ArrowUp' | 'ArrowDown') => fireEvent.keyDown(videos()[1]!, { key });

test('videos page on at the third from the last; only the one in front plays, and none behind a product', async () => {
  await openApp('BrowseVideoDetail', { id: 2 });
  const playing = () => videos().map(({ paused }) => !paused);
  await waitFor(() => expect(playing()).toEqual([false, true, false]));
  for (let step = 0; step < 7; step++) swipe('ArrowDown');
  expect(sent('getBlogPage')).toHaveLength(1);
  swipe('ArrowDown');
  await waitFor(() => expect(lastSent('getBlogPage')).toEqual({ ...sent('getBlogPage')[0], pageNo: 2 }));
  expect(playing()).toEqual([false, true, false]);

  fireEvent.click(front().getAllByText(/^¥/)[0]!);
  await waitForRoute('ProductDetail');
  expect(playing()).not.toContain(true);
  await goBack();
  expect(playing()).toEqual([false, true, false]);
});

test('when the first page fails the opened video plays alone; another id opens that video', async () => {
  await signIn();
  handles.next({ endpoint: 'getBlogPage', code: '000001', message: '稍后再试' });
  await openApp('BrowseVideoDetail', { id: 3 });
  await waitFor(() => expect(screen.getAllByText(/^三分钟搭好帐篷/)).toHaveLength(3));
  fireEvent.click(front().getByLabelText('关注'));
  await waitFor(() => expect(screen.queryByLabelText('关注')).toBeNull());

  act(() => NavigationService.navigate('BrowseVideoDetail', { id: 2 }));
  await screen.findByText(/^听到开罐头/);
  fireEvent.click(front().getByText('留下你的精彩评论吧'));
  await screen.findByText('共5条评论');
  await enter(FIELD, '太可爱了');
  await screen.findByText('共6条评论');
  expect(lastSent('editCommonComment')).toMatchObject({ relateId: 2, rid: 0, pid: 0 });
});
