import { formatTime } from '@/widgets/data/time';

const resets: (() => void)[] = [];
const getters: (() => unknown)[] = [];

/** One piece of the demo world, made when it is first asked for, and again after a reseed. */
export function lazyState<State>(make: () => State): () => State {
  let state: State | undefined;
  resets.push(() => (state = undefined));
  const get = () => (state ??= make());
  getters.push(get);
  return get;
}

/** Makes what hasn't been asked for yet: before a change to something that other state begins from. */
export function makeAllState() {
  for (const get of getters) get();
}

export function reseed() {
  for (const reset of resets) reset();
}

/** The server's own clock; demos and tests may turn it on. */
let ahead = 0;
resets.push(() => (ahead = 0));
export const clock = {
  now: () => Date.now() + ahead,
  advance: (ms: number) => void (ahead += ms),
};

export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;
export const daysAgo = (days: number) => clock.now() - days * DAY;
/** A time as replies carry it. */
export const timeText = (time = clock.now()) => formatTime(time, 'yyyy-MM-dd hh:mm:ss');
/** For replies whose amounts are shown as they come: "199.30" beside "1195.00", not 199.3 beside 1195. */
export const amountText = (amount: number) => amount.toFixed(2);

const ids = lazyState(() => ({ last: 1000 }));
export const newId = () => ++ids().last;
