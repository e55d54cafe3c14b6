import type { StoreDetail } from '@/shell/api/app/store';
import { SpuTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { coupons } from '../rewards/coupons';
import { searchSpus } from './goods';
import { link, page, tall, ticket, wide, zonePicture } from '../home/pages';
import { personal } from '../account/personal';
import { findStore, isDemoShop } from './shops/shops';

/** The stores that have composed a page of their own, with the themes of its two pictures. */
const recommending: Record<number, [themes: string[], rankRemark: string]> = {
  1: [['fruit', 'flash'], '水果生鲜店铺热销榜第1名'],
  3: [['kitchen', 'snack'], '厨房好物回购榜第3名'],
  4: [['home', 'flower'], '家居店铺好评榜第2名'],
};
const themeLinks: Record<string, string> = { flash: link('home/flashSale') };

function recommendedPage(tenantId: number, themes: string[]) {
  const best = searchSpus({ pageNo: 1, pageSize: 3, tenantId, type: SpuTypeEnum.ORDINARY, sortKey: 'sales' }).slice(
    0,
    3,
  );
  const coupon = coupons().offered.find((one) => one.tenantId === tenantId);
  return page(100 + tenantId, '店铺推荐', '#f8f8f8', [
    ...themes.map((theme) => zonePicture(theme, 50, themeLinks[theme] ?? link('home/productList', { tenantId }))),
    ...(coupon ? [ticket(coupon.id)] : []),
    ...best.map(({ id }, place) => (place ? tall(id) : wide(id))),
  ]);
}

/** The followers that a shop has had before the demo's people. */
export const earlierFans = (tenantId: number) => (isDemoShop(tenantId) ? Math.round(23_600 / tenantId) : 0);

export function storeDetail(tenantId: number, viewerId?: number): StoreDetail {
  const tenantInfoVO = findStore(tenantId);
  if (!tenantInfoVO) throw new Refusal('店铺不存在');
  const fans = personal().follows.filter(({ target }) => target === tenantId);
  const [themes, rankRemark] = recommending[tenantId] ?? [];
  return {
    tenantInfoVO,
    hasFollowed: fans.some(({ userId }) => userId === viewerId),
    fansCount: earlierFans(tenantId) + fans.length,
    rankRemark,
    recommendCustomPage: themes && recommendedPage(tenantId, themes),
  };
}
