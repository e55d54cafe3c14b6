import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { simulation } from '@/platform/wechat.web';
import type { CreatePayOrderRequest, OrderItem } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions, store } from '@/shell/store';
import { ActivityEnum, OrderStatusEnum, OrderTypeEnum, PayTypeEnum } from '@/widgets/enums';
import { itemsOf, toCheckout } from '@/widgets/navigation/checkout';
import { handles } from '../../sandbox/handles';
import { accounts } from '../../sandbox/world/account/accounts';
import { addresses } from '../../sandbox/world/account/addresses';
import { findSku, findSpu } from '../../sandbox/world/catalogue/goods';
import { quote } from '../../sandbox/world/checkout/checkout';
import { findOrder, ordersOf } from '../../sandbox/world/checkout/orders/orders';
import { coupons } from '../../sandbox/world/rewards/coupons';
import { fill, goBack, openApp, press, sent, settle, signIn, waitForRoute } from '../app';

const HOUR = 60 * 60 * 1000;
const apples = { skuId: 103, count: 2 };
const grapes = { skuId: 20301, count: 1 };

async function checkout(item: OrderItem, params?: object) {
  dispatch(OrderActions.updateOrderItemList([item]));
  await openApp('ConfirmOrder', params);
}
/** Roles are slow to look for on a full page. */
const answer = async (text: string | RegExp, button = '确认') => {
  await screen.findByText(text);
  fireEvent.click(screen.getAllByText(button).at(-1)!);
};
const toPay = (amount: string) => screen.findByText(`￥${amount}`);
const ordered = () => sent<CreatePayOrderRequest>('createWechatPayOrder');

test('pays through WeChat, once for a double tap, and leads on although the user cannot be reloaded', async () => {
  await signIn();
  await checkout(apples);
  for (const result of ['cancelled', 'missing', 'paid'] as const) {
    simulation.answer = result;
    const button = (await screen.findByText('提交订单')).closest('[role=button]')!;
    fireEvent.click(button);
    fireEvent.click(button);
    if (result === 'missing') await answer('请安装微信', '确定');
    if (result !== 'paid') await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull());
    await settle();
  }
  expect(await screen.findByText('支付成功')).toBeTruthy();
  expect(ordered()).toHaveLength(3);
  handles.next({ endpoint: 'getUserDetail', status: 500 });
  await answer('支付成功');
  await waitForRoute('OrderList');
  expect(store.getState().app.shoppingCartRefresh).toBe(true);
});

test('address, points and coupon change the amount, and the order names them', async () => {
  await signIn();
  await checkout(apples);
  // 2 x 75.9 without freight to Hangzhou, 12 off by the best coupon.
  await toPay('139.80');
  await press('林小禾');
  fireEvent.click(await screen.findByLabelText(/朝阳门外/));
  // 8 + 5 x 2 yuan of freight.
  await toPay('157.80');
  fireEvent.click(screen.getByLabelText('积分'));
  await toPay('152.80');

  fireEvent.click(screen.getByText('满100减12'));
  expect(store.getState().order.couponDto).toEqual({ priceAmount: 151.8, spuPayAmountMap: { 1: 151.8 }, tenantId: 1 });
  await press('取消选择');
  await toPay('164.80');
  await press('提交订单');
  await waitFor(() => expect(ordered()[0]).toMatchObject({ userAddressId: 2, coinSettingId: 2, couponId: null }));
});

test('an address that was changed in the list, not picked, shows as it is now', async () => {
  await signIn();
  await checkout(apples);
  await press('林小禾');
  await screen.findByText('+新增收货地址');
  addresses()[0]!.name = '禾小林';
  goBack();
  expect(await screen.findByText('禾小林')).toBeTruthy();
});

