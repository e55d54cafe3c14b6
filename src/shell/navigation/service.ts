import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import type { AppRoutes, TabName } from './route';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Names = keyof AppRoutes | Exclude<TabName, 'Browse'>;
type ParamsOf<Name> = Name extends keyof AppRoutes ? AppRoutes[Name] : undefined;
type Rest<Name> = undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

/** Sends to the stack itself: asked for from a tab, `Browse` would else select the tab of that name. */
function send(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key });
}

/** Moves between screens from any code. Does nothing until the navigator is ready. */
export const NavigationService = {
  /** Returns to the route when it is open already, with the new parameters. A tab's name closes all above the tabs. */
  navigate<Name extends Names>(name: Name, ...[params]: Rest<Name>) {
    send(CommonActions.navigate(name, params));
  },
  /** Opens a second copy even when the route is open already. */
  push<Name extends Names>(name: Name, ...[params]: Rest<Name>) {
    send(StackActions.push(name, params));
  },
  replace<Name extends Names>(name: Name, ...[params]: Rest<Name>) {
    send(StackActions.replace(name, params));
  },
  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  /** Follows a route name that comes from outside: content links and pushes. */
  open(name: string, params?: object) {
    send(CommonActions.navigate(name, params));
  },
  /** Whether a route has its screen: some come with later work. */
  has: (name: string) => navigationRef.isReady() && !!navigationRef.getRootState()?.routeNames.includes(name),
  /** Name of the screen in front. */
  current: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined),
};
