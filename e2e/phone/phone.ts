// Runs a phone bundle in Node, with no more globals than a phone has. See docs/decisions/phones-in-node.md.
import { readFileSync } from 'node:fs';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { constants, createContext, runInContext, Script } from 'node:vm';
import { expoRuntime, noting, reactNativeModules, type Device, type System } from './modules';
import { createViews, isInput, isText, textOf, type Placed } from './views';

/** Node has these, and Hermes doesn't. */
const lacking = ['Array.prototype.toSorted', 'Object.groupBy', 'Map.groupBy', 'Array.fromAsync', 'Intl.Segmenter'];

// Else every phone that has stopped outlives the next collections, and the memory fills.
setFlagsFromString('--retain-maps-for-n-gc=0');

const WARNING = 2;
/** Pickers hand their callback over as a parameter: `AppRoot` silences this warning too. */
const KNOWN = 'Non-serializable values were found';
const NAVIGATION = 'src/shell/navigation/service.ts';
const tight = (text: string) => text.replace(/\s/g, '');

const scripts: Partial<Record<System, Script>> = {};
function scriptOf(system: System) {
  const filename = `dist/phone/${system}.js`;
  return (scripts[system] ??= new Script(readFileSync(filename, 'utf8'), { filename }));
}

/** Starts the app at a route's address, with these values in the phone's storage. */
export async function startPhone(system: System, path: string, stored: Record<string, any>) {
  /** Whatever the app has thrown or warned of. */
  const complaints: string[] = [];
  const complain = (error: any) => complaints.push(String(error?.stack ?? error));

  // The phone's clock moves only while a test waits, from one timer to the next.
  let now = 1000; // Packages take 0 for "never".
  let lastTimer = 0;
  const timers = new Map<number, { at: number; work: () => void }>();
  function later(work: () => void, ms = 0, id = ++lastTimer) {
    timers.set(id, { at: now + Math.max(ms || 0, 0), work });
    return id;
  }
  const cancel = (id: number) => timers.delete(id);
  const underWay = new Set<Promise<unknown>>();

  /** Lets time pass, with all that happens in it. Replies take none. */
  async function pass(ms = 1000) {
    const end = now + ms;
    for (let turns = 0; turns < 20_000; turns++) {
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

  const global = createContext(constants.DONT_CONTEXTIFY);
  const device: Device = {
    system,
    address: `dozodur://${path.slice(1)}`,
    plain: new Map(),
    secret: new Map([['userDetail.chatToken', stored.userDetail?.chatToken]]),
    calls: [],
    later,
    emit: (name, event) => global.__rctDeviceEventEmitter.emit(name, event),
    busy(work) {
      underWay.add(work);
      return work.finally(() => underWay.delete(work));
    },
  };
  for (const [key, data] of Object.entries(stored))
    device[/token/i.test(key) ? 'secret' : 'plain'].set(key, JSON.stringify({ data, expires: null }));

  const views = createViews(later);
  const modules = { ...reactNativeModules(device), NativeDOMCxx: views.measuring };
  // A task of React may hand back the rest of its work.
  const task = (work: unknown) => typeof work === 'function' && later(() => task(work(false)));
  Object.assign(global, {
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    HermesInternal: { hasPromise: () => true },
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: Object.fromEntries(
      Object.entries(modules).map(([name, known]) => [name, noting(device, name, known)]),
    ),
    nativeFabricUIManager: noting(device, 'renderer', views.renderer),
    nativeRuntimeScheduler: noting(device, 'scheduler', {
      unstable_scheduleCallback: (_priority: number, work: unknown) => task(work),
      unstable_cancelCallback: cancel,
      unstable_now: () => now,
    }),
    expo: expoRuntime(device),
    nativeLoggingHook: (text: string, level: number) => level >= WARNING && !text.startsWith(KNOWN) && complain(text),
    RN$handleException: complain,
    nativePerformanceNow: () => now,
    setTimeout: (work: (...args: unknown[]) => void, ms: number, ...args: unknown[]) =>
      later(() => work(...args), Math.max(ms || 0, 1)),
    setInterval(work: () => void, ms: number) {
      const again = () => (later(again, ms, id), work());
      const id: number = later(again, ms);
      return id;
    },
    requestAnimationFrame: (work: (time: number) => void) => later(() => work(now), 16),
    clearTimeout: cancel,
    clearInterval: cancel,
    cancelAnimationFrame: cancel,
    TextEncoder,
    atob,
    btoa,
  });
  const started = Date.now() - now;
  global.Date.now = () => started + now;
  runInContext(lacking.map((name) => `delete ${name}`).join(';'), global);

  process.on('unhandledRejection', complain);
  scriptOf(system).runInContext(global);
  if (complaints.length) throw new Error(complaints.join('\n'));
  global.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  await pass();

  const hidden = ({ view: { props }, parent }: Placed): boolean =>
    props.accessibilityElementsHidden ||
    props.importantForAccessibility === 'no-hide-descendants' ||
    props.activityState === 0 ||
    (!!parent && hidden(parent));
  /** The views of the screen in front, and of what lies above it. */
  const shown = () => views.placed().filter((placed) => !hidden(placed));
  const texts = () => shown().flatMap(({ view }) => (isText(view) || isInput(view) ? [textOf(view)] : []));

  /** By text, label or placeholder; of several the last one, which lies in front. */
  function find(name: string | RegExp) {
    const fits = (text = '') => (typeof name === 'string' ? tight(text) === tight(name) : name.test(text));
    const found = shown().findLast(({ view, view: { props } }) =>
      [isText(view) || props.accessible ? textOf(view) : '', props.placeholder, props.accessibilityLabel].some(fits),
    );
    if (!found) throw new Error(`No "${name}" among: ${texts().join(' | ')}`);
    return found;
  }

  /** Lays a finger on a view and lifts it again. */
  async function touch({ view, pageX, pageY }: Placed, ms = 50) {
    const finger = () => ({
      identifier: 0,
      target: view.tag,
      timestamp: now + 1,
      pageX,
      pageY,
      locationX: 0,
      locationY: 0,
    });
    views.send(view, 'topTouchStart', { ...finger(), touches: [finger()], changedTouches: [finger()] });
    await pass(ms);
    views.send(view, 'topTouchEnd', { ...finger(), touches: [], changedTouches: [finger()] });
    await pass();
  }

  return {
    ...device,
    global,
    views,
    complaints,
    pass,
    shown,
    texts,
    find,
    touch,
    /** Name of the screen in front. A development bundle hands out its modules by their paths. */
    route(): string {
      const [id] = [...global.__r.getModules()].find(([, file]) => file.verboseName === NAVIGATION)!;
      return global.__r(id).NavigationService.current();
    },
    press: (name: string | RegExp, ms?: number) => touch(find(name), ms),
    async fill(name: string, text: string) {
      views.send(find(name).view, 'topChange', { text, eventCount: now });
      await pass(100);
    },
    stop() {
      process.off('unhandledRejection', complain);
      views.free();
    },
  };
}
export type Phone = Awaited<ReturnType<typeof startPhone>>;
