import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { simulation } from '@/platform/wechat.web';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { handles } from '../../sandbox/handles';
import { timeText } from '../../sandbox/state';
import { accounts } from '../../sandbox/world/account/accounts';
import { activities, flashRows } from '../../sandbox/world/catalogue/activities';
import { findBargain, helpBargain, startBargain } from '../../sandbox/world/catalogue/bargains';
import { findSku } from '../../sandbox/world/catalogue/goods';
import { enter, holdClock, lastSent, openApp, passTime, press, sent, signIn, waitForRoute } from '../app';

test('slots, sorts and searches ask for the flash sales each in their way', async () => {
  await openApp('FlashSale', { shopId: '101' });
  await screen.findByText('秒杀中');
  await press('价格');
  await screen.findByText('秒杀中');
  await press('价格');
  await press('即将开始');
  await screen.findByText('即将开抢');
  await press('搜索');
  await enter('请输入搜索关键词', '苹果');
  await screen.findByText(/冰糖心苹果/);
  const page = { pageNo: 1, pageSize: 10 };
  const byPrice = { ...page, scene: null, shopId: 101, activityId: 2, sortKey: 'min_price' };
  expect(sent('getFlashSaleActivity').filter(({ scene }) => scene !== 0)).toEqual([
    { ...page, scene: 1, shopId: 101 },
    { ...byPrice, sortType: 'asc' },
    { ...byPrice, sortType: 'desc' },
    { ...page, scene: 2, shopId: 101, activityId: 3 },
    { ...page, scene: null, name: '苹果' },
  ]);
});

test('labels, slots and buttons change when a countdown ends', async () => {
  holdClock();
  Object.assign(activities().flashSales[1]!, {
    startTime: timeText(Date.now() + 3000),
    endTime: timeText(Date.now() + 6000),
  });
  await openApp('FlashSale', { shopId: 102 });
  const shown = () =>
    screen.getAllByText(/^(即将|抢购中|未开始|秒杀中|已结束|马上抢)/).map(({ textContent }) => textContent);
  await screen.findByText('未开始');
  expect(shown()).toEqual(['即将开始', '未开始', '即将开抢']);
  await passTime(3000);
  expect(shown()).toEqual(['抢购中', '秒杀中', '马上抢']);
  await passTime(3000);
  expect(shown()).toEqual(['已结束', '已结束', '马上抢']);
});

test('what is bought in a flash sale counts as sold of what was set aside', async () => {
  await signIn();
  const sold = () => flashRows(activities().flashSales[1]!, { shopId: 101 })[0]!.flashSaleSku;
  const { sales, stock } = sold();
  const item = { skuId: 40201, count: 1, activityType: '11', activityId: 2 };
  const reply = await api.createWechatPayOrder({
    orderItemDTOList: [item],
    userAddressId: 1,
    orderType: 2,
    payType: 8,
  });
  handles.payWechat({ prepayId: reply.prepayId! });
  expect(sold()).toEqual({ sales: sales + 1, stock });
});

test('the owner of a bargain invites friends, and buys as many pieces as it is for', async () => {
  await signIn();
  const id = startBargain(1, findSku(201)!, 2, 12);
  await openApp('BargainHome', { id });
  simulation.answer = 'shared';
  await press('喊好友砍一刀');
  await waitFor(() =>
    expect(simulation.shared.at(-1)).toMatchObject({ path: `pages/home/bargainHome?id=${id}&inviteCode=KIVO01` }),
  );
  await press('立即购买');
  await waitForRoute('ConfirmOrder');
  expect(store.getState().order.orderItemList).toEqual([
    { spuId: 2, skuId: 201, count: 2, activityType: '13', activityId: 12 },
  ]);
});

test('a friend cuts once; an open page takes the id of another record', async () => {
  await signIn();
  await openApp('BargainHome', { id: 2 });
  await press('帮好友砍一刀');
  await press('帮好友砍一刀');
  await screen.findByText(/^您已帮助好友成功砍价，砍价金额￥\d/);
  await press('确认');
  await screen.findByText('已帮助好友砍价，我也要参与');
  await screen.findByText('已有3名好友帮砍');
  expect(sent('createBargainDetail')).toEqual([{ bargainRecordId: 2 }]);

  act(() => NavigationService.navigate('BargainHome', { id: 4 }));
  await screen.findByText('已下单，砍价优惠已使用');
  expect(screen.queryByText('立即购买')).toBeNull();
  expect(lastSent('getBargainDetailPage')).toMatchObject({ relateId: 4 });
});

test('friends take off all there is, to the cent, and no more', () => {
  const record = findBargain(startBargain(1, findSku(40101)!, 3, 14));
  const [owner] = accounts().users;
  const friend = (id: number) => ({ ...owner!, id });
  expect(() => helpBargain(record, owner!)).toThrow('不能帮自己砍价');
  const cuts = Array.from({ length: record.maxHelperCount }, (_, index) => helpBargain(record, friend(index + 2)));
  expect(cuts.filter((cut) => cut <= 0 || !/^\d+(\.\d\d?)?$/.test(String(cut)))).toEqual([]);
  expect(record).toMatchObject({ count: 1, bargainAmount: record.maxBargainAmount });
  expect(() => helpBargain(record, friend(2))).toThrow('您已经帮好友砍过价了');
  expect(() => helpBargain(record, friend(99))).toThrow('砍价名额已满');
});
