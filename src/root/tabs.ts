import { screen as account } from '@/account/routes';
import { screen as checkout } from '@/checkout/routes';
import { Home } from '@/home/Home';
import { screen as rewards } from '@/rewards/routes';
import type { Route, TabName } from '@/shell/navigation/route';

/** The tabs from left to right. */
export const tabs: Record<TabName, Route & { label: string }> = {
  Home: { label: '首页', header: 'hidden', screen: Home },
  Browse: { label: '发现', header: 'hidden', screen: rewards('FreeMall') },
  Shop: { label: '购物车', title: '购物车', screen: checkout('Shop') },
  Mine: { label: '我的', header: 'hidden', screen: account('Mine') },
};
