import type { Sapling } from '@/shell/api/app/farm';
import type { Id } from '@/shell/api/endpoint';
import { DecimalMath } from '@/shell/money';
import { TreeStatusEnum } from '@/widgets/enums/farm';
import { pictureUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { newId, lazyState } from '../../../state';
import { moveSupply, Trade, type Player } from './players';

/** The growth at which a tree leaves each stage. */
const needs = [20, 40, 70, 100];
const growthPerKg = { water: 10, fertilizer: 20 };
const MOST_TREES = 3;

const kinds: [name: string, fruit: string, stock: number, offered: boolean][] = [
  ['苹果树', 'red-apple', 86, true],
  ['橘子树', 'tangerine', 120, true],
  ['桃子树', 'peach', 35, true],
  ['芒果树', 'mango', 0, true],
  ['柠檬树', 'lemon', 12, false],
];

export const saplings = lazyState(() =>
  kinds.map(([name, fruit, stock, offered], index): Sapling => {
    const stages = needs.map((needGrowth, stage) => ({
      needGrowth,
      treeImage: pictureUrl(`tree/${fruit}-${stage}.png`),
    }));
    const id = index + 1;
    return {
      id,
      name,
      stock,
      status: Number(offered),
      sorts: 10 - id,
      farmProductId: id,
      feature: JSON.stringify(stages),
    };
  }),
);

export const findSapling = (id: Id) => saplings().find((sapling) => sapling.id === Number(id));

export function findTree({ trees }: Player, id: Id) {
  const tree = trees.find((one) => one.id === Number(id));
  if (!tree) throw new Refusal('果树不存在');
  return tree;
}

export function activate(player: Player, treeId: Id) {
  const chosen = findTree(player, treeId);
  for (const tree of player.trees) tree.isActive = tree === chosen;
}

/** The new tree is the one to be tended. */
export function plant(player: Player, saplingId: Id) {
  const sapling = findSapling(saplingId);
  if (!sapling?.status) throw new Refusal('树苗不存在');
  if (sapling.stock <= 0) throw new Refusal('树苗库存不足');
  if (player.trees.length >= MOST_TREES) throw new Refusal(`最多同时种${MOST_TREES}棵果树`);
  sapling.stock--;
  const id = newId();
  player.trees.push({ id, saplingId: sapling.id, status: TreeStatusEnum.SAPLING, growth: 0, isActive: false });
  activate(player, id);
}

export function tend(player: Player, treeId: Id, care: keyof typeof growthPerKg, wanted: number) {
  const tree = findTree(player, treeId);
  // Tasks also reward halves: the last of it may be less than the can holds.
  const amount = Math.min(wanted, player[care] || wanted);
  if (!(amount > 0)) throw new Refusal('数量有误');
  if (tree.status === TreeStatusEnum.HARVEST) throw new Refusal('果树已长成，可以收获啦');
  if (care === 'water') moveSupply(player, 'water', Trade.USE, -amount);
  else if (player.fertilizer < amount) throw new Refusal('肥料不足');
  else player.fertilizer = DecimalMath.sub(player.fertilizer, amount);

  const gain = Math.min(DecimalMath.mul(amount, growthPerKg[care]), DecimalMath.sub(needs.at(-1), tree.growth));
  tree.growth = DecimalMath.add(tree.growth, gain);
  player.growth = DecimalMath.add(player.growth, gain);
  tree.status = needs.filter((need) => tree.growth >= need).length;
}

export function removeTree(player: Player, treeId: Id) {
  const gone = findTree(player, treeId);
  player.trees = player.trees.filter((tree) => tree !== gone);
  if (gone.isActive && player.trees[0]) activate(player, player.trees[0].id);
}
