import { useEffectEvent, useLayoutEffect, useState } from 'react';

/**
 * The whole seconds `left` until `end` (milliseconds), also split for tiles. It reads the clock at every tick, so it is
 * right again after the phone has slept. `onEnd` is called when it runs out, not when it had run out before.
 */
export function useCountdown(end: number | null, onEnd?: () => void) {
  const [now, setNow] = useState(() => Date.now());
  const ended = useEffectEvent(() => onEnd?.());

  // Before the screen is painted: else a new end would first be measured from an old tick.
  useLayoutEffect(() => {
    if (end === null) return;
    let timer: ReturnType<typeof setTimeout>;
    const tick = (running: boolean) => {
      const time = Date.now();
      setNow(time);
      if (time < end) timer = setTimeout(tick, (end - time) % 1000 || 1000, true);
      else if (running) ended();
    };
    tick(false);
    return () => clearTimeout(timer);
  }, [end]);

  const left = end === null ? 0 : Math.max(0, Math.ceil((end - now) / 1000));
  return {
    left,
    days: Math.floor(left / 86400),
    hours: Math.floor(left / 3600) % 24,
    minutes: Math.floor(left / 60) % 60,
    seconds: left % 60,
  };
}
