import type { NearbyQuery, ShopSpuQuery, ShopSpuRow } from '@/shell/api/app/product';
import type { ShopDetailReply } from '@/shell/api/app/shop';
import { DecimalMath } from '@/shell/money';
import { readSlots } from '@/widgets/data/records';
import { NewShopTypeEnum, ShopTypeEnum } from '@/widgets/enums';
import { lazyState } from '../../../state';
import { keptBy } from '../../account/personal';
import { offeredSetting } from '../../merchant/store/bookingSettings';
import { activities, flashRows, flashSlots, isRunning } from '../activities';
import { bargainRows } from '../bargains';
import { commentsOf } from '../comments';
import { findSpu, searchSpus } from '../goods';
import { distance } from './places';
import { shops, type KeptShop } from './shops';

type Point = Pick<NearbyQuery, 'longitude' | 'latitude'>;

const CITY_CENTRE = { longitude: 120.1636, latitude: 30.2592 };
/** Where each user last looked for shops: a shop's page is asked for without a point. */
export const lastPoints = lazyState(() => new Map<number | undefined, Point>());

/** The local shops, the nearest first; those without a known distance stand last. */
export const shopsAround = (point: Point) =>
  shops()
    .filter(({ type }) => type === NewShopTypeEnum.BUSINESS)
    .map((shop) => ({ ...shop, distance: distance(point, shop) }))
    .sort((a, b) => (a.distance ?? Number.MAX_VALUE) - (b.distance ?? Number.MAX_VALUE));

const goodsOf = (tenantId: number) => searchSpus({ tenantId, pageNo: 1, pageSize: 10 }).sort((a, b) => a.id - b.id);

export const shopGoods = ({ shopId, shopSpuType, ...point }: ShopSpuQuery): ShopSpuRow[] =>
  shopsAround(point)
    .filter(({ id }) => !shopId || id === Number(shopId))
    .flatMap(({ id }) => goodsOf(id))
    .filter((spu) => spu.shopSpuType === Number(shopSpuType))
    .map((spu) => {
      const appointmentSetting = offeredSetting(spu.id);
      const count = readSlots(appointmentSetting ?? {}).slots.reduce((sum, { c }) => sum + c, 0);
      return { ...spu, appointmentSetting, count };
    });

function flashSaleOf(shopId: number): Partial<ShopDetailReply> {
  for (const sale of flashSlots()) {
    const [row] = flashRows(sale, { shopId });
    if (!row) continue;
    const { id, startTime, endTime } = sale;
    const { sales, stock } = row.flashSaleSku;
    const prices = { minPrice: row.minPrice, originalPrice: row.originalPrice };
    return {
      flashSaleActivity: {
        id,
        startTime,
        endTime,
        name: '到店好价专场',
        description: '先抢后约，数量有限',
      },
      flashSpu: { ...findSpu(row.spuId)!, ...prices, progress: Math.round((sales * 100) / stock), sorts: sales },
    };
  }
  return {};
}

function bargainsOf(shopId: number): Partial<ShopDetailReply> {
  const running = activities().bargains.filter(isRunning);
  const rows = bargainRows({ shopId }).filter(({ activityId }) => running.some(({ id }) => id === activityId));
  return {
    bargainActivityList: rows.map(({ activityId, originalPrice, minPrice }) => ({
      id: activityId,
      bargainAmount: DecimalMath.sub(originalPrice, minPrice),
    })),
    bargainSpuList: rows.map((row) => ({ ...row, minPrice: row.originalPrice })),
  };
}

export function shopPage(shop: KeptShop, userId: number | undefined): ShopDetailReply {
  const goods = goodsOf(shop.id);
  const comments = goods.flatMap(({ id }) => commentsOf(id)).sort((a, b) => b.updatedAt.localeCompare(a.updatedAt));
  const better = shops().filter((other) => other.trade === shop.trade && other.overallStar! > shop.overallStar!);
  const followed = !!userId && keptBy(userId, 'follows').some(({ target }) => target === shop.id);
  return {
    shop: { ...shop, distance: distance(lastPoints().get(userId) ?? CITY_CENTRE, shop) },
    userCollectionType: Number(followed),
    commentCount: comments.length,
    orderCount: goods.reduce((sum, { sales }) => sum + sales, 0),
    rank: better.length + 1,
    ...flashSaleOf(shop.id),
    ...bargainsOf(shop.id),
    experienceSpu: goods.find(({ shopSpuType }) => shopSpuType === ShopTypeEnum.EXPERIENCE),
    commentList: comments.slice(0, 5),
  };
}
