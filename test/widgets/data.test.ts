import { expect, test, vi } from 'vitest';
import { api } from '@/shell/api';
import { storage } from '@/shell/storage';
import { store, UserActions } from '@/shell/store';
import { getAreas } from '@/widgets/data/areas';
import { orderCode, readCode, venueCode } from '@/widgets/data/codes';
import { getCouriers } from '@/widgets/data/couriers';
import { addressLabel, parseJson, readSlots, soldCount, specLabel, splitList } from '@/widgets/data/records';
import { activityPhase, dayBounds, formatTime, monthBounds, parseTime, timeAgo } from '@/widgets/data/time';
import { transformFields } from '@/widgets/data/transformFields';
import { failedCheck, isInCents, ValidationPatterns } from '@/widgets/data/validation';
import * as enums from '@/widgets/enums';
import { contactStore, contactUser } from '@/widgets/navigation/contact';
import { holdClock, sleepFor } from '../app';

test('labels are found by number and by text', () => {
  const code: string = enums.ActivityEnum.FLASH_SALE;
  expect(enums.ActivityList[code]).toBe('秒杀');
  expect(enums.OrderStatusList['2']).toBe(enums.OrderStatusList[2]);
  expect(enums.OrderStatusList[6]).toBeUndefined();
  expect(enums.RefundReasonMap[String(null)]).toBe('/');
  expect(enums.UserCommissionTypeList[48]).toBe(enums.CommissionTypeList[48]);
  expect(enums.UserCommissionTypeList).toHaveLength(49);
});

test.each<[keyof typeof ValidationPatterns, string, string]>([
  ['IDcard', '11010119900307123X', '11010119901307123X'],
  ['IDcard', '110101900307123', '11010119900307123x'],
  ['IDcardTrim', ' admin ', 'administrator'],
  ['mobile', '13800138000', '19900138000'],
  ['phoneNo', '(0571)1234567', '123456'],
  ['isBankCard', '6'.repeat(19), '6'.repeat(16)],
  ['float_2', '12.', '.5'],
  ['isNozeroTwodecimal', '0.5', '05'],
  ['isNozeroNumber', '+10', '0'],
  ['invoiceTitle', '阿禾（北京）', '中'.repeat(51)],
  ['isNetUrl', 'https://a-b.example/c?d=1', 'https://localhost'],
])('%s takes %s, not %s', (name, good, bad) => {
  expect([good, bad].map((text) => ValidationPatterns[name].test(text))).toEqual([true, false]);
});

test('an amount has at most two decimals', () => {
  expect([19.9, '0.07', 8, 1.005, '0.001'].map(isInCents)).toEqual([true, true, true, false, false]);
});

test('the first or the last failed check speaks', () => {
  const checks: [boolean, string][] = [
    [true, 'a'],
    [false, 'b'],
    [false, 'c'],
  ];
  expect([failedCheck(checks), failedCheck(checks, 'last'), failedCheck([[1, 'a']])]).toEqual(['b', 'c', undefined]);
});

test.each([
  ['{"a":1}', {}, { a: 1 }],
  ['[1]', [], [1]],
  ['{"a":1}', [], []],
  ['null', {}, {}],
  ['{a', {}, {}],
  ['', 'x', 'x'],
  [null, [], []],
  ['{"a":1}', undefined, { a: 1 }],
])('JSON %s with the fallback %j gives %j', (text, fallback, value) => {
  expect(parseJson<unknown>(text, fallback)).toEqual(value);
});

test('record fields become labels', () => {
  expect([splitList('a,b'), splitList(''), splitList(undefined)]).toEqual([['a', 'b'], [], []]);
  expect([specLabel('红@L'), specLabel('红@L', '、'), specLabel(null)]).toEqual(['红,L', '红、L', '']);
  expect(addressLabel('浙江省,杭州市,西湖区,', '文三路1号')).toBe('浙江省杭州市西湖区文三路1号');
  expect(addressLabel('A,B,C,D,E', 'F', 2)).toBe('BCDF');
  expect(addressLabel(null, undefined, 2)).toBe('');
  expect(soldCount({ sales: '50', feature: '{"fakeSales":60}' })).toBe(110);
  expect(soldCount({ feature: null })).toBe(0);
});

