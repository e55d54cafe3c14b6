import { useState } from 'react';
import type { PanelProps } from './FarmSheet';

/** The popups of a game, of which one is open at a time. Spread `panel(name)` on each. */
export function usePanels<Name extends string>() {
  const [opened, setOpened] = useState<Name>();
  const panel = (name: Name): PanelProps => ({
    visible: opened === name,
    // A late failure in one popup must not close the next.
    close: () => setOpened((now) => (now === name ? undefined : now)),
  });
  return { open: (name: Name) => setOpened(name), panel };
}
