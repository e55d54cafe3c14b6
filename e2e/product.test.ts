import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage } = openBrowser();

test('back from a similar product, the page has its upper bar as before', async () => {
  const page = await openPage('/ProductDetail?spuId=1', { user: null });
  const similar = page.getByText(/^秋月梨/).last();
  const bar = page.getByRole('tab', { name: '推荐' });
  await page.getByText('看了又看').evaluate((title) => title.scrollIntoView({ block: 'end' }));
  await bar.waitFor();
  // Tapped while the page still glides.
  await similar.evaluate((card: HTMLElement) => {
    card.scrollIntoView({ behavior: 'smooth' });
    setTimeout(() => card.click(), 50);
  });
  await page.waitForURL((url) => url.searchParams.get('spuId') !== '1');
  await bar.waitFor({ state: 'hidden' });
  // The hidden page reports where its scrolling has ended.
  await page.waitForTimeout(500);
  await page.goBack();
  await bar.waitFor();
});

test('goods left only in two unlike variants can be had in both, and a swipe down closes their sheet', async () => {
  const page = await openPage('/ProductDetail?spuId=128', { user: null });
  const { press, see } = handsOn(page);
  await press('立即购买');
  await press('蓝色', 'radio');
  await see('已选 蓝色,M(33-37),1双');
  await page.getByText('尺码', { exact: true }).last().hover();
  await page.mouse.down();
  await page.mouse.move(195, 700, { steps: 8 });
  await page.mouse.up();
  await expect.poll(() => page.getByRole('dialog').count(), { timeout: 10_000 }).toBe(0);
});
