import type { SlotBookingCount } from '@/shell/api/app/product';
import { parseTime } from '@/widgets/data/time';
import { OrderStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, timeText } from '../../../state';
import { findSetting, offeredSetting, placesAt } from '../../merchant/store/bookingSettings';
import type { KeptOrder } from '../orders/orderRecord';

const holding: number[] = [OrderStatusEnum.PAID, OrderStatusEnum.COMMENT, OrderStatusEnum.DONE];

/** The hours of a day in which places are taken. An unpaid booking holds none. */
export function bookedHours(orders: KeptOrder[], spuId: number, day: Date): SlotBookingCount[] {
  const booked = orders
    .filter(({ status }) => holding.includes(status))
    .flatMap(({ orderSkuList }) => orderSkuList.filter((line) => line.spuId === spuId));
  return Array.from({ length: 24 }, (_, hour) => {
    const appointmentTime = timeText(new Date(day).setHours(hour, 0, 0));
    const regulars = findSetting(spuId)?.regulars.find(({ h }) => h === hour)?.c ?? 0;
    const totalCount = regulars + booked.filter((line) => line.appointmentTime === appointmentTime).length;
    return { appointmentTime, totalCount };
  }).filter(({ totalCount }) => totalCount);
}

/** Refuses a booking whose hour is past, not offered or full. */
export function refuseTakenHour(orders: KeptOrder[], { orderSkuList: [line] }: KeptOrder) {
  const time = parseTime(line?.appointmentTime);
  if (!line || !time) return;
  if (time.getTime() <= clock.now()) throw new Refusal('该时段已过，请重新选择');
  const places = placesAt(offeredSetting(line.spuId), time);
  if (!places) throw new Refusal('该时段不可预约');
  const hour = bookedHours(orders, line.spuId, time).find((one) => one.appointmentTime === line.appointmentTime);
  if (hour && hour.totalCount >= places) throw new Refusal('该时段已约满');
}