test.each(['picked from the old list', 'kept, and the new list fails'])(
  'an address that has just been moved is not charged as before: %s',
  async (way) => {
    await signIn();
    await checkout({ skuId: 2901, count: 1 });
    await toPay('18.80');
    await press('林小禾');
    const address = await screen.findByLabelText(/文二西路/);
    Object.assign(addresses()[0]!, { province: 650000, mergerName: '新疆维吾尔自治区,乌鲁木齐市,天山区,' });
    if (way.startsWith('picked')) {
      fireEvent.click(address);
      await toPay('38.80');
    } else {
      handles.next({ endpoint: 'getUserAddressList', code: '000001', message: '系统繁忙' });
      goBack();
      await answer('系统繁忙', '确定');
      await screen.findByText('请填写收货地址');
    }
  },
);

test('the checkout counts with the points that are left, not with those last seen', async () => {
  const user = await signIn();
  user.coin = 10;
  handles.next({ endpoint: 'getUserDetail', code: '000001', message: '系统繁忙' });
  await checkout(apples);
  await answer('系统繁忙', '确定');
  await press('加载失败，点击重试');
  fireEvent.click(await screen.findByLabelText('积分'));
  // 2 x 75.9, less a coupon of 12 and 10 points.
  await toPay('139.70');
});

test.each<[string, string, () => void]>([
  ['the price', '143.00', () => void (findSku(103)!.price = 80)],
  [
    'the price, which another phone has shown already',
    '143.00',
    () => {
      findSku(103)!.price = 80;
      quote({ user: accounts().users[0]!, token: 'of the other phone' }, [apples]);
    },
  ],
  ['the freight', '150.80', () => void (findSpu(1)!.freightId = 4)],
  ['the address, which another phone has moved', '152.80', () => void (addresses()[0]!.province = 110000)],
  ['the points, which another phone has spent', '139.70', () => void (accounts().users[0]!.coin = 10)],
])('what changes while the checkout is open is shown before it is charged: %s', async (_, amount, change) => {
  await signIn();
  await checkout(apples);
  fireEvent.click(await screen.findByLabelText('积分'));
  await toPay('134.80');
  change();
  await press('提交订单');
  await answer('订单金额有变化，请重新确认', '确定');
  await toPay(amount);
  simulation.answer = 'paid';
  await press('提交订单');
  await screen.findByText('支付成功');
  expect(ordersOf(1)[0]!.totalPayAmount).toBe(Number(amount));
});

test.each<[string, number, () => void]>([
  ['has gone into another order', 169.8, () => coupons().claims.forEach((claim) => (claim.orderId = 1))],
  ['no longer fits the price', 46, () => void (findSku(103)!.price = 14)],
])('after a refusal the buyer goes on as they have chosen, but for a coupon that %s', async (_, amount, change) => {
  await signIn();
  await checkout(apples);
  await press('林小禾');
  fireEvent.click(await screen.findByLabelText(/朝阳门外/));
  await fill('订单备注', '放门口');
  await press('满100减12');
  await press('选择');
  await toPay('164.80');
  change();
  for (const endpoint of ['getConfirmOrderDetail', 'getUserAddressList'])
    handles.next({ endpoint, code: '000001', message: '系统繁忙' });
  await press('提交订单');
  await answer('优惠券不能用于此订单', '确定');
  await answer('系统繁忙', '确定');
  await press('加载失败，点击重试');
  await toPay(amount.toFixed(2));
  simulation.answer = 'paid';
  await press('提交订单');
  await screen.findByText('支付成功');
  expect(ordersOf(1)[0]).toMatchObject({ totalPayAmount: amount, orderAddress: { id: 2 }, userMessage: '放门口' });
});

test('a payment that was begun in the order list leads back there, not to a second list', async () => {
  await signIn();
  await openApp('OrderList');
  fireEvent.click((await screen.findAllByText('去支付'))[0]!);
  simulation.answer = 'paid';
  await press('提交订单');
  await answer('支付成功');
  await waitForRoute('OrderList');
  goBack();
  await waitForRoute('Home');
});

