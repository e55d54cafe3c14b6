import { useSyncExternalStore } from 'react';

export interface Button {
  text: string;
  color?: string;
  onPress?: () => void;
}
export type Item =
  | { kind: 'alert'; key: number; title: string; message?: string; buttons: Button[] }
  | { kind: 'choice'; key: number; title?: string; options: string[]; choose: (index: number) => void }
  | { kind: 'loading'; key: number; title?: string }
  | { kind: 'toast'; key: number; title: string; icon?: 'success' | 'fail' };

let items: readonly Item[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function set(next: readonly Item[]) {
  items = next;
  for (const listener of listeners) listener();
}

type Opened<T> = T extends Item ? Omit<T, 'key'> : never;

export function open(item: Opened<Item>): number {
  const key = ++lastKey;
  set([...items, { ...item, key } as Item]);
  return key;
}

/** Answers whether it was still open: of two quick taps on a dialog only the first one counts. */
export function close(key: number): boolean {
  const open = items.some((item) => item.key === key);
  if (open) set(items.filter((item) => item.key !== key));
  return open;
}

export const closeAll = () => set([]);

export const useItems = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => items,
    () => items,
  );
