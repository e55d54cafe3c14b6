import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { miniNavigate } from '@/shell/links';
import { NavigationService, navigationRef } from '@/shell/navigation/service';
import { startPush } from '@/shell/push';
import { holdClock, openApp, passTime, waitForRoute } from '../app';

const stack = () => navigationRef.getRootState()!.routes;
const names = () => stack().map(({ name }) => name);
const go = (move: () => void) => act(async () => move());

test('navigate returns to an open route with the new parameters, push opens a second copy', async () => {
  await openApp();
  await go(() => NavigationService.open('Help', { from: 1 }));
  await go(() => NavigationService.open('Config'));
  await go(() => NavigationService.open('Help', { from: 2 }));
  expect(names()).toEqual(['Index', 'Help']);
  expect(stack()[1]!.params).toEqual({ from: 2 });
  await go(() => NavigationService.push('Help'));
  expect(names()).toEqual(['Index', 'Help', 'Help']);
});

test.each(['navigate', 'replace'] as const)('%s to a tab closes what lies above the tabs, each time', async (move) => {
  await openApp('Help');
  for (const tab of ['Mine', 'Shop', 'Mine'] as const) {
    await go(() => NavigationService.push('Help'));
    await go(() => NavigationService[move](tab));
    expect(names()).toEqual(['Index']);
    await waitForRoute(tab);
  }
});

test('Browse is the tab for the tab bar, and the discovery feed for everybody else', async () => {
  await openApp();
  fireEvent.click(screen.getByText('发现'));
  await waitForRoute('Browse');
  expect(names()).toEqual(['Index']);
  await go(() => miniNavigate({ path: '/pages/category/browse' }));
  expect(names()).toEqual(['Index', 'Browse']);
});

test.each([
  ['{"path":"/pages/mine/help","query":{"id":3}}', 'Help', undefined],
  [{ path: '/pages/mine/signIn' }, 'Home', '页面不存在'],
  ['no json', 'Home', '路径不合法'],
  [null, 'Home', '路径不合法'],
  [{ path: 'constructor' }, 'Home', '页面不存在'],
])('the content link %j leads to %s', async (link, route, toast) => {
  await openApp();
  await go(() => miniNavigate(link));
  expect(NavigationService.current()).toBe(route);
  if (toast) expect(await screen.findByText(toast)).toBeTruthy();
});

test('a link to a screen that the app lacks leaves everything as it is, without a word or an error', async () => {
  await openApp('Help');
  const error = vi.spyOn(console, 'error');
  await go(() => miniNavigate({ path: '/pages/mine/alipay' }));
  expect(names()).toEqual(['Index', 'Help']);
  expect(screen.queryByText(/页面不存在|路径不合法/)).toBeNull();
  expect(error).not.toHaveBeenCalled();
});

test('a tapped push opens its route half a second later, an arriving one nothing', async () => {
  await openApp();
  holdClock();
  startPush({ badge: true });
  const extras = { route: '{"path":"Help","query":{"id":7}}' };
  globalThis.receivePush!({ extras, notificationEventType: 'notificationArrived' });
  for (const route of ['no json', '{"path":"Nowhere"}'])
    globalThis.receivePush!({ extras: { route }, notificationEventType: 'notificationOpened' });
  await passTime(600);
  expect(NavigationService.current()).toBe('Home');
  globalThis.receivePush!({ extras, notificationEventType: 'notificationOpened' });
  await passTime(499);
  expect(NavigationService.current()).toBe('Home');
  await passTime(1);
  expect(NavigationService.current()).toBe('Help');
  expect(stack()[1]!.params).toEqual({ id: 7 });
});

test('an address holds only simple parameters', async () => {
  await openApp();
  await go(() => NavigationService.open('Help', { id: 7, name: '茶', returnData: () => undefined, list: [1] }));
  await waitFor(() => expect(location.pathname + decodeURIComponent(location.search)).toBe('/Help?id=7&name=茶'));
});
