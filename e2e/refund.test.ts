import { test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('goods paid from the exchange balance are sent back, and the money returns there', async () => {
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
  await see('待审核');
  await page.reload();
  const id = new URL(page.url()).searchParams.get('id');
  await press('修改售后');
  await press(/^我要退货退款/);
  await see('商品瑕疵');
  await fill('输入', '70.3');
  await press('提交');
  await see('申请退款: ￥70.30');

  await handle('agreeAfterSale', { id });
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

  await handle('finishAfterSale', { id });
  await page.reload();
  await see('已完成');
  await page.goto('/Balance');
  await balanceShown('930.8');
  await balanceShown('订单售后退款收入');
}, 60_000);
