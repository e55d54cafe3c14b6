import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AppRoot } from '@/root/AppRoot';
import { storage } from '@/shell/storage';
import { formatTime } from '@/widgets/data';
import { handles } from '../../sandbox/handles';
import { activities } from '../../sandbox/world/catalogue/activities';
import { banners } from '../../sandbox/world/home/banners';
import { holdClock, openApp, passTime, pressRole, pull, sent, waitForRoute } from '../app';

const stored = (key: string) => storage.find({ key });
const feedQueries = () =>
  sent('getSpuPage').map(({ tag, pageNo, sortKey, sortType }) => [tag, pageNo, sortKey, sortType]);

test('the first start shows the advertisement, asks for consent, and doesn’t do so again', async () => {
  const { unmount } = render(<AppRoot />);
  const ad = await screen.findByRole('button', { name: '进入首页' });
  expect(screen.queryByRole('tab', { name: /购物车/ })).toBeNull();
  fireEvent.click(ad);
  expect(await screen.findByText('用户协议及隐私政策')).toBeTruthy();
  expect(screen.queryByRole('button', { name: '进入首页' })).toBeNull();
  fireEvent.click(screen.getByRole('link', { name: '《隐私政策》' }));
  await screen.findByText('隐私政策');
  fireEvent.click(screen.getAllByRole('button', { name: '关闭' })[0]!);
  await pressRole('不同意');
  await waitFor(async () => expect(await stored('agreement')).toBe(0));
  expect(await stored('appAd')).toBe('2234');
  unmount();

  const second = render(<AppRoot />);
  await screen.findByText('用户协议及隐私政策');
  await pressRole('同意');
  await waitFor(async () => expect(await stored('agreement')).toBe(1));
  second.unmount();

  banners().reverse();
  render(<AppRoot />);
  expect(await screen.findByRole('button', { name: '尝尝今天的鲜果' })).toBeTruthy();
});

test('the consent is asked for on the page to which the advertisement leads', async () => {
  banners().reverse();
  render(<AppRoot />);
  fireEvent.click(await screen.findByRole('button', { name: '尝尝今天的鲜果' }));
  await waitForRoute('Zone');
  await screen.findByText('用户协议及隐私政策');
  await pressRole('同意');
  await waitFor(() => expect(screen.queryByText('用户协议及隐私政策')).toBeNull());
});

test('without a network the tab opens all the same, and a pull brings the shop', async () => {
  for (const endpoint of ['getHomeInfo', 'getFlashSaleActivity']) handles.next({ endpoint, status: 502, body: '' });
  await openApp();
  await screen.findByText('加载失败，点击重试');
  fireEvent.click(await screen.findByRole('button', { name: '确定' }));
  expect(screen.getByRole('tab', { name: /购物车/ })).toBeTruthy();
  pull(await screen.findByText('加载失败，点击重试'));
  expect(await screen.findByText('推荐你喜欢')).toBeTruthy();
  expect(await stored('appAd')).toBe('2234');
});

test('tags and order start the feed afresh, a pull keeps them', async () => {
  await openApp();
  const price = await screen.findByRole('button', { name: '价格' });
  await waitFor(() => expect(feedQueries()).toHaveLength(1));
  for (const name of ['价格', '价格', '销量', '热门', '热门', '送礼', '销量']) fireEvent.click(screen.getByText(name));
  pull(price);
  await waitFor(() =>
    expect(feedQueries()).toEqual([
      [null, 1, undefined, undefined],
      [null, 1, 'min_price', 'desc'],
      [null, 1, 'min_price', 'asc'],
      [null, 1, 'sales', 'desc'],
      [null, 1, undefined, undefined],
      [null, 1, undefined, undefined],
      ['送礼', 1, undefined, undefined],
      ['送礼', 1, 'sales', 'desc'],
      ['送礼', 1, 'sales', 'desc'],
    ]),
  );
});

test('the countdown of a flash sale runs to its start, then to its end', async () => {
  holdClock(new Date().setMilliseconds(0));
  const inSeconds = (seconds: number) => formatTime(Date.now() + seconds * 1000, 'yyyy-MM-dd hh:mm:ss');
  Object.assign(activities().flashSales[1]!, { startTime: inSeconds(2), endTime: inSeconds(5) });
  await openApp();
  for (const left of ['02', '01', '03', '02', '01']) {
    expect((await screen.findByRole('timer')).textContent).toBe(`00:00:00:${left}`);
    await passTime(1000);
  }
  expect(screen.getByText('已结束')).toBeTruthy();
});
