import type { FruitTree, Sapling, TreeDetail, TreeStage } from '@/shell/api/app/farm';
import { DecimalMath } from '@/shell/money';
import { parseJson } from '@/widgets/data';
import { TreeStatusEnum } from '@/widgets/enums/farm';

/** A tree with its kind, and with what its present stage looks like and needs. */
export interface GrowingTree extends FruitTree, TreeStage {
  sapling?: Sapling;
}

/** A ripe tree has no record of its own: it goes by the stage before. */
export const stageOf = (sapling: Sapling | undefined, status: number): TreeStage =>
  parseJson<TreeStage[]>(sapling?.feature, [])[Math.min(status, TreeStatusEnum.FRUIT)] ?? {};

export function readOrchard(detail: TreeDetail | null | undefined) {
  const saplings = detail?.saplingList ?? [];
  const trees = (detail?.trees ?? []).map((tree): GrowingTree => {
    const sapling = saplings.find(({ id }) => id === tree.saplingId);
    const { treeImage, needGrowth } = stageOf(sapling, tree.status);
    return { ...tree, sapling, treeImage, needGrowth };
  });
  return {
    trees,
    current: trees.filter(({ isActive }) => isActive).at(-1),
    offered: saplings.filter(({ status }) => status !== 0).sort((a, b) => b.sorts - a.sorts),
  };
}

export const growthPercent = ({ growth, needGrowth }: Pick<GrowingTree, 'growth' | 'needGrowth'>) =>
  DecimalMath.format(DecimalMath.mul(DecimalMath.div(growth, needGrowth), 100), 2);
