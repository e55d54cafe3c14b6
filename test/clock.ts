import { act, configure, getConfig } from '@testing-library/react';
import { vi } from 'vitest';

// `Date`, timers and frames of app and sandbox all follow this clock. It never jumps, and it stands while code is
// loading: on a busy machine it goes slower than the real one, so that no toast vanishes unseen and no wait runs out.
const LONGEST_STEP = 25;

const { setTimeout: realTimeout, setInterval: realInterval } = globalThis;
const timers = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] as const;
let run: { held: boolean } | undefined;

/** Lets everything happen that waits for no time: replies, promises, rendering. */
export const settle = () => act(() => new Promise<void>((resolve) => realTimeout(resolve)));

export function startClock() {
  vi.useFakeTimers({
    toFake: [...timers, 'Date', 'requestAnimationFrame', 'cancelAnimationFrame'],
    shouldClearNativeTimers: true,
  });
  const own = (run = { held: false });
  const later = () => realTimeout(step, 3, vi.getRealSystemTime());
  async function step(since: number) {
    await vi.dynamicImportSettled();
    if (run !== own) return;
    later();
    const passed = own.held ? 0 : Math.min(vi.getRealSystemTime() - since, LONGEST_STEP);
    if (vi.isFakeTimers()) vi.advanceTimersByTime(Math.max(0, passed));
  }
  later();
}

/** No timer of a test outlives it. */
export function stopClock() {
  run = undefined;
  vi.useRealTimers();
}

/** From now on, or from the given time, the clock stands still but for `passTime`. So do animations and lists. */
export function holdClock(at?: Date | number) {
  run!.held = true;
  if (at !== undefined) vi.setSystemTime(at);
}

/** Lets time pass at once, with every timer that falls due. */
export async function passTime(ms: number) {
  await settle();
  // In slices, as React renders between them: a render may start the next timer.
  const slice = Math.max(50, Math.ceil(ms / 20));
  for (let left = ms; left > 0; left -= slice) await act(() => vi.advanceTimersByTimeAsync(Math.min(left, slice)));
}

/** Sets the time ahead while no timer runs, as on a phone that sleeps. */
export const sleepFor = (ms: number) => vi.setSystemTime(Date.now() + ms);

// While the clock is held, `waitFor` and `findBy…` go on looking by the real one.
const { asyncWrapper } = getConfig();
configure({
  asyncWrapper: (wait) =>
    asyncWrapper(() => {
      if (!run?.held) return wait();
      const own = { setTimeout, setInterval };
      Object.assign(globalThis, { setTimeout: realTimeout, setInterval: realInterval });
      try {
        return wait();
      } finally {
        Object.assign(globalThis, own);
      }
    }),
});
