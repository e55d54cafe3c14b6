import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Keys and screen readers stay in the dialog while it is open, and go on where they were afterwards. */
export function useModal(open = true) {
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    if (!open) return;
    const dialog = box.current as unknown as HTMLElement;
    const origin = document.activeElement as HTMLElement | null;
    const below: HTMLElement[] = [];
    for (let layer = dialog.parentElement?.previousElementSibling; layer; layer = layer.previousElementSibling)
      if (!(layer as HTMLElement).inert) below.push(layer as HTMLElement);
    for (const layer of below) layer.inert = true;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    // An input in it may have taken the focus already.
    if (!dialog.contains(origin)) dialog.focus({ preventScroll: true });
    return () => {
      for (const layer of below) layer.inert = false;
      origin?.focus({ preventScroll: true });
    };
  }, [open]);
  return box;
}
