import { test } from 'vitest';
import { handsOn, openBrowser } from './browser';

const { openPage, handle } = openBrowser();

test('a newcomer finds something, signs in on the way, pays and receives it', async () => {
  const phone = '13912348001';
  const page = await openPage();
  const { press, fill, see } = handsOn(page);
  const bestSeller = page.getByRole('button', { name: /已售/ }).first();
  const takeTwo = async () => {
    await press('加入购物车');
    await press('黑色', 'radio');
    await press('12oz', 'radio');
    await press('增加');
    await press('确认');
  };

  await press('进入首页');
  await press('同意');
  await press('搜索商品、品牌', 'link');
  await fill('请输入搜索关键词', '手套');
  await page.keyboard.press('Enter');
  await press('销量');
  await bestSeller.filter({ hasText: '成人拳击手套' }).click();
  await takeTwo();

  await press(/^同意/, 'checkbox');
  await fill('请输入手机号', phone);
  await press('短信验证码登录');
  await see('验证码发送成功');
  await fill('输入验证码', await handle('smsCode', phone));
  await press('注册');
  await press('确认');

  await press('搜索商品、品牌', 'link');
  await press('手套');
  await press(/成人拳击手套/);
  await takeTwo();
  await see('添加成功');
  // Further down the page there is a way to the cart on it.
  await page.getByText('商品详情').scrollIntoViewIfNeeded();
  await press('购物车');
  await press('结算(2)');

  await press('提交订单');
  await press('确认');
  await press('+新增收货地址');
  await fill('收货人姓名', '李小满');
  await fill('收货人手机号', phone);
  await press(/^选择地址/);
  for (const area of ['浙江省', '宁波市', '海曙区']) await press(area, 'option');
  await press('确定');
  await press(/^选择街道/);
  await press('江厦街道', 'option');
  await press('确定');
  await fill('街道、门牌等', '药行街168号3幢1201室');
  await press('确定');
  await press(/^选择浙江省宁波市海曙区江厦街道/, 'checkbox');

  await press('积分', 'checkbox');
  // 2 × 99.90, sent for 12.80, less a coupon of 5.00 and 66 points.
  await see('共2件，合计：￥206.94');
  await press('提交订单');
  await press('取消');
  await press('提交订单');
  await press('支付成功');
  await press('确认');

  await press('待付款', 'tab');
  await see('去支付');
  await press('待收货', 'tab');
  await see('开发票');
  await press(/^成人拳击手套/);
  await see('订单已付款，等待卖家发货');
  await see('￥206.94');
  await handle('ship', { orderId: Number(new URL(page.url()).searchParams.get('orderId')) });
  await handle('advanceClock', 32 * 60 * 60 * 1000);
  await press('返回', 'link');
  await press('待收货', 'tab');
  await press('查看物流');
  await see('快件已签收，签收人：本人。感谢使用，期待再次为您服务');
  await press('返回', 'link');
  await press('确认收货');
  await press('确认');
  await press('待评价', 'tab');
  await page.getByRole('button', { name: /^下单时间.*待评价$/ }).waitFor();
});
