import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('the shop finds a new order, flags it and ships it; the buyer follows the parcel and confirms', async () => {
  const shopPage = await openPage('/BusinessAdmin', { user: '13800000002' });
  const shop = handsOn(shopPage);
  const ordersToday = async () => {
    await shop.see('成交订单量');
    return Number(/成交订单量\s+(\d+)/.exec(await shopPage.innerText('body'))![1]);
  };
  const before = await ordersToday();

  const buyerPage = await openPage('/ProductDetail?spuId=5', { user: '13800000001' });
  const buyer = handsOn(buyerPage);
  await buyer.press('立即购买');
  await buyer.press('确认');
  await buyer.press('提交订单');
  await buyer.press('支付成功');
  await buyer.press('确认');
  await buyer.press('待收货', 'tab');
  await buyer.press(/^麒麟西瓜/);
  const tradeNo = await buyerPage
    .getByText(/^\d{20}$/)
    .filter({ visible: true })
    .first()
    .innerText();

  await shopPage.reload();
  expect(await ordersToday()).toBe(before + 1);
  await shopPage.goto('/BusinessOrderList?shopType=1');
  await shop.fill('输入订单编号', tradeNo);
  await shopPage.keyboard.press('Enter');
  await shop.see('没有更多了');
  await shop.press('备注');
  await shop.press('橙色', 'radio');
  await shop.fill('请输入备注信息', '挑个大的');
  await shop.press('提交');
  await shopPage.getByText('商家备注').waitFor();
  await shop.press(/^麒麟西瓜/);
  await shop.press('发货');
  await shop.press(/^请选择发货快递/);
  await shop.press('中通快递', 'option');
  await shop.press('确定');
  await shop.fill('请输入快递单号', 'ZT7812345678');
  await shop.press('确认发货');
  await shop.press(/快件已由快递员揽收$/);
  await shop.see('物流信息');

  await handle('advanceClock', 32 * 60 * 60 * 1000);
  await buyerPage.goto('/OrderList?status=2');
  const card = buyerPage.getByRole('button', { name: /^麒麟西瓜/ }).locator('..');
  await card.getByRole('button', { name: '查看物流' }).click();
  await buyerPage.getByText(/ZT7812345678/).waitFor();
  await buyer.see('快件已签收，签收人：本人。感谢使用，期待再次为您服务');
  await buyer.press('返回', 'link');
  await card.getByRole('button', { name: '确认收货' }).click();
  await buyer.press('确认');
  await card.waitFor({ state: 'detached' });

  await shopPage.reload();
  await shop.see('订单待评价');
}, 90_000);
