import { screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { boundsOf, tabs } from '@/merchant/goods/figures/SalesVolume/periods';
import { api } from '@/shell/api';
import { dayBounds, formatTime, recentDays } from '@/widgets/data';
import { handles } from '../../../sandbox/handles';
import { findShop } from '../../../sandbox/world/catalogue/shops/shops';
import { hold, lastSent, openApp, OWNER, press, pull, scrollUntil, sent, signIn } from '../../app';

const chosenTab = () => screen.getByRole('tab', { selected: true }).textContent;

test.each([
  [recentDays(1, new Date(2024, 2, 1)), '2024-02-29', '2024-02-29'],
  [recentDays(2, new Date(2025, 0, 1)), '2024-12-25', '2025-01-01'],
  [recentDays(3, new Date(2025, 2, 31)), '2025-03-01', '2025-03-31'],
  [boundsOf({ tab: tabs[1], date: new Date(2024, 1, 9) }), '2024-02-01', '2024-02-29'],
  [boundsOf({ tab: tabs[2], date: new Date(2023, 4, 9) }), '2023-01-01', '2023-12-31'],
])('period %#', (bounds, from, to) =>
  expect(bounds).toEqual({ startTime: `${from} 00:00:00`, endTime: `${to} 23:59:59` }),
);

test("a product's figures always belong to the marked period", async () => {
  await signIn(OWNER);
  handles.next({ endpoint: 'getSpuStatistics', value: { pv: 12345 } });
  await openApp('PromotionData', { id: 1 });
  await screen.findByText('12345');
  within(screen.getByLabelText('付款金额')).getByText('¥ 0');

  const late = hold('getSpuStatistics', { value: { pv: 777 } });
  await press('昨日');
  await late.asked();
  handles.next({ endpoint: 'getSpuStatistics', code: '000001', message: '系统繁忙' });
  await press('近7天');
  await screen.findByText('系统繁忙');
  await late.release();
  await press('确定');
  expect(lastSent('getSpuStatistics')).toEqual({ spuId: 1, ...recentDays(2) });
  await waitFor(() => expect(chosenTab()).toBe('今日'));
  screen.getByText('12345');
});

test('the ranking agrees with the home, and keeps 30 of all shops', async () => {
  await signIn(OWNER);
  const home = await api.getHomeStatistics({ isTotal: true });
  await openApp('StoreRanking');
  await screen.findByText(`NO.${home!.totalRank}`);
  expect(sent('getShopAmountPage')).toEqual([{ industryFirstId: null }]);

  const data = Array.from({ length: 31 }, (_, id) => ({ id, shopName: `店${id + 1}`, amount: 100 }));
  handles.next({ endpoint: 'getShopAmountPage', value: { data, total: 31, extra: { amount: 100000 } } });
  pull(screen.getByText('店铺名称'));
  await screen.findByText('NO.');
  screen.getByText('10万+');
  await scrollUntil(screen.getByText('店铺名称'), () => screen.queryByText('店30'));
  expect(screen.queryByText('店31')).toBeNull();
});

test('the level comes after another try, and counts whole stars only', async () => {
  await signIn(OWNER);
  findShop(1)!.overallStar = 4.99;
  handles.next({ endpoint: 'getShop', status: 500 });
  await openApp('StoreLevel');
  await press('加载失败，点击重试');
  await screen.findByText('4.99星');
  screen.getByLabelText('4颗星');
});

test('sales page within the named period, and stay with it when the year fails', async () => {
  await signIn(OWNER);
  const now = new Date();
  await openApp('SalesVolume');
  await waitFor(() => expect(sent('getShopOrderPage')[0]).toEqual({ pageNo: 1, pageSize: 10, ...dayBounds(now) }));

  handles.next({ endpoint: 'getOrderStatisticsByYear', code: '000001', message: '系统繁忙' });
  await press('年账单');
  await screen.findByText('系统繁忙');
  await press('确定');
  await screen.findByText(formatTime(now, 'yyyy-MM-dd'));
  expect(chosenTab()).toBe('日明细');

  handles.next({ endpoint: 'getOrderStatisticsByYear', value: { yearAmnout: 12000 } });
  await press('年账单');
  await screen.findByText('销售额：¥1.2万+');
  const before = sent('getShopOrderPage').length;
  await scrollUntil((await screen.findAllByText(formatTime(now, 'MM')))[0]!, () => sent('getShopOrderPage')[before]);
  expect(sent('getShopOrderPage')[before]).toEqual({
    pageNo: 2,
    pageSize: 10,
    ...boundsOf({ tab: tabs[2], date: now }),
  });
});
