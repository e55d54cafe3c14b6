import type { AppointmentSetting } from '@/shell/api/app/product';
import { readSlots, type HourSlot } from '@/widgets/data/records';
import { formatTime } from '@/widgets/data/time';
import { WeekList } from '@/widgets/enums';

/** An hour that is closed again keeps its head count, for when it is opened once more. */
export interface Slot extends HourSlot {
  chosen: boolean;
}
export interface Schedule {
  /** Weekdays, 0 for Sunday. */
  days: number[];
  slots: Slot[];
}

export const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];
const HOURS = Array.from({ length: 16 }, (_, index) => 8 + index);
/** Where the date pickers end. */
export const LAST_DAY = new Date(2036, 11, 3, 23, 59);

export function scheduleOf(stored: Pick<AppointmentSetting, 'day' | 'hour'>): Schedule {
  const { days, slots } = readSlots(stored);
  return {
    days: [...new Set(days)],
    slots: HOURS.map((h) => {
      const open = slots.findLast((slot) => slot.h === h);
      return { h, c: open?.c ?? 0, chosen: !!open };
    }),
  };
}

export const scheduleTexts = ({ days, slots }: Schedule) => ({
  day: JSON.stringify(days),
  hour: JSON.stringify(slots.flatMap(({ h, c, chosen }) => (chosen ? { h, c } : []))),
});

export const daysSummary = (days: number[]) =>
  days.length === EVERY_DAY.length ? '每日' : days.map((day) => WeekList[day]).join(' ') || '关闭';

export const dateText = (date: Date) => formatTime(date, 'yyyy-M-d');
export const timeText = (time: Date) => formatTime(time, 'yyyy-M-d h:m:s');
