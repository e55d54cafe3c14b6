import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();
const [APPLICANT, BUYER] = ['13800000001', '13800000003'];
const SHOP = '小禾的咖啡屋';

async function upload(page: Page, button: Locator) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button.click()]);
  await Promise.all([page.waitForResponse(/upload\w*File/), chooser.setFiles('src/asset/img/app/icon.png')]);
}

test('a store applies in four steps, is refused, corrects one field, is passed and opens', async () => {
  const page = await openPage('/NavPlus?type=cooperation', { user: APPLICANT });
  const { press, fill, see } = handsOn(page);
  const addPicture = (name: string) => upload(page, page.getByRole('group', { name }).getByLabel('添加图片'));
  async function choose(row: RegExp, ...options: string[]) {
    await press(row);
    for (const option of options) await press(option, 'option');
    await press('确定');
  }
  async function goOn(title: string) {
    await press('下一步');
    await see(title);
  }
  const lastSave = async () => (await handle<{ data: object }[]>('requests', 'editShopApply')).at(-1)!.data;

  await press(/门店合作/);
  await press(/^我已阅读并同意/, 'checkbox');
  await press('立即合作');
  for (const [placeholder, text] of Object.entries({
    请输入联系人姓名: '林小禾',
    便于后续禾悦与您联系: APPLICANT,
    请填写店铺名称便于审核: SHOP,
    请输入银行卡号: '6222020200000000001',
    请输入银行名称: '招商银行',
    请输入开户银行名称: '杭州西湖支行',
    请输入开户名称: '小禾',
  }))
    await fill(placeholder, text);
  await choose(/^行业分类/, '餐饮美食', '咖啡');
  await choose(/^经营品类/, '到店餐饮', '饮品甜点');
  await addPicture('门脸图');
  await addPicture('店内环境图');
  await goOn('2/4资质信息');

  await choose(/^店铺所在地区/, '浙江省', '西湖区');
  for (const name of ['营业执照', '许可证', '许可证']) await addPicture(name);
  await fill('请输入详细地址', '北山街12号');
  await press(/^定位/);
  const map = page.frameLocator('iframe');
  await map.locator('#list button').first().click();
  await map.getByRole('button', { name: '确定' }).click();
  await goOn('3/4法人信息');

  await page.reload();
  await see('到店餐饮,饮品甜点,现磨咖啡');
  await goOn('2/4资质信息');
  await see('浙江省 杭州市 西湖区');
  await goOn('3/4法人信息');
  for (const side of ['背面照', '正面照']) {
    await press(`上传${side}`);
    await upload(page, page.getByRole('button', { name: '上传', exact: true }));
  }
  await goOn('4/4合作协议签署');
  await press('我已阅读并同意签署');
  await press('确认并提交审核');
  await see('资料已提交，正在审核中......');
  const submitted = await lastSave();

  await handle('refuseShopApplication', { username: APPLICANT, message: '开户名称有误' });
  await page.reload();
  await see('开户名称有误');
  await press('去修改');
  await fill('请输入开户名称', '林小禾');
  for (const title of ['2/4资质信息', '3/4法人信息', '4/4合作协议签署']) await goOn(title);
  await press('我已阅读并同意签署');
  await press('立即提交');
  await see('资料已提交，正在审核中......');
  expect(await lastSave()).toEqual({ ...submitted, openName: '林小禾', auditMessage: '开户名称有误' });

  const id = await handle<number>('passShopApplication', { username: APPLICANT });
  await page.goto('/Cooperation?shopType=1');
  await see('您已申请门店合作，不可申请商家合作,请注册新账户或者联系管理员');
  await page.goto('/tab/mine');
  await press('门店系统');
  await press('验证码登录', 'tab');
  await Promise.all([page.waitForResponse(/SmsCode/), press(/验证码$/)]);
  await fill('验证码', await handle<string>('smsCode', APPLICANT));
  await press('确定登录');
  await press('编辑店铺');
  await press(`店铺名称 ${SHOP}`);

  const visitor = await openPage(`/ShopDetail?id=${id}`, { user: BUYER });
  await handsOn(visitor).see(SHOP);
}, 120_000);
