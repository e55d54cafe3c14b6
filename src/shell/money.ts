import { Decimal } from 'decimal.js';

/** What callers have at hand: records carry amounts as numbers, texts, or not at all. */
export type Amount = number | string | null | undefined;

function read(amount: Amount): Decimal {
  try {
    const value = new Decimal(amount || 0);
    return value.isFinite() ? value : new Decimal(0);
  } catch {
    return new Decimal(0);
  }
}

/** Exact arithmetic for money. An absent, empty or unreadable amount counts as 0, and so does a division by 0. */
export const DecimalMath = {
  add: (a: Amount, b: Amount) => read(a).plus(read(b)).toNumber(),
  sub: (a: Amount, b: Amount) => read(a).minus(read(b)).toNumber(),
  mul: (a: Amount, b: Amount) => read(a).times(read(b)).toNumber(),
  div: (a: Amount, b: Amount) => (read(b).isZero() ? 0 : read(a).div(read(b)).toNumber()),
  /** To a number of places, halves away from zero. */
  format: (a: Amount, places: number) => read(a).toDecimalPlaces(places, Decimal.ROUND_HALF_UP).toNumber(),
};

/** "1,234.50". Whole amounts get ".00" unless `cents` is off; other digits stay as they are. */
export function priceFormat(amount: Amount, cents = true): string {
  const value = Number(amount);
  if (!value) return cents ? '0.00' : '0';
  const [whole = '', fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  if (!fraction) return cents ? `${grouped}.00` : grouped;
  return `${grouped}.${fraction.padEnd(2, '0')}`;
}

export interface PeriodAmounts {
  todayAmount?: Amount;
  yesterdayAmount?: Amount;
  weekAmount?: Amount;
  lastWeekAmount?: Amount;
  monthAmount?: Amount;
  lastMonthAmount?: Amount;
}

function change(current: Amount, previous: Amount): number {
  const [now, before] = [DecimalMath.add(current, 0), DecimalMath.add(previous, 0)];
  if (before === 0) return now === 0 ? 0 : 100;
  return DecimalMath.mul(DecimalMath.format(DecimalMath.sub(DecimalMath.div(now, before), 1), 3), 100);
}

/** Adds the changes in per cent against the day, week and month before, and writes those earlier amounts as prices. */
export function priceCompare<Record extends PeriodAmounts>(amounts: Record) {
  return {
    ...amounts,
    compareYesterday: change(amounts.todayAmount, amounts.yesterdayAmount),
    compareLastWeek: change(amounts.weekAmount, amounts.lastWeekAmount),
    compareLastMonth: change(amounts.monthAmount, amounts.lastMonthAmount),
    yesterdayAmount: priceFormat(amounts.yesterdayAmount),
    lastWeekAmount: priceFormat(amounts.lastWeekAmount),
    lastMonthAmount: priceFormat(amounts.lastMonthAmount),
  };
}
