/*
 * Serves the banners and gathers what the home page shows into one reply. Banners can be asked for
 * by scene, while the home page gets them unfiltered. The three membership packages are looked up
 * by their configured product ids and pass through the same helper, which also works out whether
 * they are on the shelves.
 */
import { home as endpoints } from '@/shell/api/app/home';
import { CategoryLevelEnum, HiddenEnum } from '@/widgets/enums';
import { answer } from '../../endpoints';
import { banners } from '../../world/home/banners';
import { frontCategories } from '../../world/catalogue/categories';
import { tags } from '../../world/catalogue/demoProducts';
import { findProduct, isSold, rowOf } from '../../world/catalogue/goods';
import { levelPackages } from '../../world/catalogue/productRecord';
import { customPages, HOME_PAGE, navigation, zones } from '../../world/home/pages';

function levelPackage(spuId: number) {
  const found = findProduct(spuId);
  // A package id without a product gives null, so the home page still loads.
  if (!found) return null;
  // One SKU that is sold is enough to put the package on the shelves; a product with no SKUs
  // counts as taken down.
  const hidden = found.skus.some(isSold) ? HiddenEnum.SHELVES : HiddenEnum.MERCHANTS;
  // `hidden` comes after the spread so that it wins over a value from the row.
  return { ...rowOf(found.spu), hidden };
}

export const home = answer(endpoints, {
  getBanner: ({ scene }) => banners().filter((banner) => banner.scene === Number(scene)),
  getHomeInfo: () => ({
    bannerList: banners(),
    navigationList: navigation(),
    zoneVO: zones()[0],
    tagSearch: tags.join(),
    hotSearch: '草莓,龙井,连衣裙,降噪耳机,猫粮,帐篷,牛奶,玫瑰',
    categoryList: frontCategories().filter(({ level }) => level === CategoryLevelEnum.FIRST),
    customData: customPages().find(({ customPage }) => customPage?.id === HOME_PAGE),
    memberSpu: levelPackage(levelPackages.memberSpuId),
    partnerSpu: levelPackage(levelPackages.partnerSpuId),
    shareholderSpu: levelPackage(levelPackages.shareholderSpuId),
  }),
});
