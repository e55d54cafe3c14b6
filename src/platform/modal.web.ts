import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Traps the focus in the dialog while it is open, and restores it afterwards. */
export function useModal(open = true) {
  const box = useRef<View>(null);
  useEffect(() => {
    if (!open) return;
    const dialog = box.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    // An input in the dialog may have taken the focus already.
    const origin = dialog.contains(focused) ? null : focused;
    const below: HTMLElement[] = [];
    for (let layer = dialog.parentElement?.previousElementSibling; layer; layer = layer.previousElementSibling)
      if (!(layer as HTMLElement).inert) below.push(layer as HTMLElement);
    for (const layer of below) layer.inert = true;
    dialog.tabIndex = -1;
    dialog.style.outline = 'none';
    if (origin) dialog.focus({ preventScroll: true });
    return () => {
      for (const layer of below) layer.inert = false;
      origin?.focus({ preventScroll: true });
    };
  }, [open]);
  return box;
}
