import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { formatTime } from '@/widgets/data';
import { handles } from '../../sandbox/handles';
import { timeText } from '../../sandbox/state';
import { grantLevels } from '../../sandbox/world/membership/levels';
import { BUYER, hold, lastSent, openApp, press, pressLabelled, sent, signIn, waitForRoute } from '../app';

const DAY = 86_400_000;

test('a package raises its line and adds a year to it, and never lowers a level', async () => {
  const user = await signIn();
  const before = (await api.getUserIdentity())!;
  const aYearAfter = (time?: string | null) => `${Number(time!.slice(0, 4)) + 1}${time!.slice(4, 10)}`;
  grantLevels(
    user,
    [602, 601].map((spuId) => ({ spuId, count: 1 })),
  );

  const { level, identity } = await api.getUserDetail();
  expect([level, identity!.memberLevel, identity!.partnerLevel]).toEqual([5, 1, 5]);
  expect(identity!.memberExpireTime).toContain(aYearAfter(before.memberExpireTime));
  expect(identity!.partnerExpireTime).toContain(aYearAfter(timeText()));
  expect(await api.getUserIdentity()).toEqual(identity);
});

test('each line shows its own level, and can be renewed from 15 days before its end', async () => {
  handles.raiseLevel({ phone: BUYER, level: 6 });
  await signIn();
  const [soon, later] = [15, 16].map((days) => formatTime(Date.now() + days * DAY, 'yyyy-MM-dd'));
  const value = { memberExpireTime: `${later} 10:00:00`, partnerExpireTime: `${soon} 23:59:59` };
  handles.next({ endpoint: 'getUserIdentity', value });
  await openApp('Promote');
  await screen.findByText(`会员有效期至：${later}`);
  screen.getByText('会员直推三个会员,晋级VIP会员');
  expect(screen.queryByText('续费会员')).toBeNull();

  await press('升级合伙人');
  screen.getByText(`合伙人有效期至：${soon}`);
  screen.getByText('1、主管个人直推27个合伙人');
  expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('2');
  await press('续费合伙人');
  await waitFor(() => expect(lastSent('getProductDetail')).toMatchObject({ spuId: 602 }));
});

test('a visitor is offered the first level, and told when it has no package', async () => {
  await openApp();
  await screen.findAllByText(/^已售:/);
  const home = hold('getHomeInfo', { value: {} });
  act(() => NavigationService.navigate('Promote'));
  await home.release();
  screen.getByText('成为会员,边玩边赚钱');
  expect(screen.queryByText('享有特权')).toBeNull();
  await press('成为会员');
  await screen.findByText('会员未设置商品');
  expect(sent('getUserIdentity')).toEqual([]);
});

test('the membership centre sorts the goods for exchange, and keeps the chosen package over a sign-in', async () => {
  await openApp('RegionalPage');
  await screen.findAllByText(/^已兑:/);
  await press('热门');
  await waitFor(() =>
    expect(lastSent('getSpuPage')).toEqual({
      type: 2,
      rid: null,
      pageNo: 1,
      pageSize: 10,
      sortKey: 'default',
      sortType: 'desc',
    }),
  );
  act(() => NavigationService.navigate('RegionalPage', { type: 1 }));
  await screen.findByText('合伙人中心');

  await pressLabelled('广告1');
  await press('运营中心');
  await press('立即支付');
  await waitForRoute('Login');
  await act(() => signIn());
  act(() => NavigationService.goBack());
  await press('立即支付');
  await screen.findByText(/运营中心礼包/);
});

test.each([
  { level: 5, teacherLevel: 0, shown: false },
  { level: 5, teacherLevel: 1, shown: true },
  { level: 9, teacherLevel: 0, shown: true },
])('the own venues are in the menu until the reply decides: %j', async ({ level, teacherLevel, shown }) => {
  handles.raiseLevel({ phone: BUYER, level });
  await signIn();
  const reply = hold('getUserIdentity', { value: { teacherLevel } });
  await openApp('NavPlus', { type: 'venue' });
  await screen.findByText('我创建的会场');
  await reply.release();
  expect(!!screen.queryByText('我创建的会场')).toBe(shown);
});

test.each([
  [4, '钻石会员', '运营中心'],
  [10, '副总裁', '总裁'],
  [12, '董事', undefined],
])('level %i is %s and leads to %s', async (level, name, next) => {
  handles.raiseLevel({ phone: BUYER, level });
  await signIn();
  await openApp('Promotion');
  await screen.findByText('直推总数：6人');
  expect(screen.getByText('【当前身份】').nextSibling?.textContent).toBe(name);
  expect(screen.queryByText('【晋级身份】')?.nextSibling?.textContent).toBe(next);
});
