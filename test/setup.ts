import { cleanup, configure } from '@testing-library/react';
import { afterEach, beforeEach } from 'vitest';
import { app as server } from '../sandbox/app';
import { handles } from '../sandbox/handles';
import { closeAll } from '@/shell/dialogs/state';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, OrderActions, UserActions } from '@/shell/store';

// The first screen of an area waits for the code of all of them.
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
  globalThis.fetch = async (url, init) => server.request(url as string, init);
});

// The modules of a worker live through several test files: what they hold goes back to the start.
afterEach(async () => {
  cleanup();
  closeAll();
  dispatch(UserActions.updateUserDetail({ coin: 0, chatToken: '' }));
  dispatch(AppActions.setRefresh(false));
  dispatch(AppActions.updateShoppingCartRefresh(false));
  dispatch(AppActions.updateSearchHistory([]));
  dispatch(OrderActions.updateOrderItemList([]));
  for (const key of ['token', 'adminToken', 'userDetail', 'agreement', 'appAd', 'searchHistory', 'logisticsCompany'])
    await storage.remove({ key });
  handles.seed();
  history.replaceState(null, '', '/');
});
