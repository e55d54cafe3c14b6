import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('somebody without bank card and security password is led through both to a withdrawal', async () => {
  const user = '13800000001';
  const page = await openPage('/Wallet', { user });
  const { press, fill, see } = handsOn(page);
  const back = () => page.goBack();
  /** The amount after a label, in cents. */
  async function cents(label: string) {
    const text = await page.locator('body').innerText();
    return Number(new RegExp(`${label}\\s*¥ ?([\\d,.]+)`).exec(text)![1]!.replace(/\D/g, ''));
  }
  async function withdraw(amount: string) {
    await page.getByLabel('提现金额').fill(amount);
    await press('下一步');
    await fill('请输入安全密码', '654321');
    await page.getByRole('button', { name: '确认' }).dblclick();
    await see('已提交');
    await back();
  }
  async function spentThisMonth(balance: string) {
    await press('账单明细');
    await see(`余额￥${balance}`);
    await page.getByText('支出 ¥ 0.00收入 ¥ 0.00').waitFor({ state: 'hidden' });
    const spent = await cents('支出');
    await back();
    return spent;
  }

  await see('¥ 1,728.66');
  const [paidOut, spent] = [await cents('已提现金额'), await spentThisMonth('1728.66')];
  await press('提现');
  await press('下一步');
  await page.getByLabel('持卡人', { exact: true }).fill('李小禾');
  await page.getByLabel('卡号').fill('6222 0202 0001 2345 678');
  await page.getByLabel('银行名称').fill('中国工商银行');
  await page.getByLabel('支行名称').fill('杭州西湖支行');
  await page.getByRole('checkbox').click();
  await press('提交');
  await see('6222***********5678');

  await page.getByLabel('提现金额').fill('100');
  await press('下一步');
  await press('设置安全密码', 'link');
  await fill('请输入确认安全密码', '654321');
  await page.getByLabel('安全密码', { exact: true }).first().fill('654321');
  await press('获取验证码');
  await see('30秒');
  await fill('请输入您的验证码', await handle('smsCode', user));
  await press('确认修改');
  await see('需扣资费：¥15');
  await page.getByText('确认修改').waitFor({ state: 'hidden' });

  await withdraw('100');
  await see('¥ 1,628.66');
  expect(await cents('提现中金额')).toBe(10000);
  expect(await spentThisMonth('1628.66')).toBe(spent + 10000);

  await handle('payWithdrawal', { userId: 1 });
  await press('提现');
  await see('6222***********5678');
  await withdraw('20.5');
  await see('¥ 1,608.16');
  expect([await cents('已提现金额'), await cents('提现中金额')]).toEqual([paidOut + 10000, 2050]);

  await handle('refuseWithdrawal', { userId: 1 });
  await page.reload();
  await see('¥ 1,628.66');
  expect([await cents('已提现金额'), await cents('提现中金额')]).toEqual([paidOut + 10000, 0]);
  await press('提现明细');
  await page.getByRole('button', { name: /^拒绝提现.*-¥20\.5/ }).waitFor();
  await page.getByRole('button', { name: /^提现成功.*余额1628\.66/ }).click();
  await see('6222020200012345678');
  await see('85');
  await press('知道了');
  await back();
  await press('账单明细');
  await see('+¥20.5');
  expect(await handle('requests', 'withdrawToAccount')).toHaveLength(2);
});
