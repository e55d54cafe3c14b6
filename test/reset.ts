import { cleanup } from '@testing-library/react';
import { vi } from 'vitest';
import { simulation } from '@/platform/wechat.web';
import { closeAll } from '@/shell/dialogs/state';
import { storage } from '@/shell/storage';
import { rootReducer, store } from '@/shell/store';
import { loadedAreas } from '@/widgets/data/areas';
import { releaseAll } from '../sandbox/calls';
import { handles } from '../sandbox/handles';
import { settle, stopClock } from './clock';

const firstState = store.getState();

/** What the test has begun comes to its end here, not in the next test. */
async function finishWork() {
  cleanup();
  releaseAll();
  await vi.dynamicImportSettled();
  // Packages keep marks such as "an update is planned" until their short timer has run.
  if (vi.isFakeTimers()) await vi.advanceTimersByTimeAsync(100);
  await settle();
  stopClock();
}

/** The modules of a worker live through several test files: all that they hold goes back to the start. */
export async function reset() {
  await finishWork();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();

  store.replaceReducer(() => firstState);
  store.replaceReducer((state, action) => rootReducer(state, action));
  // Reading waits for the writes under way.
  await storage.find({ key: 'token' });
  await Promise.all(Object.keys(localStorage).map((key) => storage.remove({ key })));
  handles.seed();

  closeAll();
  loadedAreas.clear();
  Object.assign(simulation, { answer: undefined, shared: [] });
  history.replaceState(null, '', '/');
}
