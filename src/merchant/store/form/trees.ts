import type { Branch } from '@/shell/api/app/user/shopApplication';
import type { Id } from '@/shell/api/endpoint';

export interface TreeNode {
  value: Id;
  label: string;
  children: TreeNode[];
}

/** Hangs each level below the one before it. */
function treeOf([level = [], ...lower]: Branch[][], parent?: Id): TreeNode[] {
  return level
    .filter(({ pid }) => parent === undefined || pid === parent)
    .map(({ id, name }) => ({ value: id, label: name, children: treeOf(lower, id) }));
}

export const industryTree = (first: Branch[], second: Branch[]) => treeOf([first, second]);

/** The categories come in one list. Those of the second level are known by having their topmost one as parent. */
export const categoryTree = (all: Branch[]) =>
  treeOf([
    all.filter(({ pid }) => !pid),
    all.filter(({ pid, rid }) => pid && rid === pid),
    all.filter(({ pid, rid }) => pid && rid !== pid),
  ]);

/** The nodes from the top down to the one with this value on the level `depth`; empty when there is none. */
export function pathTo(tree: TreeNode[], value: Id | null | undefined, depth: number): TreeNode[] {
  for (const node of tree) {
    const below = depth > 1 ? pathTo(node.children, value, depth - 1) : [];
    if (depth > 1 ? below.length : node.value === value) return [node, ...below];
  }
  return [];
}

/** The path that wheels show: where a level lacks the wanted value, its first node stands in. */
export function shownPath(tree: TreeNode[], [value, ...lower]: Id[]): TreeNode[] {
  const node = tree.find((one) => one.value === value) ?? tree[0];
  return node ? [node, ...shownPath(node.children, lower)] : [];
}

export const namesOf = (path: (TreeNode | undefined)[]) => path.flatMap((node) => node?.label ?? []).join();
