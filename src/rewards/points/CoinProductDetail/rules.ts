import type { CoinProduct } from '@/shell/api/app/coin';
import { CoinProductTypeEnum, CoinProductTypeList } from '@/widgets/enums';

export const typeLabel = ({ type }: CoinProduct) => CoinProductTypeList[type] ?? '';
export const isExchange = ({ type }: CoinProduct) => type === CoinProductTypeEnum.EXCHANGE;

/** What the limit leaves of a product for one who has `taken` some; never less than the stepper's lowest count. */
export const mostUnits = ({ limitCount }: CoinProduct, taken: number) =>
  limitCount > 0 ? Math.max(1, limitCount - taken) : 1_000_000;

/** Why the product can't be ordered, if so. Its time and the user's points are left to the server. */
export function faultOf(product: CoinProduct, taken: number, lacksAddress: boolean): string | undefined {
  if (product.limitCount > 0 && product.limitCount <= taken) return `已达${typeLabel(product)}上限`;
  if (lacksAddress) return '请先填写收货地址';
  if (isExchange(product) && product.stock <= 0) return '已被全部兑换';
  return product.status === 0 || product.deleted === 1 ? '活动已关闭' : undefined;
}
