import type { AppointmentSetting } from '@/shell/api/app/product';
import { readSlots, type HourSlot } from '@/widgets/data/records';
import { formatTime, parseTime } from '@/widgets/data/time';
import { ShopTypeEnum } from '@/widgets/enums';
import { pageUrl } from '../../../origin';
import { clock, DAY, lazyState } from '../../../state';
import { localOffers, type LocalOffer } from '../../catalogue/shops/localOffers';
import { findShop } from '../../catalogue/shops/shops';

export interface KeptSetting extends AppointmentSetting {
  /** Places that people outside the demo hold, on every day that is open. */
  regulars: HourSlot[];
}

const everyDay = [0, 1, 2, 3, 4, 5, 6];
const weeks = [everyDay, everyDay, [0, 2, 4, 6], everyDay, [1, 2, 3, 4, 5]];
const EVENT_WITH_PAGE = 471;

/** Each day has a break, an hour that is always full, and hours for one guest only. */
function hoursOf(shopId: number) {
  const first = Math.max(8, parseInt(findShop(shopId)?.businessEnd ?? '9') + 1);
  const hour = Array.from({ length: 9 }, (_, index) => ({ h: first + index, c: [3, 1, 2, 0, 2, 3, 1, 2, 3][index]! }));
  return { hour: JSON.stringify(hour), regulars: [hour[4]!] };
}

function settingOf({ id, shopId, kind, event }: LocalOffer): KeptSetting {
  const setting = { id, spuId: id, shopId, shopSpuType: kind, status: 1 };
  if (!event) return { ...setting, day: JSON.stringify(weeks[(id - 1) % weeks.length]), ...hoursOf(shopId) };
  return {
    ...setting,
    day: JSON.stringify(everyDay),
    hour: JSON.stringify([{ h: event.hour, c: event.places }]),
    regulars: [{ h: event.hour, c: event.taken }],
    activityDate: formatTime(clock.now() + event.inDays * DAY, 'yyyy-MM-dd 00:00:00'),
    feature: JSON.stringify({ url: id === EVENT_WITH_PAGE ? pageUrl('event') : '' }),
  };
}

/** One for each product of a local shop. */
export const bookingSettings = lazyState(() => localOffers.map(settingOf));

/** As the demo begins. Its orders are made from this one: by then the shop may have changed or closed the other. */
export const demoSetting = (spuId: number) => settingOf(localOffers.find(({ id }) => id === spuId)!);

/** A new service is open every day, at the shop's usual hours. */
export function openBookings(spuId: number, shopId: number) {
  const { hour } = hoursOf(shopId);
  const setting = { id: spuId, spuId, shopId, shopSpuType: ShopTypeEnum.GOODS, status: 1 };
  bookingSettings().push({ ...setting, day: JSON.stringify(everyDay), hour, regulars: [] });
}

export const findSetting = (spuId: number) => bookingSettings().find((setting) => setting.spuId === spuId);

/** As buyers get it: while it is closed, none of its hours has a place. */
export function offeredSetting(spuId: number): AppointmentSetting | null {
  const kept = findSetting(spuId);
  if (!kept) return null;
  const { regulars: _, ...setting } = kept;
  const closed = readSlots(setting).slots.map(({ h }) => ({ h, c: 0 }));
  return setting.status === 1 ? setting : { ...setting, hour: JSON.stringify(closed) };
}

/** How many people a product takes at an hour. */
export function placesAt(setting: AppointmentSetting | null, time: Date): number {
  if (!setting) return 0;
  const { days, slots } = readSlots(setting);
  const eventDay = parseTime(setting.activityDate);
  const open = eventDay ? eventDay.toDateString() === time.toDateString() : days.includes(time.getDay());
  return (open && slots.find(({ h }) => h === time.getHours())?.c) || 0;
}
