import { expect, test } from 'vitest';
import { bookingDays, bookingSlots } from '@/catalogue/booking/slots';
import { distanceLabel } from '@/catalogue/shops/directions';
import { bookedTime, bookingState } from '@/checkout/booking/bookings';
import type { OrderSku } from '@/shell/api/app/order';

const tuesday = new Date(2024, 2, 5, 23, 30);

test.each([
  [{ day: '[1,3]' }, '3月6日 3月11日 3月13日 3月18日 3月20日'],
  [{ day: '[2]' }, '3月5日 3月12日 3月19日 3月26日 4月2日'],
  [{ day: '[1]', activityDate: '2024-3-1 00:00:00' }, '3月1日'],
  [{ day: '[9]' }, ''],
  [{ day: 'broken' }, ''],
  [null, ''],
])('the days of %j', (setting, titles) => {
  expect(
    bookingDays(setting, tuesday)
      .map(({ title }) => title)
      .join(' '),
  ).toBe(titles);
});

test('a day reaches to the next one, also over the end of a month', () => {
  const [day] = bookingDays({ activityDate: '2024-03-31 00:00:00' });
  expect(day).toMatchObject({ date: '2024-3-31 00:00:00', nextDate: '2024-4-1 00:00:00' });
});

test('an hour is full with its last place, and closed without any', () => {
  const hour = JSON.stringify([
    { h: 9, c: 5 },
    { h: 10, c: 5 },
    { h: 11, c: 0 },
  ]);
  const counts = [5, 4, 1].map((totalCount, index) => ({
    appointmentTime: `2024-03-05 ${9 + index}:00:00`,
    totalCount,
  }));
  expect(bookingSlots({ hour }, counts).map(({ statusLabel }) => statusLabel)).toEqual(['已约满', '预约', '不可预约']);
});

test('distances and booked times', () => {
  expect([0, 1000, 1001, 2345, null].map(distanceLabel)).toEqual(['0m', '1000m', '1.0km', '2.3km', '']);
  expect(bookedTime('2024-03-05 23:00:00')).toEqual({ day: '2024年3月5日', slot: '23:00至0:00' });
  expect(bookedTime(null)).toBeNull();
});

test.each([
  ['paid', 2, { activityType: '14', verifyStatus: 0 }, 'hasCode cancellable awaited'],
  ['written off', 3, { activityType: '14', verifyStatus: 1 }, 'hasCode writtenOff'],
  ['unpaid', 0, { activityType: '14', verifyStatus: 0 }, ''],
  ['cancelled', 1, { activityType: '15', verifyStatus: 0 }, ''],
  ['a paid flash sale', 2, { activityType: '11' }, ''],
])('an order that is %s', (_, status, line, offers) => {
  const state = Object.entries(bookingState({ status, orderSkuList: [line as OrderSku] }));
  expect(state.flatMap(([name, holds]) => (holds ? name : [])).join(' ')).toBe(offers);
});
