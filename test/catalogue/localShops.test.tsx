import { act, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { toChineseMap } from '@/platform/location';
import { navigationRef, NavigationService } from '@/shell/navigation/service';
import type { WidgetRoutes } from '@/widgets/routes';
import { handles } from '../../sandbox/handles';
import { places } from '../../sandbox/world/catalogue/shops/places';
import { findShop, shops } from '../../sandbox/world/catalogue/shops/shops';
import { shopPage } from '../../sandbox/world/catalogue/shops/shopPages';
import { goBack, hold, lastSent, openApp, press, pull, sent, signIn, waitForRoute } from '../app';

/** The browser's answer when it is asked where the phone is: beside the first shop, or a refusal. */
function answerLocation(allowed: boolean) {
  const getCurrentPosition = (found: (position: object) => void, failed: (error: object) => void) =>
    allowed ? found({ coords: fix }) : failed({ code: 1, PERMISSION_DENIED: 1 });
  Object.defineProperty(navigator, 'geolocation', { configurable: true, value: { getCurrentPosition } });
}
const fix = { longitude: 120.1595, latitude: 30.256 };
beforeEach(() => answerLocation(true));

test('shops are found around the phone, then around a picked place, which outlives a return to the app', async () => {
  await openApp('ShopList');
  await screen.findByText(/^\d\d?m$/);
  expect(screen.getByText('杭州市上城区延安路258号3楼')).toBeTruthy();
  expect(sent('getNearbyShopPage')).toEqual([{ pageNo: 1, pageSize: 10, type: 0, ...toChineseMap(fix) }]);

  await press('可选择地址搜索哦');
  await waitForRoute('SelectAddress');
  const { returnData } = navigationRef.getCurrentRoute()!.params as WidgetRoutes['SelectAddress'];
  const { poiname, latlng } = places[0]!;
  goBack();
  act(() => returnData!(places[0]!));
  await screen.findByText(poiname);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  await waitFor(() => expect(sent('getNearbyShopPage')).toHaveLength(3));
  expect(lastSent('getNearbyShopPage')).toMatchObject({ latitude: latlng.lat, longitude: latlng.lng });
});

test('with the location refused nothing is asked, until the list is pulled', async () => {
  answerLocation(false);
  await openApp('GoodsList', { shopSpuType: 2 });
  await press('稍后再说');
  const empty = await screen.findByText('暂无数据');
  expect(sent('getShopSpuPage')).toEqual([]);
  pull(empty);
  await screen.findByText('限定人数：30人｜已经报名：12人');
  expect(lastSent('getShopSpuPage')).toMatchObject({ longitude: null, latitude: null, shopId: null, shopSpuType: 2 });
});

test('an event with a page of its own is booked from there, before anything has loaded', async () => {
  await openApp('GoodsList', { shopSpuType: 2, shopId: 111 });
  const detail = hold('getProductDetail', { value: {} });
  await press('立即报名');
  await waitForRoute('ActivitySpuDetail');
  await detail.asked();
  await press('立即报名');
  await waitForRoute('ShopSpuDetail');
  expect(navigationRef.getCurrentRoute()!.params).toEqual({ spuId: 471 });
  goBack();
  await waitForRoute('GoodsList');
});

test('a shop shows its deals, and another shop takes its place with a favourite of its own', async () => {
  await signIn();
  const page = shopPage(findShop(101)!, 1);
  const stray = { ...page.bargainSpuList![0]!, id: 1, activityId: 99, spuName: '没有活动', minPrice: 77 };
  handles.next({ endpoint: 'getShopDetail', value: { ...page, bargainSpuList: [...page.bargainSpuList!, stray] } });
  await openApp('ShopDetail', { id: 101 });
  await screen.findByText('营业时间：10:00 - 21:30');
  expect(screen.getByText('后结束')).toBeTruthy();
  expect(screen.getByText('没有活动').parentElement!.textContent).toContain('￥77.00');
  expect(screen.getByText('已收藏')).toBeTruthy();

  const { id, shopName } = shops().find(({ phone, trade }) => trade && !phone)!;
  act(() => NavigationService.navigate('ShopDetail', { id }));
  await screen.findByText(shopName);
  expect([screen.queryByText('限时秒杀'), screen.queryByText('砍价专区')]).toEqual([null, null]);
  await press('收藏');
  await screen.findByText('收藏成功');
  expect(lastSent('addShopCollection')).toEqual({ shopId: id });
  await press('位置');
  await press('高德地图');
  await screen.findByText('该商店还没有定位信息');
});

test('a visitor stays on the page of a shop', async () => {
  await openApp('ShopDetail', { id: 101 });
  await screen.findByText('精选评价');
  expect(sent('getInviteQrcode')).toEqual([]);
});
