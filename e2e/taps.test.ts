import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();
const user = '13800000001';
const count = async (endpoint: string) => (await handle<unknown[]>('requests', endpoint)).length;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** Stops the page's time once `ready` takes taps: what follows is then equally quick on every machine. */
async function stopTime(page: Page, ready: Locator) {
  await ready.click({ trial: true });
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);
  await page.clock.runFor(1000);
}

/** A finger on the place where something lies. Unlike `click` it doesn't wait for what covers it. */
async function touch(target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await target.page().touchscreen.tap(x + width / 2, y + height / 2);
}

test('a dialog takes no tap in its first moment, nor does the page that it uncovers', async () => {
  const page = await openPage('/AddressList', { user });
  const dialog = page.getByRole('alertdialog');
  const remove = page.getByRole('button', { name: '删除' }).first();
  await stopTime(page, remove);
  await touch(remove);
  await page.clock.runFor(250);
  await touch(button(page, '确认'));
  expect(await dialog.count()).toBe(1);

  await page.clock.runFor(100);
  await touch(button(page, '取消'));
  await dialog.waitFor({ state: 'detached' });
  await touch(remove);
  expect(await dialog.count()).toBe(0);
});

test('a screen takes no tap in its first moment', async () => {
  const page = await openPage('/Config', { user });
  await stopTime(page, button(page, /^账户安全/));
  await touch(button(page, /^账户安全/));
  const back = page.getByRole('link', { name: '返回' }).last();
  await page.waitForURL('/Security');
  await touch(back);
  await page.clock.runFor(1000);
  expect(await back.isVisible()).toBe(true);
  expect(await page.title()).toBe('账户安全');
});

test('the picture that moves up after a deletion survives the second tap', async () => {
  const page = await openPage('/StoreInformation?shopType=0&step=2', { user });
  const permits = page.getByRole('group', { name: '许可证' });
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), permits.getByLabel('添加图片').click()]);
  await chooser.setFiles(Array(2).fill('src/asset/img/app/icon.png'));
  const remove = permits.getByLabel('删除第1张图片');
  await stopTime(page, remove);
  await touch(remove);
  await page.clock.runFor(150);
  await touch(remove);
  await page.clock.runFor(1000);
  expect(await remove.count()).toBe(1);
});

test.each([
  ['tag', '/GoodsEdit?id=1', ['商品标签'], /^删除(?!第|主图|视频)/],
  ['district', '/AgentCEdit?id=330100', ['上城区', '拱墅区'], /^移除/],
])('the %s that moves up after a deletion survives the second tap', async (_, url, taps, label) => {
  const page = await openPage(url, { user: '13800000002' });
  for (const text of taps) await page.getByText(text).click();
  const chips = page.getByLabel(label);
  await stopTime(page, chips.first());
  await touch(chips.first());
  await page.clock.runFor(150);
  await touch(chips.first());
  await page.clock.runFor(1000);
  expect(await chips.count()).toBe(1);
});

test('a late second tap on the SKU sheet sends no order', async () => {
  const page = await openPage('/ProductList?searchValue=手套', { user });
  const { press } = handsOn(page);
  await press(/成人拳击手套/);
  await press('立即购买');
  await press('黑色', 'radio');
  await press('12oz', 'radio');
  await stopTime(page, button(page, '确认'));
  await touch(button(page, '确认'));
  const submit = button(page, '提交订单');
  await submit.waitFor();
  await page.clock.runFor(700);
  await touch(submit);
  await page.clock.resume();
  await submit.click({ trial: true });
  expect(await count('createWechatPayOrder')).toBe(0);
  await submit.click();
  await expect.poll(() => count('createWechatPayOrder'), { timeout: 10_000 }).toBe(1);
});

test("a double tap doesn't undo a clerk's appointment to the service", async () => {
  const page = await openPage('/MemberList', { user: '13800000002' });
  const toggle = page.getByRole('button', { name: /客服$/ }).first();
  await stopTime(page, toggle);
  await touch(toggle);
  await toggle.getByText('取消客服').waitFor();
  await touch(toggle);
  await page.clock.resume();
  await toggle.click({ trial: true });
  expect(await count('toggleCustomService')).toBe(1);
});

test('a form whose picture is never answered stays covered, but after ten seconds not its back arrow', async () => {
  const page = await openPage('/VenueEdit', { user: '13800000004' });
  await page.route('**/common/upload*', () => {});
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByLabel('添加图片').click()]);
  const back = page.getByRole('link', { name: '返回' });
  const waiting = page.getByText('图片上传中');
  await stopTime(page, back);
  await chooser.setFiles('src/asset/img/app/icon.png');
  await waiting.waitFor();
  await touch(back);
  await page.clock.runFor(10_100);
  await touch(button(page, '提交'));
  await page.clock.runFor(100);
  expect([await waiting.count(), await page.getByText('请输入标题').count()]).toEqual([1, 0]);
  await touch(back);
  await page.clock.runFor(1000);
  expect([await waiting.count(), await back.count()]).toEqual([0, 0]);
});

test("the browser's back key cancels a dialog, and the Tab key stays on the page in front", async () => {
  const page = await openPage('/', { user });
  const { press } = handsOn(page);
  await press(/我的$/, 'tab');
  await press(/我的设置/);
  await press(/^我的收货/);
  await press('删除');
  await page.getByRole('alertdialog').waitFor();
  await page.goBack();
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });

  await page.goBack();
  await button(page, /我的设置/).focus();
  const behind = page.locator('[aria-hidden=true] [tabindex="0"]').filter({ visible: true });
  expect(await behind.count()).toBe(0);
});

test('a list asks for its next page only when the end comes near', async () => {
  const page = await openPage('/OrderList', { user });
  await page
    .getByRole('button', { name: /^下单时间/ })
    .first()
    .click({ trial: true });
  expect(await count('getOrderPage')).toBe(1);
  await page.mouse.move(195, 420);
  const scroll = () => page.mouse.wheel(0, 600).then(() => count('getOrderPage'));
  await expect.poll(scroll, { timeout: 10_000 }).toBeGreaterThan(1);
});
