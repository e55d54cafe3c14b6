import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();
const [BUYER, OWNER, CLERK] = ['13800000001', '13800000002', '13800000003'];
const permissions = ['microphone'];

async function write(page: Page, text: string) {
  await handsOn(page).fill('请输入…', text);
  await handsOn(page).press('发送');
}
const rows = (page: Page) => page.getByRole('button').filter({ hasText: /\d:\d\d/ });

/** Holds the talk button, and lets go this far above it. */
async function talk(page: Page, ms: number, above = 0) {
  await page.getByRole('button', { name: '按住 说话' }).hover();
  const { x, y } = (await page.getByText('按住 说话').boundingBox())!;
  await page.mouse.down();
  await page.waitForTimeout(ms);
  if (above) {
    await page.mouse.move(x, y - above, { steps: 4 });
    await handsOn(page).see('松开手指，取消发送');
  }
  await page.mouse.up();
}

test('a buyer and a shop owner chat in two windows', async () => {
  const buyer = await openPage('/ProductDetail?spuId=1', { user: BUYER, permissions });
  const owner = await openPage('/History', { user: OWNER });
  const [a, b] = [handsOn(buyer), handsOn(owner)];

  await b.see('重要通知');
  await a.press(/客服$/);
  await write(buyer, '果冻橙到了吗');
  await a.see('未读');
  await expect.poll(() => rows(owner).first().innerText()).toMatch(/小禾[^]*果冻橙到了吗\s+1$/);
  await rows(owner).first().click();
  await buyer.getByText('未读').waitFor({ state: 'detached' });

  // A picture one way, a voice the other.
  await b.press('更多');
  const chooser = owner.waitForEvent('filechooser');
  await b.press('照片');
  await (await chooser).setFiles('src/asset/img/app/icon.png');
  await buyer.locator('img[src*="/uploads/"]').waitFor();
  await a.press('语音');
  await talk(buyer, 300);
  await a.see('说话时间太短');
  await talk(buyer, 1500, 140);
  await talk(buyer, 3900);
  const voice = owner.getByRole('button', { name: /语音消息 [34]秒/ });
  await voice.click();
  await expect.poll(() => voice.getAttribute('aria-busy')).toBe('true');
  await expect.poll(() => voice.getAttribute('aria-busy'), { timeout: 15_000 }).toBe('false');
  const said = await handle<{ type: string }[]>('chatBetween', [BUYER, OWNER]);
  expect(said.slice(0, 3).map(({ type }) => type)).toEqual(['voice', 'image', 'text']);
  await a.press('键盘');

  // Somebody else writes meanwhile.
  for (const content of ['老板在吗', '有客人找']) await handle('writeChat', { from: CLERK, to: OWNER, content });
  await owner.goBack();
  await expect.poll(() => rows(owner).first().innerText()).toMatch(/阿满[^]*有客人找\s+2$/);

  // The server drops everybody.
  await a.fill('请输入…', '还在吗');
  await handle('closeChatSockets');
  await rows(owner).filter({ hasText: '小禾' }).click();
  await b.see('果冻橙到了吗');
  await a.press('发送');
  await b.see('还在吗');

  // Another agent has come on duty.
  const agent = await handle<{ id: number }>('putOnDuty', { tenantId: 1, agent: 1 });
  await a.press('店铺资料');
  await a.press('联系客服');
  await a.see('山野鲜果集 售后客服');
  await write(buyer, '我想换货');
  await a.see('您好，很高兴为您服务，请问有什么可以帮您？');
  expect(await handle('chatBetween', [BUYER, agent.id])).toMatchObject([{}, { content: '我想换货' }]);
  expect(await owner.getByText('我想换货').count()).toBe(0);
});

test('older messages and new ones leave the displayed ones in their place', async () => {
  const page = await openPage('/History', { user: BUYER });
  await rows(page).first().click();
  const more = page.getByText('查看更早的消息');
  await more.click({ trial: true });
  const shown = page.getByText('坏果怎么办');
  const place = async () => Math.round((await shown.boundingBox())!.y);
  const before = await place();

  await more.click();
  await page.getByText('发什么快递呀').waitFor();
  await page.waitForTimeout(300);
  expect(Math.abs((await place()) - before)).toBeLessThan(2);

  await page.getByText('发什么快递呀').scrollIntoViewIfNeeded();
  await page.waitForTimeout(300);
  const scrolledBack = await place();
  await handle('writeChat', { from: OWNER, to: BUYER, content: '新到的消息' });
  await page.getByText('新到的消息').last().waitFor();
  await page.waitForTimeout(500);
  expect(await place()).toBe(scrolledBack);
});
