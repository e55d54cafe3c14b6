import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('an account lives from the first start to its closing', async () => {
  const number = '13912348000';
  const page = await openPage();
  const { press, fill, see } = handsOn(page);
  const atHome = () => page.getByRole('tab', { name: '首页', selected: true }).waitFor();
  const code = () => handle<string>('smsCode', number);

  await press('进入首页');
  await press('同意');
  await press('我的', 'tab');
  await press('登录 / 注册');
  await page.getByRole('checkbox').click();
  await fill('请输入手机号', number);
  await press('短信验证码登录');
  await see('30秒后重新获取验证码');
  await fill('输入验证码', await code());
  await press('注册');
  await see('注册成功');
  await press('确认');
  await atHome();

  await press('我的', 'tab');
  await press('设置');
  await press('退出登录');
  await press('密码登录', 'tab');
  await press('设置密码', 'link');
  await fill('设置新的登录密码', 'kivo 2024');
  await fill('请输入手机号', number);
  await page.getByText('点击加载').waitFor({ state: 'hidden' });
  await fill('图形验证码', await handle('captcha'));
  await press('获取验证码');
  await see('120s');
  await fill('短信验证码', await code());
  await press('提交');
  await press('确认');
  await page.getByRole('checkbox').click();
  await fill('请输入手机号', number);
  await fill('请输入密码', 'kivo 2024');
  await press('账号密码登录');
  await atHome();

  await press('我的', 'tab');
  const chooser = page.waitForEvent('filechooser');
  await press('更换头像');
  await (await chooser).setFiles('src/asset/img/app/default-avatar.jpeg');
  await page.locator('img[src*="/uploads/"]').first().waitFor({ state: 'attached' });
  await press('用户8000');
  await page.getByRole('textbox').fill('小满');
  await press('确定');
  await page.getByRole('button', { name: '小满' }).waitFor();

  await press('设置');
  await page.getByRole('button', { name: '账户安全' }).click();
  await see('让账户更安全');
  await page.reload(); // The next screen needs the user, whom only the phone's storage remembers now.
  await page.getByRole('button', { name: '安全密码' }).click();
  await fill('请输入安全密码', '654321');
  await fill('请输入确认安全密码', '654321');
  await press('获取验证码');
  await see('30秒');
  await fill('请输入您的验证码', await code());
  await press('确认修改');
  await see('让账户更安全');

  await page.getByRole('button', { name: '我的身份码' }).click();
  await page.getByLabel('真实姓名').fill('李小满');
  await page.getByLabel('身份证号').fill('11010119900307123X');
  await press('确定');
  await page.getByRole('button', { name: '我的身份码' }).click();
  await page.locator('input[value="李小满"]').waitFor();
  expect(await page.getByRole('button', { name: '确定' }).count()).toBe(0);

  await page.goto('/ProductDetail?spuId=1');
  await page.getByText('阿克苏冰糖心苹果').first().waitFor();
  await page.goto('/Track');
  await see('当前共1条，最多为您保存30条');
  await press('删除');
  await press('确认');
  await see('当前共0条，最多为您保存30条');

  await page.goto('/CloseUser');
  await press('注销账号');
  await press('确认');
  await see('注销成功');
  await press('确认');
  await see('HI,欢迎登录！');
  await page.goto('/tab/mine');
  await see('登录 / 注册');
});
