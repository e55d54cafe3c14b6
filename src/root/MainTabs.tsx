import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import { Platform, type ImageSourcePropType } from 'react-native';
import { Image } from '@/platform/Image';
import home from '@/asset/img/tab/tab1.png';
import homeActive from '@/asset/img/tab/tab1-active.png';
import recommend from '@/asset/img/tab/tab2.png';
import recommendActive from '@/asset/img/tab/tab2-active.png';
import shop from '@/asset/img/tab/tab4.png';
import shopActive from '@/asset/img/tab/tab4-active.png';
import user from '@/asset/img/tab/tab5.png';
import userActive from '@/asset/img/tab/tab5-active.png';
import { headerOptions } from './headerOptions';
import type { ScreenProps, TabName } from '@/shell/navigation/route';
import { ScreenFrame } from './ScreenFrame';
import { tabBarStyle } from '@/shell/navigation/tabBar';
import { tabs } from './tabs';

const icons: Record<TabName, [ImageSourcePropType, ImageSourcePropType]> = {
  Home: [home, homeActive],
  Browse: [recommend, recommendActive],
  Shop: [shop, shopActive],
  Mine: [user, userActive],
};
// Browsers only stack the tabs: the Tab key would reach those behind. `display: none` would lose their scroll
// positions.
const behind = Platform.select<object>({ web: { visibility: 'hidden' } });
/** Not `isFocused`: it is false under another screen, and these options aren't re-read on the way back. */
const chosenTab = ({ routes, index }: NavigationState) => routes[index]?.name;
const Tab = createBottomTabNavigator();

/** The four tabs, the first screen of the stack. `path` only picks the tab shown first. */
export function MainTabs({ route }: ScreenProps<'Index'>) {
  return (
    <Tab.Navigator
      initialRouteName={route.params.path ?? 'Home'}
      backBehavior="firstRoute"
      screenLayout={ScreenFrame}
      screenOptions={({ navigation, route: tab }) => ({
        sceneStyle: chosenTab(navigation.getState()) !== tab.name && behind,
        tabBarActiveTintColor: '#2f2f2f',
        tabBarAllowFontScaling: false,
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: { fontSize: 11, lineHeight: 13 },
        tabBarStyle: tabBarStyle(true),
      })}
    >
      {(Object.keys(tabs) as TabName[]).map((name) => (
        <Tab.Screen
          key={name}
          name={name}
          component={tabs[name].screen}
          initialParams={{}}
          options={{
            ...headerOptions(tabs[name]),
            tabBarLabel: tabs[name].label,
            ...(name === 'Home' && { tabBarStyle: tabBarStyle(false) }),
            tabBarIcon: ({ focused }) => (
              <Image source={icons[name][focused ? 1 : 0]} style={{ width: 26, height: 26 }} />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
