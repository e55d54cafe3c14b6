// Stands in for a phone's timers. Its time moves only while a test waits, from one timer to the next.
import { setImmediate as nextTurn } from 'node:timers/promises';

const FRAME = 16;
const MAX_TIMERS_IN_A_WAIT = 20_000;

/** `complain` takes what a timer throws. */
export function createClock(complain: (error: unknown) => void) {
  let now = 1000; // Packages take 0 for "never".
  let lastId = 0;
  const timers = new Map<number, { at: number; work: () => void }>();
  const underWay = new Set<Promise<unknown>>();

  function later(work: () => void, ms = 0, id = ++lastId) {
    timers.set(id, { at: now + Math.max(ms || 0, 0), work });
    return id;
  }
  const cancel = (id: number) => timers.delete(id);

  /** Time stands still until this work of Node's has ended. */
  function busy<Value>(work: Promise<Value>) {
    underWay.add(work);
    return work.finally(() => underWay.delete(work));
  }

  /** Lets time pass, with all that happens in it. Replies take none. */
  async function pass(ms = 1000) {
    const end = now + ms;
    for (let count = 0; count < MAX_TIMERS_IN_A_WAIT; count++) {
      do await Promise.allSettled([...underWay, nextTurn()]);
      while (underWay.size);
      const [id, timer] = [...timers].sort(([, a], [, b]) => a.at - b.at)[0] ?? [];
      now = Math.min(timer?.at ?? end, end);
      if (!timer || timer.at > end) return;
      timers.delete(id!);
      try {
        timer.work();
      } catch (error) {
        complain(error);
      }
    }
    throw new Error('The app never comes to rest');
  }

  const globals = {
    nativePerformanceNow: () => now,
    setTimeout: (work: (...args: unknown[]) => void, ms: number, ...args: unknown[]) =>
      later(() => work(...args), Math.max(ms || 0, 1)),
    setInterval(work: () => void, ms: number) {
      const id = later(function again() {
        later(again, ms, id);
        work();
      }, ms);
      return id;
    },
    requestAnimationFrame: (work: (time: number) => void) => later(() => work(now), FRAME),
    clearTimeout: cancel,
    clearInterval: cancel,
    cancelAnimationFrame: cancel,
  };

  return { now: () => now, later, cancel, busy, pass, globals };
}
export type Clock = ReturnType<typeof createClock>;
