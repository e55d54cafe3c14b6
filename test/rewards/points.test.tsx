import { act, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { handles } from '../../sandbox/handles';
import { timeText } from '../../sandbox/state';
import { findCoinProduct } from '../../sandbox/world/rewards/coinProducts';
import {
  BUYER,
  CLERK,
  enter,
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

const points = (left: number) => waitFor(() => expect(store.getState().user.detail.coin).toBe(left));
async function order(button: string) {
  await press(button);
  await screen.findByText(/^确认.+吗？$/);
  await press('确认');
}

test('a search of the points mall drops the filter, and cancelling keeps it', async () => {
  const asks = (fields: object) =>
    waitFor(() => expect(lastSent('getCoinProductPage')).toEqual({ pageNo: 1, pageSize: 10, ...fields }));
  await openApp('CoinProductList');
  await pressLabelled('兑换');
  await asks({ pageSize: 4, type: 0 });
  await enter('请输入搜索关键词', '耳机');
  await asks({ name: '耳机' });
  screen.getByText('全部');
  await pressLabelled('抽奖');
  await press('取消');
  await asks({ type: 1 });
});

test('an exchange goes to the picked address, which stays, and the open list of orders gets it', async () => {
  await signIn();
  await openApp('CoinOrderList');
  await screen.findAllByText('兑换成功');
  act(() => NavigationService.navigate('CoinProductDetail', { id: 1 }));
  await press('林小禾 13800000001');
  await pressLabelled(/朝阳门外/);
  await waitForRoute('CoinProductDetail');
  await pressLabelled('增加');
  await order('立即兑换');
  await screen.findByText(/已支付：1200积分/);
  expect(sent('createCoinOrder')).toEqual([{ coinProductId: 1, userAddressId: 2, count: 2 }]);
  expect(store.getState().order.selectAddress).toEqual({});
  await points(1480);
});

test.each([
  ['CoinProductDetail', 'createCoinOrder', () => order('立即兑换'), /^兑换成功$/, 2080],
  ['NineLottery', 'createLotteryRecord', () => press('点击抽奖'), /^恭喜您抽中./, 2660],
])(
  '%s is busy while it spends points, and tells the result after it has gone',
  async (route, endpoint, spend, told, left) => {
    await signIn();
    await openApp('CoinOrderList');
    act(() => NavigationService.open(route, { id: 1 }));
    await screen.findByText(/林小禾 138|每次消耗/);
    const reply = hold(endpoint);
    await spend();
    await reply.asked();
    screen.getByRole('progressbar', { name: '加载中' });
    goBack();
    await settle();
    await reply.release();
    within(screen.getByRole('status')).getByText(told);
    await points(left);
    expect([NavigationService.current(), sent('getCoinOrderPage').length]).toEqual(['CoinOrderList', 2]);
  },
);

test('a guest who comes back from the address list is not sent to sign in once more', async () => {
  await openApp('CoinProductDetail', { id: 1 });
  await press('请填写收货地址');
  await waitForRoute('Login');
  goBack();
  goBack();
  await settle();
  expect(NavigationService.current()).toBe('CoinProductDetail');
});

test('a lost draw stays on the page, the count falls to the limit, and another id is another product', async () => {
  await signIn();
  findCoinProduct(4).limitCount = 7;
  await openApp('CoinProductDetail', { id: 4 });
  await press('林小禾 13800000001');
  await pressLabelled(/朝阳门外/);
  await waitForRoute('CoinProductDetail');
  await pressLabelled('增加');
  for (const count of [2, 1]) {
    await waitFor(() => expect(screen.getByLabelText<HTMLInputElement>('数量').value).toBe(String(count)));
    await order('立即抽奖');
    await screen.findByText('很遗憾，您未抽中~');
    await press('确认');
    expect(lastSent('createCoinOrder')).toEqual({ coinProductId: 4, userAddressId: 2, count });
  }
  await screen.findByText('已达抽奖上限');

  act(() => NavigationService.navigate('CoinProductDetail', { id: 3 }));
  await order('立即兑换');
  await waitForRoute('CoinOrderList');
  expect(lastSent('createCoinOrder')).toEqual({ coinProductId: 3, userAddressId: null, count: 1 });
});

test.each([
  [BUYER, 14, '活动已关闭'],
  [BUYER, 8, '已被全部兑换'],
  [CLERK, 8, '请先填写收货地址'],
])('for %s the product %i says %s and orders nothing', async (user, id, label) => {
  await signIn(user);
  await openApp('CoinProductDetail', { id });
  await press(label);
  expect(screen.queryByText('确认')).toBeNull();
});

test('the countdown goes on to the next phase by itself', async () => {
  holdClock();
  Object.assign(findCoinProduct(1), { startTime: timeText(Date.now() + 3000), endTime: timeText(Date.now() + 6000) });
  await openApp('CoinProductDetail', { id: 1 });
  for (const label of ['离开始还剩', '距结束还剩', '已结束']) {
    await screen.findByText(label);
    await passTime(3000);
  }
});

test.each([
  [9, 1, '活动还未开始'],
  [13, 1, '活动已结束'],
  [1, 4, '每人限3份'],
  [7, 9, '积分不足'],
])('the server refuses the product %i, %i times, and takes nothing', async (coinProductId, count, message) => {
  const user = await signIn();
  await openApp('Help');
  await act(() => api.createCoinOrder({ coinProductId, count, userAddressId: 1 }).catch(() => undefined));
  await screen.findByText(message);
  expect([user.coin, findCoinProduct(coinProductId).stock]).toEqual([2680, 60]);
});

test('a failed draw frees the button; one that runs takes no further taps and tells its prize at the end', async () => {
  await signIn();
  await openApp('NineLottery');
  await screen.findByText('(每次消耗20积分)');
  handles.next({ endpoint: 'createLotteryRecord', code: '000001', message: '稍后再试' });
  await press('点击抽奖');
  await screen.findByText('稍后再试');
  await press('确定');

  holdClock();
  await press('点击抽奖');
  await points(2660);
  await passTime(3700);
  await press('点击抽奖');
  expect(screen.queryByText('恭喜您抽中')).toBeNull();
  await passTime(100);
  screen.getByText('备注:请点击中奖记录选择收货地址');
  expect(sent('createLotteryRecord')).toHaveLength(2);
});

test('at its limit the lottery asks the server for nothing', async () => {
  await signIn();
  handles.next({ endpoint: 'getLotteryByType', value: { lottery: { id: 1, limitCount: 3, costCoin: 5 }, count: 3 } });
  await openApp('NineLottery');
  await screen.findByText('(每次消耗5积分)');
  await press('点击抽奖');
  await screen.findByText('抽奖次数已达到上限');
  expect(sent('createLotteryRecord')).toEqual([]);
});

test('a prize is claimed only with an address that was picked and confirmed', async () => {
  await signIn();
  await openApp('LotteryList');
  await press('选择收货地址');
  await screen.findByLabelText(/朝阳门外/);
  goBack();
  for (const answer of ['取消', '确认']) {
    await waitForRoute('LotteryList');
    await press('选择收货地址');
    await waitForRoute('AddressList');
    await pressLabelled(/朝阳门外/);
    await screen.findByText('是否选择北京,北京市,朝阳区,朝外街道为收货地址？');
    await press(answer);
  }
  await press('查看订单详情');
  await screen.findByText('林小禾 13800000001');
  screen.getByText('待发货');
  expect(sent('createCoinOrderWithAddress')).toHaveLength(1);
});
