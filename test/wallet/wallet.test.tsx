import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { DecimalMath } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { bankCardChecks, withoutSpaces } from '@/wallet/withdraw/bankCardChecks';
import { incomeKinds } from '@/wallet/withdraw/incomeKinds';
import { failedCheck } from '@/widgets/data/validation';
import { amountCheck, minimumCheck } from '@/widgets/ledger/amountChecks';
import { handles } from '../../sandbox/handles';
import { accounts } from '../../sandbox/world/account/accounts';
import { cardFlows } from '../../sandbox/world/wallet/balance';
import { pointFlowsOf } from '../../sandbox/world/wallet/commission';
import {
  BUYER,
  CAPTAIN,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  OWNER,
  press,
  pressLabelled,
  sent,
  settle,
  signIn,
  waitForRoute,
} from '../app';

function expectBooksToAgree() {
  const balanceOf = (flows: { type: number; amount: number }[]) =>
    flows.reduce((sum, { type, amount }) => DecimalMath.add(sum, type ? -amount : amount), 0);
  for (const { id, point = 0, cardPoint = 0 } of accounts().users) {
    expect(balanceOf(pointFlowsOf(id))).toBe(point);
    expect(balanceOf(cardFlows().filter(({ userId }) => userId === id))).toBe(cardPoint);
    expect(pointFlowsOf(id).filter((flow) => flow.point < 0)).toEqual([]);
  }
}

test.each([
  ['10', '{"min":10}', undefined],
  ['9.99', '{"min":10}', '提现金额最低为10元'],
  ['0', '{"min":10}', '提现金额最低为10元'],
  ['10.001', '{"min":10}', '请填写正确的提现金额'],
  ['010', '{"min":10}', '请填写正确的提现金额'],
  ['1', 'no JSON', undefined],
])('the amount %s under the setting %s', (text, WITHDRAW_SETTING, message) => {
  expect(failedCheck([amountCheck(text), minimumCheck(text, { WITHDRAW_SETTING })])).toBe(message);
});

test.each([
  [{ name: 'Li Ming', account: '6228 4800 1873 2645 179' }, undefined],
  [{ name: '李', account: '1' }, '请填写真实姓名'],
  [{ name: '李Ming' }, '请填写真实姓名'],
  [{ account: '6228480018732645' }, '请填写真实卡号'],
  [{ bank: '农行' }, '请填写正确的银行名称'],
  [{ openBank: '朝阳(东)支行' }, '请填写正确的支行名称'],
])('a bank card with %o', (change, message) => {
  const card = { name: '李明', account: '622848001873264', bank: '农业银行', openBank: '朝阳支行', ...change };
  expect(failedCheck(bankCardChecks(withoutSpaces(card)))).toBe(message);
});

test('incomes add up by kind; the later row of a code wins, and foreign codes count nowhere', () => {
  const rows = [8, 99, 8, 0.1, 10, 0.2, 26, 1, 30, 1, 13, 5];
  const totals = rows.flatMap((type, at) => (at % 2 ? [] : [{ type, commission: rows[at + 1]! }]));
  expect(incomeKinds(totals).map(({ amount }) => amount)).toEqual([0.3, 0, 0, 0, 2]);
});

test.each([
  [8, { memberLevel: 3, partnerLevel: 7 }, false],
  [9, { memberLevel: 4, partnerLevel: 0 }, true],
])('the wallet of level %i with the identity %o', async (level, value, open) => {
  accounts().users[0]!.level = level;
  await signIn();
  const identity = hold('getUserIdentity', { value });
  await openApp('Wallet');
  await identity.release();
  expect(!!screen.queryByText('运营中心')).toBe(open);
  await press('晋级奖励');
  await settle();
  expect(!screen.queryByText(/^您当前还不是钻石会员或董事/)).toBe(open);
});

test.each([BUYER, OWNER, CAPTAIN])('the demo user %s has more left than withdrawn', async (phone) => {
  await signIn(phone);
  const money = await api.getUserMoneyInfo({ businessType: 0 });
  expect(money?.point).toBeGreaterThan(money!.totalWithdraw!);
});

test('a withdrawal is sent once, survives a wrong password, and leaves a wallet that knows of it', async () => {
  await signIn(OWNER);
  await openApp('Wallet');
  await screen.findByText('¥ 5,216.40');
  await press('提现');
  await screen.findByText('6228***********5179');
  await fill('提现金额', '100.01');
  await screen.findByText('需扣资费：¥15.0015');

  await press('下一步');
  await fill('请输入安全密码', '000000');
  await press('确认');
  await screen.findByText('安全密码错误');
  await press('确定');
  await press('全部提现');
  await fill('请输入安全密码', '123456');
  const confirm = screen.getAllByText('确认').at(-1)!;
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await waitForRoute('BillInfo');
  expect(sent('withdrawToAccount')).toHaveLength(2);
  expect(lastSent('withdrawToAccount')).toEqual({
    withdraw: { amount: '5216.4', payPassword: '***', businessType: 0 },
    verifyToken: '***',
  });

  await goBack();
  await screen.findByText('¥ 0.00');
  expectBooksToAgree();
});

