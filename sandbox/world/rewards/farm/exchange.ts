import type { FarmExchange, FarmExchangeOrder, FarmProduct } from '@/shell/api/app/farm';
import type { UserAddress } from '@/shell/api/app/order';
import { DecimalMath } from '@/shell/money';
import { FarmTypeEnum, TreeStatusEnum } from '@/widgets/enums/farm';
import { pictureUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { daysAgo, newId, lazyState, timeText } from '../../../state';
import { findAddress } from '../../account/addresses';
import { findSapling, findTree, removeTree } from './orchard';
import { playerOf, sendMail } from './players';

const { COW, TREE } = FarmTypeEnum;
const Shipping = { WAITING: 0, SENT: 1, ARRIVED: 2 };

interface KeptProduct extends FarmProduct {
  type: number;
  /** The `farmProductId` of the saplings whose trees buy it. */
  group?: number;
}
interface KeptFarmOrder extends FarmExchangeOrder {
  userId: number;
  address?: UserAddress;
}

const dairy: [name: string, icon: string, milk: number, stock: number][] = [
  ['牧场鲜牛奶 250ml×2盒', 'glass-of-milk', 10, 260],
  ['手工原味酸奶 4杯装', 'custard', 20, 128],
  ['鲜奶曲奇饼干 200g', 'cookie', 15, 96],
  ['草饲动物黄油 227g', 'butter', 30, 54],
  ['马苏里拉奶酪 250g', 'cheese-wedge', 40, 0],
  ['生牛乳冰淇淋 6支', 'soft-ice-cream', 35, 72],
  ['厚切牛乳吐司 400g', 'bread', 25, 110],
  ['特浓牛奶糖 300g', 'candy', 12, 300],
  ['丝滑牛奶巧克力 2块', 'chocolate-bar', 28, 65],
  ['黄油牛角包 6个', 'croissant', 32, 48],
  ['轻乳酪蛋糕 6寸', 'shortcake', 60, 20],
  ['儿童成长奶 整箱12盒', 'baby-bottle', 100, 15],
];
/** In the order of the saplings. */
const fruits = [
  ['红富士苹果', 'red-apple'],
  ['涌泉蜜橘', 'tangerine'],
  ['阳山水蜜桃', 'peach'],
  ['海南贵妃芒', 'mango'],
  ['安岳黄柠檬', 'lemon'],
];
const boxes = ['家庭装5斤', '礼盒装6枚', '尝鲜装3斤'];

const photo = (icon: string | undefined, variant = 1) => pictureUrl(`goods/${icon}-${variant}.png`);

export const farmProducts = lazyState((): KeptProduct[] =>
  [
    ...dairy.map(([name, icon, milk, stock]) => ({ type: COW, name, mainImage: photo(icon), milk, stock })),
    ...fruits.flatMap(([fruit, icon], kind) =>
      boxes.map((box, at) => ({
        type: TREE,
        group: kind + 1,
        name: `${fruit} ${box}`,
        mainImage: photo(icon, at + 1),
        stock: [88, 36, 0][at]!,
      })),
    ),
  ].map((product, index) => ({ id: index + 1, ...product })),
);

const orderOf = (userId: number, { name, mainImage, type, milk }: KeptProduct, count: number): KeptFarmOrder => ({
  id: newId(),
  userId,
  farmProductName: name,
  farmProductMainImage: mainImage,
  type,
  milk: DecimalMath.mul(milk, count),
  count,
  createdAt: timeText(),
  logisticsStatus: Shipping.WAITING,
});

/** Of the buyer. */
const pastOrders: [productId: number, count: number, days: number, logisticsStatus: number][] = [
  [1, 2, 1.2, Shipping.WAITING],
  [19, 1, 3.1, Shipping.SENT],
  [2, 1, 6.05, Shipping.SENT],
  [4, 1, 9.15, Shipping.ARRIVED],
];

/** The newest first. */
export const farmOrders = lazyState(() =>
  pastOrders.map(([productId, count, days, logisticsStatus]) => ({
    ...orderOf(1, farmProducts()[productId - 1]!, count),
    createdAt: timeText(daysAgo(days)),
    logisticsStatus,
  })),
);

/** Nothing changes hands before `pay`, which refuses or takes the price. */
function exchange(userId: number, type: number, wish: FarmExchange, pay: (product: KeptProduct) => void) {
  const { farmProductId, count, userAddressId } = wish;
  const product = farmProducts().find((one) => one.id === farmProductId && one.type === type);
  if (!product) throw new Refusal('商品不存在');
  if (!Number.isInteger(count) || count < 1) throw new Refusal('商品数量有误');
  if (product.stock < count) throw new Refusal('库存不足');
  const address = findAddress(userId, userAddressId);
  pay(product);
  product.stock -= count;
  farmOrders().unshift({ ...orderOf(userId, product, count), address });
}

export const exchangeMilk = (userId: number, wish: FarmExchange) =>
  exchange(userId, COW, wish, ({ milk }) => {
    const player = playerOf(userId);
    const left = DecimalMath.sub(player.currentMilk, DecimalMath.mul(milk, wish.count));
    if (left < 0) throw new Refusal('牛奶不足');
    player.currentMilk = left;
  });

export const exchangeTree = (userId: number, wish: FarmExchange & { treeId: number }) =>
  exchange(userId, TREE, wish, ({ group }) => {
    const player = playerOf(userId);
    const tree = findTree(player, wish.treeId);
    if (tree.status !== TreeStatusEnum.HARVEST) throw new Refusal('果树还没有成熟');
    if (findSapling(tree.saplingId)?.farmProductId !== group) throw new Refusal('这棵果树不能兑换该商品');
    if (wish.count > 1) throw new Refusal('1棵果树只能兑换1件商品');
    removeTree(player, tree.id);
  });

function advance(orderId: number, from: number, news: string) {
  const order = farmOrders().find(({ id }) => id === orderId);
  if (order?.logisticsStatus !== from) throw new Refusal('订单不存在或状态已变化');
  order.logisticsStatus++;
  sendMail(playerOf(order.userId), order.type, `兑换商品${news}`, `你兑换的「${order.farmProductName}」${news}。`);
}

export const farmOrderHandles = {
  shipFarmOrder: ({ orderId }: { orderId: number }) => advance(orderId, Shipping.WAITING, '已发货'),
  deliverFarmOrder: ({ orderId }: { orderId: number }) => advance(orderId, Shipping.SENT, '已签收'),
};
