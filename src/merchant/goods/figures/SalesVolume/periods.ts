import { dayBounds } from '@/widgets/data/time';

export const tabs = [
  { title: '日明细', mode: 'day', pattern: 'yyyy-MM-dd' },
  { title: '月明细', mode: 'month', pattern: 'yyyy-MM' },
  { title: '年账单', mode: 'year', pattern: 'yyyy' },
] as const;
export type Tab = (typeof tabs)[number];

/** The day, month or year in which a date lies. */
export interface Period {
  tab: Tab;
  date: Date;
}

export const currentPeriod = (tab: Tab): Period => ({ tab, date: new Date() });

export function boundsOf({ tab: { mode }, date }: Period) {
  const [year, month] = [date.getFullYear(), date.getMonth()];
  if (mode === 'year') return dayBounds(new Date(year, 0, 1), new Date(year, 11, 31));
  if (mode === 'month') return dayBounds(new Date(year, month, 1), new Date(year, month + 1, 0));
  return dayBounds(date);
}

export const pickerRange = () => ({
  from: new Date(2015, 7, 6),
  to: new Date(Math.max(+new Date(2026, 11, 3), Date.now())),
});
