// Measures the release build in Chromium with a processor four times slower: the start, opening a product, scrolling.
// `npm run bench -- keep` measures the build of the last run again.
import { existsSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { launch, phone } from '../e2e/chromium';
import { startServer } from '../e2e/server';
import { exportWeb, startWeight } from './setup.mjs';

const build = '.expo/bench';
if (!process.argv.includes('keep') || !existsSync(build)) exportWeb(build);

const { address, stop } = await startServer(build);
process.once('exit', stop);
const browser = await launch();
const print = (what: string, value: string) => console.log(`${what.padEnd(50)}${value}`);
const product = (page: Page, index: number) => page.getByRole('button', { name: /已售/ }).nth(index);

const freeGoods = (page: Page) => page.getByRole('button', { name: /人已付款/ }).first();

async function time(work: () => Promise<unknown>) {
  const start = performance.now();
  await work();
  return `${Math.round(performance.now() - start)} ms`;
}

/** Pictures of the sandbox are drawn when first asked for; that time isn't the app's. */
async function firstVisit() {
  const context = await browser.newContext({ ...phone, baseURL: address });
  const page = await context.newPage();
  await page.goto('/');
  await page.getByText('进入首页').click();
  await page.getByText('同意', { exact: true }).click();
  await product(page, 0).waitFor();
  await scroll(page);
  await page.getByText('发现', { exact: true }).click();
  await freeGoods(page).waitFor();
  await scroll(page);
  return context.storageState();
}

// A text, since the compiler adds names to functions that the page doesn't know.
const countFrames = `new Promise((resolve) => {
  const start = performance.now();
  let count = 0;
  const frame = (now) => {
    count++;
    if (now - start < 4000) requestAnimationFrame(frame);
    else resolve((count * 1000) / (now - start));
  };
  requestAnimationFrame(frame);
})`;

async function scroll(page: Page) {
  await page.mouse.move(195, 420);
  const frames = page.evaluate<number>(countFrames);
  for (let step = 0; step < 50; step++) {
    await page.mouse.wheel(0, 120);
    await page.waitForTimeout(50);
  }
  return frames;
}

const context = await browser.newContext({ ...phone, baseURL: address, storageState: await firstVisit() });
const page = await context.newPage();
const devtools = await context.newCDPSession(page);
await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

const start = await time(async () => {
  await page.goto('/');
  await product(page, 0).waitFor();
});
print('Script that the start waits for, compressed', `${startWeight(build)} KB`);
print('Start to the first goods', start);

for (const [index, which] of ['first', 'second'].entries()) {
  const opened = await time(async () => {
    await product(page, index).click();
    await page.getByText('加入购物车').waitFor();
  });
  print(`Opening a product, the ${which} time`, opened);
  await page.goBack();
  await product(page, index).waitFor();
}

print('Scrolling the home feed, frames a second', (await scroll(page)).toFixed(0));
await devtools.send('HeapProfiler.collectGarbage');
const { metrics } = await devtools.send('Performance.enable').then(() => devtools.send('Performance.getMetrics'));
const metric = (name: string) => metrics.find((one) => one.name === name)?.value ?? 0;
print('Page nodes after it', `${await page.evaluate(() => document.querySelectorAll('*').length)}`);
print('Script memory after it', `${(metric('JSHeapUsedSize') / 1024 / 1024).toFixed(1)} MB`);

await page.getByText('发现', { exact: true }).click();
await freeGoods(page).waitFor();
print('Scrolling the free-order mall, frames a second', (await scroll(page)).toFixed(0));

await page.goto('/Browse');
await page.mouse.move(195, 420);
while (!(await page.getByText('没有更多了').isVisible())) await page.mouse.wheel(0, 3000);
await page.mouse.wheel(0, -20_000);
print('Scrolling 60 posts, frames a second', (await scroll(page)).toFixed(0));

// The games, at the processor's own speed and in their busiest moment.
await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
const signedIn = await fetch(`${address}/sandbox/phoneOf`, { method: 'POST', body: '"13800000001"' });
const { token } = (await signedIn.json()) as { token: string };
await page.evaluate((data) => localStorage.setItem('token', JSON.stringify({ data, expires: null })), token);
for (const [route, what, button] of [
  ['/Cow', 'Feeding the cow', /^喂食/],
  ['/Tree', 'Watering the tree', /^浇水/],
] as const) {
  await page.goto(route, { waitUntil: 'networkidle' });
  await page.getByRole('button', { name: button }).click();
  print(`${what}, not slowed, frames a second`, (await page.evaluate<number>(countFrames)).toFixed(0));
}

await browser.close();
process.exit();
