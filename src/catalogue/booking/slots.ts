import type { AppointmentSetting, SlotBookingCount } from '@/shell/api/app/product';
import { dayStartText, formatTime, parseTime, readSlots } from '@/widgets/data';

type Setting = Pick<AppointmentSetting, 'activityDate' | 'day' | 'hour'> | null | undefined;

export interface BookingDay {
  title: string;
  /** Its first moment and that of the next day, as the server and the cashier take them. */
  date: string;
  nextDate: string;
}
export interface BookingSlot {
  hour: number;
  statusLabel: '预约' | '已约满' | '不可预约';
}

const OFFERED_DAYS = 5;
const later = (day: Date, days: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + days);

/** The one day of an event, also when it is past; else the next open days, from today on. */
export function bookingDays(setting: Setting, today = new Date()): BookingDay[] {
  const eventDay = parseTime(setting?.activityDate);
  const { days: weekdays } = readSlots(setting ?? {});
  const weeks = Array.from({ length: 7 * OFFERED_DAYS }, (_, index) => later(today, index));
  const days = eventDay ? [eventDay] : weeks.filter((day) => weekdays.includes(day.getDay())).slice(0, OFFERED_DAYS);
  return days.map((day) => ({
    title: formatTime(day, 'M月d日'),
    date: dayStartText(day),
    nextDate: dayStartText(later(day, 1)),
  }));
}

/** The hours of a day that holds these bookings. */
export const bookingSlots = (setting: Setting, counts: SlotBookingCount[] = []): BookingSlot[] =>
  readSlots(setting ?? {}).slots.map(({ h, c }) => {
    const full = counts.some((count) => parseTime(count?.appointmentTime)?.getHours() === h && c <= count.totalCount);
    return { hour: h, statusLabel: !c ? '不可预约' : full ? '已约满' : '预约' };
  });

export const isFree = ({ statusLabel }: BookingSlot) => statusLabel === '预约';
