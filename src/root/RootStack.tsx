import {
  DefaultTheme,
  NavigationContainer,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { headerOptions } from './headerOptions';
import { linking } from './linking';
import { routes } from './routes';
import { ScreenFrame } from './ScreenFrame';
import { useHistoryBack } from './useHistoryBack';
import { navigationRef } from '@/shell/navigation/service';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: '#333333', background: 'rgb(255, 255, 255)' },
};
const Stack = createStackNavigator();

type State = StackNavigationState<ParamListBase>;
type Payload = { name: string; params?: object };

// `Browse` is missing on purpose: the stack has a screen of that name too, and from outside the tabs that one is meant.
const tabNames = new Set(['Home', 'Shop', 'Mine']);

/** The framework's plain `navigate` opens a second copy of an open screen and doesn't find tabs from above them. */
function returning<Action extends NavigationAction>(original: Router<State, Action>): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { name, params } = (action.payload ?? {}) as Payload;
      if (['NAVIGATE', 'PUSH', 'REPLACE'].includes(action.type) && tabNames.has(name)) {
        const payload = { name: 'Index', params: { screen: name, params }, pop: true };
        return original.getStateForAction(state, { ...action, type: 'NAVIGATE', payload } as Action, options);
      }
      if (action.type === 'NAVIGATE') action = { ...action, payload: { ...action.payload, pop: true } };
      return original.getStateForAction(state, action, options);
    },
  };
}

export function RootStack() {
  useHistoryBack();
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={linking}
      documentTitle={{ formatter: (options) => options?.title || 'KIVO' }}
      // Content and pushes may name screens that the app doesn't have: nothing opens.
      onUnhandledAction={(action) => console.debug('no screen for', action.type)}
    >
      <Stack.Navigator
        UNSTABLE_router={returning}
        screenLayout={ScreenFrame}
        screenOptions={{
          // Without a height of its own a screen grows with its list in browsers, and the list loads to its end.
          cardStyle: { flex: 1 },
          headerBackButtonDisplayMode: 'minimal',
          headerBackTitle: ' ',
          headerBackAccessibilityLabel: '返回',
        }}
      >
        {Object.entries(routes).map(([name, route]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={route.screen}
            initialParams={{}}
            options={headerOptions(route)}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
