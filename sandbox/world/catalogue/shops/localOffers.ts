import { ShopTypeEnum } from '@/widgets/enums';
import { localShops } from './demoLocalShops';
import { FIRST_LOCAL_SHOP } from './shops';

/** What a local shop sells: a service, a trial, or a place at an event. */
export interface LocalOffer {
  /** Of its product. */
  id: number;
  shopId: number;
  /** Code of `ShopTypeEnum`. */
  kind: number;
  name: string;
  icon: string;
  price: number;
  event?: { inDays: number; hour: number; places: number; taken: number };
}

const trials: [shopId: number, name: string, icon: string, price: number][] = [
  [101, '新客小气泡清洁 30分钟', 'bubbles', 39.9],
  [102, '招牌东坡肉单人尝鲜餐', 'cut-of-meat', 29.9],
  [103, '海洋球乐园一小时体验票', 'balloon', 19.9],
  [104, '体测加一对一指导体验', 'running-shoe', 9.9],
  [105, '新客剪指甲加耳道清洁', 'paw-prints', 9.9],
  [106, '新客拿铁配可颂', 'croissant', 15.9],
  [107, '新客头皮养护体验', 'lotion-bottle', 29],
  [108, '工作日单人小火锅', 'steaming-bowl', 39],
  [109, '新车主标准洗车体验', 'sponge', 9.9],
  [111, '迷你花束手作体验', 'sunflower', 19.9],
  [112, '午间拉伸放松 45分钟', 'herb', 9.9],
];

type EventRow = [shopId: number, name: string, icon: string, price: number, inDays: number, hour: number];
const events: EventRow[] = [
  [111, '周末花艺沙龙 亲手包一束花带回家', 'bouquet', 59, 3, 14],
  [101, '换季护肤公开课 到场送面膜', 'lotion-bottle', 0, 4, 15],
  [103, '亲子烘焙日 一起做杯子蛋糕', 'cupcake', 49, 5, 10],
  [106, '咖啡杯测会 一次喝懂六个产区', 'hot-beverage', 38, 6, 19],
  [104, '西湖晨跑五公里 教练领跑', 'running-shoe', 0, 2, 8],
  [105, '小狗交友下午茶', 'dog', 25, 9, 14],
  [110, '少儿书法作品展暨体验日', 'paintbrush', 9.9, -2, 9],
];

export const localOffers: LocalOffer[] = [
  ...localShops
    .flatMap(({ items }, index) => items.map((item) => ({ ...item, shopId: FIRST_LOCAL_SHOP + index })))
    .map((item, index) => ({ ...item, id: 401 + index, kind: ShopTypeEnum.GOODS })),
  ...trials.map(([shopId, name, icon, price], index) => {
    return { id: 451 + index, shopId, kind: ShopTypeEnum.EXPERIENCE, name, icon, price };
  }),
  ...events.map(([shopId, name, icon, price, inDays, hour], index) => {
    const event = { inDays, hour, places: [30, 20, 16][index % 3]!, taken: 12 - index };
    return { id: 471 + index, shopId, kind: ShopTypeEnum.APPLY, name, icon, price, event };
  }),
];

/** What visitors say of shops, where buyers speak of parcels. */
export const visitReviews = (
  [
    [5, '提前一天约的，到店报个名字就安排上了，一分钟都没等。'],
    [5, '店里很干净，灯光和音乐都舒服，已经约了下一次。'],
    [4, '体验不错，就是周末人有点多，建议约工作日。'],
    [5, '全程没有推销，只管认真做事，这一点太加分了。'],
    [5, '离地铁口走路五分钟，很好找，出示二维码就行。'],
    [5, '带朋友一起来的，她当场就收藏了这家店。'],
    [3, '整体还行，附近不太好停车，绕了两圈。'],
    [5, '老板很热情，活动价比想象中还划算。'],
    [4, '临时改了时间，店家也很爽快，服务态度给满分。'],
  ] as const
).map(([star, content]) => ({ star, content }));
