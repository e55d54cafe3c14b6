/** The finest unit that can be chosen. */
export type DateMode = 'year' | 'month' | 'day' | 'minute';

export interface DateRange {
  mode: DateMode;
  from: Date;
  to: Date;
}

const wheelCounts: Record<DateMode, number> = { year: 1, month: 2, day: 3, minute: 5 };
const units = ['年', '月', '日', '时', '分'];
const lowest = [0, 1, 1, 0, 0];
const highest = ([year = 0, month = 0]: number[]) => [Infinity, 12, new Date(year, month, 0).getDate(), 23, 59];

/** Year, month (from 1), day, hour and minute. */
export const dateParts = (date: Date) => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
];

/** The first moment of what the parts name. */
export const dateOfParts = ([year = 0, month = 1, day = 1, hour = 0, minute = 0]: number[]) =>
  new Date(year, month - 1, day, hour, minute);

/** What each wheel offers, given the wheels before it, and the offered value that is nearest to the wanted one. */
export function dateWheels(wanted: number[], { mode, from, to }: DateRange) {
  const [first, last] = [dateParts(from), dateParts(to)];
  const parts: number[] = [];
  const standsAt = (end: number[]) => parts.every((part, at) => part === end[at]);

  const columns = units.slice(0, wheelCounts[mode]).map((unit, at) => {
    const min = (standsAt(first) ? first : lowest)[at]!;
    const max = Math.max(min, (standsAt(last) ? last : highest(parts))[at]!);
    parts.push(Math.min(max, Math.max(min, wanted[at] ?? min)));
    return Array.from({ length: max - min + 1 }, (_, step) => ({ value: min + step, label: `${min + step}${unit}` }));
  });
  return { columns, parts };
}

/** Whole years, from the first that has records. */
export const ledgerYears = (lastYear: number) => ({ from: new Date(2011, 0, 1), to: new Date(lastYear, 11, 31) });
