import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { leadOverPeers } from '@/catalogue/store/scores';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { handles } from '../../sandbox/handles';
import { CLERK, enter, hold, lastSent, openApp, press, pressLabelled, pull, sent, signIn, waitForRoute } from '../app';

const ofStore = (tenantId: number) => ({ pageNo: 1, pageSize: 10, tenantId, types: [0, 3, 4], frontCategoryId: null });
const asked = (query: object) => waitFor(() => expect(lastSent('getSpuPage')).toEqual(query));

test('a store keeps its list between its views; a search ends the sort, a pull the search', async () => {
  await openApp('Store');
  await press('销量');
  await asked({ ...ofStore(1), sortKey: 'sales', sortType: 'desc' });
  await pressLabelled('全部宝贝');
  await pressLabelled('首页');
  expect(sent('getSpuPage')).toHaveLength(2);
  await enter('搜索商品', '橙');
  await asked({ ...ofStore(1), name: '橙' });
  pull(screen.getByText('销量'));
  await asked(ofStore(1));

  act(() => NavigationService.navigate('Store', { id: 2 }));
  await screen.findByText('半亩茶园');
  await asked(ofStore(2));
  await press('+ 关注');
  await screen.findByText('请登录！');
  await press('确认');
  await waitForRoute('Login');
});

test('on the profile a follow shows at once, and goes back when it fails', async () => {
  await signIn(CLERK);
  await openApp('StoreData', { tenantId: 2 });
  const follow = hold('addShopCollection', { code: '000001', message: '稍后再试' });
  await pressLabelled('关注');
  await screen.findByLabelText('已关注');
  await follow.release();
  expect(screen.queryByLabelText('已关注')).toBeNull();
});

test('scores are compared with 4.5', () => {
  expect([5, 4.8, 4.5, 3, undefined].map(leadOverPeers)).toEqual(['11.11', '6.67', '0', '0', '0']);
});

test('a package goes to the checkout as its variants, and not without them', async () => {
  await signIn();
  handles.next({ endpoint: 'getPackageDetail', value: { packages: { id: 21, name: '空的套餐' } } });
  await openApp('PackageDetail', { id: 21 });
  await press('立即购买');
  act(() => NavigationService.navigate('PackageDetail', { id: 31 }));
  await screen.findByText('每人限购3套');
  expect(store.getState().order.orderItemList).toEqual([]);
  await press('立即购买');
  await waitForRoute('ConfirmOrder');
  const activity = { activityType: '12', activityId: 31 };
  expect(store.getState().order.orderItemList).toEqual([
    { skuId: 13501, count: 1, ...activity },
    { skuId: 13601, count: 2, ...activity },
  ]);
});
