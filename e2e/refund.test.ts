import { test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage } = openBrowser();

test('goods paid from the exchange balance are sent back, and what the shop refunds returns there', async () => {
  const page = await openPage('/Balance', { user: '13800000001' });
  const { press, fill, see } = handsOn(page);
  const balanceShown = (amount: string) => page.getByText(amount).filter({ visible: true }).first().waitFor();
  await balanceShown('860.5');

  await page.goto('/OrderList?status=2');
  await press(/^阳光玫瑰青提/);
  await press('申请售后');
  await press(/^我要退款/);
  await press(/^货物状态/);
  await press('确定');
  await press(/^退款原因/);
  await press('商品瑕疵', 'option');
  await press('确定');
  const chooser = page.waitForEvent('filechooser');
  await press('添加图片');
  await (await chooser).setFiles('src/asset/img/app/icon.png');
  await page.getByLabel('查看第1张图片').waitFor();
  await press('提交');
  await see('提交成功');

  // The buyer would rather send one of the two boxes back.
  await press(/^阳光玫瑰青提/);
  await page.waitForURL(/\bid=/);
  await see('待审核');
  await page.reload();
  const id = new URL(page.url()).searchParams.get('id');
  await press('修改售后');
  await press(/^我要退货退款/);
  await see('商品瑕疵');
  await fill('输入', '70.3');
  await press('提交');
  await see('申请退款: ￥70.30');

  const shopPage = await openPage('/BusinessAfterSaleList', { user: '13800000002' });
  const shop = handsOn(shopPage);
  await shop.press(new RegExp(`商品编码：${id}`));
  await shop.see('￥70.3');
  await shop.press('处理');
  await shop.press('同意售后，等待退货');
  await shop.press('确认');
  await shop.see('收到退货，同意退款');

  await press(/^阳光玫瑰青提/);
  await page.getByLabel('查看第1张图片').waitFor();
  await press('填写退货物流');
  await press(/^快递公司/);
  await press('中通快递', 'option');
  await press('确定');
  await fill('请输入', '78123456789012');
  await press('提交');
  await press('确认');
  await see('已同意，待退货');

  await shopPage.goto(`/BusinessAfterSaleDetail?id=${id}`);
  await shopPage.getByText(/^ZTO\s78123456789012$/).waitFor();
  await shop.press('处理');
  await shop.fill('输入金额（元）', '60.25');
  await shop.press('收到退货，同意退款');
  await shop.press('确认');
  await shop.see('操作成功');
  await shop.press('返回', 'link');
  await shop.see('已完成');
  // On the request, and on its order.
  await shopPage.getByText('￥60.25', { exact: true }).nth(1).waitFor();
  await shopPage.goto('/BusinessBill');
  await shop.see('-¥60.25');

  await page.reload();
  await see('已完成');
  await page.goto('/Balance');
  await balanceShown('920.75');
  await balanceShown('订单售后退款收入');
}, 90_000);
