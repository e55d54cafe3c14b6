import { getPathFromState, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';
import { routes } from './routes';

type State = Parameters<typeof getPathFromState>[0];

const tabPaths = { Home: '', Browse: 'tab/browse', Shop: 'tab/shop', Mine: 'tab/mine' };
const simple = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

/** Only strings, numbers and booleans go into a URL; functions and objects stay in the app. */
function withSimpleParams(state: State): State {
  return {
    ...state,
    routes: state.routes.map((route) => ({
      ...route,
      params:
        route.name === 'Index'
          ? undefined
          : Object.fromEntries(Object.entries(route.params ?? {}).filter(([, value]) => simple(value))),
      ...(route.state && { state: withSimpleParams(route.state as State) }),
    })),
  } as State;
}

/** Gives every screen a URL in the browser, its name; the tabs are always first in the stack. */
export const linking: LinkingOptions<ParamListBase> = {
  // On phones any web page could open any screen with any parameters. WeChat's return and pushes don't come this way.
  enabled: Platform.OS === 'web',
  prefixes: [],
  config: {
    initialRouteName: 'Index',
    screens: {
      ...Object.fromEntries(Object.keys(routes).map((name) => [name, name])),
      Index: { path: '', screens: tabPaths } as object,
    },
  },
  getPathFromState: (state, options) => getPathFromState(withSimpleParams(state), options),
};
