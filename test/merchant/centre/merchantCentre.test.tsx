import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { withdrawableOf } from '@/merchant/centre/wallet/fund';
import { simulation } from '@/platform/wechat.web';
import { api } from '@/shell/api';
import { NavigationService, navigationRef } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { storage } from '@/shell/storage';
import { store } from '@/shell/store';
import { formatTime } from '@/widgets/data/time';
import { handles } from '../../../sandbox/handles';
import { newStaffCode } from '../../../sandbox/world/account/personal';
import { fundOf } from '../../../sandbox/world/merchant/centre/shopMoney';
import { DEMO_LOCAL_SHOP, DEMO_STORE } from '../../../sandbox/world/catalogue/shops/shops';
import {
  CLERK,
  enter,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  openAs,
  OWNER,
  press,
  pressLabelled,
  pull,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../../app';

const refused = { code: '000001', message: '系统繁忙' };

const selected = () => screen.getAllByRole('tab', { selected: true })[0]!.textContent;

/** With the account's password, which opens no back office. */
async function signInPlainly() {
  const token = await api.loginByPassword({ username: OWNER, password: 'kivo1234', registerId: '' });
  await storage.save({ key: 'token', data: token });
  await loadUser();
}

test("the shop's money, its clerks and the identity lie behind the second sign-in", async () => {
  await signInPlainly();
  const closed = { message: '请先登录商家后台' };
  await expect(api.mCreateTenantWithdraw({ amount: '100' })).rejects.toMatchObject(closed);
  await expect(api.removeClerk({ id: 100 })).rejects.toMatchObject(closed);
  await api.loginByPayPassword({ username: OWNER, payPassword: '123456', type: 0 });
  await api.mCreateTenantWithdraw({ amount: '100' });
  await expect(api.switchIdentity({ type: 0 })).rejects.toMatchObject({ message: '请先验证身份' });
});

test('the security password opens the home in place of the login, also after a reload', async () => {
  await signInPlainly();
  await openApp('BusinessLogin', { loginType: 0 });
  await press('确定登录');
  await screen.findByText('请输入密码');
  await enter('请输入您的安全密码', '654321');
  await screen.findByText('安全密码错误');
  await press('确定');
  await enter('请输入您的安全密码', '123456');
  await waitForRoute('BusinessAdmin');
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).not.toContain('BusinessLogin');
  expect(await api.isPayLogin({ type: 0 })).toBe(true);
});

test('an SMS code switches the identity and ends on the personal centre', async () => {
  await openAs(OWNER, 'BusinessLogin', { loginType: 2, title: '会员', value: 0 });
  await screen.findByText('会员登录');
  await press('验证码登录');
  await press('获取验证码');
  await screen.findByText('30秒');
  await enter('请输入您的验证码', '12a4');
  await screen.findByText('短信验证码错误');
  await enter('请输入您的验证码', handles.smsCode(OWNER)!);
  await waitForRoute('Mine');
  expect(store.getState().user.detail.currentIdentity).toBe(0);
});

test.each([
  ['山野鲜果集', '商家系统', 3, `pages/packageThree/store?id=${DEMO_STORE}`],
  ['漫时光美容养护中心', '门店系统', 1, `pages/home/shopDetail?id=${DEMO_LOCAL_SHOP}`],
])('after a switch to %s the home is the %s', async (name, title, type, path) => {
  await openAs(OWNER, 'ShopSetting');
  await pressLabelled(name);
  await screen.findByText('切换成功');
  await screen.findByRole('checkbox', { name, checked: true });
  act(() => NavigationService.navigate('BusinessAdmin'));
  await screen.findByText('总资产（元）');
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(!!screen.queryByText('扫码核销')).toBe(type === 1);

  const open = vi.spyOn(navigationRef, 'dispatch').mockReturnValue();
  await press('商品管理');
  expect(open.mock.lastCall![0]).toMatchObject({ payload: { name: 'GoodsManagement', params: { type } } });
  open.mockRestore();
  await press('分享店铺');
  simulation.answer = 'shared';
  await press('微信');
  await waitFor(() => expect(simulation.shared.at(-1)).toMatchObject({ title: name, path }));
});

