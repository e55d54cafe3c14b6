/*
 * Ranks shops by what they have sold. The demo's own shops bring the sum of their paid orders,
 * read anew on each call, and 340 made-up rivals fill the list with fixed amounts. Both are shaped
 * alike, filtered by industry, given the industry's name and sorted with the highest amount first.
 */
import type { ShopAmountRow } from '@/shell/api/app/merchant';
import { pictureUrl } from '../../../origin';
import { dealsOf } from './shopFigures';
import { shops } from '../../catalogue/shops/shops';
import { firstIndustries } from '../store/trades';
import { sumOf } from '../../sums';

type Ranked = ShopAmountRow & { industryFirstId?: number; amount: number };

const industryName = (id?: number) => firstIndustries.find((industry) => industry.id === id)?.name;

/** What the demo's stores sell, by their ids from 1. */
const storeTrades = '生鲜 茶酒 粮油 家居 美妆 母婴 数码 服饰 运动 鲜花 宠物 零食'.split(' ');

const brands =
  '青禾 云上 拾光 南山 初见 小鹿 晴川 谷雨 白鹭 听松 望江 知味 橙心 春野 满庭 远山 橘里 朴境 栖木 向阳'.split(' ');
/**
 * These 17 kinds and the 20 brands share no factor, so stepping through both lists together over
 * 340 indexes gives each pair once and no shop name twice. Keep the counts that way when adding to
 * either.
 */
const kinds: [ending: string, industryFirstId: number, trade: string, logo: string][] = [
  ['果园', 1, '生鲜', 'strawberry'],
  ['茶舍', 1, '茶酒', 'teapot'],
  ['小馆', 3, '餐饮', 'pot-of-food'],
  ['粮仓', 1, '粮油', 'cooking'],
  ['家居生活馆', 1, '家居', 'couch-and-lamp'],
  ['美妆', 1, '美妆', 'hibiscus'],
  ['咖啡', 3, '咖啡', 'hot-beverage'],
  ['母婴优选', 1, '母婴', 'teddy-bear'],
  ['数码专营店', 1, '数码', 'headphone'],
  ['衣橱', 1, '服饰', 't-shirt'],
  ['户外', 1, '运动', 'tent'],
  ['花房', 1, '鲜花', 'bouquet'],
  ['烘焙工坊', 1, '零食', 'croissant'],
  ['健身', 4, '健身', 'flexed-biceps'],
  ['造型', 2, '美发', 'barber-pole'],
  ['宠物之家', 2, '宠物', 'dog'],
  ['画室', 4, '教育', 'paintbrush'],
];

/** The rest of the platform, of which the demo knows nothing but what they have sold. */
const rivals = () =>
  Array.from({ length: brands.length * kinds.length }, (_, index): Ranked => {
    // Index 20 pairs brand 0 with kind 3. The amounts fall steeply: 268000 for the first rival,
    // about 88400 for the second, 24 for the last.
    const [ending, industryFirstId, industrySecondName, logo] = kinds[index % kinds.length]!;
    return {
      id: 500 + index,
      shopName: brands[index % brands.length] + ending,
      shopAvatar: pictureUrl(`store/${logo}.png`),
      industryFirstId,
      industrySecondName,
      amount: Math.round(268000 / (index + 1) ** 1.6),
    };
  });

/**
 * Orders that were refunded later still count in the amount, as `dealsOf` keeps them.
 */
const demoShops = () =>
  shops().map(({ id, shopName, avatar, industryFirstId, trade }): Ranked => ({
    id,
    shopName,
    shopAvatar: avatar,
    industryFirstId,
    industrySecondName: trade ?? storeTrades[id - 1],
    amount: sumOf(dealsOf(id)),
  }));

/** All shops, or those of one industry, by what they have sold. */
export const shopRanking = (industry?: number): Ranked[] =>
  [...demoShops(), ...rivals()]
    .filter(({ industryFirstId }) => !industry || industryFirstId === industry)
    .map((shop) => ({ ...shop, industryFirstName: industryName(shop.industryFirstId) }))
    .sort((a, b) => b.amount - a.amount);
