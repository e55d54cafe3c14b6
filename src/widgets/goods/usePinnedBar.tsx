import { useRef, useState } from 'react';
import { View } from 'react-native';

/** How far above the screen's upper edge the bar's own place must be. */
const FAR = 500;

/**
 * Tells when a bar in a list's header has scrolled far out of sight. Put `marker` under the bar and give `onScroll` to
 * the list; while `pinned`, give `GoodsGrid` a second bar as `pinnedBar`.
 */
export function usePinnedBar() {
  const place = useRef<View>(null);
  const [pinned, setPinned] = useState(false);
  return {
    pinned,
    marker: <View ref={place} collapsable={false} />,
    onScroll: () => place.current?.measureInWindow((_, y) => setPinned(y < -FAR)),
  };
}
