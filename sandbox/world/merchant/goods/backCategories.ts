import type { CategoryNode } from '@/shell/api/app/merchant';
import { CategoryLevelEnum } from '@/widgets/enums';
import { lazyState } from '../../../state';
import { frontCategories } from '../../catalogue/categories';
import { localShops } from '../../catalogue/shops/demoLocalShops';

/** A category of the tree that merchants file under. Below the first level it shares the buyers' ids. */
interface BackCategory extends CategoryNode {
  pid: number;
  level: number;
}

// first level | what belongs there | the buyers' second-level categories below it
const departments = `
水果蔬菜 | 产地直发 | 时令水果 热带水果 新鲜蔬菜
肉禽水产 | 需冷链 | 肉禽蛋品 海鲜水产
休闲食品 | | 饼干糕点 糖果坚果
粮油速食 | | 方便速食 粮油调味
茶饮冲调 | | 名优茶叶 咖啡冲饮
酒水乳饮 | | 牛奶饮料 酒水佳酿
家居厨具 | | 锅具餐具 家具灯饰 床品家纺 清洁收纳
美妆个护 | | 精致彩妆 面部护肤 洗护清洁 美发工具
母婴文具 | | 宝宝喂养 毛绒玩偶 益智玩具 学习文具
数码家电 | | 手机电脑 影音娱乐 摄影智能 生活电器
服饰鞋包 | | 女装 男装 鞋靴 箱包配饰
运动户外 | | 球类运动 健身训练 露营垂钓 骑行滑行
鲜花宠物 | | 鲜花绿植 猫咪用品 狗狗用品 小宠水族
`;

const { FIRST, SECOND, THIRD } = CategoryLevelEnum;
const FIRST_DEPARTMENT = 21;
/** What local shops offer lies in none of the buyers' categories. */
const SERVICES = 99;
const LOCAL_LIFE = 9901;
const trades = [...new Set(localShops.map(({ type }) => type))];
export const categoryOfTrade = (trade: string) => LOCAL_LIFE * 100 + trades.indexOf(trade) + 1;

export const backCategories = lazyState((): BackCategory[] => {
  const front = frontCategories();
  const goods = departments
    .trim()
    .split('\n')
    .flatMap((line, index) => {
      const [title = '', label, seconds = ''] = line.split('|').map((cell) => cell.trim());
      const id = FIRST_DEPARTMENT + index;
      const below = front.filter((one) => one.level === SECOND && seconds.split(' ').includes(one.title));
      return [
        { id, pid: 0, level: FIRST, title, label },
        ...below.map((one) => ({ id: one.id, pid: id, level: SECOND, title: one.title })),
      ];
    });
  return [
    ...goods,
    ...front.filter(({ level }) => level === THIRD).map(({ id, pid, level, title }) => ({ id, pid, level, title })),
    { id: SERVICES, pid: 0, level: FIRST, title: '到店服务', label: '门店专用' },
    { id: LOCAL_LIFE, pid: SERVICES, level: SECOND, title: '本地生活' },
    ...trades.map((title) => ({ id: categoryOfTrade(title), pid: LOCAL_LIFE, level: THIRD, title })),
  ];
});

/** A category and those above it, from the first level down. */
export function backPath(id: number): BackCategory[] {
  const found = backCategories().find((one) => one.id === id);
  return found ? [...backPath(found.pid), found] : [];
}

/** Ids count two digits for each level, so this holds for the third level of both trees. */
export const secondLevelOf = (thirdLevel: number) => Math.floor(thirdLevel / 100);

/** Where buyers find what is filed under a third-level category. */
export function frontPath(id: number): number[] {
  const second = secondLevelOf(id);
  return second === LOCAL_LIFE ? [] : [Math.floor(second / 100), second, id];
}
