import type { PeriodAmounts } from '@/shell/money';
import { DetailTime } from '@/widgets/enums';
import { clock, timeText } from '../state';
import { sumOf } from './sums';

/** The first moment of the day, week (from Monday), month or year of a time, or of one some `steps` away. */
export function startOf(period: number, time = clock.now(), steps = 0): number {
  const at = new Date(time);
  const [year, month, day] = [at.getFullYear(), at.getMonth(), at.getDate()];
  if (period === DetailTime.YEAR_DETAIL) return +new Date(year + steps, 0, 1);
  if (period === DetailTime.MONTH_DETAIL) return +new Date(year, month + steps, 1);
  if (period === DetailTime.WEEK_DETAIL) return +new Date(year, month, day - ((at.getDay() + 6) % 7) + 7 * steps);
  return +new Date(year, month, day + steps);
}

/** Picks the rows of one such period; `period` is a code of `DetailTime`. */
export function within(period: number, time = clock.now(), steps = 0) {
  const [from, until] = [timeText(startOf(period, time, steps)), timeText(startOf(period, time, steps + 1))];
  return ({ createdAt }: { createdAt: string }) => createdAt >= from && createdAt < until;
}

/** What ledger rows come to today, this week and this month, and in the periods before. */
export function periodAmounts(rows: { amount: number; createdAt: string }[]): PeriodAmounts {
  const sum = (period: number, steps: number) => sumOf(rows.filter(within(period, clock.now(), steps)));
  return {
    todayAmount: sum(DetailTime.DAY_DETAIL, 0),
    yesterdayAmount: sum(DetailTime.DAY_DETAIL, -1),
    weekAmount: sum(DetailTime.WEEK_DETAIL, 0),
    lastWeekAmount: sum(DetailTime.WEEK_DETAIL, -1),
    monthAmount: sum(DetailTime.MONTH_DETAIL, 0),
    lastMonthAmount: sum(DetailTime.MONTH_DETAIL, -1),
  };
}