test('a damaged booking setting costs only its damaged parts', () => {
  expect(readSlots({ day: '[3,1,9]', hour: '[{"h":9,"c":5},null,{"h":14}]' })).toEqual({
    days: [3, 1],
    slots: [
      { h: 9, c: 5 },
      { h: 14, c: 0 },
    ],
  });
  expect(readSlots({ day: '', hour: '[{' })).toEqual({ days: [], slots: [] });
});

test.each([
  ['2024-03-05 09:07:00', '2024-03-05 09:07:00'],
  ['2024-3-5 9:7:0', '2024-03-05 09:07:00'],
  ['2024-3-5 23:59', '2024-03-05 23:59:00'],
  ['2024-2-29', '2024-02-29 00:00:00'],
  ['2023-2-29', ''],
  ['2024-3-5 24:00:00', ''],
  ['soon', ''],
  ['', ''],
  [null, ''],
])('the time %s reads as %s', (text, shown) => {
  expect(formatTime(parseTime(text), 'yyyy-MM-dd hh:mm:ss')).toBe(shown);
  expect(formatTime(text, 'yyyy-MM-dd hh:mm:ss')).toBe(shown);
});

test('times are written by pattern', () => {
  expect(formatTime('2024-03-05 14:07:09', 'yy-M-d h:m:s')).toBe('24-3-5 14:7:9');
  expect(formatTime('2024-03-05', 'M月d日')).toBe('3月5日');
});

test('the bounds of months and days', () => {
  expect(monthBounds(2021, 12)).toEqual({ startTime: '2021-12-1 00:00:00', endTime: '2022-1-1 00:00:00' });
  const day = new Date(2024, 2, 5, 17);
  expect(dayBounds(day)).toEqual({ startTime: '2024-03-05 00:00:00', endTime: '2024-03-05 23:59:59' });
  expect(dayBounds(new Date(2024, 2, 1), day).startTime).toBe('2024-03-01 00:00:00');
});

test.each([
  ['2024-03-05 11:59:30', '刚刚'],
  ['2024-03-05 12:00:30', '刚刚'],
  ['2024-03-05 11:01:00', '59分钟前'],
  ['2024-03-04 12:30:00', '23小时前'],
  ['2024-02-28 12:00:00', '6天前'],
  ['2023-12-01 12:00:00', '3个月前'],
  ['2021-12-01 12:00:00', '2年前'],
  ['', ''],
])('%s was %s', (time, label) => {
  holdClock(new Date(2024, 2, 5, 12));
  expect(timeAgo(time)).toBe(label);
});

test.each([
  ['2024-03-05 09:59:59', 'before'],
  ['2024-03-05 10:00:00', 'running'],
  ['2024-03-05 11:59:59', 'running'],
  ['2024-03-05 12:00:00', 'ended'],
])('an activity from 10 to 12 is at %s %s', (now, phase) => {
  expect(activityPhase('2024-03-05 10:00:00', '2024-03-05 12:00:00', now)).toBe(phase);
});

test('the scanner reads the codes that the app shows', () => {
  expect(readCode(orderCode('a1'))).toEqual({ kind: 'order', hashId: 'a1' });
  expect(readCode(venueCode('b2', 7))).toEqual({ kind: 'venue', hashId: 'b2', id: '7' });
  expect(readCode('x/bossInvite?type=1&inviteCode=K9')).toEqual({ kind: 'boss', type: '1', inviteCode: 'K9' });
  for (const text of ['https://a.example', 'bossInvite', 'bossInvite?inviteCode=K9&type=1', 'orderQrcode'])
    expect(readCode(text)).toBeNull();
});

const { AfterSaleTypeList, AfterSaleStatusList, RefundReasonMap, ExchangeReasonMap } = enums;

test('an after-sale record keeps its codes and gains their labels', () => {
  interface AfterSale {
    type: number;
    status: number;
    refundReason: number | null;
    exchangeReason: number | null;
  }
  const record: AfterSale = { type: 1, status: 4, refundReason: 98, exchangeReason: null };
  transformFields(record, {
    type: 'copy:typeLabel',
    status: 'copy:statusLabel',
    typeLabel: { enum: AfterSaleTypeList },
    statusLabel: { enum: AfterSaleStatusList },
    refundReason: { mapping: RefundReasonMap },
    exchangeReason: { mapping: ExchangeReasonMap },
  });
  expect(record).toEqual({
    type: 1,
    status: 4,
    typeLabel: '退货退款',
    statusLabel: '已同意，待退货',
    refundReason: '7天无理由退换货',
    exchangeReason: '/',
  });
});

