import { expect, test } from 'vitest';
import { scrollToEnd, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('a URL opens its screen above the tabs; its list pages by touch and survives a failed page', async () => {
  const endpoint = 'getArticlePageByCatalog';
  await handle('next', { endpoint });
  await handle('next', { endpoint, status: 502, body: '<h1>502</h1>' });
  const page = await openPage('/Help');
  await page.getByRole('alertdialog', { name: '糟糕' }).getByRole('button', { name: '确定' }).click();
  await page.getByText('加载更多').click();
  await scrollToEnd(page, page.getByText('没有更多了'));
  expect(await page.getByText('如何注册和登录？').count()).toBe(1);
  await page.getByRole('link', { name: '返回' }).click();
  for (const name of ['进入首页', '同意']) await page.getByRole('button', { name, exact: true }).click();
  await page.getByRole('tab', { name: '购物车' }).click();
  expect(new URL(page.url()).pathname).toBe('/tab/shop');
});
