import { View } from 'react-native';
import { screen as account } from '@/account/routes';
import { screen as checkout } from '@/checkout/routes';
import { Home } from '@/home/Home';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import type { Route, TabName } from '@/shell/navigation/route';

function Soon() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text style={{ fontSize: 16, color: palette.textLight }}>敬请期待</Text>
    </View>
  );
}

/** The tabs from left to right. */
export const tabs: Record<TabName, Route & { label: string; screen: NonNullable<Route['screen']> }> = {
  Home: { label: '首页', header: 'hidden', screen: Home },
  Browse: { label: '发现', screen: Soon },
  Shop: { label: '购物车', title: '购物车', screen: checkout('Shop') },
  Mine: { label: '我的', header: 'hidden', screen: account('Mine') },
};
