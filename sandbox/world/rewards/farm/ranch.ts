import { DecimalMath } from '@/shell/money';
import { Refusal } from '../../../endpoints';
import { moveSupply, Trade, type Player } from './players';

const MILK_PER_GRASS = 2;
const STORE = 100;

export function feed(player: Player, grass: number) {
  if (!(grass > 0)) throw new Refusal('草料数量有误');
  moveSupply(player, 'grass', Trade.USE, -grass);
  player.currentCowMilk = DecimalMath.add(player.currentCowMilk, DecimalMath.mul(grass, MILK_PER_GRASS));
}

/** What the store has no room for stays in the cow. */
export function milk(player: Player) {
  if (player.currentMilk >= STORE) throw new Refusal('牛奶存储已上限');
  if (player.currentCowMilk <= 0) throw new Refusal('奶牛还没有牛奶');
  const amount = Math.min(player.currentCowMilk, DecimalMath.sub(STORE, player.currentMilk));
  player.currentCowMilk = DecimalMath.sub(player.currentCowMilk, amount);
  player.currentMilk = DecimalMath.add(player.currentMilk, amount);
  player.historyMilk = DecimalMath.add(player.historyMilk, amount);
}
