/** What callers have at hand: records carry amounts as numbers, as strings, or not at all. */
export type Amount = number | string | null | undefined;

/** A decimal number as an integer and its decimal places: 12.5 is [125, 1]. */
type Exact = [digits: bigint, places: number];

// Not `**`: compilers for older engines turn it into Math.pow, which takes no BigInt.
const power = (places: number) => BigInt(`1${'0'.repeat(places)}`);
const shift = (digits: bigint, places: number) => digits * power(places);

function read(amount: Amount): Exact {
  const parts = /^([+-]?)(\d*)\.?(\d*)(?:e([+-]?\d+))?$/i.exec(String(amount).trim());
  if (!parts || !Number.isFinite(Number(amount)) || !Number(amount)) return [0n, 0];
  const [, sign, whole, fraction = '', exponent = '0'] = parts;
  const digits = BigInt(`${sign}${whole}${fraction}`);
  const places = fraction.length - Number(exponent);
  return places < 0 ? [shift(digits, -places), 0] : [digits, places];
}
const write = (digits: bigint, places: number) => Number(`${digits}e${-places}`);

function add(a: Amount, b: Amount, sign = 1n): number {
  const [[x, xPlaces], [y, yPlaces]] = [read(a), read(b)];
  const places = Math.max(xPlaces, yPlaces);
  return write(shift(x, places - xPlaces) + sign * shift(y, places - yPlaces), places);
}

/** Exact arithmetic for money. An absent, empty or unreadable amount counts as 0, and so does a division by 0. */
export const DecimalMath = {
  add: (a: Amount, b: Amount) => add(a, b),
  sub: (a: Amount, b: Amount) => add(a, b, -1n),
  mul(a: Amount, b: Amount): number {
    const [[x, xPlaces], [y, yPlaces]] = [read(a), read(b)];
    return write(x * y, xPlaces + yPlaces);
  },
  /** To more digits than a number holds. */
  div(a: Amount, b: Amount): number {
    const [[x, xPlaces], [y, yPlaces]] = [read(a), read(b)];
    return y === 0n ? 0 : write(shift(x, yPlaces + 30) / y, xPlaces + 30);
  },
  /** To a number of places, halves away from zero. */
  format(a: Amount, places: number): number {
    const [digits, given] = read(a);
    if (given <= places) return write(digits, given);
    const unit = power(given - places);
    const half = (digits < 0n ? -unit : unit) / 2n;
    return write((digits + half) / unit, places);
  },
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
