// Stands in for a phone: runs its bundle in Node, with only a phone's globals. See docs/decisions/phones-in-node.md.
import { readFileSync } from 'node:fs';
import { setFlagsFromString } from 'node:v8';
import { constants, createContext, runInContext, Script } from 'node:vm';
import { createClock, type Clock } from './clock';
import { noting, type Device, type System } from './device';
import { expoRuntime } from './expoModules';
import { handsOn } from './hands';
import { nativeModules } from './modules';
import { createViews, type Views } from './views';

/** Node has these, and Hermes doesn't, or not in every release. */
const lacking = [
  'Array.prototype.toSorted',
  'Array.prototype.toReversed',
  'Object.groupBy',
  'Map.groupBy',
  'Array.fromAsync',
  'Intl.Segmenter',
];

// Else every phone that has stopped outlives the next collections, and the memory fills.
setFlagsFromString('--retain-maps-for-n-gc=0');

const WARNING_LEVEL = 2;
/** Pickers hand their callback over as a parameter: `AppRoot` silences this warning too. */
const KNOWN_WARNING = 'Non-serializable values were found';

const scripts: Partial<Record<System, Script>> = {};
function scriptOf(system: System) {
  const filename = `dist/phone/${system}.js`;
  return (scripts[system] ??= new Script(readFileSync(filename, 'utf8'), { filename }));
}

/** What the native side puts into the engine before the bundle runs. */
function globalsOf(device: Device, clock: Clock, views: Views) {
  // A task of React may return the rest of its work.
  const task = (work: unknown) => typeof work === 'function' && clock.later(() => task(work(false)));
  return {
    ...clock.globals,
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$handleException: device.complain,
    HermesInternal: { hasPromise: () => true },
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: nativeModules(device, views),
    nativeFabricUIManager: noting(device, 'renderer', views.renderer),
    nativeRuntimeScheduler: noting(device, 'scheduler', {
      unstable_scheduleCallback: (_priority: number, work: unknown) => task(work),
      unstable_cancelCallback: clock.cancel,
      unstable_now: clock.now,
    }),
    nativeLoggingHook(text: string, level: number) {
      if (level >= WARNING_LEVEL && !text.startsWith(KNOWN_WARNING)) device.complain(text);
    },
    expo: expoRuntime(device),
    TextEncoder,
    atob,
    btoa,
  };
}

export interface Setup {
  /** What the app has kept from earlier runs, by the keys of `src/shell/storage`. */
  stored?: Record<string, any>;
  /** A link from outside that starts the app. */
  link?: string;
  /** The screen to start at, by the URL that it has in the browser. */
  url?: string;
}

export function createPhone(system: System, { stored = {}, link, url }: Setup) {
  /** Whatever the app has thrown or warned of. */
  const complaints = new Set<string>();
  const complain = (error: any) => void complaints.add(String(error?.stack ?? error));
  const clock = createClock(complain);
  const views = createViews(clock.later);
  const global = createContext(constants.DONT_CONTEXTIFY);
  const device: Device = {
    system,
    link,
    plain: new Map(),
    secret: new Map([['userDetail.chatToken', stored.userDetail?.chatToken]]),
    album: [],
    network: { opensIn: 0 },
    calls: [],
    later: clock.later,
    busy: clock.busy,
    emit: (name, event) => global.__rctDeviceEventEmitter.emit(name, event),
    complain,
  };
  for (const [key, data] of Object.entries(stored))
    device[/token/i.test(key) ? 'secret' : 'plain'].set(key, JSON.stringify({ data, expires: null }));

  Object.assign(global, globalsOf(device, clock, views));
  const realNow = Date.now;
  const started = realNow() - clock.now();
  global.Date.now = () => started + clock.now();
  runInContext(lacking.map((name) => `delete ${name}`).join(';'), global);

  /** What a file of the running app exports: a development bundle knows its modules by their paths. */
  function exportsOf(path: string) {
    const found = [...global.__r.getModules()].find(([, { verboseName }]) => verboseName === path);
    if (!found) throw new Error(`${path} is not in the bundle: run \`npm run phones\`, or correct the path.`);
    return global.__r(found[0]);
  }

  /** Switches the browser's URLs on for this one start. Going by way of the home tab would take twice as long. */
  function startAt(url: string) {
    const { linking } = exportsOf('src/root/linking.ts');
    Object.assign(linking, { enabled: true, prefixes: ['test:/'], getInitialURL: () => `test:/${url}` });
  }

  return {
    ...device,
    ...handsOn(views, clock),
    complaints,
    pass: clock.pass,
    /** Sends a view one of its native events. */
    send: views.send,
    /** Name of the focused screen. */
    route: (): string => exportsOf('src/shell/navigation/service.ts').NavigationService.current(),
    async start() {
      process.on('unhandledRejection', complain);
      // The sandbox keeps the phone's time: on a slow machine it would run ahead of it.
      Date.now = global.Date.now;
      scriptOf(system).runInContext(global);
      if (complaints.size) throw new Error([...complaints].join('\n'));
      if (url) startAt(url);
      global.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
      await clock.pass();
    },
    stop() {
      process.off('unhandledRejection', complain);
      Date.now = realNow;
      views.free();
    },
  };
}
export type Phone = ReturnType<typeof createPhone>;
