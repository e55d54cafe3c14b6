import { configure } from '@testing-library/react';
import { afterEach, beforeEach } from 'vitest';
import { startClock } from './clock';
import { reset } from './reset';
import { askSandbox } from './server';
import { SandboxSocket } from './socket';

// By the tests' own clock, which stands while the code of an area is loading.
configure({ asyncUtilTimeout: 10_000 });

// happy-dom's isEqualNode throws for null, which expo-video passes
const equal = Node.prototype.isEqualNode;
Node.prototype.isEqualNode = function (other) {
  return other !== null && equal.call(this, other);
};

// happy-dom lays nothing out: every element is 390 x 600, so that onLayout runs and wheels and lists show their items.
// What scrolls is longer: else every list would load all its pages to fill the screen.
const scrolls = (element: HTMLElement | null) => !!element?.className.includes?.('r-overflowY');
const heightOf = (element: HTMLElement) => (scrolls(element.parentElement) && !scrolls(element) ? 1200 : 600);
for (const [side, measure] of Object.entries({ offsetWidth: () => 390, offsetHeight: heightOf }))
  Object.defineProperty(HTMLElement.prototype, side, {
    configurable: true,
    get(this: HTMLElement) {
      return measure(this);
    },
  });
globalThis.ResizeObserver = class {
  timers = new Set<ReturnType<typeof setTimeout>>();
  constructor(private seen: ResizeObserverCallback) {}
  observe(target: Element) {
    const entry = { target, contentRect: { width: 390, height: 600 } } as ResizeObserverEntry;
    for (const ms of [0, 50]) this.timers.add(setTimeout(() => this.seen([entry], this), ms));
  }
  unobserve() {}
  disconnect() {
    this.timers.forEach(clearTimeout);
  }
};

beforeEach(() => {
  globalThis.fetch = askSandbox;
  globalThis.WebSocket = SandboxSocket as unknown as typeof WebSocket;
  startClock();
});
afterEach(reset);
