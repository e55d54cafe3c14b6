import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import type { AppRoutes, RouteName } from './route';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type ParamsOf<Name> = Name extends keyof AppRoutes ? AppRoutes[Name] : undefined;
type Rest<Name> = undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

/** Dispatches to the stack itself: from a tab, `Browse` would otherwise select the tab of that name. */
function send(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key });
}

/** Moves between screens from any code. Does nothing until the navigator is ready. */
export const NavigationService = {
  /** Returns to the route when it is open already, with the new parameters. A tab's name closes all above the tabs. */
  navigate<Name extends RouteName>(name: Name, ...[params]: Rest<Name>) {
    send(CommonActions.navigate(name, params));
  },
  /** Opens a second copy even when the route is open already. */
  push<Name extends RouteName>(name: Name, ...[params]: Rest<Name>) {
    send(StackActions.push(name, params));
  },
  replace<Name extends RouteName>(name: Name, ...[params]: Rest<Name>) {
    send(StackActions.replace(name, params));
  },
  /** Replaces a screen; when its user has left it meanwhile, the one that they are on stays below. */
  replaceOrNavigate<Name extends RouteName>(screen: { isFocused(): boolean }, name: Name, ...[params]: Rest<Name>) {
    send(screen.isFocused() ? StackActions.replace(name, params) : CommonActions.navigate(name, params));
  },
  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  /** For a name that is known only at run time, as in content links and pushes. An unknown one opens nothing. */
  open(name: string, params?: object) {
    send(CommonActions.navigate(name, params));
  },
  /** Name of the focused screen. */
  current: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined),
  /** Key of the focused screen: a second copy has another one. */
  screen: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined),
  /** False on the tabs: a page that a URL has opened lies above them too. */
  hasScreenBelow: () => navigationRef.isReady() && (navigationRef.getRootState()?.index ?? 0) > 0,
};