test('goods that are handed over while the checkout is open take the place of the earlier ones', async () => {
  const { id } = await signIn();
  await checkout(apples, { unpaidOrderId: ordersOf(id).find(({ status }) => status === OrderStatusEnum.UNPAY)!.id });
  await press('请好友代付');
  dispatch(OrderActions.updateOrderItemList([{ skuId: 301, count: 1 }]));
  act(() => NavigationService.navigate('ConfirmOrder'));
  await waitFor(() => expect(screen.queryByText('10斤装,80-85mm')).toBeNull());
  await press('提交订单');
  await waitFor(() =>
    expect(ordered()).toMatchObject([
      { orderItemDTOList: [{ skuId: 301, count: 1 }], unpaidOrderId: null, payType: PayTypeEnum.APP_WECHAT },
    ]),
  );
});

test.each([
  ['its own address', '朝阳门外大街16号中国人寿大厦11层', 2],
  ['the default address, when its own has left the address book', '朝阳门外大街1号', 1],
])('an unpaid order is paid with %s', async (_, address, userAddressId) => {
  const { id } = await signIn();
  const unpaid = ordersOf(id).find(({ status }) => status === OrderStatusEnum.UNPAY)!;
  unpaid.orderAddress = { ...addresses()[1]!, id: 99, address };
  await checkout(apples, { unpaidOrderId: unpaid.id });
  await press('提交订单');
  await waitFor(() =>
    expect(ordered()).toMatchObject([{ userAddressId, unpaidOrderId: unpaid.id, coinSettingId: null }]),
  );
});

test('a price that is no number shows no balance', async () => {
  await openApp('ConfirmSuccess', { type: 2, price: 'abc' });
  await screen.findByText('恭喜兑换成功');
  expect(screen.queryByText(/扣减余额/)).toBeNull();
});

test('a visitor who turns back from the sign-in is not sent there again', async () => {
  await openApp('ProductDetail', { spuId: 1 });
  dispatch(OrderActions.updateOrderItemList([apples]));
  act(() => NavigationService.navigate('ConfirmOrder'));
  await waitForRoute('Login');
  goBack();
  await waitForRoute('ProductDetail');
});

test('a checkout without goods, as after a reload, leads to the cart', async () => {
  await signIn();
  dispatch(OrderActions.updateOrderItemList([]));
  await openApp('ConfirmOrder');
  await waitForRoute('Shop');
});

test('a friend is asked to pay the order that was made for them', async () => {
  await signIn();
  await checkout(apples);
  await press('请好友代付');
  await press('提交订单');
  simulation.answer = 'shared';
  await press('邀请好友代付');
  await waitFor(() => expect(simulation.shared).toHaveLength(1));
  const { title, path } = simulation.shared[0] as { title: string; path: string };
  expect(title).toMatch(/^￥139.8,小禾请您为他代付【阿克苏冰糖心苹果.*共2件商品】$/);
  expect(findOrder(path.replace('pages/packageOne/anotherPay?orderId=', '')).status).toBe(OrderStatusEnum.UNPAY);
  await press('已完成支付');
  await waitForRoute('OrderList');
});

test('the exchange balance pays for the right password only, and the next page shows what is left', async () => {
  const user = await signIn();
  user.secrets.payPassword = '123456';
  await checkout(grapes);
  const pay = async (password: string) => {
    await press('提交订单');
    await answer(/^订单需支付71.9元/, '立即支付');
    fireEvent.change(await screen.findByLabelText('安全密码'), { target: { value: password } });
    await press('支付');
  };
  await pay('');
  await answer('请输入密码', '确定');
  expect(ordered()).toEqual([]);
  fireEvent.click(screen.getAllByLabelText('关闭')[0]!);
  await pay('654321');
  await answer('安全密码错误', '确定');
  await waitFor(() => expect(screen.queryByLabelText('安全密码')).toBeNull());
  expect(user.cardPoint).toBe(860.5);
  handles.next({ endpoint: 'getUserDetail', status: 500 });
  await pay('123456');
  expect(await screen.findByText('恭喜兑换成功')).toBeTruthy();
  expect(screen.getByText('扣减余额：71.9')).toBeTruthy();
  expect(screen.getByText('还剩余额：788.6')).toBeTruthy();
});

