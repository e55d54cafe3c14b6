import { expect, test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('a player turns grass and a ripe tree into goods', async () => {
  const page = await openPage('/tab/browse', { user: '13800000001' });
  const { press, see } = handsOn(page);
  const pressOn = (name: string | RegExp, button: string) =>
    page.getByRole('group', { name }).getByRole('button', { name: button }).click();
  async function exchangeFor(name: string) {
    await pressOn(name, '兑换');
    await page.getByText(/文二西路/).waitFor();
    await press('兑换');
    await see('兑换成功');
  }

  await press(/开心农场/);
  await press('牧场');
  await press('装扮');
  await pressOn('帽子', '使用');
  await press('关闭');
  await press('喂食 5kg');
  await see('20kg');
  await press('牛奶兑换');
  await exchangeFor('手工原味酸奶');

  await press('我的果园');
  await handle('next', { endpoint: 'waterTree', code: '000001', message: '水管堵住了' });
  await press('浇水 5kg');
  await see('水管堵住了');
  await press('确定');
  await press('浇水 5kg');
  await press(/收获果实/);
  await exchangeFor('红富士苹果 家庭装');

  await press('树苗');
  await pressOn('桃子树', '领取');
  await press('确定');
  await press('关闭');
  await see('桃子树 树苗');
  await press('浇水 4kg');
  await see('50%');

  await press('兑换记录 | 农场明细');
  await press(/我的兑换商品和订单/);
  await press('待发货', 'tab');
  await see('红富士苹果 家庭装5斤');
  await see('手工原味酸奶 4杯装');

  const seconds = await page.evaluate(() =>
    Promise.all(
      ['cow', 'watering'].map(async (name) => {
        const file = await (await fetch(`/pictures/resource/kivo/${name}.wav`)).arrayBuffer();
        return Math.round((await new AudioContext().decodeAudioData(file)).duration);
      }),
    ),
  );
  expect(seconds).toEqual([2, 6]);
}, 180_000);
