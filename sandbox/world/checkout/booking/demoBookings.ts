import { readSlots } from '@/widgets/data/records';
import { ActivityEnum, OrderStatusEnum, VerifyStatusEnum } from '@/widgets/enums';
import { clock, DAY, HOUR, timeText } from '../../../state';
import { visitReviews } from '../../catalogue/shops/localOffers';
import { demoSetting, placesAt } from '../../merchant/store/bookingSettings';
import { makeBooking, newHashId, type KeptOrder } from '../orders/orderRecord';
import { addReview, allStars } from '../review/reviewRecord';

const { UNPAY, CANCEL, PAID, COMMENT, DONE, CLOSE } = OrderStatusEnum;

/** What the first demo user has booked, the newest first. */
const plans: [status: number, hoursAgo: number, spuId: number, daysLater: number][] = [
  [UNPAY, 0.6, 411, 2],
  [PAID, 4, 402, 2],
  [PAID, 20, 456, 3],
  [PAID, 30, 473, 1],
  [CANCEL, 52, 422, 3],
  [COMMENT, 150, 404, 1],
  [COMMENT, 200, 451, 2],
  [DONE, 310, 420, 1],
  [DONE, 420, 407, 2],
  [CLOSE, 500, 425, 1],
  [DONE, 640, 416, 1],
  [DONE, 900, 432, 2],
];

/** The product's first hour, on the first day from this one on which it is offered. */
export function firstHour(spuId: number, from: number) {
  const setting = demoSetting(spuId);
  const time = new Date(from);
  time.setHours(readSlots(setting).slots[0]!.h, 0, 0);
  while (!placesAt(setting, time)) time.setDate(time.getDate() + 1);
  return time.getTime();
}

export const demoBookings = (): KeptOrder[] =>
  plans.map(([status, hoursAgo, spuId, daysLater]) => {
    const at = clock.now() - hoursAgo * HOUR;
    const visit = firstHour(spuId, at + daysLater * DAY);
    const { PROJECT, EXPERIENCE, APPLY } = ActivityEnum;
    const activityType = [PROJECT, EXPERIENCE, APPLY][demoSetting(spuId).shopSpuType!];
    const order = makeBooking(1, { skuId: spuId * 100 + 1, activityType, activityId: spuId }, visit);
    if (status === COMMENT || status === DONE) {
      const visited = {
        verifyStatus: VerifyStatusEnum.VERIFIED,
        verifyTime: timeText(visit),
        verifyNickname: '前台小周',
      };
      Object.assign(order.orderSkuList[0]!, visited);
    }
    if (status === DONE) {
      const review = { ...allStars(5), content: visitReviews[spuId % 2]!.content, anonymous: 0 };
      addReview(order, order.orderSkuList[0]!, review, timeText(visit + DAY));
    }
    return {
      ...order,
      status,
      tradeNo: `${timeText(at).replace(/\D/g, '')}${order.id}`,
      createdAt: timeText(at),
      ...(status !== UNPAY && status !== CLOSE && { hashId: newHashId(), payTime: timeText(at) }),
      ...(status === DONE && { completeTime: timeText(visit + DAY), commentId: order.orderSkuList[0]!.commentId }),
      ...(status === CLOSE && { closeTime: timeText(at + HOUR) }),
    };
  });
