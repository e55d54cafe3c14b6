import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import type { MineStatistics } from '@/shell/api/app/user';
import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { formatTime } from '@/widgets/data';
import { newsOf } from '@/widgets/data/trace';
import { OrderListTypeEnum, OrderStatusEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { footprintsOf } from '../../sandbox/world/account/personal';
import {
  BUYER,
  CAPTAIN,
  CLERK,
  goBack,
  lastSent,
  openApp,
  OWNER,
  press,
  pull,
  scrollUntil,
  signIn,
  waitForRoute,
} from '../app';

/** The next statistics come as given. */
const answer = (value: MineStatistics) => handles.next({ endpoint: 'getMineStatistics', value });

test('a parcel shows its newest station', () => {
  const traces = [
    { AcceptStation: '已揽收', AcceptTime: '2024-03-07 08:00:00' },
    { AcceptStation: '到达杭州', AcceptTime: '2024-03-09 10:00:00' },
  ];
  const nothing = { status: '', station: '', day: '' };
  const cases: [string | undefined, ReturnType<typeof newsOf>][] = [
    [JSON.stringify({ State: 2, Traces: traces }), { status: '派送中', station: '到达杭州', day: '03-09' }],
    [
      JSON.stringify({ State: '3', Traces: [{ AcceptStation: '丰巢' }] }),
      { status: '已签收', station: '丰巢', day: '' },
    ],
    ['{"Traces":[]}', { status: '已发货', station: '暂无物流信息', day: formatTime(new Date(), 'MM-dd') }],
    ['{"State":2', nothing],
    ['null', nothing],
    [undefined, nothing],
  ];
  for (const [text, news] of cases) expect(newsOf(text), text).toEqual(news);
});

test('the personal centre shows what is the user’s, and forgets it with the user', async () => {
  await signIn(OWNER);
  answer({
    unreadNum: 100,
    logisticsCompany: '顺丰速运',
    logisticsTrace: 'not JSON',
    mineStatisticsVO: { unpay: 3, shopUnpay: 0, userPoint: 5216.4 },
  });
  await openApp('Mine');
  for (const text of ['5216.4', '99+', '顺丰速运', '店主']) expect(await screen.findByText(text)).toBeTruthy();
  const unpaid = screen.getAllByText('待付款').map((label) => label.parentElement!.textContent);
  expect(unpaid).toEqual(['3待付款', '待付款']);

  await press('切换身份');
  await press('老板');
  expect(await screen.findByText('当前已是老板身份')).toBeTruthy();
  await press('确定');

  act(() => NavigationService.navigate('Config'));
  await press('退出登录');
  await waitForRoute('Login');
  const asked = handles.requests('getMineStatistics').length;
  act(() => NavigationService.navigate('Mine'));
  expect(await screen.findByText('登录 / 注册')).toBeTruthy();
  expect(screen.queryByText('5216.4')).toBeNull();
  expect(handles.requests('getMineStatistics')).toHaveLength(asked);
});

test('a sign-in that runs out while the app is open leaves a visitor, not an empty wallet', async () => {
  await signIn(OWNER);
  await openApp('Mine');
  await storage.remove({ key: 'token' });
  pull(await screen.findByText('店主'));
  await screen.findByText('登录 / 注册');
});

test.each([BUYER, OWNER, CLERK, CAPTAIN])('the counters of %s agree with the pages behind them', async (user) => {
  await signIn(user);
  const page = { pageNo: 1, pageSize: 1 };
  const orders = async (orderType: number, status: number) =>
    (await api.getOrderPage({ ...page, orderType, status })).total;
  const { USER, SHOP } = OrderListTypeEnum;
  const { UNPAY, PAID, COMMENT } = OrderStatusEnum;
  expect(await api.getMineStatistics()).toMatchObject({
    rewardQueueAmount: (await api.getFreeOrderMoney())?.noFreeOrderMoney,
    mineStatisticsVO: {
      unpay: await orders(USER, UNPAY),
      paid: await orders(USER, PAID),
      comment: await orders(USER, COMMENT),
      shopUnpay: await orders(SHOP, UNPAY),
      shopPaid: await orders(SHOP, PAID),
      shopComment: await orders(SHOP, COMMENT),
      collection: (await api.getCollectionPage(page)).total,
      tracks: (await api.getTracksPage(page)).total,
      voucherCount: (await api.getUserVoucherPage({ ...page, status: 0 })).total,
    },
  });
});

test('a deleted footprint is gone everywhere, and the row that moves up a page is not lost', async () => {
  const { id } = await signIn();
  const moving = footprintsOf(id)[10]!.name;
  await openApp('Mine');
  await press('足迹：28');
  await press('删除');
  await press('确认');
  await scrollUntil(await screen.findByText('当前共27条，最多为您保存30条'), () => screen.queryByText(moving));
  goBack();
  expect(await screen.findByText('足迹：27')).toBeTruthy();
});

test('a search among the followed shops outlives an unfollow', async () => {
  await signIn();
  await openApp('ShopCollectList');
  const field = await screen.findByRole('searchbox');
  fireEvent.change(field, { target: { value: '铺' } });
  fireEvent.keyDown(field, { key: 'Enter' });
  await waitFor(() => expect(screen.queryByText('半亩茶园')).toBeNull());
  const before = (await screen.findAllByText('删除')).length;
  await press('删除');
  await press('确认');
  await waitFor(() => expect(screen.getAllByText('删除')).toHaveLength(before - 1));
  expect(lastSent('getShopCollectionPage')).toMatchObject({ pageNo: 1, name: '铺' });
});
