import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { levelOfDividend, dividendTypeOf, lineOf, stopOf } from '@/membership/levels';
import { api } from '@/shell/api';
import { DecimalMath, type Amount } from '@/shell/money';
import { handles } from '../../sandbox/handles';
import { BUYER, CAPTAIN, hold, lastSent, openAs, press, pressRole, pull, sent, settle, signIn } from '../app';

const members = 'getUserGroupMemberByMemberType';

test.each([
  [0, undefined, 0, undefined],
  [2, 0, 2, 13],
  [4, 0, 4, 15],
  [5, 1, 1, undefined],
  [6, 1, 2, 16],
  [8, 1, 4, 18],
  [9, 2, 1, undefined],
])('level %i lies on line %s at stop %i', (level, line, stop, type) => {
  expect([lineOf(level), stopOf(level)]).toEqual([line, stop]);
  if (type) expect([dividendTypeOf(level), levelOfDividend(type)]).toEqual([type, level]);
});

test('somebody joins: counts, sums and the balance follow, and agree with the rows behind them', async () => {
  const captain = await signIn(CAPTAIN);
  const before = { ...(await api.getMyGroupStatistics()), balance: captain.point };
  handles.joinTeam({ inviteCode: captain.inviteCode!, level: 1, nickname: '新来的' });

  const { data, total } = await api.getUserGroupMemberByMemberType({ captainType: 0, pageNo: 1, pageSize: 99 });
  const invitees = await api.getUserSubordinatePage({ pageNo: 1, pageSize: 1 });
  const commissions = await api.getCommissionPage({ type: 8, pageNo: 1, pageSize: 999 });
  const sum = (amounts: Amount[]) => amounts.reduce<number>(DecimalMath.add, 0).toFixed(2);
  expect(data[0]).toMatchObject({ memberNickname: '新来的', orderCount: 1, amount: '399.00', commission: '119.70' });
  expect([total, invitees.total]).toEqual([before.member! + 1, before.inviteAttention! + 1]);
  expect(await api.getMyGroupStatistics()).toMatchObject({
    inviteAttention: invitees.total,
    member: total,
    performance: sum(data.map(({ amount }) => amount)),
    point: sum(commissions.data.map(({ commission }) => commission)),
  });
  expect(captain.point).toBe(DecimalMath.add(before.balance, 119.7));
});

test('the direct team shows the line and level chosen last, whichever reply comes last', async () => {
  await openAs(CAPTAIN, 'FriendPage');
  await screen.findByText('直推人数45人');
  await screen.findByText('查看更多');
  const late = [hold(members), hold(members)];
  await pressRole('合伙人', 'tab');
  await Promise.all(late.map((reply) => reply.asked()));
  expect(screen.queryByText('向阳而生')).toBeNull();
  expect(screen.getByText('帮扶主管')).toBeTruthy();

  await pressRole('会员', 'tab');
  await pressRole('白金会员', 'tab');
  for (const reply of late) await reply.release();
  expect(lastSent(members)).toEqual({ memberType: 0, memberLevel: 3, pageNo: 1, pageSize: 5 });
  expect(screen.getByText('向阳而生')).toBeTruthy();
  expect(screen.queryByText('苏小暖')).toBeNull();
  expect(screen.queryByText('查看更多')).toBeNull();
});

test("the way leads from the team's list to a member's own team, and ends there", async () => {
  await openAs(CAPTAIN, 'FriendList', { captainType: 0 });
  await press('向阳而生');
  await press('查看下级');
  await screen.findByText('向阳而生-团队名单');
  await screen.findByText('直推总数:4人');
  expect(lastSent(members)).toMatchObject({ captainType: 0, userId: 107, pageNo: 1 });

  await waitFor(() => expect(screen.queryByText('取消')).toBeNull());
  fireEvent.click(screen.getAllByRole('row').at(-1)!);
  await screen.findByText('查看名片');
  expect(screen.queryByText('查看下级')).toBeNull();
});

test('December ends with the first of January, and a month without members says so', async () => {
  const year = new Date().getFullYear() - 2;
  await openAs(CAPTAIN, 'FriendList', { captainType: 0 });
  await press(`${year + 2}年${new Date().getMonth() + 1}月`);
  for (const name of [`${year}年`, '12月']) await pressRole(name, 'option');
  await press('确定');
  await screen.findByText('暂无数据');
  expect(screen.getByText('直推总数:0人')).toBeTruthy();
  expect(lastSent(members)).toMatchObject({ startTime: `${year}-12-1 00:00:00`, endTime: `${year + 1}-1-1 00:00:00` });
});

test.each([
  [CAPTAIN, { config: '{}' }, '好物推荐官 v2'],
  [BUYER, { config: '{}' }, '用户'],
  [CAPTAIN, { config: '' }, null],
])('the recommender label of %s with %o is %s', async (phone, value, label) => {
  handles.next({ endpoint: 'getMyGroupStatistics', value: { ...value, member: 77 } });
  await openAs(phone, 'Team');
  await screen.findByText('77人');
  expect(screen.queryByText(/^(好物推荐官 v\d|用户)$/)?.textContent ?? null).toBe(label);
  expect(sent('getCommissionPage')).toEqual([{ type: 8, pageNo: 1, pageSize: 10 }]);
});

test('invitees are filtered by group, also after a pull, and members see no name cards', async () => {
  await openAs(BUYER, 'InviteAttention');
  await screen.findByText('橘子汽水');
  expect(screen.queryByText('查看名片')).toBeNull();
  await pressRole('合伙人', 'tab');
  await settle();
  pull(screen.getByText('糖糖妈'));
  await settle();
  expect(sent('getUserSubordinatePage').map(({ status }) => status)).toEqual([undefined, 1, 1]);
  expect(screen.queryByText('橘子汽水')).toBeNull();
});

test("an operations centre's total is exact, and its figures and rows follow the line", async () => {
  const value = [100.1, 200.2].map((amount, type) => ({ type, amount }));
  handles.next({ endpoint: 'getMemberAndPartnerIncome', value });
  await openAs(CAPTAIN, 'DirectorIncome');
  await screen.findByText('300.3');
  await screen.findByText('¥100.1');
  await pressRole('合伙人', 'tab');
  const row = (await screen.findByText('苏小暖')).closest<HTMLElement>('[role=row]')!;
  expect(within(row).getByText('主管')).toBeTruthy();
  expect(screen.getByText('¥200.2')).toBeTruthy();
  expect(screen.queryByText('向阳而生')).toBeNull();
  expect(sent('getUserGroupPage').slice(0, 2)).toEqual([
    { captainType: 0, pageNo: 1, pageSize: 20 },
    { captainType: 1, pageNo: 1, pageSize: 5 },
  ]);
});
