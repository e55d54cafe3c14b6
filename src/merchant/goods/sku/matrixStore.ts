import { useSyncExternalStore } from 'react';
import { sharedState } from '@/shell/sharedState';
import type { SkuRow } from '../model/matrix';

/** Keeps the rows outside the form's state: there may be hundreds, and a keystroke must re-render only its row. */
export function createMatrix(first: SkuRow[]) {
  const { get: rows, set, subscribe } = sharedState(first);
  const change = (index: number, patch: Partial<SkuRow>) =>
    set(rows().map((row, place) => (place === index ? { ...row, ...patch } : row)));
  return { rows, set, change, subscribe };
}
export type Matrix = ReturnType<typeof createMatrix>;

/** Re-renders only when what `select` picks has changed. */
export const useMatrix = <Value>(matrix: Matrix, select: (rows: SkuRow[]) => Value) =>
  useSyncExternalStore(matrix.subscribe, () => select(matrix.rows()));
