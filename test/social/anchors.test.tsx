import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { simulation } from '@/platform/wechat.web';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { handles } from '../../sandbox/handles';
import {
  CAPTAIN,
  enter,
  goBack,
  hold,
  lastSent,
  openApp,
  press,
  pressRole,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../app';

const counter = (label: string) => screen.getByLabelText(label).textContent.replace(label, '');

test('the deposit waits for the real name; a cancelled payment changes nothing, a completed one makes an anchor', async () => {
  await signIn();
  await openApp('Authority');
  await press('去充值');
  await screen.findByText('请先完成实名认证');
  await press('去认证');
  await waitForRoute('RealName');
  await api.updateUserIdCardAndRealName({ realName: '李小禾', idCard: '110101199003071233' });
  goBack();
  await screen.findByText('已完成');

  await press('去充值');
  simulation.answer = 'cancelled';
  await press('立即充值');
  await screen.findByText('取消支付');
  expect((await api.getUserIdentity())?.anchorLevel).toBeFalsy();
  simulation.answer = 'paid';
  const prepayment = hold('createAnchorDeposit');
  await press('立即充值');
  await press('立即充值');
  await prepayment.release();
  await screen.findByText('支付成功');
  await press('确认');
  await waitFor(() => expect(screen.getAllByText('已完成')).toHaveLength(3));
  expect(sent('createAnchorDeposit')).toEqual(Array(2).fill({ type: '8', userAddressId: '330110' }));
  expect((await api.getUserIdentity())?.anchorLevel).toBe(1);
  await press('带货权限申请');
  await screen.findByText('权限申请已提交');
  await waitForRoute('Home');
});

test('a visitor who turns back from the sign-in can leave', async () => {
  await openApp('Help');
  act(() => NavigationService.navigate('Authority'));
  for (const route of ['Login', 'Authority', 'Help']) {
    if (route !== 'Login') goBack();
    await waitForRoute(route);
    await settle();
  }
});

test.each([
  [true, { amount: 0, anchorDepositId: null, anchorLevel: 0, refundStatus: 2 }],
  [false, { amount: 1000, anchorDepositId: 4, anchorLevel: 1, refundStatus: 4 }],
])('a refund is asked for once and shows until it is settled (refunded: %s)', async (refunded, after) => {
  await signIn(CAPTAIN);
  await openApp('Margin');
  await screen.findByText('1,000.00');
  await press('提现保证金');
  await press('提现保证金');
  await press('查看主播保证金');
  await screen.findByText('退保中');
  await press('提现保证金');
  await settle();
  expect(sent('refundDeposit')).toHaveLength(1);
  handles.settleDeposit({ phone: CAPTAIN, refunded });
  expect(await api.paidAnchorDeposit()).toEqual(after);
});

test('a slow refund shows that it is under way, and tells its success after the screen has gone', async () => {
  await signIn(CAPTAIN);
  await openApp('Margin');
  const slow = hold('refundDeposit');
  await press('提现保证金');
  await screen.findByRole('button', { name: '提现保证金', busy: true });
  goBack();
  await slow.release();
  await screen.findByText('提现申请已提交');
  expect(NavigationService.current()).toBe('Home');
});

test('following moves both counts, once; a failed call changes nothing', async () => {
  await signIn(CAPTAIN);
  await openApp('HomePage', { userId: 2 });
  await screen.findByText('99');
  const refused = hold('attentionAnchor', { code: '000001', message: '请稍后再试' });
  await pressRole('关注');
  await refused.release();
  await screen.findByText('请稍后再试');
  await press('确定');
  expect(counter('粉丝')).toBe('99');

  const button = screen.getByRole('button', { name: '关注' });
  fireEvent.click(button);
  fireEvent.click(button);
  await screen.findByText('已关注');
  expect(counter('粉丝')).toBe('100+');

  act(() => NavigationService.navigate('HomePage'));
  await screen.findByText('直播中');
  expect(counter('关注')).toBe('1');
  expect(screen.queryByText('发消息')).toBeNull();
});

test('a tab replaces the request under way, pages, and keeps the text of a search', async () => {
  const videos = hold('getBlogPage', { value: { data: [{ id: 900, title: '迟到的视频' }], total: 1 } });
  await openApp('HomePage', { userId: 4 });
  await press('喜欢');
  await videos.release();
  await press('加载更多');
  await waitFor(() => expect(lastSent('getGoodsBlogPage')).toEqual({ userId: 4, pageNo: 2, pageSize: 10 }));
  expect(screen.queryByText('迟到的视频')).toBeNull();

  await enter('请输入搜索关键词', '咖啡');
  await waitFor(() => expect(lastSent('getGoodsBlogPage')).toMatchObject({ name: '咖啡', title: '咖啡', pageNo: 1 }));
  await press('作品');
  await waitFor(() =>
    expect(lastSent('getBlogPage')).toEqual({ userId: 4, type: 0, title: '咖啡', pageNo: 1, pageSize: 10 }),
  );
});

test('the showcase is searched, and opens the goods of a local shop on their own page', async () => {
  await openApp('HomePage', { userId: 2 });
  await press('23件好物');
  await screen.findByText('加载更多');
  await enter('请输入搜索关键词', '补水护理');
  await waitFor(() => expect(screen.getAllByText(/^已售:/)).toHaveLength(1));
  await press('深层补水护理60分钟');
  await waitForRoute('ShopSpuDetail');
});

test('picked lines are numbered without a gap, until the next page arrives', async () => {
  await signIn();
  await openApp('LiveGoods');
  const lines = (await screen.findAllByRole('checkbox')).slice(0, 3);
  const numbers = () => lines.map((line) => within(line).queryByText(/^\d$/)?.textContent);
  for (const at of [2, 0, 1, 2]) fireEvent.click(lines[at]!);
  expect(numbers()).toEqual(['1', '2', undefined]);
  await press('加载更多');
  await waitFor(() => expect(numbers()).toEqual([undefined, undefined, undefined]));
  await press('序列号设置');
  await waitForRoute('ProductList');
});

test('the product window shows the counters and leads to the goods of the exchange mall', async () => {
  await signIn();
  handles.next({ endpoint: 'getMineStatistics', value: { mineStatisticsVO: { voucherCount: 3, shopPoint: 7 } } });
  await openApp('CommodityWindow');
  await screen.findByText('7');
  expect([counter('成交订单数'), counter('成交人数')]).toEqual(['3', '7']);
  await press('选品广场');
  await screen.findAllByText('加橱窗');
  expect(sent('getSpuPage').filter(({ type }) => type === 2)).toEqual([
    { type: 2, rid: null, pageNo: 1, pageSize: 10 },
  ]);
});
