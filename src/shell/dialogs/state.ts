import { sharedState } from '../sharedState';

export interface Button {
  text: string;
  color?: string;
  onPress?: () => void;
}
export type Item =
  | { kind: 'alert'; key: number; title: string; message?: string; buttons: Button[] }
  | { kind: 'choice'; key: number; title?: string; options: string[]; choose: (index: number) => void }
  | { kind: 'loading'; key: number; title?: string; screen?: string }
  | { kind: 'toast'; key: number; title: string; icon?: 'success' | 'fail' };

/** Key of the screen in front. The host fills it in: the sandbox uses this file too, and has no navigator. */
export const front = { screen: (): string | undefined => undefined };

const items = sharedState<readonly Item[]>([]);
let lastKey = 0;

type Opened<T> = T extends Item ? Omit<T, 'key'> : never;

export function open(item: Opened<Item>): number {
  const key = ++lastKey;
  items.set([...items.get(), { ...item, key } as Item]);
  return key;
}

/** Returns whether it was still open: of two quick taps on a dialog only the first one counts. */
export function close(key: number): boolean {
  const left = items.get().filter((item) => item.key !== key);
  const open = left.length < items.get().length;
  if (open) items.set(left);
  return open;
}

type Question = Extract<Item, { kind: 'alert' | 'choice' }>;
export const isQuestion = (item: Item) => item.kind === 'alert' || item.kind === 'choice';
export const questions = () => items.get().filter(isQuestion);

/** What a back key does: it counts as an alert's first button, which is the cancelling or the only one. */
export function cancel(question: Question) {
  if (!close(question.key)) return;
  if (question.kind === 'choice') question.choose(-1);
  else question.buttons[0]?.onPress?.();
}

export const closeAll = () => items.set([]);

export const useItems = items.use;
