import { View } from 'react-native';
import { palette } from '../palette';
import { Text } from '../text';
import { screensOf, type Route } from './route';
import type { TabName } from './routes';

function Soon() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text style={{ fontSize: 16, color: palette.textLight }}>敬请期待</Text>
    </View>
  );
}

const account = screensOf(() => import('@/account/screens'));
const checkout = screensOf(() => import('@/checkout/screens'));
// Not with the other screens of its area: the start waits for this file. It is on its way before anything is drawn.
const homeScreen = import('@/home/Home');
const home = screensOf(() => homeScreen);

/** The tabs from left to right. */
export const tabs: Record<TabName, Route & { label: string; screen: NonNullable<Route['screen']> }> = {
  Home: { label: '首页', header: 'hidden', screen: home('Home') },
  Browse: { label: '发现', screen: Soon },
  Shop: { label: '购物车', title: '购物车', screen: checkout('Shop') },
  Mine: { label: '我的', header: 'hidden', screen: account('Mine') },
};
