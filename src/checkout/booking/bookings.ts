import type { Order } from '@/shell/api/app/order';
import { formatTime, parseTime } from '@/widgets/data';
import { ActivityEnum, OrderStatusEnum, VerifyStatusEnum } from '@/widgets/enums';

const { UNPAY, CANCEL, PAID, CLOSE } = OrderStatusEnum;

/** What an order of a local shop offers. Deals have no code: their voucher pays for a booking that has one. */
export function bookingState({ status, orderSkuList }: Pick<Order, 'status' | 'orderSkuList'>) {
  const { activityType, verifyStatus } = orderSkuList?.[0] ?? {};
  const isDeal = [ActivityEnum.BARGAIN, ActivityEnum.FLASH_SALE].some((type) => type === String(activityType));
  const hasCode = !isDeal && ![UNPAY, CANCEL, CLOSE].some((one) => one === status);
  const writtenOff = verifyStatus === VerifyStatusEnum.VERIFIED;
  const cancellable = hasCode && !writtenOff && status === PAID;
  return { hasCode, writtenOff, cancellable, awaited: cancellable && verifyStatus === VerifyStatusEnum.NOT_VERIFY };
}

/** The day and the hour that are booked; null for an order without them. */
export function bookedTime(appointmentTime: string | null | undefined) {
  const time = parseTime(appointmentTime);
  if (!time) return null;
  const hour = time.getHours();
  return { day: formatTime(time, 'yyyy年M月d日'), slot: `${hour}:00至${(hour + 1) % 24}:00` };
}