test('sales never stand under the other tab, and seven days leave the funds alone', async () => {
  const reply = (saleAmount: number, point: number) => ({
    value: { shopType: 1, tenantSaleStatistics: { saleAmount }, tenantFundVO: { point, totalFreezeAmount: 30.1 } },
  });
  handles.next({ endpoint: 'getHomeStatistics', ...reply(12345, 100.3) });
  await openAs(OWNER, 'BusinessAdmin');
  await screen.findByText('1.2万+');
  expect(screen.getByText('可提现余额').parentElement!.textContent).toBe('可提现余额￥70.20');

  const failing = hold('getHomeStatistics', refused);
  await press('七天');
  expect(screen.queryByText('1.2万+')).toBeNull();
  await failing.release();
  await press('确定');
  expect([selected(), !!screen.queryByText('1.2万+')]).toEqual(['全部', true]);

  handles.next({ endpoint: 'getHomeStatistics', ...reply(56.78, 1) });
  await press('七天');
  await screen.findByText('56.78');
  screen.getByText('￥100.3');
  expect(sent('getHomeStatistics').map(({ isTotal }) => isTotal)).toEqual([true, false, false]);
});

test('an indicator shows its own hours, whatever comes late or fails', async () => {
  const trend = (statisticsMoney: number) => ({
    value: { todayStatistics: [{ date: 0, statisticsMoney, statisticsNumber: 77 }, { date: 24 }] },
  });
  handles.next({ endpoint: 'getSpuRefundCountTrend', ...trend(41.5) });
  await openAs(OWNER, 'IndicatorDetails', { selectedIndex: 3 });
  const firstHour = async () => (await screen.findByText('0:00-0:59')).closest('[role=row]')!.textContent;
  expect(await firstHour()).toBe('0:00-0:5941.50');
  expect(screen.getAllByRole('row')).toHaveLength(new Date().getHours() + 2);
  expect(lastSent('getSpuRefundCountTrend')!.endTime).toBe(formatTime(new Date(), 'yy-MM-dd 23:59:59'));
  await pressLabelled('今日0:00');
  await press('今日 41.5');
  expect(screen.queryByText('今日 41.5')).toBeNull();

  const late = hold('getSpuCompleteTrend', trend(9));
  await press('成交金额');
  await late.asked();
  expect(screen.queryByText('0:00-0:59')).toBeNull();
  handles.next({ endpoint: 'getSpuCustomerTrend', ...refused });
  await press('成交人数');
  await press('确定');
  await late.release();
  screen.getByText('退款金额趋势');
  expect(await firstHour()).toBe('0:00-0:5941.50');
});

test('all that can be withdrawn is, once; paid out, it is the newest movement', async () => {
  await openAs(OWNER, 'BusinessWallet');
  const { point } = fundOf(DEMO_STORE);
  await screen.findByText('商品下单');
  await press('提现');
  await screen.findByText(`当前可提现余额${withdrawableOf(fundOf(DEMO_STORE))}元，`);
  for (const [amount, message] of [
    ['01', '请填写正确的提现金额'],
    [String(point), '提现金额不可以超过当前最高可提现余额'],
    ['9.99', '提现金额最低为10元'],
  ] as const) {
    await fill('提现金额', amount);
    await press('下一步');
    await screen.findByText(message);
  }
  const request = hold('mCreateTenantWithdraw');
  await press('全部提现');
  await press('确认');
  await press('下一步');
  await request.release();
  await waitForRoute('BillInfo');
  expect(sent('mCreateTenantWithdraw')).toEqual([{ amount: '4598.3' }]);
  await expect(api.mCreateTenantWithdraw({ amount: '10' })).rejects.toThrow('可提现余额不足');
  await press('确定');

  handles.payShopWithdrawal({ shopId: DEMO_STORE });
  act(() => NavigationService.navigate('BusinessBill'));
  const [newest] = await screen.findAllByText(/^余额￥/);
  expect(newest!.parentElement!.textContent).toBe(
    `-¥${sent('mCreateTenantWithdraw')[0]!.amount}余额￥${fundOf(DEMO_STORE).point}`,
  );
});

