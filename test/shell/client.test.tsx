import { fireEvent, screen, waitFor } from '@testing-library/react';
import { describe, expect, test } from 'vitest';
import { adminApi, api, ApiError } from '@/shell/api';
import { createClient } from '@/shell/api/client';
import { config } from '@/shell/config';
import { questions } from '@/shell/dialogs/state';
import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { handles } from '../../sandbox/handles';
import { openApp, passTime, press, sent, signIn } from '../app';

const endpoint = 'getWebConfigList';
const stored = () => storage.load({ key: 'token' }).catch(() => undefined);

/** What the app sent last. */
function watchFetch() {
  const seen: { url: string; init: RequestInit }[] = [];
  globalThis.fetch = async (url, init) => {
    seen.push({ url: url as string, init: init! });
    return Response.json({ code: '000000', value: 1 });
  };
  return seen;
}

test('drops empty texts of the top level only, and sends the token of this moment', async () => {
  const seen = watchFetch();
  await api.editAlipayAccount({ name: '', remark: ' ', count: 0, nested: { text: '' } });
  await storage.save({ key: 'token', data: 't1' });
  await api.createWantTravel({ a: 1, b: '', c: '红 茶' });
  expect(seen[0]!.init.body).toBe('{"remark":" ","count":0,"nested":{"text":""}}');
  expect(seen[0]!.init.headers).not.toHaveProperty('Authorization');
  expect(seen[1]!.url).toMatch(/\/api\/user\/createWantTravel\?a=1&c=%E7%BA%A2\+%E8%8C%B6$/);
  expect(seen[1]!.init.headers).toHaveProperty('Authorization', 'Bearer t1');
});

describe('a failed call tells the user once and rejects', () => {
  test.each([
    ['a page of a proxy', { status: 502, body: '<h1>502</h1>' }, '糟糕', '服务器走神了'],
    ['a missing page', { status: 404, body: '<h1>404</h1>' }, '糟糕', '服务器走神了'],
    ['a missing endpoint', { status: 404 }, '温馨提示', '请求接口不存在'],
    ['a refusal', { code: '000001', message: '库存不足' }, '温馨提示', '库存不足'],
  ])('%s', async (_, failure, title, text) => {
    await openApp();
    handles.next({ endpoint, ...failure });
    await expect(api.getWebConfigList()).rejects.toBeInstanceOf(ApiError);
    expect((await screen.findByRole('alertdialog', { name: title })).textContent).toContain(text);
  });

  test('calls that fail with the same words share one alert', async () => {
    for (const message of ['库存不足', '活动已结束', '库存不足', '活动已结束']) {
      handles.next({ endpoint, code: '000001', message });
      await expect(api.getWebConfigList()).rejects.toThrow();
    }
    expect(questions()).toMatchObject([{ message: '库存不足' }, { message: '活动已结束' }]);
  });

  test('HTTP 401 forgets the token and leads to the sign-in', async () => {
    await openApp();
    await signIn();
    handles.next({ endpoint, status: 401 });
    await expect(api.getWebConfigList()).rejects.toMatchObject({ code: '000010' });
    expect(await screen.findByText('请登录')).toBeTruthy();
    expect(await stored()).toBeUndefined();
    fireEvent.click(screen.getByRole('button', { name: '确定' }));
    await waitFor(() => expect(NavigationService.current()).toBe('Login'));
  });

  test('after a 401 the screen in front asks for nothing, so that "取消" stays on it', async () => {
    await signIn();
    handles.next({ endpoint: 'getOrderPage', status: 401 });
    await openApp('OrderList');
    await press('取消');
    await passTime(500);
    expect([NavigationService.current(), sent('getOrderPage').length]).toEqual(['OrderList', 1]);
  });

  test('an unknown token opens the sign-in without a word and stays stored', async () => {
    await openApp();
    await storage.save({ key: 'token', data: 'old' });
    await expect(api.getUserDetail()).rejects.toMatchObject({ code: '000010' });
    await waitFor(() => expect(NavigationService.current()).toBe('Login'));
    expect(screen.queryByRole('alertdialog')).toBeNull();
    expect(await stored()).toBe('old');
  });

  test('an operator outside the back office only gets a toast', async () => {
    await openApp('Help');
    // Only for the back office: the page's own calls go on.
    const { fetch } = globalThis;
    globalThis.fetch = async (url, init) =>
      String(url).startsWith(config.adminUrl) ? Response.json({ code: '000010' }) : fetch(url, init);
    await expect(adminApi.getAdminDetail()).rejects.toThrow();
    expect(await screen.findByText('请登录')).toBeTruthy();
    expect(NavigationService.current()).toBe('Help');
  });
});

test('a name that two groups share stops the catalogue', () => {
  const client = createClient({ baseUrl: '', tokenKey: 'token', contentType: ['a', 'b'], signedOut: () => undefined });
  const entry = { url: '/a', method: 'get' } as const;
  expect(() => client.inject({ one: { same: entry }, two: { same: entry } })).toThrow('API:two.same命名冲突');
});
