/*
 * Runs a prize draw paid with points, from describing the board to ordering the goods a user has
 * won. A user's draws are counted in the shared list, and that count serves both as the limit
 * check and as the position in the fixed prize order. Points and money are paid out during the
 * draw, while goods wait until claimPrize finds the kept draw again and marks it.
 */
import type { Lottery, LotteryPrize, LotteryRecord } from '@/shell/api/app/lottery';
import { CoinProductTypeEnum, DetailType, PrizeTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { clock, HOUR, newId, lazyState, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { findAddress } from '../account/addresses';
import { movePoint } from '../wallet/commission';
import { coinOrderFor, coinOrders } from './coinOrders';
import { findCoinProduct } from './coinProducts';
import { movePoints } from './points';

const { PRIZE, COIN, THANKS, LUCKY } = PrizeTypeEnum;
const COST = 20;
const LIMIT = 30;

/** `worth` is points, yuan, or for goods the id of a points product. */
const prizes: [name: string, icon: string, type: number, worth: number][] = [
  ['抱抱熊公仔', 'teddy-bear', PRIZE, 2],
  ['10积分', 'coin', COIN, 10],
  ['0.88元红包', 'red-envelope', LUCKY, 0.88],
  ['谢谢参与', 'four-leaf-clover', THANKS, 0],
  ['香薰蜡烛', 'candle', PRIZE, 6],
  ['100积分', 'money-bag', COIN, 100],
  ['黄油曲奇', 'cookie', PRIZE, 5],
  ['8.8元红包', 'red-envelope', LUCKY, 8.8],
];
/** Every user draws the prizes in this order, round and round. */
const order = [0, 1, 3, 2, 4, 3, 5, 1, 7, 3, 6, 1];

function prizeAt(index: number): LotteryPrize {
  const [prizeName, icon, prizeType] = prizes[index]!;
  return { index, sorts: index, prizeName, prizeType, prizeImage: pictureUrl(`icon/${icon}.png`) };
}

export const nineCells = (): Lottery => ({
  id: 1,
  limitCount: LIMIT,
  costCoin: COST,
  setting: JSON.stringify(prizes.map((_, index) => prizeAt(index))),
});

type Draw = LotteryRecord & LotteryPrize & { userId: number };

/**
 * The turn counts from 0 and wraps after the 12 entries of the order: turn 13 uses entry 1, which
 * is prize 1, the 10 points.
 */
const drawOf = (userId: number, turn: number, time: number): Draw => ({
  ...prizeAt(order[turn % order.length]!),
  id: newId(),
  userId,
  name: '天天抽好礼',
  type: CoinProductTypeEnum.NINE_LOTTERY,
  costCoin: COST,
  createdAt: timeText(time),
});

/** The newest first. The buyer has been round once, so the next draw wins goods. */
const draws = lazyState(() =>
  order.map((_, turn) => drawOf(1, turn, clock.now() - (13 - turn) * 29.3 * HOUR)).reverse(),
);

export const drawsOf = (userId: number) => draws().filter((draw) => draw.userId === userId);

export function drawPrize(user: User): LotteryPrize {
  // Seeded draws count too, so user 1 starts at turn 12 and has 18 of the 30 left.
  const turn = drawsOf(user.id).length;
  if (turn >= LIMIT) throw new Refusal('抽奖次数已达到上限');
  // With 19 points this throws before a draw is kept, so the turn isn't used up.
  movePoints(user, -COST);
  const draw = drawOf(user.id, turn, clock.now());
  draws().unshift(draw);
  const [, , type, worth] = prizes[draw.index]!;
  // Winning 10 points still leaves the user 10 down after the cost of 20.
  if (type === COIN) movePoints(user, worth);
  if (type === LUCKY) movePoint(user, DetailType.LOTTERY, worth);
  return prizeAt(draw.index);
}

/** Makes the order that sends won goods, and returns its id. */
export function claimPrize(userId: number, drawId: number, addressId: string): number {
  const draw = drawsOf(userId).find(({ id }) => id === drawId);
  // An unknown id, or a draw of another user, leaves draw undefined and ends in this refusal as
  // well.
  if (draw?.prizeType !== PRIZE) throw new Refusal('没有可领取的奖品');
  if (draw.addressStatus) throw new Refusal('该奖品已领取');
  const [, , , productId] = prizes[draw.index]!;
  const prizeOrder = {
    ...coinOrderFor(userId, findCoinProduct(productId), 1, findAddress(userId, addressId)),
    type: draw.type,
    lotteryStatus: 1,
    totalCostCoin: draw.costCoin,
  };
  coinOrders().unshift(prizeOrder);
  // The filtered list holds the kept objects themselves, so this marks the stored draw and a
  // second claim is refused.
  Object.assign(draw, { addressStatus: 1, coinOrderId: prizeOrder.id });
  return prizeOrder.id;
}
