import { MainTabs } from './MainTabs';
import type { Route } from '@/shell/navigation/route';
import { areaRoutes } from './tables';

/** Every screen that the stack can open; the first one is where the app starts. */
export const routes: Record<string, Route> = {
  Index: { header: 'hidden', screen: MainTabs as Route['screen'] },
  ...areaRoutes,
};
