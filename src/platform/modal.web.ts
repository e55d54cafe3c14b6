import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Keys and screen readers stay in the dialog while it is open, and go on where they were afterwards. */
export function useModal() {
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    const dialog = box.current as unknown as HTMLElement;
    const origin = document.activeElement as HTMLElement | null;
    const below: HTMLElement[] = [];
    for (let layer = dialog.parentElement?.previousElementSibling; layer; layer = layer.previousElementSibling)
      if (!(layer as HTMLElement).inert) below.push(layer as HTMLElement);
    for (const layer of below) layer.inert = true;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    dialog.focus();
    return () => {
      for (const layer of below) layer.inert = false;
      origin?.focus({ preventScroll: true });
    };
  }, []);
  return box;
}
