import type { VoucherItem } from '@/shell/api/app/discounts';
import { ActivityEnum, OrderTypeEnum } from '@/widgets/enums';
import { newId, lazyState } from '../../../state';
import { findSpu } from '../../catalogue/goods';
import { sellerOf } from '../../catalogue/sellers';
import type { KeptOrder } from '../orders/orderRecord';

interface Voucher extends Pick<VoucherItem, 'id' | 'type' | 'spuId' | 'status'> {
  userId: number;
  /** The order that it was bought with. */
  orderId?: number;
}

const demo: [type: number, spuId: number, status: number][] = [
  [0, 417, 0],
  [1, 413, 0],
  [2, 429, 0],
  [0, 420, 1],
  [1, 407, 1],
];

/** The newest first. */
export const vouchers = lazyState(() =>
  demo.map(([type, spuId, status], index): Voucher => ({ id: index + 1, userId: 1, type, spuId, status })),
);

export const findVoucher = (id: number | null | undefined) => vouchers().find((voucher) => voucher.id === id);

export const vouchersOf = (userId: number): VoucherItem[] =>
  vouchers().flatMap(({ id, userId: owner, type, spuId, status }) => {
    const spu = owner === userId && findSpu(spuId);
    return spu ? { id, type, spuId, status, productName: spu.name, shopName: sellerOf(spu.tenantId).name } : [];
  });

export const unusedVouchers = (userId: number) => vouchersOf(userId).filter(({ status }) => !status);

const typeOfDeal: Record<string, number> = { [ActivityEnum.FLASH_SALE]: 0, [ActivityEnum.BARGAIN]: 1 };

/** A flash sale or bargain of a local shop is paid first and booked later: a voucher bridges the two. */
export function issueVouchers({ id: orderId, userId, orderType, orderSkuList }: KeptOrder) {
  if (orderType !== OrderTypeEnum.ONLINE_SELF) return;
  for (const { spuId, activityType } of orderSkuList) {
    const type = typeOfDeal[activityType ?? ''];
    if (type !== undefined) vouchers().unshift({ id: newId(), userId, type, spuId, status: 0, orderId });
  }
}

/** The money has gone back, and with it what it bought: of one product, or of the whole order. A used voucher stays. */
export function withdrawVouchers(orderId: number, spuId?: number) {
  const bought = vouchers().filter((one) => one.orderId === orderId && one.spuId === (spuId ?? one.spuId));
  for (const voucher of bought) if (!voucher.status) vouchers().splice(vouchers().indexOf(voucher), 1);
}