test.each([
  ['BusinessAdmin', '我要提现', '可提现余额￥900.00', '可提现余额￥800.00'],
  ['BusinessWallet', '提现', '提现中金额¥70', '提现中金额¥170'],
])('a withdrawal that outlives its form says so, and %s shows it', async (route, button, before, after) => {
  function nextFund(withdrawProcessing: number) {
    const fund = { point: 1000, totalFreezeAmount: 30, withdrawProcessing };
    if (route === 'BusinessWallet') handles.next({ endpoint: 'mGetTenantFundInfo', value: fund });
    else handles.next({ endpoint: 'getHomeStatistics', value: { tenantFundVO: fund } });
  }
  const shows = (text: string) => waitFor(() => expect(document.body.textContent).toContain(text));
  nextFund(70);
  await openAs(OWNER, route);
  await shows(before);
  await press(button);
  await screen.findByText(/^当前可提现余额\d/);
  await fill('提现金额', '100');
  const request = hold('mCreateTenantWithdraw');
  await press('下一步');
  await press('确认');
  await screen.findByLabelText('加载中');
  goBack();
  await waitForRoute(route);
  nextFund(170);
  await request.release();
  await screen.findByText('提现申请已提交');
  await shows(after);
  expect(NavigationService.current()).toBe(route);
});

test('the flow filters by type and month, its totals by type alone', async () => {
  await openAs(OWNER, 'BusinessBill');
  await press('交易类型-全部');
  await press('系统发放收入');
  await screen.findByText('收入 ¥ 2,000.00');
  await press('+¥2000');
  await screen.findByText('新店扶持金');
  await press('知道了');
  await press('选择时间');
  await press('确定');
  await screen.findByText('暂无数据');
  const now = new Date();
  expect(lastSent('mGetBalanceFlowPage')).toMatchObject({
    tradeType: 3,
    startTime: formatTime(now, 'yyyy-M-1 00:00:00'),
    endTime: formatTime(new Date(now.getFullYear(), now.getMonth() + 1), 'yyyy-M-1 00:00:00'),
  });
  expect(sent('getBalanceFlowCount')).toEqual([{}, { type: 3 }, { type: 3 }]);
});

test('the withdrawal records count and sum what their tab lets through', async () => {
  await openAs(OWNER, 'BusinessIncomeDetail');
  await screen.findByText('共提现支出13笔，合计');
  const data = [{ id: 1, amount: 300.5, status: 0, createdAt: '2022-03-05 09:07:00', remainingAmount: null }];
  const waiting = hold('mGetTenantWithdrawPage', { value: { data, total: 1, extra: 300.5 } });
  fireEvent.click(screen.getByRole('tab', { name: '待审核' }));
  screen.getByText('¥ --');
  await waiting.release();
  screen.getByText('¥ 300.50');
  expect(lastSent('mGetTenantWithdrawPage')).toMatchObject({ status: 0 });
  await press('3月5日 09:07');
  await screen.findByText('300.5元');
});

test('the boss adds a clerk by a fresh code, finds, switches and removes them', async () => {
  await openAs(OWNER, 'MemberList');
  async function scan(code: string) {
    const open = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    await press('添加');
    const { returnData } = open.mock.lastCall![1] as { returnData: (text: string) => void };
    open.mockRestore();
    act(() => void returnData(code));
  }
  const old = newStaffCode(1);
  handles.advanceClock(5 * 60 * 1000);
  await scan(old);
  await screen.findByText('二维码无效或已过期');
  await press('确定');
  await scan(newStaffCode(1));
  await screen.findByText('添加成功');
  await press('确认');

  await enter('请输入搜索关键词', '13800000001');
  const field = await fill('请输入搜索关键词', '小禾');
  fireEvent.keyDown(field, { key: 'Enter' });
  await settle();
  const page = { pageNo: 1, pageSize: 10 };
  expect(sent('getShopUserRolePage').slice(-2)).toEqual([
    { ...page, phone: '13800000001' },
    { ...page, nickname: '小禾' },
  ]);
  pull(screen.getByText('小禾'));
  await waitFor(() => expect([field.value, lastSent('getShopUserRolePage')]).toEqual(['', page]));

  const inRow = async (text: string) => within(await screen.findByLabelText('小禾')).getByText(text);
  fireEvent.click(await inRow('设为客服'));
  await screen.findByText('操作成功');
  await inRow('取消客服');
  fireEvent.click(await inRow('移除'));
  await press('确认');
  await screen.findByText('移除成功');
  await settle();
  expect(screen.queryByText('小禾')).toBeNull();
});

test("a clerk sees the list, but none of the boss's buttons", async () => {
  await signIn(CLERK);
  await openApp('MemberList');
  await screen.findByText('阿满');
  await settle();
  expect(screen.queryAllByText(/^(添加|移除|设为客服|取消客服|按住头像.*)$/)).toEqual([]);
});
