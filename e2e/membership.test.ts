import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { AreaApply } from '@/shell/api/app/user';
import { formatTime } from '@/widgets/data/time';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();
const MEMBER = '13800000001';

test('a member buys the partner package and finds the new level', async () => {
  const page = await openPage('/', { user: MEMBER });
  const { press, see } = handsOn(page);

  // The membership banner is the last of the loop.
  await page.getByRole('button', { name: '广告1' }).press('ArrowLeft');
  await page
    .getByRole('button', { name: /^广告/ })
    .filter({ has: page.locator('img[src*="banner/member"]') })
    .click();
  await see('VIP会员中心');
  await press('广告1');
  await press(/^合伙人/, 'radio');
  await press(/合计：3990/);

  await press('提交订单');
  await see('请阅读并同意《合伙人服务协议》');
  await press('同意《合伙人服务协议》', 'checkbox');
  await press('提交订单');
  await press('支付成功');
  await press('确认');
  await page.waitForURL('**/OrderList');
  await page
    .getByText(/合伙人礼包/)
    .filter({ visible: true })
    .waitFor();

  await page.goto('/Promote');
  await see('当前等级:合伙人');
  await press(/^升级合伙人/, 'tab');
  const today = new Date();
  await see(`合伙人有效期至：${formatTime(today.setFullYear(today.getFullYear() + 1), 'yyyy-MM-dd')}`);
  await see('1、直推合伙人: 佣金30%');
  expect(await page.getByText('续费合伙人').count()).toBe(0);
});

/** Submits the choice, and returns the newest application of the list that it leads back to. */
async function submit(page: Page) {
  const { press, see } = handsOn(page);
  await press('提交审核');
  const listed = page.waitForResponse('**/getAreaApplyPage');
  await press('确认');
  await see('待审核');
  expect(new URL(page.url()).pathname).toBe('/AgentList');
  return ((await (await listed).json()) as { value: { data: AreaApply[] } }).value.data[0]!;
}

test('districts are held by an application, free after its cancelling, and a tab once it has passed', async () => {
  const page = await openPage('/AgentBenefit', { user: MEMBER });
  const { press, fill, see } = handsOn(page);
  await press('立即申请');
  await press('申请区域中心');
  await fill('搜索城市', 'guangd');
  await press('广东省');
  await press('深圳市');
  for (const district of ['盐田区', '宝安区', '南山区']) await press(district, 'checkbox');
  await press('移除盐田区');
  await see('¥19600');
  await submit(page);
  await see('南山区、宝安区');

  const rival = await openPage('/AgentApply', { user: '13800000003' });
  await handsOn(rival).press('深圳');
  await rival.getByRole('checkbox', { name: /南山区\s*该区已有主人/, disabled: true }).waitFor();

  await press('取消');
  await press('确认');
  await see('已取消');
  await press('申请区域中心');
  await press('深圳');
  await press('南山区', 'checkbox');
  const { id } = await submit(page);

  await handle('passAreaApply', { id });
  await page.goto('/AgentBenefit');
  await see('当前身份：区域中心');
  await page.getByRole('tab', { name: '深圳市南山区', selected: true }).waitFor();
});
