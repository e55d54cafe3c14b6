import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { Regional } from '@/widgets/enums';
import { buyLevelPackage, packagesOnSale } from '@/widgets/goods/packagesOnSale';
import { addToCart } from '@/widgets/navigation/checkout';
import { handles } from '../../sandbox/handles';
import { hold, lastSent, openApp, press, pressLabelled, pressRole, sent, signIn, waitForRoute } from '../app';

const asks = (fields: object) =>
  waitFor(() => expect(lastSent('getSpuPage')).toEqual({ type: 4, pageNo: 1, pageSize: 10, ...fields }));

test('a mall keeps each choice while others change, and typed text counts from the next first page', async () => {
  const { categoryList, tagSearch } = await api.getHomeInfo();
  const { id: rid, title } = categoryList![1]!;
  const tag = tagSearch!.split(',')[0]!;
  await openApp('CommissionMall');
  await screen.findByText('我的好友');
  expect(screen.queryByText('限时秒杀')).toBeNull();

  fireEvent.change(screen.getByRole('searchbox'), { target: { value: '茶' } });
  await press('加载更多');
  await asks({ rid: null, tag: null, pageNo: 2 });

  await press('价格');
  await press(tag);
  fireEvent.click(screen.getByRole('button', { name: '展开分类' }));
  fireEvent.click(await screen.findByRole('radio', { name: title }));
  await asks({ rid, tag, name: '茶', sortKey: 'min_price', sortType: 'desc' });
  expect(screen.getByRole('tab', { name: title, selected: true })).toBeTruthy();

  await press(tag);
  await press('热门');
  await asks({ rid, name: '茶' });
});

test('without its categories a mall asks for no goods, and a retry brings both', async () => {
  handles.next({ endpoint: 'getHomeInfo', status: 500 });
  await openApp('CommissionMall');
  const retry = await screen.findByText('加载失败，点击重试');
  expect(sent('getSpuPage')).toEqual([]);
  fireEvent.click(retry);
  await screen.findByRole('tab', { name: '全部' });
  await screen.findAllByText(/^已售:/);
});

test('the free-order mall sorts in its own way, and a category keeps the order', async () => {
  const free = (fields: object) => asks({ type: 0, wantPv: 1, rid: null, ...fields });
  const { id: rid, title } = (await api.getHomeInfo()).categoryList![1]!;
  await openApp('FreeMall');
  await screen.findAllByText(/人已看过$/);
  await free({});
  for (const [item, sortKey, sortType] of [
    ['销量排名', 'sales', 'desc'],
    ['销量排名', 'sales', 'desc'],
    ['价格', 'min_price', 'desc'],
    ['价格', 'min_price', 'asc'],
  ] as const) {
    await press(item);
    await free({ sortKey, sortType });
  }
  await press('全部分类');
  await pressRole(title, 'radio');
  await free({ rid, sortKey: 'min_price', sortType: 'asc' });
  expect(screen.queryByText('全部分类')).toBeNull();

  await pressLabelled('关闭免单用户');
  expect(screen.queryByText('免单用户')).toBeNull();
});

test('a tap on the voice switch does not lose the subsidies that are still on their way', async () => {
  const queue = hold('getRewardQueue');
  await openApp('FreeMall');
  await pressLabelled('语音播报');
  await queue.release();
  await screen.findAllByText(/自动免单补贴到账/);
});

test('the exchange mall shows the balance and sells the chosen level', async () => {
  await signIn();
  await openApp('Mall');
  await screen.findAllByText(/^已兑:/);
  await asks({ type: 2, rid: null });
  screen.getByText('860.5');
  await press('运营中心');
  await press('立即支付');
  await screen.findByText(/运营中心礼包/);
});

test('a level package is bought with its first variant, while it is on sale', async () => {
  const info = await api.getHomeInfo();
  const withdrawn = { ...info, memberSpu: { ...info.memberSpu!, hidden: 1 }, shareholderSpu: null };
  expect(packagesOnSale(info).map(({ price }) => price)).toEqual([399, 3990, 9999]);
  expect(packagesOnSale(withdrawn).map(({ title }) => title)).toEqual(['合伙人']);

  await openApp('Help');
  await act(() => buyLevelPackage(info, undefined));
  await waitForRoute('Login');
  act(() => NavigationService.goBack());
  await act(() => signIn());

  await act(() => buyLevelPackage(withdrawn, Regional.VIP));
  await screen.findByText('该商品已下架');
  expect(store.getState().order.orderItemList).toEqual([]);

  await act(() => buyLevelPackage(withdrawn, Regional.PARTNER));
  await waitForRoute('ConfirmOrder');
  expect(store.getState().order.orderItemList).toEqual([{ spuId: 602, skuId: 60201, count: 1, orderType: 1 }]);
  await screen.findByText(/合伙人礼包/);
});

test('a product added without a variant is in the cart', async () => {
  await signIn();
  await openApp('Shop');
  await screen.findAllByText(/^已售:/);
  act(() => NavigationService.open('Help'));
  await act(() => addToCart(601));
  await screen.findByText('成功添加购物车');
  await press('确定');
  act(() => NavigationService.goBack());
  await screen.findAllByText(/会员礼包/);
});