test.each([
  ['9.99', '提现金额最低为10元'],
  ['5216.41', '余额不足'],
])('the server refuses to pay out %s', async (amount, message) => {
  await signIn(OWNER);
  const withdraw = { amount, payPassword: '123456', businessType: 0 };
  await expect(api.withdrawToAccount({ withdraw, verifyToken: '123456' })).rejects.toThrow(message);
  expectBooksToAgree();
});

test('the bank card cannot be typed before the stored one is known, and is saved under its id', async () => {
  await signIn(OWNER);
  handles.next({ endpoint: 'getBankAccount', status: 500 });
  await openApp('BankCard');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('提交')).toBeNull();
  await press('确定');
  await press('加载失败，点击重试');
  await fill('卡号', '6222 0202 0001 2345 678');
  await press('提交');
  await screen.findByText('请阅读并同意相关协议');
  await pressLabelled(/^我已阅读并同意/);
  await press('提交');
  await screen.findByText('成功');
  expect(sent('editBankAccount')).toMatchObject([{ id: 1, name: '田小满', account: '6222020200012345678' }]);
});

/** Goes back while the screen is busy with this call, and lets the reply come afterwards. */
async function leaveBefore(endpoint: string, button: string) {
  const reply = hold(endpoint);
  await press(button);
  await reply.asked();
  screen.getByRole('progressbar', { name: '加载中' });
  goBack();
  await settle();
  await reply.release();
}

test.each([
  ['Wallet', '提现'],
  ['AgentBenefit', '去提现'],
])('a withdrawal that outlives its form is told, and %s shows what is left', async (route, button) => {
  await signIn(OWNER);
  await openApp(route);
  await screen.findAllByText(/5,216\.40/);
  await press(button);
  await screen.findByText('6228***********5179');
  await fill('提现金额', '100');
  await press('下一步');
  await fill('请输入安全密码', '123456');
  await leaveBefore('withdrawToAccount', '确认');
  screen.getByText('提现申请已提交');
  await screen.findAllByText(/5,116\.40/);
  expect(NavigationService.current()).toBe(route);
});

test('a card that is saved after its form has gone is the one that the withdrawal names', async () => {
  await signIn(OWNER);
  const old = await api.getBankAccount();
  await openApp('Withdrawal');
  await press('修改');
  await fill('卡号', '6222020200012345678');
  await pressLabelled(/^我已阅读并同意/);
  // The return to the withdrawal overtakes the save.
  handles.next({ endpoint: 'getBankAccount', value: old });
  await leaveBefore('editBankAccount', '提交');
  await screen.findByText('6222***********5678');
});

test('a transfer that outlives its form is told without a question', async () => {
  await signIn();
  await openApp('Residual');
  act(() => NavigationService.navigate('CommissionToPoint'));
  await fill('佣金转兑换余额', '28.66');
  await leaveBefore('changePointToCardPoint', '下一步');
  screen.getByText('兑换余额转换成功');
  await screen.findByText('889.16');
});

test('a transfer moves the amount once, from one ledger into the other', async () => {
  await signIn();
  await openApp('CommissionToPoint');
  await fill('佣金转兑换余额', '0');
  await press('下一步');
  await screen.findByText('金额必须大于0');
  await press('确定');
  await fill('佣金转兑换余额', '28.66');
  await press('下一步');
  await press('下一步');
  await screen.findByText(/^兑换余额转换成功/);
  for (const text of ['¥1700', '¥889.16']) await screen.findByText(text);
  expectBooksToAgree();
});

test('the ledger opens on the type that it is given, and its totals belong to the displayed type', async () => {
  await signIn();
  handles.next({ endpoint: 'getBalanceFlowCount', value: { inAmount: 1234.5 } });
  await openApp('Bill', { type: 13 });
  await screen.findByText('收入 ¥ 1,234.50');
  expect(lastSent('getBalanceFlowPage')).toMatchObject({ types: [13, 14, 15], timeType: 2, pageNo: 1 });

  const late = hold('getBalanceFlowCount', { value: { inAmount: 7 } });
  await press('交易类型-会员所有分红');
  await press('免单补贴');
  await late.asked();
  expect(screen.queryByText('收入 ¥ 1,234.50')).toBeNull();
  handles.next({ endpoint: 'getBalanceFlowCount', status: 500 });
  await press('交易类型-免单补贴');
  await press('全部');
  await late.release();
  await screen.findByText('收入 ¥ --');
  expect(lastSent('getBalanceFlowPage')).toMatchObject({ types: [] });

  act(() => NavigationService.navigate('Bill', { type: 47 }));
  await screen.findByText('交易类型-老板推荐佣金');
});

test('withdrawal records follow the period, and their details show "/" for 0', async () => {
  await signIn(OWNER);
  const record = { id: 7, status: 3, amount: 50, tax: 0, createdAt: '2024-03-05 09:07:30', amountTotal: 1234.5 };
  await openApp('IncomeDetail', { businessType: 0 });
  await screen.findByText('提现中');
  handles.next({ endpoint: 'getWithdrawPage', value: { data: [record], total: 1 } });
  await press('日明细');
  await screen.findByText('¥ 1,234.50');
  expect(screen.queryByText(/^余额/)).toBeNull();
  await press('3月5日 09:07');
  expect((await screen.findByText('税额')).nextSibling?.textContent).toBe('/');
  await press('知道了');
  await press('全部');
  await waitFor(() =>
    expect(sent('getWithdrawPage').map(({ timeType }) => timeType)).toEqual([undefined, 1, undefined]),
  );
});
