import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { chooseAction, showModal } from '@/shell/dialogs';
import { desensitization, fixArticle, humanizedNum } from '@/shell/format';
import { DecimalMath, priceCompare, priceFormat } from '@/shell/money';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, store, UserActions, WsActions } from '@/shell/store';
import { holdClock, openApp, passTime } from '../app';

test.each([
  [1234, true, '1,234.00'],
  [1234, false, '1,234'],
  [1234.5, false, '1,234.50'],
  [0.125, true, '0.125'],
  ['12.50', true, '12.50'],
  [1234567.89, true, '1,234,567.89'],
  [null, true, '0.00'],
  ['x', false, '0'],
  [-123, true, '-123.00'],
  [-1234.5, true, '-1,234.50'],
])('priceFormat(%j, %j) is %s', (amount, cents, text) => expect(priceFormat(amount, cents)).toBe(text));

test.each([
  [0, 0],
  [99, 99],
  [100, '100+'],
  [9999, '9900+'],
  [10000, '1万+'],
  [12345, '1.2万+'],
  [123456, '12万+'],
  ['x', 0],
])('humanizedNum(%j) is %j', (count, text) => expect(humanizedNum(count)).toBe(text));

test('money is exact, and nothing at hand counts as 0', () => {
  expect(DecimalMath.add(0.1, '0.2')).toBe(0.3);
  expect(DecimalMath.mul(1.1, 1.1)).toBe(1.21);
  expect(DecimalMath.div(5, 0)).toBe(0);
  expect(DecimalMath.sub(undefined, 'abc')).toBe(0);
  expect([DecimalMath.format(1.005, 2), DecimalMath.format(-2.5, 0)]).toEqual([1.01, -3]);
});

test('masks, articles and period comparisons', () => {
  expect(desensitization('13812345678', 4, -3)).toBe('1381****678');
  expect(desensitization('', 4, -3)).toBe('');
  expect(fixArticle('max-width:1;max-width:2')).toBe('width:1;max-width:2');
  const amounts = { todayAmount: 150, yesterdayAmount: 120, weekAmount: 100, lastWeekAmount: 300, monthAmount: 80 };
  expect(priceCompare(amounts)).toMatchObject({
    compareYesterday: 25,
    compareLastWeek: -66.7,
    compareLastMonth: 100,
    yesterdayAmount: '120.00',
    lastMonthAmount: '0.00',
  });
  expect(amounts.yesterdayAmount).toBe(120);
});

test('stored values keep their type and end with their lifetime', async () => {
  await storage.save({ key: 'agreement', data: 1 });
  expect(await storage.load({ key: 'agreement' })).toBe(1);
  await storage.save({ key: 'appAd', data: 'x', expires: -1 });
  await expect(storage.load({ key: 'appAd' })).rejects.toThrow();
  void storage.save({ key: 'appAd', data: 1 });
  void storage.remove({ key: 'appAd' });
  await expect(storage.load({ key: 'appAd' })).rejects.toThrow();
});

test('the user detail is masked, saved, and keeps its chat token apart', async () => {
  const roles = [{ name: 'ROLE_SHOP' }];
  dispatch(UserActions.updateUserDetail({ id: 1, username: '13812345678', coin: 0, chatToken: 'secret', roles }));
  dispatch(UserActions.updateShopId(5));
  expect(store.getState().user).toMatchObject({ isShop: true, isClerk: false, detail: { phone: '1381****678' } });
  expect(await storage.load({ key: 'userDetail' })).toMatchObject({ chatToken: 'secret', shopId: 5 });
  expect(localStorage.getItem('userDetail')).not.toContain('secret');
});

test('the search history holds each search once, newest first, at most 20, and is saved', async () => {
  for (let n = 0; n < 21; n++) dispatch(AppActions.addSearchHistory({ content: `${n}` }));
  dispatch(AppActions.addSearchHistory({ content: '5' }));
  const history = store.getState().app.searchHistory.map(({ content }) => content);
  expect(history).toHaveLength(20);
  expect(history.slice(0, 2)).toEqual(['5', '20']);
  expect(history.at(-1)).toBe('1');
  expect(await storage.load({ key: 'searchHistory' })).toEqual(store.getState().app.searchHistory);
});

test('a silent chat socket is pinged after 30 s and closed after 10 min, unless a frame came', async () => {
  holdClock();
  const socket = { readyState: 1, send: vi.fn(), close: vi.fn() };
  dispatch(WsActions.updateWebsocket(socket as unknown as WebSocket));
  dispatch(WsActions.setTimer());
  await passTime(20_000);
  dispatch(WsActions.clearTimer());
  dispatch(WsActions.setTimer());
  await passTime(29_000);
  expect(socket.send).not.toHaveBeenCalled();
  await passTime(571_000);
  expect(socket.send.mock.calls).toEqual([['ping']]);
  expect(socket.close).toHaveBeenCalledOnce();
});

test('a dialog takes one answer, however fast the taps; a tap beside the options of a sheet is none', async () => {
  await openApp('Help');
  const success = vi.fn();
  act(() => showModal({ title: '支付', success }));
  const confirm = screen.getByRole('button', { name: '确认' });
  act(() => {
    confirm.click();
    confirm.click();
  });
  expect(success.mock.calls).toEqual([[{ confirm: true }]]);

  let choice = Promise.resolve(-2);
  act(() => void (choice = chooseAction(['保存图片'], '图片')));
  fireEvent.click(screen.getByText('图片'));
  fireEvent.click(screen.getByRole('button', { name: '保存图片' }));
  expect(await choice).toBe(0);
});
