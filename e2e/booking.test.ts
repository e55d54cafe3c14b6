import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();
const [BUYER, FRIEND] = ['13800000001', '13800000003'];

/** Opens the sheet of a bookable product on its second day, where no hour is past. */
async function openHours(page: Page) {
  await handsOn(page).press('立即预约');
  await page.getByRole('dialog').getByRole('tab').nth(1).click();
}

async function payAndConfirm(page: Page, button: string) {
  for (const name of [button, '支付成功', '确认']) await handsOn(page).press(name);
}

test('a shop is found nearby, an hour booked, cancelled, taken by another guest, and written off', async () => {
  const page = await openPage('/', { user: BUYER });
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 30.256, longitude: 120.1595 });
  const { press, fill, see } = handsOn(page);
  await press('附近商家');
  await press(/^漫时光美容养护中心/);
  await press('行业分类');
  await press(/^深层补水护理/);
  await openHours(page);
  await press('12:00 预约', 'checkbox');
  await press('立即预约');
  await payAndConfirm(page, '立即支付');
  await page.getByRole('img', { name: '二维码' }).waitFor();
  await fill('姓名', '小禾');
  await fill('手机号', BUYER);
  await press('确定');
  await press(/^深层补水护理60分钟 到店使用/);
  await see('到店后，请出示预约二维码');

  const other = await openPage('/ShopSpuDetail?spuId=401', { user: FRIEND });
  const guest = handsOn(other);
  await openHours(other);
  await other.getByRole('checkbox', { name: '12:00 已约满' }).waitFor();
  await guest.press('关闭');

  await press('取消预约');
  await press('确认');
  await see('已经成功取消预约！');
  await press('确认');

  await guest.press('立即预约');
  await guest.press('12:00 预约', 'checkbox');
  await guest.press('立即预约');
  await payAndConfirm(other, '立即支付');
  await guest.press('确定');
  await guest.press(/^深层补水护理60分钟 到店使用/);
  await guest.see('到店后，请出示预约二维码');
  await handle('writeOffBooking', { orderId: Number(new URL(other.url()).searchParams.get('orderId')) });
  await other.reload();
  await other.getByLabel('已核销').waitFor();
  await guest.see('去评价');
}, 60_000);

test('a service bought in a flash sale is booked without paying again', async () => {
  const page = await openPage('/ShopDetail?id=101', { user: BUYER });
  const { press, see } = handsOn(page);
  await press(/马上抢购$/);
  await press('秒杀购买');
  await press('确认');
  await payAndConfirm(page, '提交订单');
  await press('立即预约');
  await page.waitForURL(/ShopSpuDetail/);
  await openHours(page);
  await press('11:00 预约', 'checkbox');
  await press('立即预约');
  await see('可使用1张秒杀卡');
  await press('立即支付');
  await press('确认');
  await press('确定');
  await see('￥0.00');
}, 60_000);

test('a friend helps with a bargain and starts their own; its owner buys at the lower price', async () => {
  const page = await openPage('/Bargain', { user: BUYER });
  const { press, see } = handsOn(page);
  await press(/丹东九九草莓/);
  await press('发起砍价');
  await press('确认');
  await see('已有0名好友帮砍');

  const other = await openPage(page.url(), { user: FRIEND });
  const friend = handsOn(other);
  await friend.press('帮好友砍一刀');
  const cut = (await other.getByText(/^您已帮助好友成功砍价/).innerText()).split('￥')[1]!;
  await friend.press('确认');
  await friend.press('已帮助好友砍价，我也要参与');
  await friend.press('发起砍价');
  await friend.press('确认');
  await friend.see('喊好友砍一刀');
  await friend.see('已有0名好友帮砍');
  expect(other.url()).not.toBe(page.url());

  await page.reload();
  await see('阿满');
  await press('立即购买');
  await see(`-￥${Number(cut).toFixed(2)}`);
  await payAndConfirm(page, '提交订单');
  await page.waitForURL(/OrderList/);
  await press('返回', 'link');
  await see('已下单，砍价优惠已使用');
}, 60_000);
