import type { Browser, Locator, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect } from 'vitest';
import { launch, phone, storageOf } from './chromium';
import { startServer } from './server';

const server = await startServer();
afterAll(server.stop);
export const { origin } = server;

/** Scrolls the list in the middle of the page, away and back, until something shows. */
export async function scrollToEnd(page: Page, until: Locator) {
  await page.mouse.move(195, 420);
  for (let tries = 0; tries < 30 && !(await until.isVisible()); tries++) {
    await page.mouse.wheel(0, tries % 5 === 4 ? -2000 : 3000);
    await page.waitForTimeout(150);
  }
  await until.waitFor();
}

/** What a user does on a page. Of several things with one name the last is meant: it lies on top. */
export const handsOn = (page: Page) => ({
  press: (name: string | RegExp, role: 'button' | 'checkbox' | 'link' | 'option' | 'radio' | 'tab' = 'button') =>
    page.getByRole(role, { name, exact: true }).last().click(),
  fill: (placeholder: string, text: string) => page.getByPlaceholder(placeholder).last().fill(text),
  see: (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor(),
});

/** See `sandbox/handles.ts`. */
export async function handle<Reply>(name: string, argument?: unknown): Promise<Reply> {
  const reply = await fetch(`${origin}/sandbox/${name}`, { method: 'POST', body: JSON.stringify(argument) });
  return (await reply.json()) as Reply;
}

interface Phone {
  user?: string | null;
  /** Such as 'camera' and 'microphone'; what isn't named is refused. */
  permissions?: string[];
}

/** Gives each journey a fresh world and a fresh phone. Any error of the page fails it. */
export function openBrowser() {
  let browser: Browser;
  beforeAll(async () => {
    browser = await launch();
  });
  afterEach(() => Promise.all(browser.contexts().map((context) => context.close())));
  afterAll(() => browser.close());
  beforeEach(() => handle('seed'));

  /** Without `user` it is the app's first start; with a demo user's phone, or null for a visitor, a later one. */
  async function openPage(path = '/', { user, permissions }: Phone = {}): Promise<Page> {
    const storageState = user === undefined ? undefined : storageOf(origin, await handle('phoneOf', user));
    const context = await browser.newContext({ ...phone, baseURL: origin, storageState, permissions });
    const page = await context.newPage();
    page.setDefaultTimeout(30_000);
    page.on('pageerror', (error) => expect.unreachable(`The page has thrown: ${error.stack}`));
    await page.goto(path);
    return page;
  }
  return { openPage, handle };
}
