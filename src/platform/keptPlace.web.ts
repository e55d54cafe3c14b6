import { useLayoutEffect, useRef, type RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Not all browsers keep the scroll position by themselves, and none does at the very top. */
export function useKeptPlace(list: RefObject<ScrollView | null>, firstRow: unknown): ScrollViewProps {
  const before = useRef({ firstRow, height: 0 });
  useLayoutEffect(() => {
    const node: HTMLElement | undefined = list.current?.getScrollableNode();
    if (!node) return;
    node.style.setProperty('overflow-anchor', 'none');
    const height = node.firstElementChild?.clientHeight ?? 0;
    if (firstRow !== before.current.firstRow) node.scrollTop += height - before.current.height;
    before.current = { firstRow, height };
  });
  return {};
}