test('a deal of a local shop is for one piece, and is booked after paying', async () => {
  await signIn();
  await checkout({ skuId: 40201, count: 3, activityType: ActivityEnum.FLASH_SALE, activityId: 2 });
  expect((await screen.findByLabelText('增加')).getAttribute('aria-disabled')).toBe('true');
  await press('请好友代付');
  await press('提交订单');
  await press('已完成支付');
  await answer('您可以立即选择预约或者下次再预约', '下次再约');
  expect(ordered()[0]).toMatchObject({ orderType: OrderTypeEnum.ONLINE_SELF, orderItemDTOList: [{ count: 1 }] });
  await waitFor(() => expect(screen.queryByText('待付款订单创建成功')).toBeNull());
});

test('an unpaid deal of a local shop leads to the booking once the deal is over', async () => {
  await signIn();
  await checkout({ skuId: 40201, count: 1, activityType: ActivityEnum.FLASH_SALE, activityId: 2 });
  await press('提交订单');
  await press('取消');
  handles.advanceClock(7 * HOUR);
  act(() => NavigationService.navigate('ShopOrderList', { status: OrderStatusEnum.UNPAY }));
  fireEvent.click((await screen.findAllByText('去支付'))[0]!);
  await waitForRoute('ShopSpuDetail');
  expect(sent('payOrderWithWechatPay')).toEqual([]);
});

test.each([
  ['no deal', {}],
  ['a flash sale that does not run', { activityType: ActivityEnum.FLASH_SALE, activityId: 3 }],
])('a local service that is handed over with %s is booked instead', async (_, deal) => {
  await signIn();
  await checkout({ skuId: 40301, count: 1, ...deal });
  await waitForRoute('ShopSpuDetail');
  expect(sent('getProductDetail')).toEqual([{ spuId: 403 }]);
  goBack();
  await waitForRoute('Home');
});

test('a flash sale that ends in the checkout takes no money; its unpaid order is paid at the price then shown', async () => {
  await signIn();
  await checkout({ skuId: 101, count: 1, activityType: ActivityEnum.FLASH_SALE, activityId: 2 });
  await toPay('27.90');
  await press('请好友代付');
  await press('提交订单');
  await screen.findByText('待付款订单创建成功');
  const unpaid = ordersOf(1)[0]!;
  goBack();
  act(() => toCheckout(itemsOf(unpaid.orderSkuList), unpaid.id));
  await toPay('27.90');

  handles.advanceClock(7 * HOUR);
  simulation.answer = 'paid';
  await press('提交订单');
  await answer('活动已结束', '确定');
  expect(unpaid).toMatchObject({ status: OrderStatusEnum.UNPAY, totalPayAmount: 27.9 });

  // 39.90 is enough for a coupon of 6.
  await toPay('33.90');
  await press('提交订单');
  await screen.findByText('支付成功');
  expect(unpaid).toMatchObject({ status: OrderStatusEnum.PAID, totalPayAmount: 33.9 });
});

test.each<[string, OrderItem, string, () => void]>([
  ['an agreement', { skuId: 60201, count: 1 }, '请阅读并同意《合伙人服务协议》', () => {}],
  ['an address', apples, '请填写收货地址', () => void (addresses().length = 0)],
  [
    'a delivery area',
    apples,
    '您的收货地址不在配送区域，请更换地址或重新选择商品',
    () => void addresses().splice(0, 2),
  ],
  ['the balance', grapes, '兑换余额不足', () => void (accounts().users[0]!.cardPoint = 71.89)],
])('sends nothing without %s', async (_, item, message, prepare) => {
  prepare();
  await signIn();
  await checkout(item);
  await press('提交订单');
  expect((await screen.findAllByText(message)).length).toBeGreaterThan(0);
  expect(ordered()).toEqual([]);
});

test('a buyer whose sign-in runs out in the checkout is back at the product', async () => {
  await signIn();
  await openApp('ProductDetail', { spuId: 1 });
  handles.next({ endpoint: 'getConfirmOrderDetail', status: 401 });
  act(() => toCheckout([apples]));
  await answer('请登录', '取消');
  await waitForRoute('ProductDetail');
});
