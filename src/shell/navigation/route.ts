import { createElement, useEffect, useState, type ComponentType } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Waiting } from './Waiting';

export type TabName = 'Home' | 'Browse' | 'Shop' | 'Mine';

/** Route names with their parameters. The areas' own names are added where their tables are joined. */
export interface AppRoutes {
  Index: { path?: TabName } | undefined;
}

/** Every name that code can navigate to. `Browse` means the stack's screen of that name, not the tab. */
export type RouteName = keyof AppRoutes | Exclude<TabName, 'Browse'>;

/** One screen of the stack: what its header shows, and where its component comes from. */
export interface Route {
  title?: string;
  /** Shown when absent. A hidden header leaves the way back to the screen; a transparent one floats over it. */
  header?: 'hidden' | 'transparent';
  background?: string;
  /** Colour of title and arrow. */
  tint?: string;
  /** A button at the right of the header that leads to another route. */
  action?: { text: string; to: RouteName };
  screen: ComponentType;
}
export type RouteTable<Routes> = Record<keyof Routes, Route>;

/** What a screen receives. Parameters read from a URL are strings. */
export interface ScreenProps<Name extends keyof AppRoutes = never> {
  route: { key: string; name: string; params: NonNullable<AppRoutes[Name]> };
  navigation: NavigationProp<ParamListBase>;
}

/** `name`, unless its component takes the parameters of another route. */
type Fitting<Name, Component> = Name extends keyof AppRoutes
  ? Component extends (props: ScreenProps<Name>) => unknown
    ? Name
    : never
  : Name;

/** What several areas share is the last script of the page: the start doesn't wait for it, but the areas must. */
const shared =
  typeof document === 'undefined' || document.readyState === 'complete'
    ? undefined
    : new Promise((done) => document.addEventListener('DOMContentLoaded', done, { once: true }));

/**
 * The screens of an area come in one file that is loaded when the first of them opens, or before by `preload`.
 */
export function screensOf<Screens extends object>(load: () => Promise<Screens>) {
  let loaded: Screens | undefined;
  const preload = async () => {
    await shared;
    return (loaded ??= await load());
  };
  const screen = <Name extends keyof Screens>(name: Fitting<Name, Screens[Name]>): ComponentType =>
    // Not with `lazy`: React keeps a spinner that it has shown for 300 ms, even when the screen is there after ten.
    function Screen(props) {
      const [screens, setScreens] = useState(loaded);
      const [failure, setFailure] = useState<unknown>();
      useEffect(() => {
        if (!screens) preload().then(setScreens, setFailure);
      }, [screens]);
      if (failure) throw failure;
      return createElement(screens ? (screens[name] as ComponentType) : Waiting, props);
    };
  return Object.assign(screen, { preload });
}
