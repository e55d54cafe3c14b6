import { useEffect, useEffectEvent } from 'react';

const listeners: (() => void)[] = [];
if (typeof window !== 'undefined')
  window.addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Escape' && !event.isComposing) listeners.at(-1)?.();
    },
    // Text inputs stop their key events from bubbling.
    { capture: true },
  );

export function useBackKey(onBack: () => void, active = true) {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!active) return;
    const listener = () => back();
    listeners.push(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  }, [active]);
}
