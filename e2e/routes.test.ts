// Opens every route and every tab three times. Only some: `-t 'OrderDetail|Zone'`, or `-t failing`.
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, test, vi } from 'vitest';
import { areaRoutes } from '@/root/tables';
import { origin, handle } from './browser';
import { launch, phone } from './chromium';
import { arrange } from './routes/arrange';
import { lookAtRest, prepare, start, type Replies } from './routes/inPage';
import { visits, type Visit } from './routes/visits';

// The tables are only read here; what they would render can't be loaded outside the app.
vi.mock('@/shell/navigation/Waiting', () => ({}));

const PATIENCE = 30_000;

const tabs = ['', 'tab/browse', 'tab/shop', 'tab/mine'].map((path) => ({ name: path || 'tab/home', path }));
const screens = Object.keys(areaRoutes).map((name) => ({ name, path: name }));

let browser: Browser;
beforeAll(async () => {
  browser = await launch();
  await handle('seed');
});
afterAll(() => browser.close());

// A page that is used again has the app's code compiled already.
const idle: Page[] = [];
async function newPage() {
  const page = await browser.newPage({ ...phone, baseURL: origin });
  page.setDefaultTimeout(0);
  // Drawing pictures would keep the sandbox from answering.
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.setBlockedURLs', { urls: ['*/pictures/*'] });
  await page.addInitScript(prepare);
  // Any page of the sandbox will do to hold the app's frame.
  await page.goto('/map.html');
  await page.setContent('<meta name="viewport" content="width=device-width">');
  return page;
}

async function open(page: Page, path: string, visit: Visit, replies: Replies) {
  const { via } = visit;
  const scene = await arrange((url, init) => fetch(origin + url, init), path, visit);
  await page.evaluate(start, { ...scene, replies: via ? 'plain' : replies });
  const app = page.mainFrame().childFrames().at(-1)!;
  if (via) {
    await app.evaluate(lookAtRest, PATIENCE);
    for (const [role, name] of via.before ?? []) await app.getByRole(role, { name }).click({ timeout: PATIENCE });
    await app.evaluate((now) => void (line.replies = now), replies);
    await app.getByRole('button', { name: via.press, exact: true }).first().click({ timeout: PATIENCE });
    await app.waitForURL((url) => url.pathname === `/${path}`, { timeout: PATIENCE });
  }
  return app;
}

function faultsOf(
  seen: Awaited<ReturnType<typeof lookAtRest>>,
  path: string,
  replies: Replies,
  { alwaysEmpty }: Visit,
) {
  const saying = (words: RegExp) => [...seen.texts, ...seen.labels].filter((text) => words.test(text));
  return [
    !seen.atRest && 'loads for ever',
    !seen.texts.length && !seen.media && 'says nothing',
    !seen.controls && 'has no way on',
    ...saying(/NaN|undefined|null|Invalid Date|\[object /),
    ...(replies === 'failing' && !alwaysEmpty
      ? saying(/^暂无数据$/).map((text) => `takes a failure for "${text}"`)
      : []),
    // With all replies in order the screen itself must be displayed; else its row in `visits` lacks something.
    ...(replies === 'plain' ? [seen.path !== `/${path}` && `leads to ${seen.path}`, ...saying(/^加载失败/)] : []),
    replies === 'plain' && seen.alert,
  ].filter(Boolean);
}

for (const { name, path } of [...tabs, ...screens])
  for (const replies of ['plain', 'failing', 'empty'] as const)
    test.concurrent(
      `${name} ${replies}`,
      async ({ expect }) => {
        const page = idle.pop() ?? (await newPage());
        const thrown: string[] = [];
        page.on('pageerror', (error) => thrown.push(String(error.stack)));
        // What breaks a screen or a row is caught, and only logged.
        page.on('console', (message) => {
          if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
            thrown.push(message.text());
        });
        const visit = (visits as Record<string, Visit>)[name] ?? {};
        const app = await open(page, path, visit, replies);
        const seen = await app.evaluate(lookAtRest, PATIENCE);
        page.removeAllListeners('pageerror').removeAllListeners('console');
        await page.evaluate(() => document.body.replaceChildren());
        idle.push(page);
        expect([...thrown, ...faultsOf(seen, path, replies, visit)], `On show: ${seen.texts.slice(0, 20)}`).toEqual([]);
      },
      4 * PATIENCE,
    );
