import type { Branch } from '@/shell/api/app/user/shopApplication';

/** Each names those below it. The last has none, and so can't be chosen. */
const industries = {
  零售百货: '生鲜食品 家居日用 服饰美妆 数码家电 母婴用品',
  生活服务: '美容 美发 宠物 鲜花 汽车',
  餐饮美食: '餐饮 咖啡 烘焙甜品',
  休闲教育: '健身 亲子 教育',
  其他行业: '',
};
const categories = {
  食品生鲜: { 水果蔬菜: '时令水果 新鲜蔬菜', 休闲食品: '坚果炒货 糕点饼干', 茶酒冲饮: '茶叶 咖啡豆' },
  到店餐饮: { 中式正餐: '江浙菜 川湘菜 火锅', 饮品甜点: '现磨咖啡 新式茶饮 面包蛋糕' },
  到店服务: {
    丽人养护: '皮肤管理 美发造型 美甲美睫',
    运动亲子: '健身私教 瑜伽 儿童乐园',
    生活便民: '宠物洗护 花艺 洗车',
  },
  家居百货: { 厨房用品: '锅具 餐具水具', 家纺布艺: '床上用品 毛巾浴巾', 其他百货: '' },
};

/** A branch's id is its parent's with two more digits. */
const branches = (names: string[], pid?: number, rid = pid) =>
  names.filter(Boolean).map((name, index) => ({ id: (pid ?? 0) * 100 + index + 1, name, pid, rid }));

export const firstIndustries: Branch[] = branches(Object.keys(industries));
export const secondIndustries: Branch[] = Object.values(industries).flatMap((names, index) =>
  branches(names.split(' '), index + 1),
);

/** All three levels in one list. */
export const businessCategories: Branch[] = [
  ...branches(Object.keys(categories)),
  ...Object.values(categories).flatMap((groups, index) => {
    const seconds = branches(Object.keys(groups), index + 1);
    const thirds = Object.values(groups).flatMap((names, at) => branches(names.split(' '), seconds[at]!.id, index + 1));
    return [...seconds, ...thirds];
  }),
];