test.each<[unknown, string | object, unknown]>([
  [1, 'compare:1?yes:no', 'yes'],
  [2, 'compare:1?yes:no', 'no'],
  ['1', 'compare:1', true],
  [null, 'default', '/'],
  [0, 'default:none', 0],
  ['0', 'boolean', true],
  ['3.5', 'number', 3.5],
  [5, ['prepend:¥', 'append:.00'], '¥5.00'],
  ['2024-3-5 9:7:0', 'date:M/d hh:mm', '3/5 09:07'],
  [null, 'date', '/'],
  ['05/03/2024', 'timestamp:dd/MM/yyyy', new Date(2024, 2, 5).getTime()],
  [7, 'enum:a,b', undefined],
  ['b', 'mapping:a:1,b:2:3', '2:3'],
  ['a b', 'array: ', ['a', 'b']],
  [2, (value: number) => value * 2, 4],
])('%j by the rule %s becomes %j', (value, rule, result) => {
  const record = { field: value };
  transformFields(record, { field: rule as string });
  expect(record.field).toEqual(result);
});

test('rules reach into lists and may be one text', () => {
  const orders = [
    { lines: [{ a: 1 }, { a: 2 }], at: null },
    { lines: null, at: '2024-3-5' },
  ];
  transformFields(orders, 'lines.a:rename:b&at:date:hh:mm');
  expect(orders).toEqual([
    { lines: [{ b: 1 }, { b: 2 }], at: '/' },
    { lines: null, at: '00:00' },
  ]);
  expect(transformFields(null, 'a:string')).toBeNull();
  expect(() => transformFields({ a: 1 }, 'a:constructor')).toThrow('constructor');
  transformFields.extend({ clear: (record, field) => void delete record[field] });
  const record = { a: 1 };
  transformFields(record, 'a:clear');
  expect(record).toEqual({});
});

test('areas are asked for once, and again after a failure', async () => {
  const ask = vi.spyOn(api, 'getAreaList').mockRejectedValueOnce(new Error('offline'));
  await expect(getAreas(2, 999000)).rejects.toThrow('offline');
  ask.mockResolvedValue([{ value: 999100, label: '岛上' }]);
  expect(await getAreas(2, 999000)).toEqual(await getAreas(2, '999000'));
  expect(ask).toHaveBeenCalledTimes(2);
  expect(await getAreas(1, 0)).toHaveLength(35);
});

test('couriers are kept for a week', async () => {
  const ask = vi.spyOn(api, 'getLogisticsCompanyList').mockResolvedValue([{ code: 'SF', name: '顺丰速运' }]);
  await getCouriers();
  sleepFor(6 * 86_400_000);
  expect(await getCouriers()).toEqual([{ value: 'SF', label: '顺丰速运' }]);
  expect(ask).toHaveBeenCalledTimes(1);
  sleepFor(2 * 86_400_000);
  await getCouriers();
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a chat opens with whoever is on duty', async () => {
  const service = { id: 5, nickname: '小禾', serviceName: '客服', tenantId: 3, avatar: 'a.png' };
  const ask = vi.spyOn(api, 'getStoreMsgUser').mockResolvedValue(service);
  await contactStore(3);
  expect(ask).not.toHaveBeenCalled();

  await storage.save({ key: 'token', data: 't' });
  store.dispatch(UserActions.updateUserDetail({ coin: 0, chatToken: '', msgUserId: 9 }));
  await contactStore(3);
  expect(ask).toHaveBeenCalledWith({ tenantId: 3, msgUserId: 9 });
  expect(store.getState().ws.friend).toEqual({ ...service, msgUserId: 9 });

  vi.spyOn(api, 'getNormalMsgUser').mockResolvedValue({ ...service, id: 6 });
  await contactUser(1, { nickname: '阿明', avatar: 'b.png' });
  expect(store.getState().ws.friend).toEqual({ id: 6, nickname: '阿明', avatar: 'b.png', msgUserId: 9 });

  const nobody = vi.fn<() => void>();
  ask.mockRejectedValueOnce(new Error('offline'));
  await contactStore(3, nobody);
  expect(nobody).not.toHaveBeenCalled();
  ask.mockResolvedValue(null);
  await contactStore(3, nobody);
  expect(nobody).toHaveBeenCalledOnce();
});
