import { home as endpoints } from '@/shell/api/app/home';
import { CategoryLevelEnum } from '@/widgets/enums';
import { answer } from '../../endpoints';
import { banners } from '../../world/banners';
import { frontCategories } from '../../world/categories';
import { tags } from '../../world/goods';
import { customPages, HOME_PAGE, navigation, zones } from '../../world/pages';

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
  }),
});
