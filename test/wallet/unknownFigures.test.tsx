import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { hold, openAs, OWNER } from '../app';

test.each([
  ['Wallet', 'getUserMoneyInfo', '¥ --'],
  ['Withdrawal', 'getUserMoneyInfo', '当前可提现余额--元，'],
  ['Bill', 'getBalanceFlowCount', '收入 ¥ --'],
  ['IncomeDetail', 'getWithdrawPage', '¥ --'],
  ['FreeIncome', 'getFreeOrderMoney', '¥--'],
  ['Dividend', 'getPromotionIncomeChange', '--%'],
  ['FriendPage', 'getUserIdentity', 'V--'],
  ['FriendList', 'getUserGroupMemberByMemberType', '直推总数:--人'],
  ['Promotion', 'getUserDirectPushNumberStatistics', '直推总数：--人'],
  ['Track', 'getTracksPage', '当前共--条，最多为您保存30条'],
  ['HomePage', 'getAnchorHome', '--件好物'],
  ['AgentBenefit', 'getAreaHomeStatistics', '当前身份：--'],
  ['BusinessWallet', 'mGetTenantFundInfo', '¥--'],
])('%s claims no figure while %s is under way, nor after it has failed', async (route, endpoint, text) => {
  const reply = hold(endpoint, { status: 500 });
  await openAs(OWNER, route);
  await reply.asked();
  expect(screen.queryAllByText(text)).not.toEqual([]);
  await reply.release();
  expect(screen.queryAllByText(text)).not.toEqual([]);
});

test('a reply without an amount means that there is none', async () => {
  const reply = hold('getFreeOrderMoney', { value: null });
  await openAs(OWNER, 'FreeIncome');
  await reply.release();
  screen.getByText('¥0.00');
});
