import type { FarmFlowRecord, FarmMail, FarmUser, FruitTree } from '@/shell/api/app/farm';
import { DecimalMath } from '@/shell/money';
import { FarmTypeEnum, TreeStatusEnum } from '@/widgets/enums/farm';
import { Refusal } from '../../../endpoints';
import { clock, daysAgo, newId, lazyState, timeText } from '../../../state';
import { accounts } from '../../account/accounts';
import { FIRST_OF_CROWD } from '../../account/crowd';

/** Codes of `GrassFlowTradeEnum`. */
export const Trade = { USE: 0, GIFT: 1, REWARD: 2 };

export type Supply = 'grass' | 'water';
export const supplyOf = (type: number): Supply => (type === FarmTypeEnum.COW ? 'grass' : 'water');

/** All that one user has in both games. */
export interface Player extends Omit<FarmUser, 'cowLevel' | 'treeLevel'> {
  decorate: string;
  trees: FruitTree[];
  /** The newest first. */
  ledgers: Record<Supply, FarmFlowRecord[]>;
  mails: (FarmMail & { type: number; unread: boolean })[];
}

export function moveSupply(player: Player, supply: Supply, tradeType: number, amount: number, time = clock.now()) {
  const weight = DecimalMath.add(player[supply], amount);
  if (weight < 0) throw new Refusal(supply === 'grass' ? '草料不足' : '水能量不足');
  player[supply] = weight;
  const row = { tradeType, type: amount > 0 ? 0 : 1, amount: Math.abs(amount), weight, createdAt: timeText(time) };
  player.ledgers[supply].unshift({ id: newId(), ...row });
}

export const sendMail = (player: Player, type: number, name: string, description: string, unread = true) =>
  void player.mails.unshift({ id: newId(), type, name, description, unread });

function newcomer(since = clock.now()): Player {
  const player: Player = {
    currentMilk: 0,
    currentCowMilk: 0,
    historyMilk: 0,
    grass: 0,
    water: 0,
    fertilizer: 3,
    growth: 0,
    decorate: '',
    trees: [],
    ledgers: { grass: [], water: [] },
    mails: [],
  };
  moveSupply(player, 'grass', Trade.GIFT, 5, since);
  moveSupply(player, 'water', Trade.GIFT, 5, since);
  sendMail(player, FarmTypeEnum.COW, '欢迎来到阿禾牧场', '送你5kg草料，快去喂喂你的专属奶牛吧！');
  sendMail(player, FarmTypeEnum.TREE, '欢迎来到阿禾果园', '送你5kg水能量和3kg肥料，先去领一棵喜欢的树苗吧！');
  return player;
}

const dailyTasks = ['去领券中心看看', '每日签到', '逛逛限时秒杀'];

/** The buyer has played for twelve days: grass for five feedings is left; one tree is a watering from its harvest. */
function regular(): Player {
  const player = newcomer(daysAgo(13));
  for (let day = 12; day > 0; day--)
    for (const type of Object.values(FarmTypeEnum)) {
      const supply = supplyOf(type);
      moveSupply(player, supply, Trade.REWARD, 1, daysAgo(day + 0.11));
      moveSupply(player, supply, Trade.USE, -1, daysAgo(day + 0.1));
      mailReward(player, type, dailyTasks[day % dailyTasks.length]!, 1, day < 2);
    }
  const trees = [
    { id: 1, saplingId: 1, status: TreeStatusEnum.FRUIT, growth: 90, isActive: true },
    { id: 2, saplingId: 2, status: TreeStatusEnum.SMALL, growth: 20, isActive: false },
  ];
  return { ...player, currentMilk: 18, historyMilk: 88, growth: 210, trees };
}

export function mailReward(player: Player, type: number, task: string, reward: number, unread = true) {
  const what = type === FarmTypeEnum.COW ? '草料' : '水能量';
  sendMail(player, type, '任务奖励已到账', `你完成了「${task}」，获得${reward}kg${what}。`, unread);
}

const players = lazyState(() => new Map([[1, regular()]]));

/** Whoever comes for the first time gets a welcome gift. */
export function playerOf(userId: number): Player {
  if (!players().has(userId)) players().set(userId, newcomer());
  return players().get(userId)!;
}

const levelOf = (score: number) => 1 + Math.floor(score / 50);

export const farmUserOf = ({ decorate: _, trees: _t, ledgers: _l, mails: _m, ...figures }: Player): FarmUser => ({
  ...figures,
  cowLevel: levelOf(figures.historyMilk),
  treeLevel: levelOf(figures.growth),
});

export const unreadOf = ({ mails }: Player, type: number) =>
  mails.filter((mail) => mail.type === type && mail.unread).length;

const RIVALS = 15;

/** The best twenty. Some of the crowd stand in it without having played here. */
export function ranking(score: 'historyMilk' | 'growth') {
  const [first, step] = score === 'growth' ? [FIRST_OF_CROWD + RIVALS, 30] : [FIRST_OF_CROWD, 14];
  return accounts()
    .users.map(({ id, nickname, avatar }) => {
      const place = id - first;
      const headStart = place >= 0 && place < RIVALS ? step * Math.round(36 / (1 + place * 0.6)) - place : 0;
      const value = headStart + (players().get(id)?.[score] ?? 0);
      return { value, row: { userNickname: nickname, userAvatar: avatar, isLive: place === 1, [score]: value } };
    })
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value)
    .slice(0, 20)
    .map(({ row }) => row);
}
