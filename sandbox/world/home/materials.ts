/*
 * Builds the ready-made texts that users can post, pairing each with pictures. A text about a
 * product takes its pictures from the catalogue, while the others name the things to be drawn on
 * theirs.
 */
import type { PostMaterial } from '@/shell/api/app/web';
import { OnePostTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { lazyState } from '../../state';
import { findSpu } from '../catalogue/goods';

/** Each text with its product, or with the things on its pictures. */
const texts: [text: string, about: number | string[]][] = [
  ['丹东九九草莓到啦！今早摘的，明天就到你手里。个头大、奶香足，孩子一口气能吃半盒。', 2],
  [
    '早安。好好吃早饭，是一天里最划算的投资。产地好物都在这里，扫码一起逛逛。',
    ['croissant+hot-beverage+egg', 'tulip+sunflower+herb'],
  ],
  ['切开就能看见糖心的阿克苏苹果，脆甜多汁，坏果包赔。我家已经是第三箱了。', 1],
  ['一杯喝到江南的春天。明前龙井限量上市，自己喝、送长辈都合适。', 38],
  ['自用省钱，分享赚钱。新人注册就送优惠券，跟我一起把好东西带回家。', ['wrapped-gift+red-envelope+coin']],
  ['不用配菜也能吃两碗的五常新米，开锅那一刻满屋都是香的。', 34],
  ['周末在家煎牛排，三分钟就有餐厅的样子。原切不拼接，黄油酱包都配好了。', 17],
  ['下午茶安排上：手工现烤的黄油曲奇，酥到掉渣。', 23],
  ['晚安。把灯调暗，点一支香薰，今天也辛苦了。', ['candle+couch-and-lamp+potted-plant']],
  ['一年只割一次的秦岭土蜂蜜，早起一杯温水冲着喝。', 35],
  ['林下散养的土鸡蛋，蛋黄挺立，碎一赔一。', 18],
  ['赣南脐橙自然成熟不打蜡，酸甜刚刚好，带箱十斤。', 7],
];

export const materials = lazyState(() =>
  texts.map(([title, about], index): PostMaterial => {
    // A number is a product id and an array describes pictures, so at most one of `spu` and
    // `drawn` is filled.
    const spu = typeof about === 'number' ? findSpu(about) : undefined;
    const drawn = Array.isArray(about)
      ? about.map((things, at) => pictureUrl(`post/${things}+${index + at}-100.png`))
      : [];
    // Several drawn pictures are joined with commas. The second text has index 1, so its two
    // pictures end in `+1-100.png` and `+2-100.png`.
    return {
      id: index + 1,
      title,
      type: spu ? OnePostTypeEnum.PRODUCT : OnePostTypeEnum.POST,
      spuId: spu?.id ?? null,
      image: spu?.mainImage ?? drawn[0],
      imageList: spu?.imageList ?? drawn.join(),
    };
  }),
);
