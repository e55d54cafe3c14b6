// What only the release build can get wrong: it drops code that seems unused, and splits the rest into files.
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage } = openBrowser();

test('the console reaches both clients, the settings and the storage', async () => {
  const page = await openPage('/', { user: '13800000001' });
  expect(await page.evaluate('api.getUserDetail()')).toMatchObject({ username: '13800000001' });
  expect(await page.evaluate('Object.keys(adminApi)')).not.toHaveLength(0);
  expect(await page.evaluate('config.apiUrl')).toContain('/api');
  expect(await page.evaluate('storage.load({ key: "agreement" })')).toBe(1);
});

test('the first goods show without the script that the areas share; a product opened meanwhile waits for it', async () => {
  const page = await openPage('/', { user: null });
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(/__common/, (route) => released.then(() => route.continue()));
  await page.reload({ waitUntil: 'commit' });
  await page.getByRole('button', { name: /已售/ }).first().click();
  await page.waitForURL(/ProductDetail/, { waitUntil: 'commit' });
  release();
  await handsOn(page).see('加入购物车');
});
