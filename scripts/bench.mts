// Measures the release build in Chromium with a processor four times slower: the start, opening, scrolling, typing.
// `npm run bench -- keep` measures the build of the last run again.
import { existsSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { launch, phone, storageOf } from '../e2e/chromium';
import { startServer } from '../e2e/server';
import type { PageQuery } from '../src/shell/api/endpoint';
import { frames, scroll, slowestKey, time } from './measure.mjs';
import { exportWeb, startWeight } from './setup.mjs';

const build = '.expo/bench';
if (!process.argv.includes('keep') || !existsSync(build)) exportWeb(build);

const { origin, stop } = await startServer(build);
process.once('exit', stop);
const browser = await launch();
const [BUYER, MERCHANT, CAPTAIN, OPERATOR] = ['13800000001', '13800000002', '13800000004', 'admin'];

const print = (what: string, value: string) => console.log(`${what.padEnd(50)}${value}`);
const product = (page: Page, index: number) => page.getByRole('button', { name: /已售/ }).nth(index);

/** See `sandbox/handles.ts`. */
async function handle<Reply>(name: string, argument: unknown) {
  const reply = await fetch(`${origin}/sandbox/${name}`, { method: 'POST', body: JSON.stringify(argument) });
  return (await reply.json()) as Reply;
}

const phoneOf = async (user: string | null) =>
  browser.newPage({ ...phone, baseURL: origin, storageState: storageOf(origin, await handle('phoneOf', user)) });

async function open(path: string, user: string | null) {
  const page = await phoneOf(user);
  await page.goto(path, { waitUntil: 'networkidle' });
  return page;
}

async function slowDown(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return devtools;
}

/** Scrolls on until the list has asked for so many rows, or has no more. */
const loadRows = (endpoint: string, rows: number) => async (page: Page) => {
  await page.mouse.move(195, 420);
  for (;;) {
    const asked = await handle<{ data: PageQuery }[]>('requests', endpoint);
    const enough = asked.some(({ data }) => data.pageNo * data.pageSize >= rows);
    if (enough || (await page.getByText('没有更多了').isVisible())) return;
    await page.mouse.wheel(0, 1500);
    await page.waitForTimeout(100);
  }
};

/** Gives the displayed product three specifications of five values, and puts the cursor into the first row. */
async function loadVariants(page: Page) {
  const detail = await page.evaluate<{ skuList: object[] }>('api.getSpuEditDetail({ id: 1 })');
  const skuList = Array.from({ length: 125 }, (_, id) => {
    const specValues = id.toString(5).padStart(3, '0').split('').join('@');
    return { ...detail.skuList[0], id, specNames: '规格@颜色@容量', specValues };
  });
  await handle('next', { endpoint: 'getSpuEditDetail', value: { ...detail, skuList } });
  await page.reload();
  await page.getByLabel('现货库存').first().click();
}

const scrollBack = (page: Page) => scroll(page, { up: true });
const toAndFro = (turnAfter: number) => (page: Page) => scroll(page, { turnAfter });

const play = (button: RegExp) => async (page: Page) => {
  await page.getByRole('button', { name: button }).click();
  return frames(page);
};

const openAwards = (page: Page) =>
  time(async () => {
    await page.getByText('晋级奖励', { exact: true }).click();
    await page.getByText(/人数【[1-9]/).waitFor();
  });
const tenAwards = () =>
  handle('next', { endpoint: 'getHistoryAward', value: Array.from({ length: 10 }, () => ({ award: 10_000 })) });

interface Scene {
  path: string;
  as: string;
  /** Isn't slowed, and doesn't count. */
  prepare?: (page: Page) => Promise<unknown>;
  measure: (page: Page) => Promise<string>;
  fullSpeed?: true;
}

const scenes: Record<string, Scene> = {
  'Free-order mall': { path: '/tab/browse', as: BUYER, measure: toAndFro(25) },
  'Free-order records, ticker running': { path: '/FreeIncome', as: BUYER, measure: toAndFro(9) },
  'Waterfall after 60 posts': { path: '/Browse', as: BUYER, prepare: loadRows('getBlogPage', 60), measure: scrollBack },
  "Merchant's orders after 200, or all": {
    path: '/BusinessOrderList?shopType=1',
    as: MERCHANT,
    prepare: loadRows('getShopOrderPage', 200),
    measure: scrollBack,
  },
  "Operators' goods after 100": {
    path: '/AdminGoodsManagement',
    as: OPERATOR,
    prepare: loadRows('admin.getSpuPage', 100),
    measure: scrollBack,
  },
  "Operators' orders after 100": {
    path: '/AdminBusinessOrderList?shopType=1',
    as: OPERATOR,
    prepare: loadRows('admin.getOrderPage', 100),
    measure: scrollBack,
  },
  'Slowest key in a form of 125 variants': {
    path: '/GoodsEdit?id=1',
    as: MERCHANT,
    prepare: loadVariants,
    measure: (page) => slowestKey(page, '12345'),
  },
  'Opening 2,500 awards': { path: '/FriendPage', as: CAPTAIN, measure: openAwards },
  'Opening 10 awards': { path: '/FriendPage', as: CAPTAIN, prepare: tenAwards, measure: openAwards },
  'Feeding the cow, not slowed': { path: '/Cow', as: BUYER, measure: play(/^喂食/), fullSpeed: true },
  'Watering the tree, not slowed': { path: '/Tree', as: BUYER, measure: play(/^浇水/), fullSpeed: true },
};

// Pictures of the sandbox are drawn when first asked for; that time isn't the app's.
for (const path of ['/', '/tab/browse']) {
  const page = await open(path, null);
  await scroll(page);
  await page.close();
}

const home = await phoneOf(null);
const devtools = await slowDown(home);
const start = await time(async () => {
  await home.goto('/');
  await product(home, 0).waitFor();
});
print('Script that the start waits for, compressed', `${startWeight(build)} KB`);
print('Start to the first goods', start);

for (const [index, which] of ['first', 'second'].entries()) {
  const opened = await time(async () => {
    await product(home, index).click();
    await home.getByText('加入购物车').waitFor();
  });
  print(`Opening a product, the ${which} time`, opened);
  await home.goBack();
  await product(home, index).waitFor();
}

print('Home feed', await scroll(home));
await devtools.send('HeapProfiler.collectGarbage');
const { usedSize } = await devtools.send('Runtime.getHeapUsage');
print('Page nodes after it', `${await home.locator('*').count()}`);
print('Script memory after it', `${(usedSize / 1024 / 1024).toFixed(1)} MB`);
await home.close();

for (const [what, { path, as, prepare, measure, fullSpeed }] of Object.entries(scenes)) {
  const page = await open(path, as);
  await prepare?.(page);
  // The product page's code loads ahead, once, four seconds after the start.
  await page.waitForTimeout(5000);
  if (!fullSpeed) await slowDown(page);
  print(what, await measure(page));
  await page.close();
}

await browser.close();
process.exit();
