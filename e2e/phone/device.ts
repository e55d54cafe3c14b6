// What the stand-ins for native code share with one another and with the tests.
import type { Clock } from './clock';

export type System = 'android' | 'ios';
export type Callback = (...values: unknown[]) => void;

export interface Device extends Pick<Clock, 'later' | 'busy'> {
  system: System;
  /** The link from outside that started the app. */
  link?: string;
  /** The phone's two stores: the ordinary one and the encrypted one. */
  plain: Map<string, string>;
  secret: Map<string, string>;
  /** What the app has saved there: a download by its URL, any other file by its own. */
  album: string[];
  /** How long a new socket takes to open, in milliseconds. */
  network: { opensIn: number };
  /** Calls of native functions that only have to be heard, oldest first. */
  calls: [name: string, ...args: any[]][];
  /** Sends one of React Native's device events. */
  emit(name: string, event: object): void;
  /** Fails the test, also where the app would catch an error. */
  complain(error: unknown): void;
}

/** Where the phone is. */
export const POSITION = { latitude: 30.256, longitude: 120.1595 };

export const constants = (values: object) => ({ getConstants: () => values });

/** The engine and React look for such properties on any object. */
const isProbe = (name: string | symbol) => typeof name === 'symbol' || /^(then$|\$\$|__)/.test(name);

/** A function that `known` lacks notes its call and returns nothing. */
export const noting = <Known extends object>({ calls }: Device, module: string, known: Known) =>
  new Proxy(known, {
    get: (target, name: string) =>
      name in target || isProbe(name)
        ? Reflect.get(target, name)
        : (...args: unknown[]) => {
            calls.push([`${module}.${name}`, ...args]);
            return name.endsWith('Async') ? Promise.resolve() : undefined;
          },
  });

/** Packages look for these, and do without them. */
const optional = `DevLoadingView EXDevLauncher ExpoGo ExpoModulesCoreJSLogger ExpoUpdates FrameRateLogger
  NativeModulesProxy NativePerformanceCxx NativeUnimoduleProxy PlatformLocalStorage ReactDevToolsRuntimeSettingsModule
  ReactDevToolsSettingsManager RedBox RNC_AsyncSQLiteDBStorage`.split(/\s+/);

const missing = (name: string) =>
  `The native module ${name} has no stand-in. Add it to e2e/phone/expoModules.ts if its package is built on Expo, ` +
  `else to e2e/phone/modules.ts; {} is enough to note its calls. If phones lack it too, add it to "optional" in device.ts.`;

/** The table in which the app looks native modules up. Asking for one that isn't there fails the test. */
export function moduleTable(device: Device, modules: Record<string, object>) {
  const entries = Object.entries(modules).map(([name, known]) => [name, noting(device, name, known)]);
  return new Proxy(Object.fromEntries(entries), {
    get(table, name: string) {
      if (!(name in table || isProbe(name) || optional.includes(name))) device.complain(missing(name));
      return table[name];
    },
  });
}

/** One entry for each of these names. */
export const each = <Value>(names: string, value: Value) =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, value]));
