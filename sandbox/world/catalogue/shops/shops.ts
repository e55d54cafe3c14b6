import type { TenantInfo } from '@/shell/api/app/product';
import type { ShopSettings } from '@/shell/api/app/shop';
import { NewShopTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../../../origin';
import { daysAgo, lazyState, timeText } from '../../../state';
import { localShops } from './demoLocalShops';
import { stores } from './demoStores';

/** The one record behind all pages of an online store or a local shop. Its id is the tenant id of its goods. */
export interface KeptShop extends ShopSettings {
  /** Code of `NewShopTypeEnum`. */
  type: number;
  description: string;
  /** The picture at the top of its store page. */
  imageUrl: string;
  /** Position in `ShopLevelList`. */
  shopLevel?: number | null;
  /** What a local shop offers, such as "餐饮". */
  trade?: string;
  /** The user who owns it. */
  bossId?: number;
}

export const FIRST_LOCAL_SHOP = 101;
/** The two shops of the second demo user. */
export const DEMO_STORE = 1;
export const DEMO_LOCAL_SHOP = FIRST_LOCAL_SHOP;

/** Only the seeded shops have a past: one that is passed later starts with nothing. */
export const isDemoShop = (id: number) => id < FIRST_LOCAL_SHOP + localShops.length;

const themes = 'fruit tea kitchen home beauty baby digital fashion sport flower pet snack'.split(' ');

/** Where the online stores have their offices: the areas, and the street. */
const offices = `
  江西省,赣州市,章贡区 果园路18号
  浙江省,杭州市,西湖区 梅灵南路66号
  四川省,成都市,锦江区 东大街121号2栋
  广东省,佛山市,顺德区 家具大道9号
  广东省,广州市,白云区 云城东路503号
  浙江省,宁波市,鄞州区 天童南路88号
  广东省,深圳市,南山区 科苑路15号B座
  浙江省,杭州市,上城区 九环路37号
  云南省,昆明市,五华区 翠湖北路52号
  云南省,昆明市,呈贡区 花都路6号
  江苏省,苏州市,姑苏区 平江路210号
  山东省,青岛市,市南区 大学路29号`
  .trim()
  .split('\n')
  .map((line) => line.trim().split(' '));

const onlineStore = ({ name, avatar, description }: (typeof stores)[number], index: number): KeptShop => ({
  id: index + 1,
  type: NewShopTypeEnum.PRODUCER,
  shopName: name,
  avatar: pictureUrl(avatar),
  description,
  mergerName: offices[index]?.[0],
  address: offices[index]?.[1],
  phone: `400-100-${2001 + index}`,
  overallStar: [4.9, 4.7, 4.8, 4.2][index % 4],
  serviceStar: [4.8, 3.9, 4.6][index % 3],
  valueStar: [4.7, 4.9, 4.4, 3.6, 4.1][index % 5],
  environmentStar: 4.6,
  shopLevel: index % 6 === 5 ? null : index % 6,
  imageUrl: pictureUrl(`backdrop/${themes[index]}.png`),
  imageList: pictureUrl(`backdrop/${themes[index]}.png`),
});

/** It has told neither its phone nor its place on the map. */
const UNLISTED = 110;

function localShop(shop: (typeof localShops)[number], index: number): KeptShop {
  const id = FIRST_LOCAL_SHOP + index;
  const [, ...areas] = /^(.+?省)(.+?市)(.+?区)(.+)$/.exec(shop.address)!;
  const [opens, closes] = shop.hours.split('-');
  const pictures = [1, 2, 3].map((view) => pictureUrl(`front/${shop.icon}-${view}.png`));
  return {
    id,
    type: NewShopTypeEnum.BUSINESS,
    trade: shop.type,
    shopName: shop.name,
    avatar: pictureUrl(`store/${shop.icon}.png`),
    description: shop.slogan,
    imageUrl: pictures[0]!,
    imageList: pictures.join(),
    mergerName: areas.slice(0, 3).join(),
    address: areas[3],
    ...(id !== UNLISTED && { phone: shop.phone, longitude: shop.longitude, latitude: shop.latitude }),
    businessEnd: opens,
    businessStart: closes,
    overallStar: [4.9, 4.7, 4.8, 4.5, 4][index % 5],
    serviceStar: [4.9, 4.6, 4.8][index % 3],
    environmentStar: [4.8, 4.5, 4.9, 4.4][index % 4],
    valueStar: [4.7, 4.8, 4.3][index % 3],
  };
}

const withSettings = (shop: KeptShop, index: number): KeptShop => ({
  mainImage: shop.imageUrl,
  afterSalePhone: `13700000${String(shop.id).padStart(3, '0')}`,
  industryFirstId: shop.type === NewShopTypeEnum.PRODUCER ? 1 : 2,
  serviceRate: 0.1,
  createdAt: timeText(daysAgo(520.1 - index * 3.02)),
  updatedAt: timeText(daysAgo(2.2 + index)),
  bossId: shop.id === DEMO_STORE || shop.id === DEMO_LOCAL_SHOP ? 2 : undefined,
  ...shop,
});

export const shops = lazyState(() => [...stores.map(onlineStore), ...localShops.map(localShop)].map(withSettings));

export const findShop = (id: number | string) => shops().find((shop) => shop.id === Number(id));

/** A shop of either kind, as product and store pages tell of it. */
export function findStore(tenantId: number | string): TenantInfo | undefined {
  const shop = findShop(tenantId);
  if (!shop) return undefined;
  const { id, avatar, description, serviceStar, valueStar, environmentStar, shopLevel, imageUrl } = shop;
  const scores = { star: shop.overallStar, serviceStar, valueStar, environmentStar };
  const tenantName = shop.type === NewShopTypeEnum.PRODUCER ? `${shop.shopName}旗舰店` : shop.shopName;
  return { id, avatar, tenantName, tenantNickname: shop.shopName, description, shopLevel, imageUrl, ...scores };
}
