import { isTraceable } from '@/checkout/orders';
import type { MineStatistics } from '@/shell/api/app/user';
import { OrderStatusEnum, OrderTypeEnum, RewardTypeEnum } from '@/widgets/enums';
import type { User } from './accountRecord';
import { findUser } from './accounts';
import { afterSales, isOpen } from '../checkout/aftersale/afterSales';
import { unreadOf } from '../social/chat/messages';
import { rewardsOf } from '../wallet/freeOrders';
import { ordersOf, withTrace } from '../checkout/orders/orders';
import { couriers } from '../checkout/orders/parcels';
import { favouritesOf, footprintsOf } from './personal';
import { unusedVouchers } from '../checkout/booking/vouchers';
import { sumOf } from '../sums';

/** The counters of the personal centre. */
export function mineStatistics(user: User): MineStatistics {
  const superior = findUser(user.inviterId);
  const orders = ordersOf(user.id);
  const count = (type: number, wanted: number) =>
    orders.filter(({ orderType, status }) => orderType === type && status === wanted).length;
  const openAfterSales = (type: number) =>
    afterSales(({ userId, orderType }) => userId === user.id && orderType === type).filter(isOpen).length;
  const { ONLINE_EXPRESS, ONLINE_SELF } = OrderTypeEnum;
  const { UNPAY, PAID, COMMENT } = OrderStatusEnum;
  const vouchers = unusedVouchers(user.id).length;
  const parcel = orders.find(isTraceable);
  return {
    unreadNum: unreadOf(user.msgUserId).length,
    superior: superior && { id: superior.id, nickname: superior.nickname ?? '' },
    ...(parcel && {
      logisticsCompany: couriers.find(({ code }) => code === parcel.logisticsCompany)?.name,
      logisticsTrace: withTrace(parcel).logisticsTrace,
      productImage: parcel.orderSkuList[0]?.image,
    }),
    rewardQueueAmount: sumOf(rewardsOf(user.id, RewardTypeEnum.SPU, 'waiting')),
    mineStatisticsVO: {
      unpay: count(ONLINE_EXPRESS, UNPAY),
      paid: count(ONLINE_EXPRESS, PAID),
      comment: count(ONLINE_EXPRESS, COMMENT),
      afterSale: openAfterSales(ONLINE_EXPRESS),
      shopUnpay: count(ONLINE_SELF, UNPAY),
      shopPaid: count(ONLINE_SELF, PAID),
      shopComment: count(ONLINE_SELF, COMMENT),
      shopAfterSale: openAfterSales(ONLINE_SELF),
      collection: favouritesOf(user.id).length,
      tracks: footprintsOf(user.id).length,
      // The product window shows these two as its orders and their buyers.
      voucherCount: vouchers,
      shopPoint: Math.ceil(vouchers / 2),
      userPoint: user.point,
    },
  };
}
