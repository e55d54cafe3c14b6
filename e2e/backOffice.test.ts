import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test("an operator's day: prices are audited, a product leaves the shelf, and a paid order is closed", async () => {
  const page = await openPage('/tab/mine', { user: '13800000001' });
  const { press, fill, see } = handsOn(page);
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true });
  const pressFirst = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first().click();
  async function signIn(password: string) {
    await page.getByLabel('图形验证码，点击刷新').locator('img').waitFor({ state: 'attached' });
    await fill('请输入用户名', 'admin');
    await fill('请输入密码', password);
    await fill('请输入图形验证码', await handle<string>('captcha'));
    await press('确定登录');
  }

  await press('运营后台');
  await signIn('kivo1243');
  await see('用户名或密码错误');
  await press('确定');
  await fill('请输入密码', 'kivo1234');
  await press('确定登录');
  await see('昵称：运营小安');

  await press('兑换商城');
  await press('待审核', 'tab');
  await pressFirst('审核价格');
  await press('审核拒绝');
  await fill('请输入拒绝理由', '产地价格没有上涨');
  await press('立即提交');
  await see('操作成功');
  await page.getByText(/^阳光玫瑰青提/).waitFor({ state: 'detached' });
  await pressFirst('审核价格');
  await press('审核通过');
  await page.waitForURL(/AdminGoodsManagement/);
  await page.getByText(/^黄油可颂/).waitFor({ state: 'detached' });
  await press('审核拒绝', 'tab');
  await press('查看审核价格');
  await see('审核理由：产地价格没有上涨');
  await page.goBack();

  await fill('搜索商品名称', '鲜椰青');
  await press('全部', 'tab');
  await press('下架');
  await see('上架');

  // The session ends while the list is open.
  await handle('next', { endpoint: 'admin.getSpuPage', code: '000010' });
  await press('审核通过', 'tab');
  await signIn('kivo1234');
  await page.waitForURL(/AdminHome/);

  await press(/订单待发货$/);
  await pressFirst(/^阳光玫瑰青提 一口玫瑰香/);
  await see('兑换余额');
  await shown('13800000001').waitFor();
  const orderId = new URL(page.url()).searchParams.get('orderId');
  const paid = Number((await shown(/^¥/).last().innerText()).slice(1));
  await press('关闭订单');
  await press('退货退款', 'option');
  await press('确定');
  await page.getByText('关闭订单', { exact: true }).waitFor({ state: 'detached' });
  expect(await handle('requests', 'admin.closeOrder')).toHaveLength(1);

  await page.goto('/Balance');
  await see(`+ ¥ ${paid.toFixed(2)}`);
  await page.goto(`/OrderDetail?orderId=${orderId}`);
  await see('订单已关闭');

  const shop = await openPage(`/BusinessOrderDetail?orderId=${orderId}`, { user: '13800000002' });
  const merchant = handsOn(shop);
  await merchant.see('已关闭');
  await shop.goto('/GoodsManagement?type=2');
  await merchant.see('上架');
  await merchant.press(/^审核拒绝/, 'tab');
  await shop.getByText(/^鲜椰青/).waitFor({ state: 'detached' });
  await shop.getByText(/^阳光玫瑰青提/).waitFor();
}, 120_000);
