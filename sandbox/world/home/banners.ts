/*
 * Turns a table of short rows into the banners of the app's scenes. Each row names a scene and a
 * picture, and may add a link and a remark; the mapping at the end gives it an id and a full
 * picture address. Links come from `link` and `searchLink` in pages.ts, already as JSON text, so
 * they are passed on untouched.
 */
import type { Banner } from '@/shell/api/app/home';
import { config } from '@/shell/config';
import { BannerSceneEnum as Scene } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { lazyState } from '../../state';
import { link, searchLink } from './pages';

/**
 * The optional cells go by position, so a remark can only follow a url. A row of two cells leaves
 * both undefined.
 */
type Row = [scene: number, picture: string, url?: string, remark?: string];

/**
 * Ids follow the row order: the 'ad/fruit' row is second, so it gets id 2 and the picture
 * `ad/fruit.png`. A row put in the middle renumbers those after it.
 */
export const banners = lazyState(() =>
  (
    [
      [Scene.SHARE, 'invitation/friends'],
      [Scene.APP_AD, 'ad/fruit', link('packageTwo/zone', { zoneId: 1 }), '尝尝今天的鲜果'],
      [Scene.APP_AD, 'ad/home', link('customPage', { id: config.goodsCustom }), '看看新家好物'],
      [Scene.APP_AD, 'ad/member', link('home/index'), '进入首页'],
      [Scene.HOME, 'banner/fruit', link('packageTwo/zone', { zoneId: 1 })],
      [Scene.HOME, 'banner/discover', link('category/browse')],
      [Scene.HOME, 'banner/home', link('customPage', { id: config.goodsCustom })],
      [Scene.HOME, 'banner/tea', searchLink('茶')],
      [Scene.HOME, 'banner/digital', searchLink('耳机')],
      [Scene.FLASHSALE, 'banner/flash', link('home/flashSale')],
      [Scene.BARGAIN, 'banner/bargain', link('article', { id: config.bargainId })],
      [Scene.HOME, 'banner/member', link('home/regionalPage')],
      [Scene.FREEMALL, 'banner/free', link('article', { id: config.freeMallId })],
      [Scene.FREEMALL, 'banner/snack', link('home/couponList')],
      [Scene.FREEMALL, 'banner/beauty', searchLink('口红')],
      [Scene.EXCHANGE, 'banner/exchange', link('coin/coinProductList')],
      [Scene.EXCHANGE, 'banner/member', link('home/regionalPage')],
      [Scene.EXCHANGE, 'banner/kitchen', searchLink('锅')],
      [Scene.COMMISSOIONBANNER, 'banner/fashion', searchLink('连衣裙')],
      [Scene.COMMISSOIONBANNER, 'banner/digital', searchLink('耳机')],
      [Scene.VIPBANNER, 'banner/member'],
      [Scene.LOTTERY, 'banner/exchange-plain'],
      [Scene.LOTTERY, 'banner/member-plain'],
      [Scene.LOTTERY, 'banner/lottery-plain'],
    ] as Row[]
  ).map(([scene, picture, url, remark], index): Banner => ({
    id: index + 1,
    scene,
    image: pictureUrl(`${picture}.png`),
    url,
    remark,
  })),
);
