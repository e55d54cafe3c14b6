import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { formatTime } from '@/widgets/data/time';
import { handles } from '../../sandbox/handles';
import { userOfPhone } from '../../sandbox/world/account/accounts';
import { BUYER, CAPTAIN, hold, lastSent, openAs, passTime, press, pressRole, sent, settle } from '../app';

/** The rows of the table that has this heading, each as one text. */
const rowsUnder = (heading: string) =>
  [...screen.getByText(heading).closest('[role=table]')!.querySelectorAll('[role=row]')]
    .slice(1)
    .map((row) => row.textContent);

test('dividends open on the line of the current identity, and identities stack', async () => {
  userOfPhone(CAPTAIN)!.currentIdentity = 1;
  const rates = { PARTNER_DIVIDENDS_1_RATE: 0.07, PARTNER_DIVIDENDS_2_RATE: '0.035', OTHER_RATE: 0.5 };
  const value = Object.entries(rates).map(([name, value]) => ({ name, value }));
  handles.next({ endpoint: 'getPromotionIdentityValue', value });
  await openAs(CAPTAIN, 'Dividend');
  await screen.findByRole('tab', { name: '经理' });
  expect(sent('getPromotionIncomeAndTotalAmount')).toEqual([{ promotionType: '1' }]);
  expect(rowsUnder('比例')).toEqual(['主管7%']);
  expect(rowsUnder('月分红收入')[0]).toMatch(/^VIP会员¥/);

  const late = hold('getDayCommissionPage');
  await pressRole('总监', 'tab');
  await pressRole('经理', 'tab');
  await late.release();
  expect(rowsUnder('比例')).toEqual(['主管7%', '经理3.5%']);
  expect(rowsUnder('平均分红')).toHaveLength(2);
  expect(screen.getByRole('tab', { name: '总裁分红' }).getAttribute('aria-selected')).toBe('true');
  await press('查看更多');
  await settle();
  expect(rowsUnder('合伙人订单').map((row) => row.slice(0, 4))).toEqual(Array(10).fill('经理分红'));
});

test('without a dividend identity there are no tabs, rates or records', async () => {
  await openAs(BUYER, 'Dividend');
  await screen.findByText('暂无数据');
  await settle();
  expect(screen.getAllByRole('tab').map((tab) => tab.textContent)).toEqual(['会员', '合伙人']);
  expect([rowsUnder('比例'), rowsUnder('平均分红')]).toEqual([[], []]);
  expect(lastSent('getDayCommissionPage')).toMatchObject({ type: 13 });
});

test('of thousands of awards only those in sight are rendered, and a late line stays out', async () => {
  await openAs(CAPTAIN, 'Award');
  await screen.findByText('已领取晋级奖励人数【2500份】');
  expect(screen.getByText('2份')).toBeTruthy();
  expect(screen.getByText('状态：已领取')).toBeTruthy();
  const rows = screen.getAllByRole('row');
  expect(rows.length).toBeLessThan(30);
  fireEvent.scroll(rows[0]!.closest('[class*="r-overflowY"]')!, { target: { scrollTop: 44 * 2494 } });
  await passTime(150);
  expect(screen.getByText('2500')).toBeTruthy();

  const late = hold('getHistoryAward');
  await pressRole('合伙人', 'tab');
  await screen.findByText('状态：正在等待免单');
  expect(screen.queryAllByRole('row')).toEqual([]);
  await pressRole('会员', 'tab');
  await late.release();
  expect(screen.getByText('已领取晋级奖励人数【2500份】')).toBeTruthy();
});

test('the ranking belongs to the displayed month, and ends with the current one', async () => {
  await openAs(BUYER, 'ChampionRanking');
  await screen.findByText('12');
  expect(screen.queryByText('下个月')).toBeNull();
  const late = hold('getRankByType');
  handles.next({ endpoint: 'getRankByType', value: [] });
  await press('上个月');
  await late.asked();
  await press('上个月');
  await late.release();
  const today = new Date();
  expect(screen.getByText(formatTime(new Date(today.getFullYear(), today.getMonth() - 2), 'yyyy-M'))).toBeTruthy();
  expect(screen.getByText('暂无数据')).toBeTruthy();
  expect(screen.queryByText('月冠军')).toBeNull();
  expect(sent('getRankByType').map(({ month }) => month)).toEqual(['0', '-1', '-2']);
});

test('an absent count of partners leaves the others counted', async () => {
  const value = { memberLevel: 0, partnerLevel: 6, partnerL1Number: 4, partnerL3Number: 1 };
  handles.next({ endpoint: 'getUserIdentity', value });
  await openAs(CAPTAIN, 'PromoteDetail');
  await screen.findByText('5个合伙人');
  expect(screen.getByRole('progressbar').firstElementChild).toHaveProperty('style.width', '37.5%');
  await press('查看全部');
  await screen.findByText(/^直推总数/);
  expect(lastSent('getUserGroupMemberByMemberType')).toMatchObject({ captainType: 1, startTime: expect.any(String) });
});

test('the statistics of the exchange balance follow direction and period', async () => {
  await openAs(BUYER, 'BalanceSubsidiary');
  await screen.findByText('门店消费付款支出');
  const date = formatTime(new Date(), 'yyyy-M-d 00:00:00');
  expect(lastSent('getCardFlowRecordRank')).toEqual({ type: 1, date });

  const late = hold('getCardFlowRecordRank');
  await pressRole('年账单', 'tab');
  await late.asked();
  await press('收入');
  await late.release();
  expect(lastSent('getCardFlowRecordRank')).toEqual({ type: 0, date, timeType: 4 });
  expect(screen.getByText(/^共收入[1-9]\d*笔，合计$/)).toBeTruthy();
  expect(screen.queryByText('门店消费付款支出')).toBeNull();
});
