/** The server writes times in the local time of the phone, with or without leading zeros. */
export type Time = string | number | Date | null | undefined;

const units = /yyyy|yy|MM|M|dd|d|hh|h|mm|m|ss|s/g;

/** Reads a text that has exactly the form of the pattern. */
export function readTime(text: string, pattern: string): Date | null {
  const found: Record<string, number> = {};
  const order: string[] = [];
  const form = pattern.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(units, (unit) => {
    order.push(unit.charAt(0));
    return unit === 'yyyy' ? '(\\d{4})' : '(\\d{1,2})';
  });
  const match = new RegExp(`^${form}$`).exec(text.trim());
  if (!match) return null;
  order.forEach((unit, index) => (found[unit] = Number(match[index + 1])));

  const { y = 1970, M = 1, d = 1, h = 0, m = 0, s = 0 } = found;
  const time = new Date(y < 100 ? 2000 + y : y, M - 1, d, h, m, s);
  // Date would turn 31 June into 1 July.
  const exists = time.getMonth() === M - 1 && time.getDate() === d && h < 24 && m < 60 && s < 60;
  return exists ? time : null;
}

export function parseTime(text: string | null | undefined): Date | null {
  if (typeof text !== 'string') return null;
  return readTime(text, 'yyyy-MM-dd hh:mm:ss') ?? readTime(text, 'yyyy-MM-dd hh:mm') ?? readTime(text, 'yyyy-MM-dd');
}

function toDate(time: Time): Date | null {
  if (time === null || time === undefined) return null;
  const date = typeof time === 'string' ? parseTime(time) : new Date(time);
  return date && !Number.isNaN(date.getTime()) ? date : null;
}

/** Units: yyyy yy MM M dd d hh (00 to 23) h mm m ss s. A time that can't be read gives an empty string. */
export function formatTime(time: Time, pattern: string): string {
  const date = toDate(time);
  if (!date) return '';
  const values: Record<string, number> = {
    y: date.getFullYear(),
    M: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
  };
  return pattern.replace(units, (unit) => {
    const text = String(values[unit.charAt(0)]);
    return unit === 'yy' ? text.slice(-2) : text.padStart(unit.length, '0');
  });
}

/** For reading. Requests write many times without leading zeros, which nobody should see: "10:0:0". */
export const paddedTime = (time: Time) => formatTime(time, 'yyyy-MM-dd hh:mm:ss');

/** A day as requests name it: "2024-3-5 00:00:00". */
export const dayStartText = (day: Time) => formatTime(day, 'yyyy-M-d 00:00:00');

/** "2024-03-05 10:20:30" as its two halves; a missing one is empty. */
export function splitTime(text?: string | null) {
  const [date = '', time = ''] = String(text ?? '').split(' ');
  return { date, time };
}

const ages: [seconds: number, label: string][] = [
  [365 * 86400, '年前'],
  [30 * 86400, '个月前'],
  [86400, '天前'],
  [3600, '小时前'],
  [60, '分钟前'],
];

export function timeAgo(time: Time): string {
  const date = toDate(time);
  if (!date) return '';
  const seconds = (Date.now() - date.getTime()) / 1000;
  const age = ages.find(([length]) => seconds >= length);
  return age ? Math.floor(seconds / age[0]) + age[1] : '刚刚';
}

/** From the first of a month (1 to 12) to the first of the next one. */
export function monthBounds(year: number, month: number) {
  const first = (index: number) => dayStartText(new Date(year, index, 1));
  return { startTime: first(month - 1), endTime: first(month) };
}

/** From the first second of a day to the last second of that or a later day. */
export function dayBounds(from: Time, to: Time = from) {
  return { startTime: formatTime(from, 'yyyy-MM-dd 00:00:00'), endTime: formatTime(to, 'yyyy-MM-dd 23:59:59') };
}

/** A countdown that ends on the dot finds the next phase: the start belongs to the activity, the end does not. */
export function activityPhase(start: Time, end: Time, now: Time = Date.now()): 'before' | 'running' | 'ended' {
  const [from, until, at] = [toDate(start), toDate(end), toDate(now) ?? new Date()];
  if (until && at >= until) return 'ended';
  return from && at < from ? 'before' : 'running';
}

/** How many days before today the periods of the merchants' filters begin and end. */
const recentPeriods = [
  [0, 0],
  [1, 1],
  [7, 0],
  [30, 0],
] as const;

/** By position: today, yesterday, and from 7 or 30 days ago to today. */
export function recentDays(period: number, now = new Date()) {
  const before = (days: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() - days);
  const [from, to] = recentPeriods[period] ?? recentPeriods[0];
  return dayBounds(before(from), before(to));
}
