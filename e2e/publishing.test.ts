import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { drawPicture } from '../sandbox/pictures';
import { handsOn, openBrowser } from './browser';

const { openPage } = openBrowser();

const TITLE = '昭通丑苹果 高原现摘';

test('a merchant publishes a product with six variants; a buyer finds it and buys one', async () => {
  const page = await openPage('/GoodsManagement?type=3', { user: '13800000002' });
  const merchant = handsOn(page);
  const field = (label: string) => page.getByLabel(label, { exact: true });
  const picture = {
    name: 'a.png',
    mimeType: 'image/png',
    buffer: Buffer.from((await drawPicture('goods/red-apple-2.png')).body),
  };
  const video = { name: 'a.mp4', mimeType: 'video/mp4', buffer: readFileSync('sandbox/videos/fruit.mp4') };
  async function upload(tile: ReturnType<typeof field>, ...files: (typeof picture)[]) {
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tile.click()]);
    await Promise.all([page.waitForResponse(/upload(Multi)?File/), chooser.setFiles(files)]);
  }

  await merchant.press('发布商品');
  await field('商品标题').fill(TITLE);
  await upload(field('添加主图'), picture);
  await upload(field('添加视频'), video);
  await merchant.press(/^商品类目/);
  for (const level of [/^水果蔬菜/, /^时令水果/, /^苹果桃梨/]) await merchant.press(level, 'option');
  await field('商品详情').fill('海拔两千米，长得丑，甜得很');
  await upload(field('轮播图').getByLabel('添加图片'), picture, picture);
  await upload(field('详情图').getByLabel('添加图片'), picture);
  await field('商品划线价').fill('99');

  await merchant.press('商品规格');
  for (const [spec, ...values] of [
    ['规格', '5斤装', '10斤装', '8个装'],
    ['果径', '80-85mm', '85mm以上'],
  ]) {
    await merchant.press(`${spec} 添加规格值`);
    for (const value of values) await merchant.press(value, 'checkbox');
    await merchant.press('完成');
  }
  await merchant.press('完成并设置价格库存');
  await merchant.press('批量设置');
  await merchant.press('全选');
  await merchant.press('批量设置');
  const batch = { 划线价: '99', 现货库存: '10', '重量(千克)': '2' };
  for (const [label, text] of Object.entries(batch)) await page.getByRole('dialog').getByLabel(label).fill(text);
  await merchant.press('批量设置');
  for (const row of [1, 2, 3, 4, 5, 6])
    await field(`第${row}行`)
      .getByLabel('售卖价')
      .fill(`${30 + row}.5`);
  await merchant.press('自动计算供货价');
  for (const picker of [/^单位/, /^运费模版/]) {
    await merchant.press(picker);
    await merchant.press('确定');
  }
  await merchant.press('发布商品');
  await merchant.see('创建商品成功');

  const other = await openPage('/ProductList?frontCategoryId=10101', { user: '13800000001' });
  const buyer = handsOn(other);
  await buyer.see(TITLE);
  await other.goto('/');
  await buyer.press('搜索商品、品牌', 'link');
  await buyer.fill('请输入搜索关键词', '丑苹果');
  await other.keyboard.press('Enter');
  await buyer.press(new RegExp(TITLE));
  await buyer.press('立即购买');
  const sheet = other.getByRole('dialog');
  await sheet.getByText('31.5').waitFor();
  await buyer.press('10斤装', 'radio');
  await buyer.press('85mm以上', 'radio');
  await sheet.getByText('35.5').waitFor();
  await buyer.press('确认');
  await buyer.press('提交订单');
  await buyer.press('支付成功');
  await buyer.press('确认');
  await buyer.press('待收货', 'tab');
  await buyer.see(TITLE);

  await page.reload();
  expect(await page.getByText(/^销量/).first().innerText()).toBe('销量1｜库存59｜暂无评价');
});
