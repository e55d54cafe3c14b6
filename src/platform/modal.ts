import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** For the box of a dialog, which is in a layer of its own: moves the screen reader's focus there. */
export function useModal(open = true) {
  const box = useRef<View>(null);
  useEffect(() => {
    if (open && box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, [open]);
  return box;
}
