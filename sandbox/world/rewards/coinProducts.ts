import type { CoinGoods, CoinProduct } from '@/shell/api/app/coin';
import { CoinProductTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { clock, DAY, lazyState, timeText } from '../../state';
import { findSpu } from '../catalogue/goods';

export interface KeptCoinProduct extends CoinProduct {
  spu: CoinGoods;
  /** Of a draw: it always wins, or never. */
  wins?: boolean;
}

function virtual(name: string, icon: string, minPrice: number): CoinGoods {
  const imageList = [1, 2].map((number) => pictureUrl(`goods/${icon}-${number}.png`)).join();
  return { name, minPrice, imageList, content: '', isVirtual: 1 };
}

const inDays = (days: number) => timeText(clock.now() + days * DAY);
const draw = (wins: boolean) => ({ type: CoinProductTypeEnum.LOTTERY, wins, description: '即抽即开，中奖包邮到家' });

/** Goods of the catalogue by their id, or goods of the points mall alone. */
type Row = [goods: number | CoinGoods, costCoin: number, more?: Partial<KeptCoinProduct>];

const rows = (): Row[] => [
  [63, 600, { limitCount: 3 }],
  [79, 100, { ...draw(true), limitCount: 5 }],
  [virtual('10元话费充值券 全国三网通用', 'mobile-phone', 10), 1000, { description: '24小时内充值到登录手机号' }],
  [93, 30, { ...draw(false), limitCount: 20 }],
  [23, 900],
  [59, 1200, { limitCount: 1 }],
  [73, 300, { limitCount: 0 }],
  [38, 3800, { stock: 0 }],
  [98, 50, { ...draw(false), startTime: inDays(2) }],
  [virtual('电影通兑券 全国2D场次可用', 'admission-tickets', 45), 2500, { description: '券码以短信发到登录手机号' }],
  [35, 2000],
  [41, 1500],
  [129, 80, { ...draw(true), endTime: inDays(-1) }],
  [54, 800, { status: 0 }],
];

export const coinProducts = lazyState(() =>
  rows().map(([goods, costCoin, more], index): KeptCoinProduct => {
    const spu: CoinGoods = typeof goods === 'number' ? findSpu(goods)! : goods;
    return {
      id: index + 1,
      type: CoinProductTypeEnum.EXCHANGE,
      productName: spu.name,
      mainImage: spu.imageList!.split(',')[0]!,
      costCoin,
      price: spu.minPrice,
      sales: 86 + ((index * 173) % 900),
      stock: 60,
      limitCount: 2,
      status: 1,
      deleted: 0,
      startTime: inDays(-60),
      endTime: inDays(6.3 + index),
      description: '积分兑换，包邮到家',
      spu,
      ...more,
    };
  }),
);

export function findCoinProduct(id: number | string): KeptCoinProduct {
  const product = coinProducts().find((one) => one.id === Number(id));
  if (!product) throw new Refusal('积分商品不存在');
  return product;
}

/** Without what the user mustn't know. */
export const shownProduct = ({ spu: _, wins: __, ...product }: KeptCoinProduct): CoinProduct => product;
