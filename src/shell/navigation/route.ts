import { lazy, type ComponentType } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { AppRoutes } from './routes';

/** The parameters of a route that no built screen reads yet. */
export type AnyParams = Record<string, unknown> | undefined;

/** One screen of the stack: what its header shows, and where its component comes from. */
export interface Route {
  title?: string;
  /** Shown when absent. A hidden header leaves the way back to the screen; a transparent one floats over it. */
  header?: 'hidden' | 'transparent';
  background?: string;
  /** Colour of title and arrow. */
  tint?: string;
  /** A button at the right of the header that leads to another route. */
  action?: { text: string; to: string };
  /** Absent until the screen is built; such a route isn't registered. */
  screen?: ComponentType;
}
export type RouteTable<Routes> = Record<keyof Routes, Route>;

/** What a screen receives. Parameters read from an address are texts. */
export interface ScreenProps<Name extends keyof AppRoutes = never> {
  route: { key: string; name: string; params: NonNullable<AppRoutes[Name]> };
  navigation: NavigationProp<ParamListBase>;
}

/**
 * The screens of an area come in one file that is loaded when the first of them opens. (With a file for each screen,
 * everything that two screens share would move into the download at the start.)
 */
export function screensOf<Screens extends object>(load: () => Promise<Screens>) {
  return (name: keyof Screens): ComponentType => lazy(async () => ({ default: (await load())[name] as ComponentType }));
}
