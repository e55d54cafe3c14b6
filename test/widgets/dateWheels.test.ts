import { expect, test } from 'vitest';
import { dateWheels, type DateMode } from '@/widgets/pickers/dateWheels';

const range = { from: new Date(2020, 7, 6, 9, 30), to: new Date(2036, 11, 3) };

test.each<[string, DateMode, wanted: string, shown: string, offered: string]>([
  ['a leap February', 'day', '2024 2 31', '2024 2 29', '2020-2036 1-12 1-29'],
  ['a common February', 'day', '2023 2 29', '2023 2 28', '2020-2036 1-12 1-28'],
  ['before the range', 'day', '2015 3 1', '2020 8 6', '2020-2036 8-12 6-31'],
  ['after the range', 'day', '2040 12 25', '2036 12 3', '2020-2036 1-12 1-3'],
  ['the first year, past its first month', 'day', '2020 9 1', '2020 9 1', '2020-2036 8-12 1-30'],
  ['the first hour', 'minute', '2020 8 6 0 0', '2020 8 6 9 30', '2020-2036 8-12 6-31 9-23 30-59'],
  ['the first month, though it starts late', 'month', '2020 8 1', '2020 8', '2020-2036 8-12'],
  ['a year alone', 'year', '2026 5 5', '2026', '2020-2036'],
])('the wheels offer only dates that exist and lie in the range: %s', (_, mode, wanted, shown, offered) => {
  const { parts, columns } = dateWheels(wanted.split(' ').map(Number), { mode, ...range });
  expect(parts.join(' ')).toBe(shown);
  expect(columns.map((column) => `${column[0]!.value}-${column.at(-1)!.value}`).join(' ')).toBe(offered);
});
