import { test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('points are earned and spent, a prize arrives, and a claimed coupon comes off the price', async () => {
  const page = await openPage('/tab/mine', { user: '13800000001' });
  const { press, see } = handsOn(page);
  async function backTo(text: string, screens: number) {
    for (let left = screens; left > 0; left--) await press('返回', 'link');
    await see(text);
  }

  await press('签到');
  await press('立即签到');
  await see('签到成功，积分 +2');
  await press('确认');
  await backTo('我的卡包', 1);

  await press('幸运抽奖');
  await press(/^点击抽奖.*20积分/);
  await see('备注:请点击中奖记录选择收货地址');
  await press('确定');
  await press('中奖记录');
  await page.getByRole('button', { name: '选择收货地址' }).first().click();
  await press(/^选择.*朝阳门外/, 'checkbox');
  await press('确认');
  await press('查看订单详情');
  await see('待发货');
  const orderId = Number(new URL(page.url()).searchParams.get('coinOrderId'));
  await handle('sendCoinOrder', { orderId });
  await handle('deliverCoinOrder', { orderId });
  await backTo('抽奖记录', 1);
  await press('查看订单详情');
  await see('已签收');
  await backTo('我的卡包', 3);

  await page.getByText('首页', { exact: true }).click();
  await press('金币商城');
  await press(/竹纤维抽纸/);
  await press('立即兑换');
  await press('确认');
  await page.getByText(/已支付：600积分/).waitFor();
  await backTo('立即兑换', 1);
  await press('首页');

  await press('领券中心');
  await page.getByRole('button', { name: '领取', exact: true }).first().click();
  await press('确认');
  await backTo('领券中心', 1);

  // The reload restores the user as the phone has last seen them.
  await page.goto('/ProductDetail?spuId=2');
  await press('立即购买');
  await press('确认');
  // 2680, 2 for signing in, less 20 for the draw and 600 for the paper.
  await page.getByText(/^拥有2062，/).waitFor();
  await press(/^优惠券/);
  await page.getByRole('button', { name: '选择', exact: true }).first().click();
  await see('共1件，合计：￥85.00');
  await press('提交订单');
  await press('支付成功');
  await press('确认');

  await page.goto('/Coupon');
  await see('满300减45');
  await press('已使用', 'tab');
  await see('老友回归券');
  await see('周末狂欢券');
});
