/*
 * Builds the content that operators would arrange: navigation icons, custom pages, product zones
 * and photo albums. Small helpers each make one kind of page block, and `page` gathers the blocks
 * under a page and numbers them. Custom pages and zones are functions that look up their goods on
 * each call, whereas icons and albums go through `lazyState`. `link` gives targets as JSON text,
 * and `searchLink` and `productLink` build on it.
 */
import type { PhotoSet } from '@/shell/api/app/application';
import type { NavigationItem } from '@/shell/api/app/home';
import type { Zone } from '@/shell/api/app/product';
import type { BlockFeature, CustomPageBlock, CustomPageDetail } from '@/shell/api/app/web';
import { config } from '@/shell/config';
import type { MiniProgramLink } from '@/shell/links';
import { CustomPageDataTypeEnum as Block, NavigationSceneEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { clock, HOUR, lazyState, timeText } from '../../state';
import { findSpu, isOnSale, rowOf } from '../catalogue/goods';
import { coupons } from '../rewards/coupons';

/** A link of the operators' content, as the app receives it. */
export const link = (path: string, query: MiniProgramLink['query'] = {}) =>
  JSON.stringify({ path: `/pages/${path}`, query } satisfies MiniProgramLink);
const productLink = (spuId: number) => link('home/productDetail', { spuId });
export const searchLink = (searchValue: string) => link('home/productList', { searchValue, type: 3 });

type IconRow = [title: string, picture: string, url: string];

/**
 * Keyed by the names of the scene enum, so a scene added there does not compile until it has its
 * rows here.
 */
const icons: Record<keyof typeof NavigationSceneEnum, IconRow[]> = {
  HOME: [
    ['免单商城', 'party-popper', link('packageFour/free-mall')],
    ['限时秒杀', 'high-voltage', link('home/flashSale')],
    ['砍价', 'scissors', link('home/bargain')],
    ['超值套餐', 'package', link('home/packageList')],
    ['附近商家', 'convenience-store', link('home/shopList')],
    ['领券中心', 'admission-tickets', link('home/couponList')],
    ['金币商城', 'coin', link('coin/coinProductList')],
    ['全部分类', 'basket', link('category/index')],
  ],
  FREEMALLNAV: [
    ['佣金商城', 'money-bag', link('packageFour/commissionMall')],
    ['兑换商城', 'wrapped-gift', link('home/mall')],
    ['会员中心', 'crown', link('home/regionalPage')],
    ['开心农场', 'cow-face', link('packageFour/selectFarm')],
  ],
  COMMISSIONMALLNAV: [
    ['邀请好友', 'red-envelope', link('mine/invite')],
    ['我的好友', 'handshake', link('mine/friend')],
    ['一键发圈', 'camera', link('mine/onePost')],
    ['兑换商城', 'wrapped-gift', link('home/mall')],
  ],
  EXCHANGEMALLNAV: [
    ['会员中心', 'crown', link('home/regionalPage')],
    ['金币商城', 'coin', link('coin/coinProductList')],
    ['佣金商城', 'money-bag', link('packageFour/commissionMall')],
    ['我的钱包', 'purse', link('mine/wallet')],
  ],
};

export const navigation = lazyState(() =>
  Object.entries(icons).flatMap(([name, rows]) => {
    // The table is keyed by name, but the app gets the scene's number, which also starts the ids.
    // In a scene numbered 2 the icons would be 201, 202 and so on, which stay unique below a
    // hundred icons a scene.
    const scene = NavigationSceneEnum[name as keyof typeof icons];
    return rows.map(([title, icon, url], index): NavigationItem => ({
      id: scene * 100 + index + 1,
      scene,
      title,
      image: pictureUrl(`store/${icon}.png`),
      url,
    }));
  }),
);

/**
 * The feature travels as JSON text, which drops undefined members: a carousel without `imgHeight`
 * sends no such key. `rest` holds what stays outside that text, such as the related id and its
 * product or coupon.
 */
const block = (type: number, feature: BlockFeature, rest: Partial<CustomPageBlock> = {}) => ({
  type,
  feature: JSON.stringify(feature),
  ...rest,
});
/**
 * The product must exist in the catalogue, since the result of `findSpu` goes on to `rowOf`
 * unchecked. The same holds for `tall`.
 */
export const wide = (spuId: number) =>
  block(Block.PRODUCT, { width: 100, spuType: '' }, { relateId: spuId, spu: rowOf(findSpu(spuId)!) });
export const tall = (spuId: number) =>
  block(Block.PRODUCT, { width: 50, spuType: 1 }, { relateId: spuId, spu: rowOf(findSpu(spuId)!) });
export const zonePicture = (theme: string, width: number, url: string) =>
  block(Block.REDIRECT, { width, image: pictureUrl(`zone/${theme}.png`), url });

export function ticket(couponId: number) {
  // The coupon must be among those offered, or the destructuring on the next line throws.
  const coupon = coupons().offered.find(({ id }) => id === couponId)!;
  const { useStartTime: startTime, useEndTime: endTime } = coupon;
  // The block wants the period of use under `startTime` and `endTime`. These come after the spread
  // to replace any fields of that name, and the offered coupon itself is not changed.
  return block(Block.COUPON, { width: 100 }, { relateId: couponId, coupon: { ...coupon, startTime, endTime } });
}
const carousel = (themes: [theme: string, url: string][], imgHeight?: number) =>
  block(Block.SWIPE, {
    width: 100,
    swipeType: 0,
    imgHeight,
    imageList: themes.map(([theme, url]) => ({ image: pictureUrl(`banner/${theme}.png`), url })),
  });
/**
 * The icon only chooses the picture and the id only the link, so the two must be matched by hand
 * in each pair.
 */
const strip = (spus: [icon: string, spuId: number][]) =>
  block(Block.SWIPE, {
    width: 100,
    swipeType: 1,
    imgWidth: 28,
    imageList: spus.map(([icon, spuId]) => ({
      image: pictureUrl(`goods/${icon}-1.png`),
      url: productLink(spuId),
    })),
  });

/**
 * Block ids start at a hundred times the page id: the four blocks of page 1 are 100 to 103. Page
 * ids must differ, and a page must stay below 101 blocks, or block ids repeat.
 */
export const page = (id: number, title: string, backgroundColor: string, blocks: Omit<CustomPageBlock, 'id'>[]) => ({
  customPage: { id, title, backgroundColor },
  customPageDataList: blocks.map((one, index) => ({ id: id * 100 + index, ...one })),
});

export const HOME_PAGE = 1;

/** Made for each call, like the zones: they show their goods as these are now. */
export const customPages = (): CustomPageDetail[] => [
  page(HOME_PAGE, '首页', '#f8f8f8', [
    zonePicture('tea', 50, searchLink('茶')),
    zonePicture('home', 50, link('customPage', { id: config.goodsCustom })),
    zonePicture('flower', 50, searchLink('鲜花')),
    zonePicture('pet', 50, searchLink('粮')),
  ]),
  page(config.goodsCustom, '好物系列', '#FFF3EC', [
    carousel([
      ['home', searchLink('沙发')],
      ['kitchen', searchLink('锅')],
      ['flower', searchLink('玫瑰')],
      ['beauty', searchLink('口红')],
    ]),
    ticket(2),
    block(Block.GET_COUPON, { width: 50, image: pictureUrl('zone/member.png') }, { relateId: 9 }),
    block(Block.TO_CART, { width: 50, image: pictureUrl('zone/tea.png') }, { relateId: 38 }),
    strip([
      ['candle', 59],
      ['cooking', 51],
      ['teapot', 39],
      ['bouquet', 129],
      ['headphone', 93],
      ['dress', 101],
    ]),
    wide(61),
    wide(52),
    ...[59, 62, 66, 71, 41, 23].map(tall),
    block(Block.SHOW, { width: 100, image: pictureUrl('zone/free.png') }),
  ]),
  page(config.aboutKivo, '关于我们', '#ffffff', [
    block(Block.SHOW, { width: 100, image: pictureUrl('banner/member.png') }),
    ...[2, 4, 6].map((number) => block(Block.SHOW, { width: 100, image: pictureUrl(`photo/${number}.png`) })),
    zonePicture('live', 100, link('home/photoList')),
  ]),
];

/**
 * Both ends are included: `range(51, 66)` gives sixteen ids.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

const zoneRows: [title: string, theme: string, spuIds: number[]][] = [
  ['新鲜到家', 'fruit', [2, 3, 6, 8, 9, 10, 12, 14, 18, 20, 21, 22, 43, 129]],
  ['新家第一件', 'home', range(51, 66)],
  ['开学季', 'baby', range(77, 96)],
];

/**
 * Goods not on sale are filtered out before numbering, so row ids have no gaps but shift when a
 * product before them leaves. The first zone's rows start at 100, the second's at 200.
 */
export const zones = () =>
  zoneRows.map(([title, theme, spuIds], index): Zone => ({
    id: index + 1,
    title,
    mainImage: pictureUrl(`banner/${theme}.png`),
    zoneSpuVOList: spuIds.filter(isOnSale).map((spuId, row) => {
      const { mainImage, name, minPrice, originalPrice, sales, feature } = findSpu(spuId)!;
      return {
        id: (index + 1) * 100 + row,
        spuId,
        image: mainImage,
        name,
        price: minPrice,
        originalPrice,
        sales,
        feature,
      };
    }),
  }));

// title | photographer | when
const albums = `
赣南橙园的清晨 | 老周 | 2026年春
会员露营日 | 山有木兮 | 周六下午
明前茶采摘记 | 小满 | 清明前三天
新店开张 | 阿哲 |
雪山脚下的花田 | 北岸 | 六月
周末市集 | | 周日上午
 | 陈小暖 | 夏天
仓库里的一天 | 木子李 | 早上六点到晚上八点
果农的午饭 | 老周 |
牧场日落 | 晚风吹过 | 九月
第一场雪 | 向日葵花田 | 十二月
花市 | 南方姑娘 | 除夕前
海边的渔港 | 海盐芝士 | 凌晨四点
`;
export const photoSets = lazyState(() =>
  albums
    .trim()
    .split('\n')
    .map((line, index): PhotoSet => {
      // Splitting on the bare bar and trimming afterwards keeps empty cells in place. With ' | '
      // as the separator, the album without a photographer would lose a cell, and its time would
      // land in the wrong one.
      const [title, photographer, shootingTime] = line.split('|').map((cell) => cell.trim());
      // Gives three to six pictures, starting three further on for each album. Album 1 has photos
      // 1 to 3, album 2 has 4 to 7 and album 3 has 7 to 11, so neighbours may share some. The
      // thirteen albums need photos up to 39.
      const pictures = range(index * 3 + 1, index * 3 + 3 + (index % 4));
      return {
        id: index + 1,
        title,
        photographer,
        shootingTime,
        photoContent: pictures.map((number) => pictureUrl(`photo/${number}.png`)).join(),
        updatedAt: timeText(clock.now() - index * 96 * HOUR),
      };
    }),
);
