import type { Id } from '@/shell/api/endpoint';
import { ActivityEnum, SpuTypeEnum } from '../enums';

/**
 * A local shop's service is never sent: it is booked for an hour. Only in a flash sale or a bargain is it paid first,
 * for a voucher that books it later. `runningActivity` is the code of the activity that it would be bought under now.
 */
export const needsBooking = (spuType: number | undefined, runningActivity?: Id | null) =>
  spuType === SpuTypeEnum.SHOP &&
  String(runningActivity) !== ActivityEnum.FLASH_SALE &&
  String(runningActivity) !== ActivityEnum.BARGAIN;
