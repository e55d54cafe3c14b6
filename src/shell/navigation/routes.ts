import { MainTabs } from './MainTabs';
import type { Route } from './route';
import { areas, shellRoutes } from './tables';

export type { AppRoutes, TabName } from './tables';

/** Every screen that the stack can open; the first one is where the app starts. */
export const routes: Record<string, Route> = {
  Index: { ...shellRoutes.Index, screen: MainTabs as Route['screen'] },
  ...Object.assign({}, ...Object.values(areas)),
};
